import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Config } from '@/platform/bundle/buildConfig';
import { getBuildVersion, getVersion } from '@/platform/device/device';
import { useDeviceId } from '@/state/device';
import { useAuthUserId } from '@/state/session/session';
import { appVersionMessages as messages } from './appVersion.messages';

/** Which build this is. Testers also learn as whom and on which device they use it. */
export function AppVersion({ testId }: { testId?: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const userId = useAuthUserId();
  const deviceId = useDeviceId();
  const lines = [
    formatMessage(messages.version, { appVersion: getVersion(), buildVersion: getBuildVersion() }),
  ];
  if (Config.SHOW_EXPERIMENT_MENU === 'true') {
    if (userId) lines.push(formatMessage(messages.userId, { userId }));
    lines.push(formatMessage(messages.deviceId, { deviceId }));
  }
  return (
    <Box cx={styles.root} testId={testId}>
      {lines.map((line) => (
        <Text key={line} variant="tertiaryBody2" color="secondary">
          {line}
        </Text>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', gap: spacing(1), padding: spacing(3, 2) },
}));
