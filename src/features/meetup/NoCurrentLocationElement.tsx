import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDLocationPinOutline } from '@/kit/native/icons/LDLocationPinOutline';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDEmptyState } from '@/kit/native/LDEmptyState';
import { LDText } from '@/kit/native/LDText';
import { CheckResult } from '@/platform/permissions/permissions';
import { meetupMessages as messages } from './meetup.messages';
import type { useDevicePlace } from './useDevicePlace';

type NoCurrentLocationElementProps = Omit<ReturnType<typeof useDevicePlace>, 'currentLocation'>;

/** Stands in place of the spots nearby while nobody knows where the phone is. */
export function NoCurrentLocationElement({
  permission,
  error,
  loading,
  retryPermission,
  retryLocation,
}: NoCurrentLocationElementProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  if (loading) {
    return (
      <LDCenter>
        <LDActivityIndicator size="large" />
      </LDCenter>
    );
  }
  const isBlocked = permission === CheckResult.BLOCKED;
  return (
    <>
      <Box cx={styles.heading}>
        <LDText textType="headline3" color="primary">
          {formatMessage(messages.heading)}
        </LDText>
      </Box>
      {permission === CheckResult.GRANTED ? (
        <ErrorState
          error={error}
          variant="exception"
          icon="warning"
          title={formatMessage(messages.positionErrorTitle)}
          description={formatMessage(messages.positionErrorText)}
          actions={[{ label: formatMessage(messages.tryAgain), onPress: retryLocation }]}
        />
      ) : (
        <LDEmptyState
          icon={LDLocationPinOutline}
          iconSize={{ width: 48, height: 48 }}
          iconTint="primary"
          title={formatMessage(messages.primerTitle)}
          subtitle={formatMessage(messages.primerText)}
          buttonTitle={formatMessage(isBlocked ? messages.goToSettings : messages.turnOn)}
          buttonHandler={retryPermission}
          baseTestID="meetup-screen.permission"
        />
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  heading: { paddingHorizontal: spacing(2), paddingTop: spacing(3) },
}));
