import { useIntl } from 'react-intl';
import { AccountScreenNames, AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAccountVanityUrlQuery } from '@/graphql/generated/vanity-url';
import { AccountLoadingScreen } from '@/kit/native/account/AccountLoadingScreen';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { LDVanityUrlSetup } from './LDVanityUrlSetup';
import { LDVanityUrlShare } from './LDVanityUrlShare';
import { profileLinkMessages as messages } from './profileLink.messages';

const { trackUserSetVanityUrlElementShow, trackUserSetVanityUrlElementClick } = LDAccountAnalyticsController;
const { Back } = AccountSettingsScreenElement;

/** Shows the link that people have chosen for their profile, or lets them choose one, once. */
export function AccountVanityUrlScreen() {
  const { formatMessage } = useIntl();
  const { user, errorLoadingUser, refetchUser } = useCurrentUser();
  const { data, error, loading, refetch } = useAccountVanityUrlQuery({
    variables: { userId: Math.trunc(Number(user?.id ?? 0)) },
    skip: !user,
    notifyOnNetworkStatusChange: true,
  });
  useLogOnce(() => trackUserSetVanityUrlElementShow(Back));

  const url = data?.vanityUrl?.url;
  const failure = user ? error : errorLoadingUser;
  const isLoading = loading || (!user && !failure);

  function renderBody() {
    if (isLoading) return <AccountLoadingScreen />;
    if (failure) {
      return (
        <LDCommonErrorState
          error={failure}
          buttonHandler={() => (user ? refetch() : refetchUser(AccountRefreshSource.ACCOUNT))}
          baseTestID="vanity-url-screen"
        />
      );
    }
    if (url) return <LDVanityUrlShare url={url} />;
    return <LDVanityUrlSetup isSmallBusiness={user?.profile?.isBusinessAccount ?? false} refresh={refetch} />;
  }

  const title = formatMessage(url ? messages.shareTitle : messages.createTitle);
  return (
    <LDScreen safeAreaMode="top" screenName={AccountScreenNames.MyAccountSettingsCustomProfile}>
      <LDNavigationBar
        title={isLoading || failure ? '' : title}
        leftItems={[getLDNavigationBackButton(() => trackUserSetVanityUrlElementClick(Back))]}
        baseTestID="vanity-url-screen"
      />
      {renderBody()}
    </LDScreen>
  );
}
