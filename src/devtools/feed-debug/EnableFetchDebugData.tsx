import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { setShouldFetchFeedDebugInformation } from '@/state/slices/feedDebug';
import { useAppDispatch } from '@/state/store';
import { feedDebugMessages as messages } from './feedDebug.messages';

/** Stands in place of what the server hasn't been asked for. The feed asks anew as soon as that changes. */
export function EnableFetchDebugData() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  return (
    <Box cx={styles.root}>
      <Text align="center">{formatMessage(messages.dataRequired)}</Text>
      <Button variant="primary" onClick={() => dispatch(setShouldFetchFeedDebugInformation(true))}>
        {formatMessage(messages.enableDebugData)}
      </Button>
      <Text variant="secondaryBody2" align="center">
        {formatMessage(messages.refreshFeed)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', gap: spacing(2), padding: spacing(3) },
}));
