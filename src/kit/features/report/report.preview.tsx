import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { ProfileReportUserDialog } from './ProfileReportUserDialog';
import { ReportItemDialog } from './ReportItemDialog';

const kinds = [
  { value: 'rude.threats', label: 'Threats' },
  { value: 'rude.words', label: 'Offensive words' },
];
const reasons = [
  { value: 'rude', label: 'Rude or abusive', options: kinds, childReasons: kinds },
  { value: 'absent', label: 'Didn’t come to the meeting' },
  { value: 'refused', label: 'A report that is refused' },
];
const names = ['User', 'Item', 'Job'] as const;

const answer = async (reason: string) => {
  await new Promise((resolve) => setTimeout(resolve, 1000));
  return reason === 'refused' ? { error: { message: 'You have already reported this.' } } : undefined;
};

function Reports() {
  const [name, setName] = useState<(typeof names)[number]>();
  const shared = { reasons, required: true, onClose: () => setName(undefined) };
  return (
    <>
      {names.map((kind) => (
        <Button key={kind} onClick={() => setName(kind)}>
          {kind}
        </Button>
      ))}
      <ProfileReportUserDialog
        {...shared}
        open={name === 'User'}
        seller={{ name: 'Anna Miller', avatar: { size: 56 } }}
        onSubmit={({ mainSelection }) => answer(mainSelection)}
      />
      <ReportItemDialog
        {...shared}
        open={name === 'Item' || name === 'Job'}
        isJob={name === 'Job'}
        item={{ title: 'Oak table, two metres', image: {} }}
        seller={{ username: 'Anna Miller' }}
        onReportItemSubmit={({ reason }) => answer(reason.value)}
      />
    </>
  );
}

export const preview = { title: 'Reports', Component: Reports };
