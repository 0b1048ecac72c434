import { useIntl } from 'react-intl';
import { LDSellingAnalyticsController } from '@/analytics/selling/LDSellingAnalyticsController';
import { ItemDashboardElementName, SellingScreenName } from '@/analytics/selling/sellingNames';
import { transformSellerDiscussionToInboxItemProps } from '@/data/transforms/transformSellerDiscussionToInboxItemProps';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useGetSellingItemDashboardQuery } from '@/graphql/generated/my-listings';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { FastList } from '@/kit/core/list/FastList';
import { ListEmptyWrapper } from '@/kit/core/list/ListEmptyWrapper';
import { Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import type { MyListing } from '../data/MyListingsDataContext';
import { emptyStateMessages } from '../list/emptyState.messages';
import { AdsPostXProvider } from '../partner-offer/AdsPostXProvider';
import { LDAdsPostXModal } from '../partner-offer/LDAdsPostXModal';
import { DashboardHeader } from './DashboardHeader';
import { DiscussionRow } from './DiscussionRow';
import { dashboardMessages as messages } from './dashboard.messages';
import { useGetSellingDiscussions } from './useGetSellingDiscussions';

const NAME = SellingScreenName.ItemDashboard;

/** Where sellers manage one listing, and find who has written about it. */
export function SellingItemDashboardScreen() {
  const { formatMessage } = useIntl();
  const params = useRequiredRouteParams<{ listingId: string }>('listingId');
  useScreenEvents(NAME);
  return (
    <Screen name={NAME} testId="item-dashboard-screen">
      <TitledHeader title={formatMessage(messages.title)} />
      <AdsPostXProvider>
        <ScreenContent>{params && <Dashboard listingId={params.listingId} />}</ScreenContent>
        <LDAdsPostXModal />
      </AdsPostXProvider>
    </Screen>
  );
}

function Dashboard({ listingId }: { listingId: string }) {
  const { data, error, refetch } = useGetSellingItemDashboardQuery({
    variables: { listingId },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const listing = data?.listingDashboardData?.listing;
  if (listing) return <Discussions listing={listing} />;
  if (!error) return <Spinner cx={{ flex: 1 }} />;
  return <Failure error={error} onRetry={() => refetch().catch(() => undefined)} />;
}

function Failure({ error, onRetry }: { error: unknown; onRetry: () => Promise<unknown> }) {
  const { formatMessage } = useIntl();
  return (
    <ErrorState
      error={error}
      actions={[{ label: formatMessage(emptyStateMessages.retry), isRetry: true, onPress: onRetry }]}
      cx={{ flexGrow: 1, justifyContent: 'center' }}
    />
  );
}

function Discussions({ listing }: { listing: MyListing }) {
  const { formatMessage } = useIntl();
  const { navigateToChat } = useChatNavigation();
  const { listingId, id, title } = listing;
  const { discussions, error, hasNextPage, refreshing, fetchMore, refetch } = useGetSellingDiscussions(
    id,
    listingId,
  );

  function open(discussionId: string) {
    LDSellingAnalyticsController.trackItemDashboardUIEventClick(
      ItemDashboardElementName.Message,
      id ?? undefined,
      title ?? undefined,
      listing.price ?? undefined,
    );
    navigateToChat({ listingId, discussionId });
  }

  return (
    <FastList
      data={discussions}
      keyExtractor={(discussion) => discussion.id}
      renderItem={({ item }) => (
        <DiscussionRow
          item={transformSellerDiscussionToInboxItemProps(item).item}
          visualTags={item.visualTags}
          onClick={() => open(item.id)}
        />
      )}
      showItemSeparator
      ListHeaderComponent={<DashboardHeader listing={listing} hasBuyers={Boolean(discussions?.length)} />}
      ListEmptyComponent={
        <ListEmptyWrapper height="40%">
          {!discussions && !error && <Spinner />}
          {!discussions && Boolean(error) && <Failure error={error} onRetry={refetch} />}
          {discussions && (
            <Text color="secondary" align="center">
              {formatMessage(messages.noMessages)}
            </Text>
          )}
        </ListEmptyWrapper>
      }
      hasMoreItems={hasNextPage}
      onEndReached={fetchMore}
      onRefresh={() => void refetch()}
      refreshing={refreshing}
    />
  );
}
