import { useIntl } from 'react-intl';
import { primerMessages } from '@/domain/permissions/permissions.messages';
import { useEnablePush } from '@/domain/permissions/push/useEnablePush';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { IconButton } from '@/kit/core/IconButton';
import { BellOutlined } from '@/kit/core/icons/BellOutlined';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useExposureTracker } from '@/state/exposure/useExposureTracker';

/** The invitation shows until it is closed for good: the account keeps a way to allow notifications. */
const EXPOSURE = {
  key: 'INBOX_NOTIFICATION_INVITATION',
  maxExposures: Number.POSITIVE_INFINITY,
  sessionBased: true,
  attemptExposureOnMount: false,
};

/** One line above the conversations for people who don't hear of new ones. */
export function NotificationInvitation() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { isEnabled, enable } = useEnablePush();
  const { active, disableExposureKey } = useExposureTracker(EXPOSURE);
  if (isEnabled || !active) return null;
  return (
    <Box cx={styles.root}>
      <Button
        variant="flat"
        size="small"
        startIcon={BellOutlined}
        loading={enable.loading}
        onClick={enable.run}
      >
        {formatMessage(primerMessages.notificationsAffirm)}
      </Button>
      <IconButton aria-label={formatMessage(commonActions.close)} onClick={disableExposureKey}>
        <CloseOutlined fontSize="small" />
      </IconButton>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The label and the cross end at the gutter, not their touch areas.
    paddingHorizontal: spacing(0.5),
  },
}));
