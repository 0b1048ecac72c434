import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useUserNotificationPrefsQuery } from '@/graphql/generated/notifications';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { UserNotificationPreferenceGroup } from '@/kit/features/account/UserNotificationPreferenceGroup';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { NotificationPreferenceRoute } from '@/navigation/routes/account';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { notificationPreferencesMessages as messages } from './notificationPreferences.messages';
import { PushDisabledBanner } from './PushDisabledBanner';
import { transformPreferenceCenterData } from './preferences';
import { useShowPushBanner } from './useShowPushBanner';

const NAME = 'UserNotificationsPreferencesScreen';

/** Settings for what the user is notified of, and on which ways. */
export function UserNotificationsPreferencesScreen() {
  const { formatMessage } = useIntl();
  useScreenEvents(NAME);
  return (
    <Screen name={NAME} edges={['left', 'right', 'top']} testId={NAME}>
      <TitledHeader title={formatMessage(messages.title)} />
      <Preferences />
    </Screen>
  );
}

function Preferences() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const { showPermissionBanner } = useShowPushBanner();
  const { data, error, refetch } = useUserNotificationPrefsQuery({ fetchPolicy: 'cache-and-network' });
  const retry = useSingleAction(() => refetch().catch(() => undefined));
  useRefetchOnReturn(refetch);

  if (error) {
    return (
      <LDCommonErrorState
        error={error}
        buttonHandler={retry.run}
        buttonLoading={retry.loading}
        baseTestID={`${NAME}.error-state`}
      />
    );
  }
  const groups = data?.userNotificationPreferences;
  if (!groups) return <Spinner size={36} cx={styles.spinner} testId={`${NAME}.loading-spinner`} />;
  return (
    <>
      {showPermissionBanner && <PushDisabledBanner testId={`${NAME}.push-banner`} />}
      <ScreenContent gutter scrollable testId={`${NAME}.scrollView`}>
        {transformPreferenceCenterData(groups).map(({ id, title, preferences }) => (
          <UserNotificationPreferenceGroup
            key={id}
            title={title}
            cx={styles.group}
            testId={`${NAME}.pref-group`}
          >
            {preferences?.map((preference) => (
              <AccountSettingsItem
                key={preference.id}
                divider
                label={preference.title}
                subtitle={preference.subtitle}
                action={formatMessage(messages.edit)}
                onClick={() =>
                  navigation.navigate(NotificationPreferenceRoute.PreferenceModal, { preference })
                }
                testId={`${NAME}.preference`}
              />
            ))}
          </UserNotificationPreferenceGroup>
        ))}
      </ScreenContent>
    </>
  );
}

/** Loads the rows anew when the sheet closes, for what has been chosen there. */
function useRefetchOnReturn(refetch: () => Promise<unknown>) {
  const hasBeenFocused = useRef(false);
  useOnFocus(() => {
    if (hasBeenFocused.current) refetch().catch(() => undefined);
    hasBeenFocused.current = true;
  });
}

const useStyles = makeStyles(({ spacing }) => ({
  spinner: { flex: 1, alignSelf: 'center' },
  group: { marginTop: spacing(4) },
}));
