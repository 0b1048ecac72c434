import { useLogOnce } from '@/analytics/useLogOnce';
import { useExperiment } from '@/config/experiments/useExperiment';
import { FeedContentType } from '@/config/FeedContentType';
import { SearchScreenNames } from '@/domain/feed/analytics/feedEvents';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { withoutEmptyValues } from '@/domain/feed/searchParams';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useGetChatDiscussionQuery } from '@/graphql/generated/chat';
import { type ListingState, ModularFeedExplicitRoutes } from '@/graphql/generated/schema';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SimilarItemsFeed } from './SimilarItemsFeed';
import { isRemovedState, toSourceListing } from './SourceListing';

const NAME = SearchScreenNames.SimilarItems;

interface SimilarItemsParams {
  userSearchId: string;
  /** Its listing is the source, as far as the others don't name one. */
  discussionId: string;
  listingId: string;
  title: string;
  categoryId: string;
  listingImageURL: string;
  listingState: ListingState;
  sellerId: string;
  explicitRoute: string;
  originScreenName: string;
}

/** Items like one that somebody has asked about, for instance because its seller doesn't answer. */
export function SimilarItemsFeedScreen() {
  const params = useRouteParams<SimilarItemsParams>();
  const { discussionId, userSearchId = '' } = params;
  const numberOfItems = useExperiment('explore_-_similar_items_to_sold_items_in_chat').get(
    'similar_items_to_request',
  );
  const { trackSimilarItemsSearch } = useSearchPerformedAnalytics(NAME, FeedContentType.Default);
  const { data, loading, error, refetch } = useGetChatDiscussionQuery({
    variables: { input: { discussionId } },
    skip: !discussionId,
    fetchPolicy: 'cache-and-network',
  });
  useScreenEvents(NAME);

  const { discussion, listing } = data?.chatDiscussion ?? {};
  const asked = toSourceListing(listing);
  const source = {
    listingId: params.listingId ?? asked.listingId,
    title: params.title ?? asked.title,
    categoryId: params.categoryId ?? asked.categoryId,
    imageUrl: params.listingImageURL ?? asked.imageUrl,
    isRemoved: params.listingState ? isRemovedState(params.listingState) : asked.isRemoved,
  };
  const { listingId } = source;
  useLogOnce(
    () => trackSimilarItemsSearch(listingId ?? '', undefined, userSearchId),
    discussionId && listingId,
  );

  const feedParams = withoutEmptyValues({
    explicit_route: params.explicitRoute ?? ModularFeedExplicitRoutes.Similar,
    listingId,
    sellerId: params.sellerId ?? discussion?.sellerId?.toString(),
    originScreenName: params.originScreenName ?? NAME,
    userSearchId,
    limit: discussionId ? '100' : String(numberOfItems),
  });
  return (
    <Screen name={NAME}>
      {/* The feed waits for its source: without one it would hold items similar to nothing. */}
      <FeedProvider params={feedParams} query={{ options: { skip: !listingId } }}>
        <SimilarItemsFeed
          source={source}
          loading={loading && !data}
          error={data ? undefined : error}
          refetch={refetch}
          testId="SimilarItemsFeedScreen"
        />
      </FeedProvider>
    </Screen>
  );
}
