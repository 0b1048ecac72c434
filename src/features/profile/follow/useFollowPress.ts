import { useAction } from '@/frame/useAction';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useHasAuthTokens } from '@/state/session/session';
import { useFollowAndUnfollowUser } from './useFollowAndUnfollowUser';

/** Handles a press on "Follow" or "Following". */
export function useFollowPress(userId: string | number, isFollowed: boolean, onChanged?: () => void) {
  const isSignedIn = useHasAuthTokens();
  const { navigateToAuth } = useAuthNavigation();
  const { followUser, unfollowUser } = useFollowAndUnfollowUser(userId);
  const { run, loading } = useAction(async () => {
    const variables = { userId: String(userId) };
    await (isFollowed ? unfollowUser({ variables }) : followUser({ variables }));
    onChanged?.();
  });
  return { loading, press: () => (isSignedIn ? run() : navigateToAuth({ onSuccessfulAuth: () => run() })) };
}
