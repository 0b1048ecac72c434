import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import type { useTrackNoResults } from '@/analytics/search/useTrackNoResults';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { PUBLIC_PROFILE_QUERY } from '@/graphql/generated/profiles';
import { useDocumentQuery } from '@/graphql/hooks';
import { AccountLoadingScreen } from '@/kit/native/account/AccountLoadingScreen';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PublicProfileAutosDealer } from './business/PublicProfileAutosDealer';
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

/** Whom one is dealing with. */
export function PublicProfileScreen() {
  const { formatMessage } = useIntl();
  const { userId, vanityUserId, referrer } = useRouteParams<PublicProfileParams>();
  const id = Math.trunc(Number(userId)) || 0;
  const linkName = vanityUserId || (userId && Number.isNaN(Number(userId)) ? String(userId) : undefined);
  const { data, loading, error, refetch } = useDocumentQuery(PUBLIC_PROFILE_QUERY, {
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
      <>
        <LDNavigationBar
          title={formatMessage(messages.title)}
          leftItems={[getLDNavigationBackButton()]}
          baseTestID="public-profile-screen.loading"
        />
        {loading ? (
          <AccountLoadingScreen />
        ) : (
          <LDCommonErrorState
            {...(!error && {
              title: formatMessage(messages.missingTitle),
              subtitle: formatMessage(messages.missingText),
            })}
            error={error}
            buttonHandler={error && (() => refetch())}
            baseTestID="account-screen.empty-state"
          />
        )}
      </>
    );
  };

  return (
    <LDScreen safeAreaMode="top" screenName={getScreenName(profile)}>
      {renderProfile()}
    </LDScreen>
  );
}
