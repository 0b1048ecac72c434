import { useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import { AccountErrorState } from '../AccountErrorState';
import { privacySettingsMessages as messages } from './privacySettings.messages';

const TEST_ID = 'privacy-settings-screen';

const { AdPrivacy, AccountDeletion } = AccountSettingsScreenElement;
const { trackMyAccountSettingsUIEventShow: logShow, trackMyAccountSettingsUIEventClick: logClick } =
  LDAccountAnalyticsController;

/** Leads to what people decide about their data. */
export function PrivacySettingsScreen() {
  const { formatMessage } = useIntl();
  const { user, loading, errorLoadingUser } = useCurrentUser();
  useScreenEvents(useRoute().name);
  useLogOnce(() => logShow(AdPrivacy));

  return (
    <Screen name="PrivacySettingsScreen" edges={['top']}>
      <TitledHeader title={formatMessage(messages.title)} BackButtonProps={{ testId: `${TEST_ID}.back` }} />
      {loading && !user && (
        <ScreenContent scrollable>
          <Spinner testId={`${TEST_ID}.spinner`} />
        </ScreenContent>
      )}
      {errorLoadingUser && (
        <AccountErrorState
          error={errorLoadingUser}
          source={AccountRefreshSource.PRIVACY_SCREEN}
          testId={`${TEST_ID}.empty-state`}
        />
      )}
      {user && !errorLoadingUser && <PrivacyRows />}
    </Screen>
  );
}

function PrivacyRows() {
  const { formatMessage } = useIntl();
  const canLeave = useHasScreen(AccountSettingsRoute.AccountDeactivationDeletionStack);
  return (
    <ScreenContent gutter scrollable testId={`${TEST_ID}.content`}>
      <AccountSettingsItem
        divider
        label={formatMessage(messages.advertising)}
        action={formatMessage(messages.editAction)}
        onClick={() => {
          logClick(AdPrivacy);
          LDNavigation.navigateToRoute(LDNavigableRoute.AdPrivacyPreferencesScreen);
        }}
        testId={`${TEST_ID}.advertising`}
      />
      {canLeave && (
        <AccountSettingsItem
          divider
          label={formatMessage(messages.accountDeactivationDeletion)}
          onClick={() => {
            logClick(AccountDeletion);
            LDNavigation.navigateToRoute(AccountSettingsRoute.AccountDeactivationDeletionStack);
          }}
          testId={`${TEST_ID}.account-deletion`}
        />
      )}
    </ScreenContent>
  );
}
