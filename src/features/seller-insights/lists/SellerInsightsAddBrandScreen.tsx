import { useIntl } from 'react-intl';
import { MyListingsScreenName } from '@/analytics/selling/myListingsNames';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useAddBrandSellerInsight } from '../actions/useAddBrandSellerInsight';
import { addBrandTitle } from '../dashboard.messages';
import { InsightListScreen } from './InsightListScreen';

export const TEST_ID = 'SellerInsightsAddBrandScreen';

/** The listings that lack a brand; a press opens one for editing. */
export function SellerInsightsAddBrandScreen() {
  const params = useScreenParams(MyListingsRoute.SellerInsightsAddBrand, 'dataCacheId');
  return params ? <Listings dataCacheId={params.dataCacheId} /> : null;
}

function Listings({ dataCacheId }: { dataCacheId: string }) {
  const { formatMessage } = useIntl();
  const { listings, actedOnListingIds, unActedOnListingCount, onListingPressed } = useAddBrandSellerInsight({
    dataCacheId,
  });
  return (
    <InsightListScreen
      title={formatMessage(addBrandTitle, { count: unActedOnListingCount })}
      listings={listings}
      actedOnListingIds={actedOnListingIds}
      onListingPress={onListingPressed}
      screenName={MyListingsScreenName.MyListingsInsightsAddBrand}
      testId={TEST_ID}
    />
  );
}
