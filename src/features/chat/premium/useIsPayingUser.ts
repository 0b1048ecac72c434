import { useCurrentUser } from '@/domain/session/useCurrentUser';

/** Premium members, dealers, and businesses with a page of their own. */
export function useIsPayingUser(): boolean {
  const { user } = useCurrentUser();
  const { profile, account } = user ?? {};
  const features = profile?.profileFeatures;
  return Boolean(
    account?.isPremium ||
      profile?.isPremium ||
      profile?.isAutosDealer ||
      profile?.isSubPrimeDealer ||
      features?.canViewBusinessInfoInProfilePage ||
      features?.canViewProfileBio ||
      features?.canViewStoreInventory ||
      features?.canViewItemsFromThisSeller,
  );
}
