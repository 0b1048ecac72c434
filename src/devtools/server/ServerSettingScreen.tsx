import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Config } from '@/platform/bundle/buildConfig';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { ServerSettingContent } from './ServerSettingContent';
import { serverSettingMessages as messages } from './serverSetting.messages';

/** Which servers the app talks to. */
export function ServerSettingScreen() {
  const { formatMessage } = useIntl();
  useScreenEvents('ServerSettingScreen');
  if (Config.SHOW_SERVER_MENU !== 'true') return null;
  return (
    <DevSettingsScreen title={formatMessage(messages.title)}>
      <ServerSettingContent />
    </DevSettingsScreen>
  );
}
