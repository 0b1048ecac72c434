import { useState } from 'react';
import { Box } from '../Box';
import { Button } from '../Button';
import { Tooltip, type TooltipProps } from './Tooltip';

const examples: (Pick<TooltipProps, 'variant' | 'placement' | 'showCloseButton'> & { label: string })[] = [
  { label: 'Help', variant: 'help' },
  { label: 'Help, with a close button', variant: 'help', showCloseButton: true, placement: 'bottom' },
  { label: 'Info', variant: 'info' },
  { label: 'Alert', variant: 'alert', placement: 'bottom' },
];
const explanation = 'Buyers find your listing sooner when its price is close to that of similar ones.';

function Example({ label, ...props }: (typeof examples)[number]) {
  const [open, setOpen] = useState(false);
  return (
    <Tooltip {...props} open={open} onClose={() => setOpen(false)} title={explanation}>
      <Button onClick={() => setOpen(true)}>{label}</Button>
    </Tooltip>
  );
}

export const preview = {
  title: 'Tooltip',
  Component: () => (
    <Box cx={{ gap: 96, alignItems: 'center', paddingVertical: 64 }}>
      {examples.map((example) => (
        <Example key={example.label} {...example} />
      ))}
    </Box>
  ),
};
