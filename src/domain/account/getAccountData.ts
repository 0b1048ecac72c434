import type { User } from '@/domain/session/AuthUserProvider';

/** What the user's record says of their verifications. */
export function getAccountData(user: User | undefined) {
  const { profile, account } = user ?? {};
  return {
    avatarSrc: profile?.avatars?.xlImage ?? undefined,
    isPhoneVerified: profile?.isPhoneNumberVerified ?? undefined,
    isEmailVerified: profile?.isEmailVerified ?? undefined,
    isFBConnected: Boolean(account?.facebookId),
    certaloStatus: profile?.certaloVerificationStatus ?? undefined,
    isPhotoAdded: profile?.avatars?.useDefaultAvatar !== true,
  };
}
