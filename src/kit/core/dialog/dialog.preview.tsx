import { createLocalApolloError } from '@/data/errors/createLocalApolloError';
import { Button } from '../Button';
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

export const preview = {
  title: 'Dialogs',
  Component: () => (
    <DialogProvider>
      <Openers />
    </DialogProvider>
  ),
};
