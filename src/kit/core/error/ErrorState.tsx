import { isValidElement, type ReactElement, useEffect } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { isConnectionError } from '@/data/errors/ErrorType';
import { isOutOfReach } from '@/data/errors/isNotFound';
import { Box } from '../Box';
import { Button } from '../Button';
import type { ButtonVariant } from '../buttonVariants';
import { EmptyState, type EmptyStateProps } from '../EmptyState';
import { useOnReconnect } from '../hooks/useOnReconnect';
import { useSingleAction } from '../hooks/useSingleAction';
import { makeStyles } from '../theme/makeStyles';
import { useAccessibility } from '../useAccessibility';
import { ErrorIcon, type ErrorIconName } from './ErrorIcon';
import { errorStateMessages as messages } from './error.messages';
import { useErrorReport } from './useErrorReport';

/** "exception" shows what the server said, "vesskin" everything that nobody has words for. */
export type ErrorKind = 'vesskin' | 'exception' | 'network';

export interface ErrorAction {
  label?: string;
  variant?: ButtonVariant;
  /** Called by a press; the button shows that it works until a promise has settled. */
  onPress?: () => unknown;
  /** Retry button: it presses itself once a lost connection is back. */
  isRetry?: boolean;
  loading?: boolean;
  testId?: string;
}

export interface ErrorStateProps extends Omit<EmptyStateProps, 'icon' | 'title' | 'description' | 'actions'> {
  error?: unknown;
  variant?: ErrorKind;
  /** Shows the given texts also for a lost connection. */
  disableNetworkCheck?: boolean;
  /** For what old links lead to: says that it isn't there, and offers no retry that would change nothing. */
  mayBeGone?: boolean;
  title?: string;
  description?: string;
  icon?: ReactElement | ErrorIconName;
  /** Buttons: the first two are shown, side by side. */
  actions?: readonly ErrorAction[];
}

const texts: Record<ErrorKind, { title: MessageDescriptor; description: MessageDescriptor }> = {
  vesskin: messages,
  exception: messages,
  network: { title: messages.networkTitle, description: messages.networkDescription },
};

/** Stands in place of content that failed to load, and reports the failure. */
export function ErrorState({
  variant = 'vesskin',
  disableNetworkCheck = false,
  mayBeGone = false,
  ...props
}: ErrorStateProps) {
  const { formatMessage } = useIntl();
  if (mayBeGone && isOutOfReach(props.error)) {
    return (
      <ErrorView
        key="gone"
        kind="exception"
        {...props}
        title={formatMessage(messages.goneTitle)}
        description={formatMessage(messages.goneDescription)}
        actions={props.actions?.filter(({ isRetry }) => !isRetry)}
      />
    );
  }
  if (disableNetworkCheck || !isConnectionError(props.error)) {
    return <ErrorView key={variant} kind={variant} {...props} />;
  }
  return (
    <ErrorView
      key="network"
      kind="network"
      {...props}
      icon={undefined}
      title={undefined}
      description={undefined}
    />
  );
}

type ErrorViewProps = Omit<ErrorStateProps, 'variant' | 'disableNetworkCheck' | 'mayBeGone'> & {
  kind: ErrorKind;
};

function ErrorView({
  kind,
  error,
  icon = kind === 'network' ? 'network' : 'vesskin',
  title: givenTitle,
  description: givenDescription,
  actions = [],
  testId = 'EmptyState',
  cx,
  ...props
}: ErrorViewProps) {
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const styles = useStyles();
  const title = givenTitle ?? formatMessage(texts[kind].title);
  const description = givenDescription ?? formatMessage(texts[kind].description);

  useErrorReport({ kind, error, title, description });
  useEffect(() => setMessage(`${title} ${description}`), [title, description, setMessage]);

  const buttons = actions.slice(0, 2).map((action, index) => {
    const place = `EmptyStateActionButton${index}`;
    return (
      <ActionButton
        key={place}
        {...action}
        isRetry={kind === 'network' && action.isRetry}
        testId={action.testId || place}
      />
    );
  });

  return (
    <EmptyState
      {...props}
      testId={testId}
      cx={[styles.root, cx]}
      icon={isValidElement(icon) ? icon : <ErrorIcon name={icon} />}
      title={title}
      description={description}
      actions={buttons.length > 0 && <Box cx={styles.actions}>{buttons}</Box>}
    />
  );
}

function ActionButton({ label, variant, onPress, isRetry, loading = false, testId }: ErrorAction) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const action = useSingleAction(() => onPress?.());
  useOnReconnect(() => isRetry && action.run());
  return (
    <Button
      variant={variant || 'primary'}
      testId={testId}
      loading={loading || action.loading}
      cx={styles.button}
      onClick={() => action.run()}
    >
      {label || formatMessage(messages.actionButtonLabel)}
    </Button>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    width: '100%',
    padding: spacing(2),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.default,
  },
  actions: { flexDirection: 'row', gap: spacing(2) },
  button: { flexGrow: 1, flexBasis: 0 },
}));
