import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { NavigationBar } from '@/kit/core/screen/NavigationBar';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { AccountSectionLabel } from '@/kit/native/account/AccountSectionLabel';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import {
  AccountSettingsRoute,
  LogOutDialogRoute,
  NotificationPreferenceRoute,
} from '@/navigation/routes/account';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useAppStateActive } from '@/platform/device/appState';
import { AccountErrorState } from '../AccountErrorState';
import { AccountScreenSkeleton } from '../AccountScreenSkeleton';
import { accountMessages } from '../account.messages';
import { accountSettingsMessages as messages } from './accountSettings.messages';
import { PersonalRows } from './PersonalRows';
import { SettingsRow } from './SettingsRow';
import { ThemeRows } from './ThemeRows';

const SCREEN_NAME = 'AccountSettingScreen';

const { trackMyAccountSettingsUIEventShow: logShow, trackMyAccountSettingsUIEventClick: logClick } =
  LDAccountAnalyticsController;

const shownElements = [
  AccountSettingsScreenElement.AboutLindora,
  AccountSettingsScreenElement.LogOut,
  AccountSettingsScreenElement.NotificationPreferences,
  AccountSettingsScreenElement.ChangePassword,
  AccountSettingsScreenElement.Location,
  AccountSettingsScreenElement.Name,
  AccountSettingsScreenElement.Email,
  AccountSettingsScreenElement.Certalo,
];

/** What the user can change about their account, and the way out of it. */
export function AccountSettingScreen() {
  const { formatMessage } = useIntl();
  return (
    <Screen name={SCREEN_NAME} edges={['top']}>
      <NavigationBar centerChildren={false}>
        <Text component="h1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} variant="h4">
          {formatMessage(accountMessages.accountSettings)}
        </Text>
      </NavigationBar>
      <SettingsContent />
    </Screen>
  );
}

function SettingsContent() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { user, errorLoadingUser } = useCurrentUser();
  const hasPreferences = useHasScreen(NotificationPreferenceRoute.PreferenceCenter);
  useScreenEvents(SCREEN_NAME);
  useLogOnce(() => shownElements.forEach(logShow));
  useFreshSettings();

  if (!user && errorLoadingUser) {
    return (
      <AccountErrorState
        error={errorLoadingUser}
        source={AccountRefreshSource.ACCOUNT_SETTINGS}
        testId="settings-screen.error"
      />
    );
  }
  if (!user) return <AccountScreenSkeleton />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Box cx={styles.rows}>
        <PersonalRows user={user} />
      </Box>
      {hasPreferences && <AccountSectionLabel title={formatMessage(messages.notificationsTitle)} />}
      <Box cx={styles.rows}>
        <SettingsRow
          label={messages.prefCenterRowTitle}
          route={NotificationPreferenceRoute.PreferenceCenter}
          element={AccountSettingsScreenElement.NotificationPreferences}
          testId="notifications"
        />
      </Box>
      <AccountSectionLabel title={formatMessage(messages.privacyTitle)} />
      <Box cx={styles.rows}>
        <SettingsRow
          label={messages.privacySettings}
          route={AccountSettingsRoute.PrivacySettings}
          testId="privacy"
        />
        <SettingsRow
          label={messages.blockedUsers}
          route={AccountSettingsRoute.BlockedUsers}
          testId="blocked-users"
        />
      </Box>
      <ThemeRows />
      <AccountSectionLabel title={formatMessage(messages.moreTitle)} />
      <Box cx={styles.rows}>
        <AboutRow />
        <AccountSettingsItem
          label={formatMessage(accountMessages.logOut)}
          onClick={() => {
            logClick(AccountSettingsScreenElement.LogOut);
            LDNavigation.navigateToRoute(LogOutDialogRoute.LogOutDialog);
          }}
          testId="settings-screen.log-out"
        />
      </Box>
    </ScrollView>
  );
}

function AboutRow() {
  const title = useIntl().formatMessage(messages.about);
  const { LindoraAbout } = useSettingsWebViewLinks();
  return (
    <AccountSettingsItem
      divider
      label={title}
      action={<ChevronRightOutlined color="secondary" />}
      onClick={() => {
        logClick(AccountSettingsScreenElement.AboutLindora);
        LDCommonNavs.presentWebView(LindoraAbout, title);
      }}
      testId="settings-screen.about"
    />
  );
}

/** Addresses and numbers are confirmed elsewhere: in a mail, or on another screen. */
function useFreshSettings() {
  const { refetchUser } = useCurrentUser();
  useOnFocus(() => void refetchUser(AccountRefreshSource.ACCOUNT_SETTINGS_FOCUS));
  useAppStateActive(() => refetchUser(AccountRefreshSource.ACCOUNT_SETTINGS));
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingBottom: spacing(4) },
  rows: { paddingHorizontal: spacing(2) },
}));
