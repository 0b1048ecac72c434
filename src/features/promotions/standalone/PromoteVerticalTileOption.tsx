import { useIntl } from 'react-intl';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import type { FetchStandalonePromotionQuery } from '@/graphql/generated/promotions';
import { Box } from '@/kit/core/Box';
import { VerticalPurchaseList } from '@/kit/core/form/VerticalPurchaseList';
import { VerticalPurchaseTile } from '@/kit/core/form/VerticalPurchaseTile';
import { Text } from '@/kit/core/Text';
import { subscriptionMessages } from '../sell-faster/subscription.messages';
import { standaloneMessages } from './standalone.messages';

export type PlanKey = 'monthly' | 'yearly';

type Offer = NonNullable<FetchStandalonePromotionQuery['availablePromosForListing']>;
export type StandalonePlan = NonNullable<NonNullable<Offer['userContext']>['subscriptionsToAcquire']>[number];

interface PromoteVerticalTileOptionProps {
  onSelectOption: (key: PlanKey) => void;
  selectedPurchaseOption: PlanKey;
  /** Plans by the year and by the month; either can be missing. */
  verticalPurchaseTileOptions: Partial<Record<PlanKey, StandalonePlan>>;
  testId?: string;
}

/** The subscription by the year or by the month. */
export function PromoteVerticalTileOption({
  onSelectOption,
  selectedPurchaseOption,
  verticalPurchaseTileOptions: { monthly, yearly },
  testId,
}: PromoteVerticalTileOptionProps) {
  const { formatMessage } = useIntl();
  const id = (suffix: string) => testId && `${testId}${suffix}`;
  const yearlyPayment = getPaymentsByOS(yearly);
  return (
    <VerticalPurchaseList
      aria-label={formatMessage(standaloneMessages.price)}
      name="promoteStandaloneOptions"
      value={selectedPurchaseOption}
      onChange={(_, value) => onSelectOption(value === 'monthly' ? 'monthly' : 'yearly')}
      cx={{ gap: 8 }}
    >
      {yearly && (
        <VerticalPurchaseTile
          title={formatMessage(subscriptionMessages.yearly)}
          value="yearly"
          selected={selectedPurchaseOption === 'yearly'}
          adornment={yearlyPayment?.altDecoratorToDisplay ?? undefined}
          testId={id('Yearly')}
        >
          <Box>
            <Text variant="secondaryBody1" testId={id('AnnualMonthlyPrice')}>
              ${yearlyPayment?.monthlyPrice}/mo
            </Text>
            <Text variant="tertiaryBody2" color="secondary" testId={id('AnnualPrice')}>
              ${yearlyPayment?.priceToDisplay}/yr
            </Text>
          </Box>
        </VerticalPurchaseTile>
      )}
      {monthly && (
        <VerticalPurchaseTile
          title={formatMessage(subscriptionMessages.monthly)}
          value="monthly"
          selected={selectedPurchaseOption === 'monthly'}
          testId={id('Monthly')}
        >
          <Text variant="secondaryBody1" testId={id('MonthlyPrice')}>
            ${getPaymentsByOS(monthly)?.priceToDisplay}/mo
          </Text>
        </VerticalPurchaseTile>
      )}
    </VerticalPurchaseList>
  );
}
