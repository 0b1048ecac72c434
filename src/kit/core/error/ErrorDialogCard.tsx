import { useIntl } from 'react-intl';
import type { LDException } from '@/data/errors/LDException';
import { LDNavigation } from '@/navigation/LDNavigation';
import { Image } from '../Image';
import { type ErrorAction, ErrorState } from './ErrorState';
import { errorDialogMessages as messages } from './error.messages';
import { useInfoFromError } from './useInfoFromError';

export interface ErrorDialogCardProps {
  error?: unknown;
  /** Said in place of what the error itself tells. */
  exception?: LDException;
  /** Closes the dialog. */
  onClose: () => void;
  /** Called after a dialog that was read, not after one that led on to something else. */
  onDismiss?: () => void;
  testId?: string;
}

const ICON = { width: 48, height: 48, backgroundColor: 'transparent' };
const CARD = { paddingTop: 32 };

/** What a dialog shows of an error: the server's words, if it has any, and up to two buttons. */
export function ErrorDialogCard({
  error,
  exception,
  onClose,
  onDismiss,
  testId = 'ErrorDialog',
}: ErrorDialogCardProps) {
  const { formatMessage } = useIntl();
  const { title, message, icon, actions = [], dismissible } = { ...useInfoFromError(error), ...exception };

  const dismiss = () => {
    onClose();
    onDismiss?.();
  };

  const follow = (actionPath: string) => {
    onClose();
    LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(actionPath));
  };

  const acknowledge: ErrorAction = {
    label: formatMessage(messages.acknowledgeButtonLabel),
    onPress: dismiss,
  };
  const leave: ErrorAction = {
    label: formatMessage(messages.dismissButtonLabel),
    variant: 'secondary',
    onPress: dismiss,
  };
  const offers = actions.map(({ label, actionPath = '' }) => ({ label, onPress: () => follow(actionPath) }));
  const buttons = offers.length > 0 ? [...(dismissible ? [leave] : []), ...offers] : [acknowledge];

  return (
    <ErrorState
      testId={testId}
      variant="exception"
      error={error}
      title={title}
      description={message}
      icon={icon?.url ? <Image src={icon.url} alt={title} resizeMode="contain" cx={ICON} /> : 'warning'}
      actions={buttons}
      cx={CARD}
    />
  );
}
