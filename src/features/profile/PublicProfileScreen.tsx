import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import type { useTrackNoResults } from '@/analytics/search/useTrackNoResults';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { LDScreen } from '@/frame/LDScreen';
import { usePublicProfileQuery } from '@/graphql/generated/profiles';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PublicProfileAutosDealer } from './business/PublicProfileAutosDealer';
import { MissingProfile } from './MissingProfile';
import type { PublicProfile } from './PublicProfile';
import { profileMessages as messages } from './profile.messages';
import { PublicProfileUser } from './user/PublicProfileUser';

interface PublicProfileParams {
  /** A link may hold the name here that the person has chosen for their profile. */
  userId: string | number;
  vanityUserId: string;
  referrer: Parameters<typeof useTrackNoResults>[0];
}

function getScreenName(profile: PublicProfile | null | undefined) {
  if (profile?.isBusinessAccount) return 'PublicProfileBusiness';
  if (profile?.isAutosDealer) return 'PublicProfileAutosDealerScreen';
  return profile ? 'PublicProfileUserScreen' : 'UserProfile';
}

function isShownAsBusiness({ notActive, profileFeatures }: PublicProfile) {
  const { canViewProfileBio, canViewStoreInventory, canViewBusinessInfoInProfilePage } =
    profileFeatures ?? {};
  return (
    !notActive && Boolean(canViewProfileBio || canViewStoreInventory || canViewBusinessInfoInProfilePage)
  );
}

/** Page of a person or business, as everybody sees it. */
export function PublicProfileScreen() {
  const { formatMessage } = useIntl();
  const { userId, vanityUserId, referrer } = useRouteParams<PublicProfileParams>();
  // Ids have digits only: names such as "105e0" would be read as numbers, too.
  const isId = /^\d+$/.test(String(userId ?? ''));
  const id = isId ? Number(userId) : 0;
  const linkName = vanityUserId || (userId && !isId ? String(userId) : undefined);
  const { data, loading, error, refetch } = usePublicProfileQuery({
    variables: { userId: id, vanityUserId: linkName },
    skip: id <= 0 && !linkName,
    fetchPolicy: 'network-only',
  });
  const profile = data?.publicProfile;
  const isClosed = Boolean(profile?.notActive);

  useEffect(() => {
    if (error) LdAnalyticsDebug.logError(error, 'Public profile');
  }, [error]);

  useEffect(() => {
    if (!isClosed) return;
    const title = formatMessage(messages.removedUserTitle);
    LDCommonNavs.presentError({
      ldException: { title, message: formatMessage(messages.removedUserMessage) },
    });
  }, [isClosed, formatMessage]);

  const renderProfile = () => {
    if (profile && isShownAsBusiness(profile)) {
      return <PublicProfileAutosDealer profile={profile} referrer={referrer} />;
    }
    if (profile) return <PublicProfileUser userProfile={profile} referrer={referrer} />;
    return (
      <MissingProfile
        loading={loading}
        error={error}
        refetch={() => refetch()}
        baseTestID="public-profile-screen.loading"
      />
    );
  };

  return (
    <LDScreen safeAreaMode="top" screenName={getScreenName(profile)}>
      {renderProfile()}
    </LDScreen>
  );
}
