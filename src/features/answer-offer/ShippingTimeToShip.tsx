import { useIntl } from 'react-intl';
import {
  CheckoutFlowElementName,
  CheckoutFlowEventName,
  CheckoutFlowScreenName,
} from '@/analytics/payments/checkoutNames';
import { LDAnalyticsBuyerFlow } from '@/analytics/payments/LDAnalyticsBuyerFlow';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { resizeIcon } from '@/kit/native/icons/createLDIcon';
import { LDShippingPackage } from '@/kit/native/icons/LDShippingPackage';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useRouteParams } from '@/navigation/useRouteParams';
import { timeToShipMessages as messages } from './timeToShip.messages';

/** Tells a seller what comes next. The sale stands, so every way out leaves the whole flow. */
export function ShippingTimeToShip() {
  const { formatMessage } = useIntl();
  const { user } = useCurrentUser();
  const { sellerId, listingId } = useRouteParams<ParamsOf<typeof LDNavigableRoute.ShippingTimeToShip>>();
  const leave = () => LDNavigation.popRootNavigator();

  const onGotItPressed = () => {
    LDAnalyticsBuyerFlow.logUIEvent({
      eventName: CheckoutFlowEventName.ShippingUIEvent,
      screenName: CheckoutFlowScreenName.TimeToShip,
      actionType: AnalyticsActionType.Click,
      elementType: AnalyticsElementType.Button,
      elementName: CheckoutFlowElementName.Save,
      listingId,
      sellerId,
    });
    leave();
  };

  return (
    <LDScreen
      screenName="ShippingTimeToShip"
      dismissKeyboardOnTap
      onBackPressed={() => {
        leave();
        return true;
      }}
    >
      <LDNavigationBar
        title={formatMessage(messages.screenTitle)}
        leftItems={[getLDNavigationCloseButton()]}
        baseTestID="shipping-address-screen"
      />
      <LDScrollView onlyScrollsWhenNeeded>
        <LDMargin direction="column" marginStep={4}>
          <LDStack direction="column" childSeparationStep={4}>
            <LDFlex axisDistribution="center">
              <LDSVG localSVG={resizeIcon(LDShippingPackage, 96)} tint="link" />
            </LDFlex>
            <LDText textType="headline3" textAlign="center">
              {formatMessage(messages.title)}
            </LDText>
            <LDText>{formatMessage(messages.sectionOne)}</LDText>
            <LDText textType="primaryBody1">{user?.account?.email}</LDText>
            <LDSeparator />
            <LDText textType="primaryBody1">{formatMessage(messages.sectionTwo)}</LDText>
            {[messages.stepOne, messages.stepTwo, messages.stepThree].map((step) => (
              <LDText key={step.id}>{formatMessage(step)}</LDText>
            ))}
          </LDStack>
        </LDMargin>
      </LDScrollView>
      <LDMargin direction="column" marginStep={4}>
        <LDButton title={formatMessage(commonActions.gotIt)} onClick={onGotItPressed} />
      </LDMargin>
    </LDScreen>
  );
}
