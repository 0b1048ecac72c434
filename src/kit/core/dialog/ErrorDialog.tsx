import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard } from 'react-native';
import type { LDException } from '@/data/errors/LDException';
import { LDNavigation } from '@/navigation/LDNavigation';
import { type ErrorAction, ErrorState } from '../error/ErrorState';
import { errorDialogMessages as messages } from '../error/error.messages';
import { useInfoFromError } from '../error/useInfoFromError';
import { Image } from '../Image';
import { Dialog } from './Dialog';
import { useInternalOpenCloseStateTransition } from './useInternalOpenCloseStateTransition';

interface ErrorDialogProps {
  state?: { error?: unknown };
  open: boolean;
  onClose: () => void;
  testId?: string;
}

/** Says what went wrong, with what the server offers to do about it. */
export function ErrorDialog({ state, open, onClose, testId = 'ErrorDialog' }: ErrorDialogProps) {
  const isOpen = open && Boolean(state?.error);
  const { internalOpen, internalState, transition } = useInternalOpenCloseStateTransition(isOpen, state);
  const { title, message, icon, actions, dismissible } = useInfoFromError(internalState?.error);
  const buttons = useButtons(actions ?? [], dismissible ?? false, onClose);

  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  if (!internalOpen) return null;
  return (
    <Dialog isOpen={isOpen} transition={transition} onLeave={onClose} aria-label={title}>
      <ErrorState
        testId={testId}
        variant="exception"
        title={title}
        description={message}
        error={internalState?.error}
        icon={icon?.url ? <Image src={icon.url} alt={title} cx={{ width: 48, height: 48 }} /> : 'warning'}
        actions={buttons}
      />
    </Dialog>
  );
}

type ServerActions = NonNullable<LDException['actions']>;

function useButtons(serverActions: ServerActions, dismissible: boolean, onClose: () => void): ErrorAction[] {
  const { formatMessage } = useIntl();
  if (serverActions.length === 0) {
    return [{ label: formatMessage(messages.acknowledgeButtonLabel), onPress: onClose }];
  }
  const offers = serverActions.map(({ label, actionPath }) => ({
    label,
    onPress: () => {
      onClose();
      if (actionPath) LDNavigation.performWhenAvailable(() => LDNavigation.navigateToActionPath(actionPath));
    },
  }));
  const dismiss = {
    label: formatMessage(messages.dismissButtonLabel),
    variant: 'secondary' as const,
    onPress: onClose,
  };
  return dismissible ? [dismiss, ...offers.slice(0, 1)] : offers.slice(0, 2);
}
