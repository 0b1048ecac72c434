import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { ErrorDialogCard } from '../error/ErrorDialogCard';
import { useInfoFromError } from '../error/useInfoFromError';
import { DialogLayer } from './DialogLayer';
import { useInternalOpenCloseStateTransition } from './useInternalOpenCloseStateTransition';

interface ErrorDialogProps {
  state?: { error?: unknown };
  open: boolean;
  onClose: () => void;
  testId?: string;
}

/** Says what went wrong, with what the server offers to do about it. */
export function ErrorDialog({ state, open, onClose, testId }: ErrorDialogProps) {
  const isOpen = open && Boolean(state?.error);
  const { internalOpen, internalState, transition } = useInternalOpenCloseStateTransition(isOpen, state);
  const error = internalState?.error;
  const { title } = useInfoFromError(error);

  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  if (!internalOpen) return null;
  return (
    <DialogLayer isOpen={isOpen} transition={transition} onLeave={onClose} aria-label={title}>
      <ErrorDialogCard error={error} onClose={onClose} testId={testId} />
    </DialogLayer>
  );
}
