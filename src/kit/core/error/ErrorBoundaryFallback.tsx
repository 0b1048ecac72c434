import { useIntl } from 'react-intl';
import { makeStyles } from '../theme/makeStyles';
import { ErrorState } from './ErrorState';
import { errorBoundaryMessages as messages } from './error.messages';

export interface FallbackProps {
  error?: unknown;
  /** Draws the failed components again. */
  clearError?: () => void;
}

export function ErrorBoundaryFallback({ error, clearError }: FallbackProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <ErrorState
      error={error}
      title={formatMessage(messages.title)}
      description={formatMessage(messages.description)}
      actions={clearError && [{ label: formatMessage(messages.button), onPress: clearError }]}
      cx={styles.root}
    />
  );
}

const useStyles = makeStyles(() => ({ root: { flex: 1, justifyContent: 'center', borderRadius: 0 } }));
