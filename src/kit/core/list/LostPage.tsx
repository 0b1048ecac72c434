import { useIntl } from 'react-intl';
import { Box } from '../Box';
import { Button } from '../Button';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { listMessages as messages } from './list.messages';

/** Stands at the end of a list whose next page could not be loaded. */
export function LostPage({ onRetry }: { onRetry: () => void }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const text = formatMessage(messages.pageLost);
  useAnnouncement(text);
  return (
    <Box cx={styles.root}>
      <Text variant="secondaryBody2" color="secondary">
        {text}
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
