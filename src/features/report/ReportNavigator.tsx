import { createStackNavigator } from '@/frame/createStackNavigator';
import { PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ReportRoute } from '@/navigation/routes/people';
import { ReportAdScreen } from './ReportAdScreen';
import { SelectReportReasonScreen } from './SelectReportReasonScreen';
import { SubmitReportScreen } from './SubmitReportScreen';

const Stack = createStackNavigator();
const options = PushPopStackAnimationOptions;

const screens = renderScreens(Stack, {
  [ReportRoute.ReportReasons]: { screen: SelectReportReasonScreen, options },
  [LDNavigableRoute.ReportAd]: { screen: ReportAdScreen, options },
  [ReportRoute.SubmitReport]: { screen: SubmitReportScreen, options },
});

/** Tells the marketplace that a person, an item, a job or an ad breaks its rules. */
export const ReportNavigator = () => <Stack.Navigator>{screens}</Stack.Navigator>;
