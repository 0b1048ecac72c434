import { useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { messages, screenNames } from '@/domain/promotions/promotions.messages';
import { TestIds } from '@/domain/promotions/testIds';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { CardSelectorOption } from '../plans/CardSelectorOption';
import { SubscriptionFeatureList } from '../plans/SubscriptionFeatureList';
import type { VantaroPlan } from '../useVantaroScreen';
import { subscriptionMessages } from './subscription.messages';

export interface SubscriptionConfirmationContentProps {
  /** Plans for sale. Either can be missing; the other one is chosen then. */
  subscriptionsToAcquire: { monthly?: VantaroPlan; yearly?: VantaroPlan };
  isFreeTrialAvailable: boolean;
  onPurchasePressed: (plan: VantaroPlan) => void;
}

const MONTHS = 12;

/** The subscription by the month or by the year. */
export function SubscriptionConfirmationContent({
  subscriptionsToAcquire: { monthly, yearly },
  isFreeTrialAvailable,
  onPurchasePressed,
}: SubscriptionConfirmationContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [period, setPeriod] = useState('monthly');
  const plan = period === 'monthly' ? (monthly ?? yearly) : (yearly ?? monthly);
  const monthlyPayment = getPaymentsByOS(monthly)?.priceToDisplay;
  const yearlyAtMonthlyRate = monthlyPayment && Number(monthlyPayment) * MONTHS;
  const testId = TestIds.PROMOTED_SUBSCRIPTION_CONFIRMATION_CONTENT;

  return (
    <>
      <Box
        role="radiogroup"
        aria-label={formatMessage(screenNames.vantaro)}
        cx={styles.cards}
        testId={TestIds.PREMIUM_SUBSCRIPTION_SCREEN_CONTENT}
      >
        {monthly && (
          <CardSelectorOption
            title={formatMessage(subscriptionMessages.monthly)}
            value="monthly"
            selected={plan === monthly}
            onClick={setPeriod}
            monthlyPrice={formatMoney(monthlyPayment)}
            isFreeTrialAvailable={isFreeTrialAvailable}
            testId={`${testId}Monthly`}
          />
        )}
        {yearly && (
          <CardSelectorOption
            title={formatMessage(subscriptionMessages.yearlyWithSaving)}
            value="yearly"
            adornment={formatMessage(subscriptionMessages.bestValue)}
            selected={plan === yearly}
            onClick={setPeriod}
            originalYearly={formatMoney(yearlyAtMonthlyRate, MoneyTrimType.NoDecimals)}
            yearlyPrice={formatMoney(getPaymentsByOS(yearly)?.priceToDisplay)}
            isFreeTrialAvailable={isFreeTrialAvailable}
            testId={`${testId}Yearly`}
          />
        )}
      </Box>
      <SubscriptionFeatureList isFreeTrialAvailable={isFreeTrialAvailable} activeLen={5} />
      <Button
        variant="primary"
        disabled={!plan}
        onClick={() => plan && onPurchasePressed(plan)}
        cx={styles.button}
        testId={TestIds.SUBSCRIPTION_SCREEN_TERMS_PURCHASE_CTA}
      >
        {plan?.confirmationInterstitial?.buttonText || formatMessage(screenNames.vantaro)}
      </Button>
      <Text variant="tertiaryBody2" color="secondary" align="center">
        {isFreeTrialAvailable && '*'}
        {formatMessage(messages.disclaimer)}
      </Text>
      <Text
        variant="secondaryBody2"
        color="secondary"
        align="center"
        cx={styles.button}
        testId={TestIds.SUBSCRIPTION_SCREEN_LEGAL}
      >
        {formatMessage(subscriptionMessages.renews)}
      </Text>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  cards: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  button: { marginVertical: spacing(2) },
}));
