import { createStackNavigator } from '@/frame/createStackNavigator';
import { FullScreenModalOptions, PushPopStackAnimationOptions } from '@/frame/presets';
import { renderScreens } from '@/frame/screenTable';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AddPaymentMethod } from './card/AddPaymentMethod';
import { AddBankDepositMethod } from './deposit/AddBankDepositMethod';
import { AddDebitDepositMethod } from './deposit/AddDebitDepositMethod';
import { FastDeposit } from './deposit/FastDeposit';
import { KYC1 } from './identity/KYC1';
import { KYC2 } from './identity/KYC2';
import { KYC3 } from './identity/KYC3';
import { SelectPaymentMethod } from './SelectPaymentMethod';

const Stack = createStackNavigator();
const options = FullScreenModalOptions;

const screens = renderScreens(Stack, {
  [LDNavigableRoute.AddPaymentMethod]: { screen: AddPaymentMethod, options },
  [LDNavigableRoute.AddDebitDepositMethod]: { screen: AddDebitDepositMethod, options },
  // "Replace" routes put one form in the other's place: the way back leads past both.
  [LDNavigableRoute.AddDebitDepositMethodReplace]: { screen: AddDebitDepositMethod, options },
  [LDNavigableRoute.SelectPaymentMethod]: { screen: SelectPaymentMethod },
  [LDNavigableRoute.FastDeposit]: { screen: FastDeposit },
  [LDNavigableRoute.AddBankDepositMethod]: { screen: AddBankDepositMethod, options },
  [LDNavigableRoute.AddBankDepositMethodReplace]: { screen: AddBankDepositMethod, options },
  [LDNavigableRoute.KYC1]: { screen: KYC1 },
  [LDNavigableRoute.KYC2]: { screen: KYC2 },
  [LDNavigableRoute.KYC3]: { screen: KYC3 },
});

/** How people pay and are paid, and who they are. Whatever opens one of its screens gets them closed as a whole. */
export const LDPaymentsNavigator = () => (
  <Stack.Navigator screenOptions={PushPopStackAnimationOptions}>{screens}</Stack.Navigator>
);
