import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import type { LocationItem } from '@/data/transforms/chatRows';
import { Box, type BoxProps } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Pin } from '@/kit/core/icons/Pin';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDMap } from '@/kit/native/LDMap';
import { MessageDate } from './MessageDate';
import { MessageStatus } from './MessageStatus';
import { meetUpMessages } from './messageKinds.messages';

export interface MeetUpMessageProps
  extends Pick<BoxProps, 'cx' | 'testId'>,
    Pick<LocationItem, 'variant' | 'date' | 'header' | 'formattedLocation' | 'location' | 'onViewMap'> {
  status?: 'delivered';
  ref?: Ref<ViewInstance>;
}

/** A place to meet that one of the two has proposed. */
export function MeetUpMessage({
  variant,
  date,
  header,
  formattedLocation,
  location,
  onViewMap,
  status,
  testId,
  cx,
  ref,
}: MeetUpMessageProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const isOwn = variant === 'sender';
  return (
    <Box ref={ref} testId={testId} cx={[styles.root, isOwn && styles.own, cx]}>
      <MessageDate date={date} isOwn={isOwn} />
      <ButtonBase onClick={onViewMap} cx={styles.card}>
        <Text cx={styles.box}>{formatMessage(meetUpMessages.header)}</Text>
        <Box aria-hidden pointerEvents="none" cx={styles.map}>
          <LDMap
            center={{ latitude: location.lat, longitude: location.lng }}
            accessibilityLabel={formattedLocation}
          />
          <Pin color="primary" cx={styles.pin} />
        </Box>
        <Box cx={styles.box}>
          <Text variant="primaryBody1">{header}</Text>
          <Text variant="secondaryBody2">{formattedLocation}</Text>
          <Text variant="secondaryBody2" color="link">
            {formatMessage(meetUpMessages.viewMap)}
          </Text>
        </Box>
      </ButtonBase>
      {isOwn && status && <MessageStatus status={status} />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { width: '80%', paddingBottom: spacing(2), gap: spacing(0.5) },
  own: { alignSelf: 'flex-end' },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadiusMedium,
  },
  box: { padding: spacing(1, 1.5) },
  map: { height: 136 },
  /** The pin's tip stands on the place to meet. */
  pin: { position: 'absolute', top: 136 / 2 - 32, left: '50%', marginLeft: -16, width: 32, height: 32 },
}));
