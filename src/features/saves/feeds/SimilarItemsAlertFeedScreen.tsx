import { FeedContentType } from '@/config/FeedContentType';
import { SimilarItemsAlertProvider } from '@/domain/alerts/SimilarItemsAlertProvider';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { SearchParams } from '@/domain/feed/searchParams';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ModularFeedExplicitRoutes } from '@/graphql/generated/schema';
import { useFetchListingDataQuery } from '@/graphql/generated/similar-items-alert';
import { ToastProvider } from '@/kit/core/toast/ToastProvider';
import { FeedRoute } from '@/navigation/routes/search';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { SimilarItemsFeed } from './SimilarItemsFeed';
import { toSourceListing } from './SourceListing';

const NAME = FeedRoute.SimilarItemsAlertFeed;

type AlertFeedParams = SearchParams & { listingId: string };

/** Items that the alert for others like a saved one has found. */
export function SimilarItemsAlertFeedScreen() {
  const params = useRequiredRouteParams<AlertFeedParams>('listingId');
  return params ? <AlertFeed params={params} /> : null;
}

function AlertFeed({ params }: { params: AlertFeedParams }) {
  const { listingId } = params;
  const { data, loading, error, refetch } = useFetchListingDataQuery({ variables: { listingId } });
  useScreenEvents(NAME);
  const feedParams = {
    explicit_route: ModularFeedExplicitRoutes.SimilarItemsAlert,
    QUERY_SOURCE: FeedContentType.SimilarListing,
    ...params,
  };
  return (
    <Screen name={NAME} edges={['top']}>
      <FeedProvider params={feedParams}>
        <ToastProvider>
          <SimilarItemsAlertProvider listingId={listingId}>
            <SimilarItemsFeed
              source={toSourceListing(data?.listing)}
              loading={loading}
              error={error}
              refetch={refetch}
              withSimilarItemsAlertButton
              testId="SimilarItemsAlertFeedScreen"
            />
          </SimilarItemsAlertProvider>
        </ToastProvider>
      </FeedProvider>
    </Screen>
  );
}
