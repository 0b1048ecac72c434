import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { ErrorText } from '@/kit/core/form/ErrorText';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { gpsLocationMessages as messages } from './locationPanel.messages';
import { type GpsLocationResult, isOutOfReach, useGpsLocation } from './useGpsLocation';

interface GetGpsLocationButtonProps extends Omit<ButtonProps, 'children' | 'loading' | 'cx'> {
  onGPSLocationFlowCompleted: (result: GpsLocationResult) => void;
  /** Styles of the box around the button. */
  cx?: Cx;
}

/** Location button: finds out where the phone is, asking for the permission first. */
export function GetGpsLocationButton({
  onGPSLocationFlowCompleted,
  onClick,
  variant = 'primary',
  cx,
  ...props
}: GetGpsLocationButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { status, locate, isLocating } = useGpsLocation(onGPSLocationFlowCompleted);
  const isRefused = isOutOfReach(status);
  return (
    <Box cx={[styles.root, cx]}>
      <ErrorText variant="primaryBody2" align="center">
        {isRefused && formatMessage(messages.denied)}
      </ErrorText>
      <Button
        {...props}
        variant={variant}
        loading={isLocating}
        onClick={(event) => {
          onClick?.(event);
          locate();
        }}
      >
        {formatMessage(isRefused ? messages.openSettings : messages.getLocation)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1) } }));
