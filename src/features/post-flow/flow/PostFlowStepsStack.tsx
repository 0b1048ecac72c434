import { createStackNavigator } from '@/frame/createStackNavigator';
import { LDScreen } from '@/frame/LDScreen';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { LDFlex } from '@/kit/native/LDFlex';
import { useColorForBackgroundColor } from '@/kit/native/theme/backgroundColors';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LDPostFlowFooter } from './LDPostFlowFooter';
import { LDPostFlowNavigationHeader } from './LDPostFlowNavigationHeader';
import { usePostFlowSteps } from './PostFlowNavigationContext';

const Stack = createStackNavigator();

/** The steps, between one header and one footer. */
export function PostFlowStepsStack() {
  const { viewModels } = usePostFlowSteps();
  const backgroundColor = useColorForBackgroundColor('primary');
  return (
    <LDScreen safeAreaMode="all" screenName="LDPostFlowNavigator">
      <LDFlex direction="column" grow={1} basis={0}>
        <Stack.Navigator
          initialRouteName={LDNavigableRoute.PostFlowStep1}
          screenOptions={{
            ...PushPopStackAnimationOptions,
            headerShown: true,
            headerMode: 'screen',
            header: (props) => <LDPostFlowNavigationHeader {...props} />,
            cardStyle: { backgroundColor },
          }}
        >
          {viewModels.map(({ route, component, navGestureEnabled }) => (
            <Stack.Screen
              key={route}
              name={route}
              component={component}
              options={{ gestureEnabled: navGestureEnabled }}
            />
          ))}
        </Stack.Navigator>
      </LDFlex>
      <LDPostFlowFooter />
    </LDScreen>
  );
}
