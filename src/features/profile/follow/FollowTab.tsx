import { useIntl } from 'react-intl';
import type { FollowScreenIdentifier } from '@/analytics/account/accountNames';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { EmptyState } from '@/kit/core/EmptyState';
import { FollowersEmptyState } from '@/kit/core/icons/FollowersEmptyState';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDList } from '@/kit/native/LDList';
import { LDFlexibleRow } from '@/kit/native/row/LDFlexibleRow';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FeedRoute } from '@/navigation/routes/search';
import { FacebookRow } from './FacebookRow';
import { FollowRow } from './FollowRow';
import { followMessages as messages, noFollowersOtherText, noFollowingOtherText } from './follow.messages';
import type { FollowList } from './useFollowList';

interface FollowTabProps {
  whichTab: keyof typeof FollowScreenIdentifier;
  list: FollowList;
  /** The lists are the user's own. */
  isMyPage: boolean;
  userName: string;
  /** Offers to connect a Facebook account. */
  showFacebookConnect?: boolean;
  onFollowingStatusChanged?: () => void;
}

export function FollowTab({
  list,
  showFacebookConnect = false,
  onFollowingStatusChanged,
  ...whose
}: FollowTabProps) {
  const styles = useStyles();
  const isOwnFollowing = whose.isMyPage && whose.whichTab === 'Following';
  const { people, error, refresh, loadMore, hasNextPage } = list;
  if (people?.length) {
    return (
      <LDList
        data={people}
        keyExtractor={({ userId }) => String(userId)}
        renderItem={(person) => (
          <FollowRow person={person} onFollowingStatusChanged={onFollowingStatusChanged} />
        )}
        ListHeaderComponent={
          <>
            {isOwnFollowing && (
              <>
                <FollowedListingsRow />
                <Divider />
              </>
            )}
            {showFacebookConnect && (
              <>
                <FacebookRow />
                <Divider />
              </>
            )}
          </>
        }
        showSeparator
        onEndReached={loadMore}
        hasMoreItems={hasNextPage}
      />
    );
  }
  if (error) return <LDCommonErrorState error={error} buttonHandler={refresh} />;
  return (
    <>
      {people && showFacebookConnect && <FacebookRow />}
      <Box cx={styles.empty}>{people ? <NobodyYet {...whose} /> : <LDActivityIndicator size="large" />}</Box>
    </>
  );
}

function FollowedListingsRow() {
  const { formatMessage } = useIntl();
  return (
    <LDFlexibleRow
      mainContent={formatMessage(messages.followedListings)}
      clickAction={() => LDNavigation.navigateToRoute(FeedRoute.FollowedSellers)}
      baseTestID="FollowingFollowers.listings"
    />
  );
}

function NobodyYet({
  whichTab,
  isMyPage,
  userName: name,
}: Pick<FollowTabProps, 'whichTab' | 'isMyPage' | 'userName'>) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const texts = {
    Followers: isMyPage
      ? [formatMessage(messages.noFollowersMe), formatMessage(messages.noFollowersMeText)]
      : [formatMessage(messages.noFollowersOther), formatMessage(noFollowersOtherText, { name })],
    Following: isMyPage
      ? [formatMessage(messages.noFollowingMe), formatMessage(messages.noFollowingMeText)]
      : [formatMessage(messages.noFollowingOther), formatMessage(noFollowingOtherText, { name })],
  };
  const [title, description] = texts[whichTab];
  return (
    <EmptyState icon={<FollowersEmptyState cx={styles.picture} />} title={title} description={description} />
  );
}

const useStyles = makeStyles(() => ({
  empty: { flex: 1, justifyContent: 'center' },
  picture: { width: 120, height: 120 },
}));
