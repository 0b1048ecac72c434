import { useIntl } from 'react-intl';
import { handleOpenSettings } from '@/domain/permissions/handleOpenSettings';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { CameraOutlined } from '@/kit/core/icons/CameraOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPermission } from '@/platform/permissions/permissions';
import { fullScreenCameraMessages as messages } from './fullScreenCamera.messages';

/** Camera permission: stands in the place of the camera until the app may use it. */
export function CameraPermission({ onClick }: { onClick?: () => void }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <CameraOutlined fontSize="large" cx={styles.light} />
      <Text variant="h4" align="center" cx={[styles.light, styles.title]}>
        {formatMessage(messages.accessTitle)}
      </Text>
      <Button
        variant="primary"
        fullWidth
        onClick={() => {
          onClick?.();
          void handleOpenSettings(LDPermission.Camera);
        }}
      >
        {formatMessage(messages.enableAccess)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(6),
  },
  light: { color: palette.common.alwaysLight },
  title: { width: '80%' },
}));
