import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { UnreadBubble } from '@/kit/core/icons/UnreadBubble';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { TestIds } from '../testIds';
import { countMessage, countOfMaxMessage, unreadMessage } from './group.messages';

interface AlertGroupBarProps {
  count: number;
  countIcon?: ReactNode;
  maxCount?: number;
  unread: number;
}

/** Counts the conversations of the list below. */
export function AlertGroupBar({ count, countIcon, maxCount, unread }: AlertGroupBarProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Box cx={styles.part}>
        {countIcon}
        <Text variant="primaryBody1" cx={styles.text} testId={TestIds.COUNT_LABEL}>
          {maxCount === undefined
            ? formatMessage(countMessage, { count })
            : formatMessage(countOfMaxMessage, { count, maxCount })}
        </Text>
      </Box>
      <Box cx={styles.part}>
        <UnreadBubble color="primary" />
        <Text variant="primaryBody1" cx={styles.text} testId={TestIds.UNREAD_LABEL}>
          {formatMessage(unreadMessage, { unread })}
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** Large letters put the two below each other. */
  root: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing(1),
    padding: spacing(1, 2),
  },
  part: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), maxWidth: '100%' },
  text: { flexShrink: 1 },
}));
