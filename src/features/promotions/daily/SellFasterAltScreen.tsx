import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { PlansErrorState } from '@/domain/promotions/PlansErrorState';
import { commonPromoMessages, messages, screenNames } from '@/domain/promotions/promotions.messages';
import { TestIds } from '@/domain/promotions/testIds';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import { PurchaseTerms } from '@/domain/purchase/PurchaseTerms';
import { Button } from '@/kit/core/Button';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { PromotedSell2xFasterRoute } from '@/navigation/routes/selling';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { PromoteCardList } from '../PromoteCardList';
import { isForSale } from '../plans/getMonthlyAndYearlyProducts';
import { SubscriptionFeatureList } from '../plans/SubscriptionFeatureList';
import { subscriptionMessages, subscriptionTermsMessage } from '../sell-faster/subscription.messages';
import { useVantaroScreen } from '../useVantaroScreen';
import { PromoteFrame } from './PromoteFrame';

type Period = 'oneDay' | 'monthly' | 'yearly';

const TEST_ID = TestIds.SUBSCRIPTION_SCREEN;
const CHEAPEST_DAY = '2.99';
const { Click, Show } = AnalyticsActionType;
const { Back, Cancel, Next } = PromotionScreenElement;
const { logManageVantaroButtonEvent, logPromoteButtonEvent } = LDAnalyticsPromotions;

/** How many features a plan has, and one more with a free trial. */
const featureCounts: Record<Period, number> = { oneDay: 2, monthly: 4, yearly: 5 };

/** Promotes a listing for single days, or with the subscription. */
export function SellFasterAltScreen() {
  const { formatMessage } = useIntl();
  const vantaro = useVantaroScreen();
  const { listing, plans, loading, error, refetch } = vantaro;
  useLogOnce(() => logManageVantaroButtonEvent(Show, Back));
  useCloseWhen(plans?.some(isForSale) === false, { wholeFlow: true });

  return (
    <PromoteFrame
      name={vantaro.screenName}
      title={formatMessage(screenNames.promote)}
      listing={listing}
      onClose={() => logManageVantaroButtonEvent(Click, Cancel)}
      testId={TEST_ID}
    >
      {plans?.some(isForSale) && <Content {...vantaro} />}
      {loading && !plans && <Spinner size={SPINNER_SIZE_LARGE} />}
      {!loading && !plans && <PlansErrorState error={error} refetch={refetch} testId={TEST_ID} />}
    </PromoteFrame>
  );
}

function Content({
  listing,
  listingId,
  fetchUponSuccess,
  monthly,
  yearly,
  isFreeTrialAvailable,
  screenName,
  buyPlan,
  onTermsPressed,
  onPrivacyPolicyPressed,
  onRestorePressed,
}: ReturnType<typeof useVantaroScreen>) {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const [period, setPeriod] = useState<Period>('monthly');
  const plan = { oneDay: undefined, monthly, yearly }[period];
  const isDaily = period === 'oneDay';

  const goOn = () => {
    if (!isDaily) return buyPlan(plan);
    logPromoteButtonEvent(Click, Next, screenName, '');
    const originScreen = PromotedSell2xFasterRoute.Subscriptions;
    navigation.navigate(PromotedSell2xFasterRoute.DailySellFaster, {
      listing,
      listingId,
      originScreen,
      fetchUponSuccess,
    });
  };

  return (
    <>
      <PromoteCardList<Period>
        selection={period}
        onClick={setPeriod}
        isFreeTrialAvailable={isFreeTrialAvailable}
        optionsList={[
          {
            title: formatMessage(subscriptionMessages.daily),
            value: 'oneDay',
            dailyPrice: CHEAPEST_DAY,
          },
          {
            title: formatMessage(subscriptionMessages.monthly),
            value: 'monthly',
            adornment: formatMessage(subscriptionMessages.mostPopular),
            fullWidth: true,
            monthlyPrice: getPaymentsByOS(monthly)?.priceToDisplay,
          },
          {
            title: formatMessage(subscriptionMessages.yearly),
            value: 'yearly',
            yearlyPrice: getPaymentsByOS(yearly)?.priceToDisplay,
          },
        ]}
        testId={`${TEST_ID}Options`}
      />
      <SubscriptionFeatureList
        isFreeTrialAvailable={isFreeTrialAvailable}
        activeLen={featureCounts[period] + (isFreeTrialAvailable && !isDaily ? 1 : 0)}
      />
      <Button
        variant="primary"
        disabled={!isDaily && !plan}
        onClick={goOn}
        testId={TestIds.SUBSCRIPTION_SCREEN_TERMS_PURCHASE_CTA}
      >
        {isDaily
          ? formatMessage(commonPromoMessages.next)
          : plan?.confirmationInterstitial?.buttonText || formatMessage(screenNames.vantaro)}
      </Button>
      <Text align="center" testId={TestIds.SUBSCRIPTION_SCREEN_LEGAL}>
        {formatMessage(subscriptionMessages.noObligation)}
      </Text>
      <PurchaseTerms
        message={subscriptionTermsMessage}
        onTermsPressed={onTermsPressed}
        onPrivacyPolicyPressed={onPrivacyPolicyPressed}
        onRestorePressed={onRestorePressed}
        testIds={{
          text: TestIds.SUBSCRIPTION_SCREEN_TERMS,
          terms: TestIds.SUBSCRIPTION_SCREEN_TERMS_CONDITIONS_LINK,
          privacy: TestIds.SUBSCRIPTION_SCREEN_TERMS_PRIVACY_LINK,
        }}
      />
      <Text variant="tertiaryBody2" color="secondary" align="center">
        {formatMessage(messages.disclaimer)}
      </Text>
    </>
  );
}
