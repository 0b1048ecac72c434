import { useLogOnce } from '@/analytics/useLogOnce';
import { ProfileRoute } from '@/navigation/routes/people';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import type { DiscussionProfileView } from '../discussion/transformDiscussion';
import { ChatHeader, type ChatHeaderProps, type ChatProfileVariant } from './ChatHeader';
import { DiscussionItemHeader } from './DiscussionItemHeader';
import { useChatAnalytics } from './useChatAnalytics';

interface DiscussionProfileHeaderProps
  extends Omit<ChatHeaderProps, 'ProfileProps' | 'onProfileClick' | 'item'> {
  userProfile: DiscussionProfileView;
}

/** The other person, and beside them the item. */
export function DiscussionProfileHeader({ userProfile, ...props }: DiscussionProfileHeaderProps) {
  const navigation = useStackNavigation();
  const hasProfiles = useHasScreen(ProfileRoute.PublicProfile);
  const { logShowUserProfile, logClickUserProfile } = useChatAnalytics();
  useLogOnce(logShowUserProfile);
  const { id, name, avatarSrc, lastActive, location, isCertaloVerified, isSubPrimeDealer } = userProfile;

  function openProfile() {
    logClickUserProfile();
    navigation.navigate(ProfileRoute.PublicProfile, { userId: String(id) });
  }

  return (
    <ChatHeader
      testId="DiscussionProfileHeader"
      {...props}
      ProfileProps={{
        id: String(id),
        variant: getProfileVariant(userProfile),
        name: name ?? '',
        avatarSrc,
        RatingsProps: { variant: 'lindora', ...getRating(userProfile) },
        verification: { certalo: isCertaloVerified, bhphDealer: isSubPrimeDealer },
        status: lastActive,
        location: location.publicName,
      }}
      onProfileClick={hasProfiles ? openProfile : undefined}
      item={<DiscussionItemHeader />}
    />
  );
}

export function getProfileVariant(profile: DiscussionProfileView): ChatProfileVariant {
  const { isPremium, isBusinessAccount, isCertaloVerified, isAutosDealer } = profile;
  if (isPremium && isBusinessAccount) return 'premiumBusiness';
  if (isPremium) return isCertaloVerified ? 'premiumCertalo' : 'premiumPurple';
  if (isBusinessAccount) return 'proSeller';
  if (isCertaloVerified) return 'certalo';
  return isAutosDealer ? 'autos' : 'consumer';
}

/** Dealers are rated elsewhere, where only the average is known. */
export function getRating({ isAutosDealer, reviews, ratingSummary }: DiscussionProfileView) {
  const average = isAutosDealer && Number(reviews[0]?.average);
  return average ? { rating: average, total: average } : ratingSummary;
}
