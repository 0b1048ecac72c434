import { useIntl } from 'react-intl';
import { MyListingsScreenName } from '@/analytics/selling/myListingsNames';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useScreenParams } from '@/navigation/useScreenParams';
import { usePromoteSellerInsight } from '../actions/usePromoteSellerInsight';
import { promoteTitle } from '../dashboard.messages';
import { InsightListScreen } from './InsightListScreen';

export const TEST_ID = 'SellerInsightsPromoteScreen';

/** The listings that a promotion would help, each with its button. */
export function SellerInsightsPromoteScreen() {
  const params = useScreenParams(MyListingsRoute.SellerInsightsPromote, 'dataCacheId');
  return params ? <Listings dataCacheId={params.dataCacheId} /> : null;
}

function Listings({ dataCacheId }: { dataCacheId: string }) {
  const { formatMessage } = useIntl();
  const { listings, actedOnListingIds, unActedOnListingCount, renderSellFasterCTA } = usePromoteSellerInsight(
    {
      dataCacheId,
    },
  );
  return (
    <InsightListScreen
      title={formatMessage(promoteTitle, { count: unActedOnListingCount })}
      listings={listings}
      actedOnListingIds={actedOnListingIds}
      renderAdditionalRowChildren={renderSellFasterCTA}
      screenName={MyListingsScreenName.MyListingInsightsPromote}
      testId={TEST_ID}
    />
  );
}
