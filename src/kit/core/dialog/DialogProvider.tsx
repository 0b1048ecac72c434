import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { AcknowledgeDialog, type AcknowledgeDialogProps } from './AcknowledgeDialog';
import { ErrorDialog } from './ErrorDialog';

interface DialogOperations {
  openAcknowledgeDialog: (question: AcknowledgeDialogProps) => void;
  openErrorDialog: (state: { error: unknown }) => void;
  closeDialog: () => void;
}

const DialogContext = createContext<DialogOperations | undefined>(undefined);

/** Opens dialogs at the nearest host. One is shown at a time. */
export function useDialog(): DialogOperations {
  const operations = useContext(DialogContext);
  if (!operations) throw new Error('useDialog needs a DialogProvider above it');
  return operations;
}

type Shown = { question: AcknowledgeDialogProps } | { error: unknown } | undefined;

/** The host of the dialogs that are opened below it. */
export function DialogProvider({ children }: PropsWithChildren) {
  const [shown, setShown] = useState<Shown>();
  // Operations keep their identity, so that opening a dialog draws nothing below the provider anew.
  const [operations] = useState<DialogOperations>(() => ({
    openAcknowledgeDialog: (question) => setShown({ question }),
    openErrorDialog: ({ error }) => setShown({ error }),
    closeDialog: () => setShown(undefined),
  }));

  return (
    <DialogContext value={operations}>
      {children}
      <AcknowledgeDialog
        question={shown && 'question' in shown ? shown.question : undefined}
        onClose={operations.closeDialog}
      />
      <ErrorDialog
        state={shown && 'error' in shown ? shown : undefined}
        open={shown !== undefined && 'error' in shown}
        onClose={operations.closeDialog}
      />
    </DialogContext>
  );
}
