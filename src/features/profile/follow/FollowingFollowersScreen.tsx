import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { FollowScreenIdentifier } from '@/analytics/account/accountNames';
import { evictFollowLists } from '@/data/cache/policies/peoplePolicies';
import { sameId } from '@/data/ids';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Tab, TabList, TabPanel, TabPanels, Tabs } from '@/kit/core/tabs/Tabs';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { facebookLogin } from '@/platform/services/signInFacebook';
import { useAuthUserId } from '@/state/session/session';
import { FollowTab } from './FollowTab';
import { followMessages as messages } from './follow.messages';
import { useFollowerUsers, useFollowingUsers } from './useFollowList';

type Params = ParamsOf<typeof LDNavigableRoute.FollowingFollowers>;

/** Lists of who follows somebody, and whom they follow. */
export function FollowingFollowersScreen() {
  const params = useScreenParams(LDNavigableRoute.FollowingFollowers, 'userId');
  return (
    <LDScreen safeAreaMode="top" screenName="FollowingFollowersScreen">
      <LDNavigationBar title={params?.userName} leftItems={[getLDNavigationBackButton()]} />
      {/* Opened again for the other list, the screen begins with that one. */}
      {params && <FollowLists key={`${params.userId}${params.selectedTabProp}`} {...params} />}
    </LDScreen>
  );
}

function FollowLists({ userId, userName = '', selectedTabProp }: Params) {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const ownId = useAuthUserId();
  const isMyPage = sameId(ownId, userId);
  const { user } = useCurrentUser();
  const canConnectFacebook =
    isMyPage && facebookLogin.isAvailable && Boolean(user) && !user?.account?.facebookId;
  const followers = useFollowerUsers(userId);
  const following = useFollowingUsers(userId);

  /** The user's own lists aren't on show: they load anew when they are. */
  const forgetOwnLists = () => {
    if (ownId) evictFollowLists(client.cache, String(ownId));
  };
  const shared = { isMyPage, userName };

  return (
    <Tabs defaultIndex={selectedTabProp === 'Following' ? 1 : 0} cx={{ flex: 1 }}>
      <TabList>
        <Tab
          label={formatMessage(messages.followers)}
          testId={`FollowingFollowers.${FollowScreenIdentifier.Followers}`}
        />
        <Tab
          label={formatMessage(messages.followed)}
          testId={`FollowingFollowers.${FollowScreenIdentifier.Following}`}
        />
      </TabList>
      <TabPanels cx={{ flex: 1 }}>
        <TabPanel cx={{ flex: 1 }}>
          <FollowTab
            {...shared}
            whichTab="Followers"
            list={followers}
            onFollowingStatusChanged={isMyPage ? following.refetch : forgetOwnLists}
          />
        </TabPanel>
        <TabPanel cx={{ flex: 1 }}>
          <FollowTab
            {...shared}
            whichTab="Following"
            list={following}
            showFacebookConnect={canConnectFacebook}
            // Rows stay after unfollowing: somebody unfollowed by mistake can be followed again.
            onFollowingStatusChanged={isMyPage ? undefined : forgetOwnLists}
          />
        </TabPanel>
      </TabPanels>
    </Tabs>
  );
}
