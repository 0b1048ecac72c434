import { useState } from 'react';
import { useStableCallback } from '../../hooks/useStableCallback';
import { ErrorDialog, type ErrorDialogProps } from './ErrorDialog';

type ErrorProps = Omit<ErrorDialogProps, 'open'>;

/**
 * An error dialog for the component that raises it, which places `errorUI` in its tree. Over an open dialog it has
 * to stand inside that one: iPhones show no second one beside it.
 */
export function useErrorDialog() {
  const [open, setOpen] = useState(false);
  // Error texts are kept after closing, or they would change while the dialog leaves.
  const [props, setProps] = useState<ErrorProps>({});

  const setErrorProps = useStableCallback((next: ErrorProps) => {
    setProps(next);
    setOpen(true);
  });
  const closeErrorDialog = useStableCallback(() => {
    props.onClose?.();
    setOpen(false);
  });

  return {
    errorUI: <ErrorDialog {...props} open={open} onClose={closeErrorDialog} />,
    setErrorProps,
    closeErrorDialog,
  };
}
