import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { commonPromoMessages } from '@/domain/promotions/promotions.messages';
import { useStorePurchase } from '@/domain/purchase/useStorePurchase';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { MY_OFFERS_SELLING } from '@/graphql/generated/listing-dashboard';
import type { StartPurchaseInput } from '@/graphql/generated/schema';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { withinTime } from '@/platform/withinTime';
import { usePromoteItemNotificationRequest } from './usePromoteItemNotificationRequest';

interface Promotion {
  what: StartPurchaseInput;
  /** Reports the purchase once it is made. */
  report: () => void;
  /** Loads the screen's own offer anew. */
  refetch?: () => Promise<unknown>;
  /** Loads the data of the screen that led here. */
  fetchUponSuccess?: () => unknown;
}

/** Buys a promotion, shows it everywhere and leads to the seller's listings. */
export function usePromote() {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { buy } = useStorePurchase();
  const { setSuccessful } = useLoadingState();
  const { navigateToMyListings } = useMyListingsNavigation();
  const { requestPushNotificationPermission } = usePromoteItemNotificationRequest();

  return async function promote({ what, report, refetch, fetchUponSuccess }: Promotion): Promise<void> {
    if (!(await buy(what, formatMessage(commonPromoMessages.processing)))) return;
    report();
    // Failures to reload aren't shown: people would think that nothing was bought, and buy again.
    const reloads = [
      client.query({ query: MY_OFFERS_SELLING, fetchPolicy: 'network-only' }),
      (async () => refetch?.())(),
      (async () => fetchUponSuccess?.())(),
    ];
    const updates = await Promise.allSettled(reloads.map((reload) => withinTime<unknown>(reload, 5000)));
    for (const update of updates) {
      if (update.status === 'rejected') LdAnalyticsDebug.logError(update.reason, 'After a promotion');
    }
    setSuccessful(formatMessage(commonPromoMessages.itemPromoted), () => {
      navigateToMyListings();
      requestPushNotificationPermission();
    });
  };
}
