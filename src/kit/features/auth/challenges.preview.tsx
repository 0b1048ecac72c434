import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { ConfirmCurrentEmailDialog } from './ConfirmCurrentEmailDialog';
import { InlineChallenge } from './inline-challenge/InlineChallenge';

const names = ['Code', 'Link by e-mail'] as const;
const mfaOptions = {
  phoneOption: { redactedDisplayText: '4567' },
  emailOption: { redactedDisplayText: 'a***@lindora.test' },
};

/** Takes any code but 000000. */
const verify = async ({ code }: { code: string }) => {
  if (code === '000000') throw new Error('wrong');
};

function Challenges() {
  const [open, setOpen] = useState<(typeof names)[number]>();
  const close = () => setOpen(undefined);
  return (
    <>
      {names.map((name) => (
        <Button key={name} onClick={() => setOpen(name)}>
          {name}
        </Button>
      ))}
      <InlineChallenge
        open={open === 'Code'}
        mfaOptions={mfaOptions}
        onSendCode={async () => undefined}
        onVerifyCode={verify}
        onClose={close}
        onNoAccess={close}
        onHelp={() => undefined}
      />
      <ConfirmCurrentEmailDialog
        open={open === 'Link by e-mail'}
        emailAddress="anna@lindora.test"
        buttonAction={async () => undefined}
        onClose={close}
      />
    </>
  );
}

export const preview = { title: 'Challenges', Component: Challenges };
