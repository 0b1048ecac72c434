import { useIntl } from 'react-intl';
import { ProfileListRow } from '@/domain/people/ProfileListRow';
import { useBlockUnblockToast } from '@/domain/people/useBlockUnblockToast';
import { useBlockUser } from '@/domain/people/useBlockUser';
import { useUnblockUser } from '@/domain/people/useUnblockUser';
import { useAction } from '@/frame/useAction';
import { BlockUserSource } from '@/graphql/generated/schema';
import { Button } from '@/kit/core/Button';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { blockedUsersMessages as messages } from './blockedUsers.messages';
import type { BlockedUser } from './useBlockedUsersList';

interface BlockUnblockRowProps {
  user: BlockedUser;
  isBlocked: boolean;
  /** Called once the server has blocked or unblocked the user. */
  onChanged: (isBlocked: boolean) => void;
}

/** Somebody who is blocked, or was until just now. Accounts that are closed stay as they are. */
export function BlockUnblockRow({ user, ...state }: BlockUnblockRowProps) {
  const navigation = useStackNavigation();
  const userId = String(user.userId);
  return (
    <ProfileListRow
      name={user.name ?? ''}
      location={user.location?.publicName}
      avatarSrc={user.avatars?.squareImage}
      onClick={() => navigation.navigate(ProfileRoute.PublicProfile, { userId })}
      // The key keeps a running request with its person, as rows are recycled.
      action={!user.notActive && <BlockUnblockButton key={userId} userId={userId} {...state} />}
    />
  );
}

type BlockUnblockButtonProps = Omit<BlockUnblockRowProps, 'user'> & { userId: string };

function BlockUnblockButton({ userId, isBlocked, onChanged }: BlockUnblockButtonProps) {
  const { formatMessage } = useIntl();
  const { blockUser } = useBlockUser({ userId, source: BlockUserSource.BlockedUsersPage });
  const { unblockUser } = useUnblockUser({ userId });
  const { showUserBlockToast, showUserUnblockToast } = useBlockUnblockToast();
  const { run, loading } = useAction(async () => {
    await (isBlocked ? unblockUser() : blockUser());
    onChanged(!isBlocked);
    if (isBlocked) showUserUnblockToast();
    else showUserBlockToast(false);
  });
  return (
    <Button
      size="small"
      variant={isBlocked ? 'secondary' : 'primary'}
      loading={loading}
      onClick={() => run()}
      testId="ProfileListRow.actionButton"
    >
      {formatMessage(isBlocked ? messages.unblock : messages.block)}
    </Button>
  );
}
