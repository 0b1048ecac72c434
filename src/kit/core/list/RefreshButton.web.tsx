import { useIntl } from 'react-intl';
import { Button } from '../Button';
import { IconButton } from '../IconButton';
import { Rotate } from '../icons/Rotate';
import { listMessages as messages } from './list.messages';
import type { RefreshButtonProps } from './RefreshButton';

/** A browser can't pull a list down: the way to refresh it stands above its first row. */
export function RefreshButton({ refreshing, onRefresh, isSmall = false }: RefreshButtonProps) {
  const { formatMessage } = useIntl();
  if (isSmall) {
    return (
      <IconButton
        aria-label={formatMessage(messages.refresh)}
        aria-busy={refreshing}
        disabled={refreshing}
        onClick={onRefresh}
      >
        <Rotate color="primary" fontSize="small" />
      </IconButton>
    );
  }
  return (
    <Button
      variant="flat"
      size="small"
      startIcon={Rotate}
      loading={refreshing}
      onClick={onRefresh}
      cx={{ alignSelf: 'center', marginVertical: 4 }}
    >
      {formatMessage(messages.refresh)}
    </Button>
  );
}
