import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { ErrorDialogCard } from '../error/ErrorDialogCard';
import { useInfoFromError } from '../error/useInfoFromError';
import { DialogLayer, type DialogLayerProps } from './DialogLayer';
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

  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  if (!internalOpen) return null;
  return (
    <TitledLayer isOpen={isOpen} transition={transition} onLeave={onClose} error={internalState?.error}>
      <ErrorDialogCard error={internalState?.error} onClose={onClose} testId={testId} />
    </TitledLayer>
  );
}

/** Finds words for the error only once there is one: the app starts with this dialog, closed. */
function TitledLayer({ error, ...props }: DialogLayerProps & { error: unknown }) {
  const { title } = useInfoFromError(error);
  return <DialogLayer {...props} aria-label={title} />;
}
