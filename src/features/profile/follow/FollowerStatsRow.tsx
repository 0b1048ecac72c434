import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import type { FollowScreenIdentifier } from '@/analytics/account/accountNames';
import { formatWithCommas } from '@/config/format/numbers';
import { evictFollowLists } from '@/data/cache/policies/peoplePolicies';
import { sameId } from '@/data/ids';
import { useChatFeatures, useP2PChatExperiment } from '@/domain/chat/useChatFeatures';
import { useP2pChat } from '@/domain/chat/useP2pChat';
import { useSharedList } from '@/frame/useSharedList';
import { PUBLIC_PROFILE_QUERY, PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY } from '@/graphql/generated/profiles';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useAuthUserId, useHasAuthTokens } from '@/state/session/session';
import type { PublicProfile } from '../PublicProfile';
import { FollowButton } from './FollowButton';
import { followMessages as messages } from './follow.messages';
import { TwoLineStat } from './TwoLineStat';
import { UnblockButton } from './UnblockButton';

/** How many people are behind somebody, and what can be done about that person. */
export function FollowerStatsRow({ profile }: { profile: PublicProfile }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const isSignedIn = useHasAuthTokens();
  const ownId = useAuthUserId();
  const { publicProfileEntryEnabled } = useP2PChatExperiment();
  const { currentUserCanP2P, userProfileCanP2P } = useChatFeatures();
  const { navigateToP2pChat } = useP2pChat();

  const userId = profile.userId ?? 0;
  const isOwn = sameId(ownId, userId);
  const relationship = useSharedList(PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY, {
    variables: { userId },
    skip: !isSignedIn || isOwn,
  });
  // Chatting is offered to people who are signed out, too: they learn with the sign-in whether they may.
  const canChat =
    publicProfileEntryEnabled && userProfileCanP2P(profile) && (currentUserCanP2P || !isSignedIn);

  const openList = (selectedTabProp: keyof typeof FollowScreenIdentifier) =>
    LDNavigation.navigateToRoute(LDNavigableRoute.FollowingFollowers, {
      userId: String(userId),
      userName: profile.name ?? '',
      selectedTabProp,
    });

  /** Blocking has ended that the two follow each other. */
  const showRelationship = () =>
    Promise.allSettled([relationship.refetch(), client.refetchQueries({ include: [PUBLIC_PROFILE_QUERY] })]);

  const renderActions = () => {
    if (relationship.data?.userRelationship?.blocked) {
      return <UnblockButton userId={userId} onUnblocked={showRelationship} />;
    }
    return (
      <>
        <FollowButton
          userId={userId}
          following={Boolean(profile.isFollowedByMe)}
          onFollowingStatusChanged={() => ownId && evictFollowLists(client.cache, String(ownId))}
          cx={styles.button}
        />
        {canChat && (
          <Button
            variant="secondary"
            onClick={() => navigateToP2pChat({ otherUserId: String(userId) })}
            cx={styles.button}
          >
            {formatMessage(messages.chat)}
          </Button>
        )}
      </>
    );
  };

  return (
    <Box cx={styles.root}>
      <Box cx={styles.row}>
        <TwoLineStat
          displayNumber={formatWithCommas(profile.followers ?? 0)}
          text={formatMessage(messages.followers)}
          testID="public-profile.followers"
          onPress={() => openList('Followers')}
        />
        <TwoLineStat
          displayNumber={formatWithCommas(profile.following ?? 0)}
          text={formatMessage(messages.followed)}
          testID="public-profile.following"
          onPress={() => openList('Following')}
        />
      </Box>
      {!isOwn && !profile.notActive && <Box cx={[styles.row, styles.actions]}>{renderActions()}</Box>}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  row: { flexDirection: 'row', gap: spacing(2) },
  /** Buttons share a line as long as their words fit in halves of it. */
  actions: { flexWrap: 'wrap', rowGap: spacing(1) },
  button: { flexGrow: 1, minWidth: '47%' },
}));
