import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { Divider } from '@/kit/core/Divider';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ToastProvider, useProvideToast } from '@/kit/core/toast/ToastProvider';
import { selectAblyState, setLocalHeartbeatInterval, toggleUseLocalHeartbeat } from '@/state/slices/realtime';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DevSettingsScreen } from '../../DevSettingsScreen';
import { NotificationsRoute } from '../../routes';
import { CurrentHeartbeatSettings } from './CurrentHeartbeatSettings';
import { HeartbeatIntervalForm } from './HeartbeatIntervalForm';
import { heartbeatMessages as messages, updateToastMessage } from './heartbeat.messages';

/** How often the app checks that its live connection still stands. */
function HeartbeatSettings() {
  useScreenEvents(NotificationsRoute.HeartbeatSettingsScreen);
  const styles = useStyles();
  const { formatMessage, formatNumber } = useIntl();
  const dispatch = useAppDispatch();
  const { showToast } = useProvideToast();
  const { useLocalHeartbeat, localHeartbeatInterval } = useAppSelector(selectAblyState);
  return (
    <DevSettingsScreen title={formatMessage(messages.title)} testId="HeartbeatSettingsScreen">
      <ScreenContent gutter scrollable>
        <CurrentHeartbeatSettings />
        <Divider cx={styles.divider} />
        <HeartbeatIntervalForm
          useLocalHeartbeat={useLocalHeartbeat}
          localHeartbeatInterval={localHeartbeatInterval}
          testId="HeartbeatSettingsScreen.HeartbeatForm"
          onSubmit={(settings) => {
            const { localHeartbeatInterval: duration = 0 } = settings;
            dispatch(setLocalHeartbeatInterval(duration));
            dispatch(toggleUseLocalHeartbeat(settings.useLocalHeartbeat));
            const interval = formatNumber(duration / 1000, {
              style: 'unit',
              unit: 'second',
              unitDisplay: 'long',
            });
            showToast({
              title: settings.useLocalHeartbeat
                ? formatMessage(updateToastMessage, { interval })
                : formatMessage(messages.resetToastMessage),
            });
          }}
        />
      </ScreenContent>
    </DevSettingsScreen>
  );
}

export const HeartbeatSettingsScreen = withProvider(HeartbeatSettings, ToastProvider);

const useStyles = makeStyles(({ spacing }) => ({ divider: { marginVertical: spacing(2) } }));
