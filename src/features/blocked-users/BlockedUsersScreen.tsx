import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { FastList } from '@/kit/core/list/FastList';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useOnFocus } from '@/navigation/useOnFocus';
import { BlockedUsersEmptyState } from './BlockedUsersEmptyState';
import { BlockUnblockRow } from './BlockUnblockRow';
import { blockedUsersMessages as messages } from './blockedUsers.messages';
import { useBlockedUsersList } from './useBlockedUsersList';

/** Whom the user has blocked, and the way back. */
export function BlockedUsersScreen() {
  const { formatMessage } = useIntl();
  useScreenEvents(AccountSettingsRoute.BlockedUsers);
  return (
    <Screen name={AccountSettingsRoute.BlockedUsers} edges={['left', 'right', 'top']}>
      <TitledHeader
        title={formatMessage(messages.title)}
        BackButtonProps={{ testId: 'BlockedUsersScreen.goBack' }}
      />
      <ScreenContent gutter>
        <BlockedUsers />
      </ScreenContent>
    </Screen>
  );
}

function BlockedUsers() {
  const { formatMessage } = useIntl();
  const { blockedUsers, error, isEndOfListReached, loadMore, refresh, isRefreshing } = useBlockedUsersList();
  const [unblocked, setUnblocked] = useState<readonly (number | null)[]>([]);
  // Unblocked people are forgotten on each visit, as the list is loaded anew without them.
  useOnFocus(() => setUnblocked([]));

  return (
    <WhenLoaded
      data={blockedUsers}
      error={error}
      onRetry={refresh}
      retryLabel={formatMessage(messages.retry)}
    >
      {(users) =>
        users.length === 0 ? (
          <BlockedUsersEmptyState testId="blockedUsers.emptyState" />
        ) : (
          <FastList
            testId="BlockedUsersScreen.list"
            data={users}
            extraData={unblocked}
            keyExtractor={({ userId }) => String(userId)}
            renderItem={({ item }) => (
              <BlockUnblockRow
                user={item}
                isBlocked={!unblocked.includes(item.userId)}
                onChanged={(isBlocked) =>
                  setUnblocked((ids) =>
                    isBlocked ? ids.filter((id) => id !== item.userId) : [...ids, item.userId],
                  )
                }
              />
            )}
            showItemSeparator
            hasMoreItems={!isEndOfListReached}
            onEndReached={loadMore}
            refreshing={isRefreshing}
            onRefresh={refresh}
          />
        )
      }
    </WhenLoaded>
  );
}
