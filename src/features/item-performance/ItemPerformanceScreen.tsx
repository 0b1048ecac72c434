import { useIntl } from 'react-intl';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { ItemPerformancePageContent } from './ItemPerformancePageContent';
import { itemPerformanceMessages as messages } from './itemPerformance.messages';

const NAME = PromotionScreenName.ItemPerformance;

/** How one of the seller's listings has done, day by day. */
export function ItemPerformanceScreen() {
  const { formatMessage } = useIntl();
  const { listing, listingId } = useScreenParams(LDNavigableRoute.ItemPerformance) ?? {};
  const itemId = listing?.id ?? listingId ?? '';
  useScreenEvents(NAME);

  const logBack = (action: AnalyticsActionType) =>
    LDAnalyticsPromotions.logItemPerformanceButtonEvent(action, PromotionScreenElement.Back, itemId);
  useLogOnce(() => logBack(AnalyticsActionType.Show));

  return (
    <Screen name={NAME} testId="item-performance-screen">
      <TitledHeader
        title={formatMessage(messages.title)}
        goBack={() => {
          logBack(AnalyticsActionType.Click);
          LDNavigation.goBack();
        }}
      />
      <ItemPerformancePageContent itemId={itemId} />
    </Screen>
  );
}
