import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { PlansErrorState } from '@/domain/promotions/PlansErrorState';
import { TestIds } from '@/domain/promotions/testIds';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useVantaroScreen } from '../useVantaroScreen';
import {
  SubscriptionConfirmationFrame,
  SubscriptionConfirmationScreen,
} from './SubscriptionConfirmationScreen';

const TEST_ID = TestIds.SUBSCRIPTION_SCREEN;

/** Sells the subscription that promotes listings. */
export function SellFasterSubscription() {
  const vantaro = useVantaroScreen();
  const { monthly, yearly, plans, loading, error, refetch, screenName, originScreen } = vantaro;
  const log = (element: PromotionScreenElement) =>
    LDAnalyticsPromotions.logPromoteButtonEvent(AnalyticsActionType.Click, element, screenName, originScreen);
  const frame = {
    onBackClick: () => log(PromotionScreenElement.Back),
    onCancel: () => {
      log(PromotionScreenElement.Cancel);
      LDNavigation.popRootNavigator();
    },
    testId: TEST_ID,
  };

  if (!monthly && !yearly) {
    return (
      <SubscriptionConfirmationFrame {...frame}>
        {loading && !plans ? (
          <Spinner size={SPINNER_SIZE_LARGE} cx={{ flex: 1 }} />
        ) : (
          <PlansErrorState error={error} refetch={refetch} testId={TEST_ID} />
        )}
      </SubscriptionConfirmationFrame>
    );
  }
  return (
    <SubscriptionConfirmationScreen
      {...frame}
      subscriptionsToAcquire={{ monthly, yearly }}
      isFreeTrialAvailable={vantaro.isFreeTrialAvailable}
      onPurchasePressed={vantaro.buyPlan}
      onTermsPressed={vantaro.onTermsPressed}
      onPrivacyPolicyPressed={vantaro.onPrivacyPolicyPressed}
      onRestorePressed={vantaro.onRestorePressed}
    />
  );
}
