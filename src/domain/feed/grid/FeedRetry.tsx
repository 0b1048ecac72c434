import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { gridMessages as messages } from './grid.messages';

/** Retry button at the end of a feed whose next page could not be loaded. */
export function FeedRetry({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root}>
      <Text variant="secondaryBody2" color="secondary">
        {formatMessage(messages.pageFailed)}
      </Text>
      <Button variant="secondary" size="small" onClick={onRetry}>
        {formatMessage(messages.retry)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(1, 2),
  },
}));
