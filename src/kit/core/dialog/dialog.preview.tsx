import { useState } from 'react';
import { createLocalApolloError } from '@/data/errors/createLocalApolloError';
import { Button } from '../Button';
import { Input } from '../form/Input';
import { useErrorDialog } from '../form/validation/useErrorDialog';
import { Dialog } from './Dialog';
import { DialogActions } from './DialogActions';
import { DialogContent } from './DialogContent';
import { DialogHeader } from './DialogHeader';
import { DialogProvider, useDialog } from './DialogProvider';

const action = { label: 'Delete', destructive: true };
const description = 'Are you sure you want to delete this list? This can’t be undone.';
const actions = [{ label: 'Verify', actionPath: 'accounts/verify/phone' }];
const refusal = createLocalApolloError(
  { title: 'Verify your phone', message: 'Then you can write to sellers.', dismissible: true, actions },
  403,
);

function Openers() {
  const { openAcknowledgeDialog, openErrorDialog } = useDialog();
  const openers = {
    Question: () => openAcknowledgeDialog({ title: 'Delete list', description, action, cancelable: true }),
    Notice: () => openAcknowledgeDialog({ title: 'Verification in progress', action: { label: 'OK' } }),
    Error: () => openErrorDialog({ error: new Error('Broken') }),
    Refusal: () => openErrorDialog({ error: refusal }),
  };
  return Object.entries(openers).map(([name, open]) => (
    <Button key={name} onClick={open}>
      {name}
    </Button>
  ));
}

const variants = {
  Drawer: { variant: 'drawer' },
  'Full screen': { variant: 'drawer', fullScreen: true },
  'Small dialog': {},
} as const;

function OwnDialogs() {
  const [name, setName] = useState<keyof typeof variants>();
  const close = () => setName(undefined);
  return (
    <>
      {(['Drawer', 'Full screen', 'Small dialog'] as const).map((variant) => (
        <Button key={variant} onClick={() => setName(variant)}>
          {variant}
        </Button>
      ))}
      <Dialog
        {...(name && variants[name])}
        open={name !== undefined}
        onClose={close}
        aria-labelledby="preview-dialog-title"
      >
        <DialogHeader
          title="Change name"
          DialogTitleProps={{ id: 'preview' }}
          closeAction={{ onClick: close }}
        />
        <DialogContent scrollable>
          <Input aria-label="Name" defaultValue="Anna Miller" />
        </DialogContent>
        <DialogActions>
          <Button fullWidth variant="primary" onClick={close}>
            {action.label}
          </Button>
        </DialogActions>
      </Dialog>
    </>
  );
}

const ownError = { title: 'No such address', actions: [{ title: 'Try again' }] };

function OwnError() {
  const { errorUI, setErrorProps } = useErrorDialog();
  return (
    <>
      <Button onClick={() => setErrorProps(ownError)}>{ownError.title}</Button>
      {errorUI}
    </>
  );
}

export const preview = {
  title: 'Dialogs',
  Component: () => (
    <DialogProvider>
      <Openers />
      <OwnDialogs />
      <OwnError />
    </DialogProvider>
  ),
};
