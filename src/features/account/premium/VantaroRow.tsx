import { AccountScreenElement } from '@/analytics/account/accountNames';
import { useFetchPromotionUserContextQuery } from '@/graphql/generated/promotions';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AccountRow } from '../AccountRow';
import { accountPremiumMessages as messages } from './accountPremium.messages';

/** Leads sellers to the subscription that promotes their items, once they have it. */
export function VantaroRow() {
  const { data } = useFetchPromotionUserContextQuery({ fetchPolicy: 'cache-and-network' });
  const plans = data?.fetchMyOfferSellingData?.userContext?.subscriptionsToAcquire;
  if (!plans?.some(({ isPurchased }) => isPurchased)) return null;
  return (
    <AccountRow
      label={messages.vantaro}
      element={AccountScreenElement.Vantaro}
      onClick={() => LDNavigation.navigateToRoute(LDNavigableRoute.ManagePromotions)}
    />
  );
}
