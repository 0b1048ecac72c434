import { useIntl } from 'react-intl';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { followMessages as messages } from './follow.messages';
import { useFollowPress } from './useFollowPress';

interface FollowButtonProps extends Pick<ButtonProps, 'size' | 'cx'> {
  userId: string | number;
  following: boolean;
  /** Called once the server has saved the change. */
  onFollowingStatusChanged?: () => void;
}

/** Follows somebody, and ends it again. People who are signed out sign in first. */
export function FollowButton({ userId, following, onFollowingStatusChanged, ...props }: FollowButtonProps) {
  const { formatMessage } = useIntl();
  const { press, loading } = useFollowPress(userId, following, onFollowingStatusChanged);
  return (
    <Button
      {...props}
      variant={following ? 'secondary' : 'primary'}
      startIcon={following ? CheckOutlined : undefined}
      aria-pressed={following}
      loading={loading}
      onClick={press}
    >
      {formatMessage(following ? messages.following : messages.follow)}
    </Button>
  );
}
