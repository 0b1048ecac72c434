import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { useEmailValidation } from '@/kit/core/form/validation/useEmailValidation';
import { useNameValidation } from '@/kit/core/form/validation/useNameValidation';
import { ChangeEmailDialog } from './ChangeEmailDialog';
import { ChangeNameDialog } from './ChangeNameDialog';
import { ChangePhoneDialog } from './ChangePhoneDialog';

const names = ['Email', 'Confirmation', 'Name', 'Phone number'] as const;

const refuse = async () => ({ error: { message: 'This address belongs to another account' } });

function Dialogs() {
  const [open, setOpen] = useState<(typeof names)[number]>();
  const close = () => setOpen(undefined);
  const email = {
    initialValues: { email: 'anna@lindora.test' },
    validationSchema: useEmailValidation(),
    onClose: close,
  };
  return (
    <>
      {names.map((name) => (
        <Button key={name} onClick={() => setOpen(name)}>
          {name}
        </Button>
      ))}
      <ChangeEmailDialog {...email} variant="change" open={open === 'Email'} onSubmit={refuse} />
      <ChangeEmailDialog
        {...email}
        variant="verify"
        open={open === 'Confirmation'}
        onSubmit={async () => {
          close();
          return {};
        }}
      />
      <ChangeNameDialog
        open={open === 'Name'}
        onClose={close}
        initialValues={{ name: 'Anna Miller' }}
        validationSchema={useNameValidation()}
        onSubmit={() => Promise.reject(new Error('Offline'))}
      />
      <ChangePhoneDialog
        open={open === 'Phone number'}
        onClose={close}
        initialValues={{ phoneNumber: '2175550101' }}
        onSubmit={close}
      />
    </>
  );
}

export const preview = { title: 'Changes of a profile', Component: Dialogs };
