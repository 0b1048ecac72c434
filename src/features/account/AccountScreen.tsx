import { useIntl } from 'react-intl';
import { AccountScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { NavigationBar } from '@/kit/core/screen/NavigationBar';
import { Text } from '@/kit/core/Text';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useOnFocus } from '@/navigation/useOnFocus';
import { AccountErrorState } from './AccountErrorState';
import { AccountScreenSkeleton } from './AccountScreenSkeleton';
import { accountMessages as messages } from './account.messages';
import { LoggedInContent } from './LoggedInContent';
import { useFreshAccount } from './useFreshAccount';

const SCREEN_NAME = 'AccountScreen';

const shownElements = [
  AccountScreenElement.CloseIcon,
  AccountScreenElement.ChangePhoto,
  AccountScreenElement.PurchasesAndSales,
  AccountScreenElement.Payments,
  AccountScreenElement.SavedSearched,
  AccountScreenElement.SavedItems,
  AccountScreenElement.AccountSettings,
  AccountScreenElement.PublicProfile,
  AccountScreenElement.CustomProfileLink,
  AccountScreenElement.Vantaro,
  AccountScreenElement.Help,
  AccountScreenElement.TermsAndPolicies,
];

/** Everything that belongs to the signed-in user, in one place. */
export function AccountScreen() {
  const { formatMessage } = useIntl();
  return (
    <Screen name={SCREEN_NAME} edges={['top']}>
      <NavigationBar centerChildren={false} backButtonColor="inherit" testId="account-screenNavigationBar">
        <Text
          component="h1"
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
          variant="h4"
          testId="account-screenTitle"
        >
          {formatMessage(messages.title)}
        </Text>
      </NavigationBar>
      <AccountContent />
    </Screen>
  );
}

function AccountContent() {
  const { user, loading, errorLoadingUser } = useCurrentUser();
  useScreenEvents(SCREEN_NAME);
  useFreshAccount();
  usePerformanceView({ interactive: user !== undefined });
  useOnFocus(
    () => {
      if (!loading) shownElements.forEach(LDAccountAnalyticsController.trackMyAccountUIEventShow);
    },
    undefined,
    loading,
  );

  if (!user && loading) return <AccountScreenSkeleton />;
  if (errorLoadingUser) {
    return (
      <AccountErrorState
        error={errorLoadingUser}
        source={AccountRefreshSource.ACCOUNT}
        testId="account-screen.empty-state"
      />
    );
  }
  return user ? <LoggedInContent user={user} /> : null;
}
