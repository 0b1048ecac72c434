import { createNavigatorFactory, type ParamListBase, type TypedNavigator } from '@react-navigation/native';
import {
  createStackNavigator as createBaseStackNavigator,
  type StackNavigatorProps,
  type StackTypeBag,
} from '@react-navigation/stack';
import { View } from 'react-native';
import { useReducedMotion } from '@/kit/core/motion';
import { ScreenFocus } from './ScreenFocus';
import { stackDefaults } from './stackDefaults';

/** Navigating to a screen that is already on the stack returns to it instead of opening a second one. */
const returnToOpenScreens: NonNullable<StackNavigatorProps['UNSTABLE_router']> = (original) => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});

const BaseStack = createBaseStackNavigator();

/** A screen that grows or slides while another covers it would widen the whole page in a browser. */
const BOUNDS = { flex: 1, overflow: 'hidden' } as const;

function StackNavigator({ screenOptions, ...props }: StackNavigatorProps) {
  const wantsLessMotion = useReducedMotion();
  return (
    <BaseStack.Navigator
      UNSTABLE_router={returnToOpenScreens}
      layout={({ children }) => <View style={BOUNDS}>{children}</View>}
      screenLayout={({ children }) => <ScreenFocus>{children}</ScreenFocus>}
      screenOptions={(screen) => ({
        ...stackDefaults,
        ...(wantsLessMotion && { animation: 'none' }),
        ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
      })}
      {...props}
    />
  );
}

/**
 * Every stack of the app is made here. Give a screen that shows one person, item or chat a `getId`: a second one
 * then gets a screen of its own, and an open one is returned to.
 */
export function createStackNavigator<ParamList extends ParamListBase = ParamListBase>(): TypedNavigator<
  StackTypeBag<ParamList>
> {
  return createNavigatorFactory(StackNavigator)();
}
