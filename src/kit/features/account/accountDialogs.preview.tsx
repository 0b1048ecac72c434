import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { TermsDialog } from './TermsDialog';
import { VerifyInfoDialog } from './VerifyInfoDialog';

const names = ['New terms', 'Legal name'] as const;
const since = new Date(2026, 2, 1);
const terms = '<h2>Selling</h2><p>Be <b>kind</b>, and meet in a public place.</p>';

function Dialogs() {
  const [open, setOpen] = useState<(typeof names)[number]>();
  const close = () => setOpen(undefined);
  return (
    <>
      {names.map((name) => (
        <Button key={name} onClick={() => setOpen(name)}>
          {name}
        </Button>
      ))}
      <TermsDialog open={open === 'New terms'} date={since} terms={terms} onAccept={close} />
      <VerifyInfoDialog
        open={open === 'Legal name'}
        onSubmit={close}
        onCancel={close}
        onClose={close}
        onLearnMore={() => undefined}
      />
    </>
  );
}

export const preview = { title: 'Account', Component: Dialogs };
