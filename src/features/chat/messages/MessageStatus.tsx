import { useIntl } from 'react-intl';
import type { ChatItem } from '@/data/transforms/chatRows';
import { Box } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Delivered } from '@/kit/core/icons/Delivered';
import { Failed } from '@/kit/core/icons/Failed';
import { Seen } from '@/kit/core/icons/Seen';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { statusMessages } from './messageKinds.messages';

export type Status = NonNullable<ChatItem['status']>;

const icons: Record<Status, SvgIconComponent | undefined> = {
  sending: undefined,
  delivered: Delivered,
  seen: Seen,
  failed: Failed,
};

interface MessageStatusProps {
  status: Status;
  /** Reactions hang over the bubble's edge: the status keeps clear of them. */
  hasReaction?: boolean;
  testId?: string;
}

export function MessageStatus({ status, hasReaction = false, testId }: MessageStatusProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const Icon = icons[status];
  const isFailed = status === 'failed';
  return (
    <Box cx={[styles.root, hasReaction && styles.belowReaction]}>
      <Text variant="tertiaryBody2" color={isFailed ? 'error' : 'secondary'} testId={testId}>
        {formatMessage(statusMessages[status])}
      </Text>
      {Icon && <Icon color={isFailed ? 'error' : 'primary'} cx={styles.icon} />}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: spacing(0.5) },
  belowReaction: { marginTop: spacing(1.5) },
  icon: { width: 16, height: 16 },
}));
