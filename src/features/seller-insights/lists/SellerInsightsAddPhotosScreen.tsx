import { useIntl } from 'react-intl';
import { MyListingsScreenName } from '@/analytics/selling/myListingsNames';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useScreenParams } from '@/navigation/useScreenParams';
import { useAddPhotosSellerInsight } from '../actions/useAddPhotosSellerInsight';
import { addPhotosTitle } from '../dashboard.messages';
import { InsightListScreen } from './InsightListScreen';

export const TEST_ID = 'SellerInsightsAddPhotosScreen';

/** The listings with too few photos; a press opens one for editing. */
export function SellerInsightsAddPhotosScreen() {
  const params = useScreenParams(MyListingsRoute.SellerInsightsAddPhotos, 'dataCacheId');
  return params ? <Listings dataCacheId={params.dataCacheId} /> : null;
}

function Listings({ dataCacheId }: { dataCacheId: string }) {
  const { formatMessage } = useIntl();
  const { listings, actedOnListingIds, unActedOnListingCount, onListingPressed } = useAddPhotosSellerInsight({
    dataCacheId,
  });
  return (
    <InsightListScreen
      title={formatMessage(addPhotosTitle, { count: unActedOnListingCount })}
      listings={listings}
      actedOnListingIds={actedOnListingIds}
      onListingPress={onListingPressed}
      screenName={MyListingsScreenName.MyListingsInsightsAddImages}
      testId={TEST_ID}
    />
  );
}
