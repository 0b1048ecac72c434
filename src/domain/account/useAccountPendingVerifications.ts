import { useRemoteConfig } from '@/config/remoteConfig';
import { useCurrentUser } from '@/domain/session/useCurrentUser';

/** What can wait for a verification; also the keys under which its row has been pointed out. */
export const PendingVerifications = { ACCOUNT_SETTINGS: 'accountSettings', LOCATION: 'location' } as const;

/** Whether the account asks for the user's attention: their place is named, and nothing shows that they are there. */
export function useAccountPendingVerifications() {
  const { verifyUserLocation } = useRemoteConfig().featureFlags;
  const { user, loading } = useCurrentUser();
  const { name, verified } = user?.profile?.location ?? {};
  const isPending = verifyUserLocation && Boolean(name) && !verified;
  return {
    hasPendingVerifications: isPending && !loading && Boolean(user?.id),
    pendingVerifications: { accountSettings: isPending, location: isPending },
  };
}
