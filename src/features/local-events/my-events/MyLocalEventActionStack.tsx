import { useIntl } from 'react-intl';
import { useLocalEventEditFlowEnabled } from '@/domain/local-events/useLocalEventGates';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { IconButton } from '@/kit/core/IconButton';
import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { myEventsMessages as messages } from './myEvents.messages';
import { useMyEventActions } from './useMyEventActions';

export function MyLocalEventActionStack({ id }: { id: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { localEventEditFlowEnabled } = useLocalEventEditFlowEnabled();
  const { handleEditEvent, showActionSheet } = useMyEventActions({ id });
  return (
    <Box cx={styles.root}>
      <Box cx={styles.edit}>
        {localEventEditFlowEnabled && (
          <Button variant="secondary" size="small" onClick={handleEditEvent}>
            {formatMessage(messages.edit)}
          </Button>
        )}
      </Box>
      <IconButton aria-label={formatMessage(messages.moreActions)} onClick={showActionSheet}>
        <Ellipsis />
      </IconButton>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  edit: { flex: 1 },
}));
