import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { FastList } from '@/kit/core/list/FastList';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useOnFocus } from '@/navigation/useOnFocus';
import { BlockedUsersEmptyState } from './BlockedUsersEmptyState';
import { BlockUnblockRow } from './BlockUnblockRow';
import { blockedUsersMessages as messages } from './blockedUsers.messages';
import { useBlockedUsersList } from './useBlockedUsersList';

/** Whom the user has blocked, and the way back. */
export function BlockedUsersScreen() {
  const { formatMessage } = useIntl();
  const close = useCloseScreen();
  useScreenEvents(AccountSettingsRoute.BlockedUsers);
  return (
    <Screen name={AccountSettingsRoute.BlockedUsers} edges={['left', 'right', 'top']}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(messages.title)}
        leftAction={<BackButton onClick={() => close()} testId="BlockedUsersScreen.goBack" />}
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
  // The list is loaded anew then, and holds only people who are blocked.
  useOnFocus(() => setUnblocked([]));

  if (error) {
    return (
      <ErrorState
        error={error}
        actions={[{ label: formatMessage(messages.retry), isRetry: true, onPress: refresh }]}
      />
    );
  }
  if (!blockedUsers) return null;
  if (blockedUsers.length === 0) return <BlockedUsersEmptyState testId="blockedUsers.emptyState" />;
  return (
    <FastList
      testId="BlockedUsersScreen.list"
      data={blockedUsers}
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
  );
}
