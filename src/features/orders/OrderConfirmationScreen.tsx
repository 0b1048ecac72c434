import { useIntl } from 'react-intl';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDOrderConfirmation } from '@/kit/native/icons/LDOrderConfirmation';
import { LDButton } from '@/kit/native/LDButton';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSpacerFlex } from '@/kit/native/LDSpacer';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDOrderEstimatedDelivery } from '@/kit/native/order/LDOrderEstimatedDelivery';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { orderConfirmationMessages as messages } from './orderConfirmation.messages';

const SCREEN_NAME = 'OrderConfirmationScreen';

/** Screens to leave: this page, the checkout, and the item that is sold now. A conversation stays. */
const countLeftBehind = () => (LDNavigation.getPreviousRoute(2)?.name === ItemDetailRoute.ItemDetail ? 3 : 2);

export function OrderConfirmationScreen() {
  const params = useScreenParams(LDNavigableRoute.OrderConfirmation, 'order', 'listing');
  return params && <Confirmation {...params} />;
}

/** Thanks somebody who has ordered in a store. What has been paid for can't be paid for again. */
function Confirmation({ listing, order }: ParamsOf<typeof LDNavigableRoute.OrderConfirmation>) {
  const { formatMessage } = useIntl();
  const leave = () => LDNavigation.popRootNavigator(undefined, countLeftBehind());
  const showReceipt = () =>
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.OrderReceipt, { orderId: order.orderId }),
    );
  return (
    <LDScreen
      screenName={SCREEN_NAME}
      onBackPressed={() => {
        leave();
        return true;
      }}
    >
      <LDNavigationBar
        title=""
        leftItems={[{ ...getLDNavigationCloseButton(), pressHandler: leave }]}
        baseTestID="order-confirmation-screen"
      />
      <LDScrollView onlyScrollsWhenNeeded>
        <LDMargin direction="column" grow={1} marginTopStep={8} marginLeftStep={4} marginRightStep={4}>
          <LDStack direction="column" grow={1} childSeparationStep={4}>
            <LDMargin axisDistribution="center" marginBottomStep={4}>
              <LDSVG localSVG={LDOrderConfirmation} />
            </LDMargin>
            <LDText textType="headline3" textAlign="center">
              {formatMessage(messages.title)}
            </LDText>
            <LDText textAlign="center">{formatMessage(messages.subtitle)}</LDText>
            <LDOrderEstimatedDelivery listing={listing} order={order} screenName={SCREEN_NAME} />
            <LDSpacerFlex />
            <LDButton title={formatMessage(messages.receipt)} buttonType="flat" onClick={showReceipt} />
          </LDStack>
        </LDMargin>
      </LDScrollView>
      <LDMargin direction="column" marginStep={4}>
        <LDButton
          title={formatMessage(commonActions.continue)}
          onClick={() => LDNavigation.performWhenAvailable(leave)}
        />
      </LDMargin>
    </LDScreen>
  );
}
