import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { handleOpenSettings } from '@/domain/permissions/handleOpenSettings';
import { Box, type BoxProps } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { SearchAlertsOutlined } from '@/kit/core/icons/SearchAlertsOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPermission } from '@/platform/permissions/permissions';
import { notificationPreferencesMessages as messages } from './notificationPreferences.messages';

type PushDisabledBannerProps = Omit<BoxProps, 'children' | 'ref'> & { ref?: Ref<ViewInstance> };

/** Tells people that the phone shows them no notifications, and leads to where that is changed. */
export function PushDisabledBanner({ testId = '', ...props }: PushDisabledBannerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box {...props} testId={testId}>
      <ButtonBase
        aria-label={formatMessage(messages.toDeviceSettings)}
        onClick={() => handleOpenSettings(LDPermission.Notification)}
        cx={styles.banner}
        testId={`${testId}Button`}
      >
        <SearchAlertsOutlined cx={styles.icon} />
        <Box cx={styles.text}>
          <Text variant="h6">{formatMessage(messages.pushIsOff)}</Text>
          <Text cx={styles.link}>{formatMessage(messages.enablePush)}</Text>
        </Box>
      </ButtonBase>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacing(2),
    padding: spacing(2),
    backgroundColor: palette.common.limestone,
    outlineOffset: -2,
  },
  icon: { width: spacing(4), height: spacing(4) },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
}));
