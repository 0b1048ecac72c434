import { type ReactNode, useState } from 'react';
import { extractStringFromChildren } from '../extractString';
import { IconButton } from '../IconButton';
import type { Cx } from '../theme/cx';
import { useAccessibility } from '../useAccessibility';
import { Tooltip, type TooltipProps } from './Tooltip';

export interface ToggletipProps extends Pick<TooltipProps, 'placement' | 'testId'> {
  text: ReactNode;
  icon: ReactNode;
  /** Name of the button, and what it does. */
  label: string;
  hint?: string;
  /** Width and height of the button. */
  size: number;
  cx?: Cx;
  buttonTestId?: string;
  onOpened?: () => void;
}

/** A small icon that opens an explanation, and says it where it is plain text. */
export function Toggletip({
  text,
  icon,
  label,
  hint,
  size,
  cx,
  placement,
  testId,
  buttonTestId,
  onOpened,
}: ToggletipProps) {
  const { setMessage } = useAccessibility();
  const [open, setOpen] = useState(false);
  const toggle = () => {
    if (!open) {
      onOpened?.();
      const plainText = extractStringFromChildren(text);
      if (plainText) setMessage(plainText);
    }
    setOpen(!open);
  };
  return (
    <Tooltip open={open} onClose={() => setOpen(false)} title={text} placement={placement} testId={testId}>
      <IconButton
        aria-label={label}
        accessibilityHint={hint}
        aria-expanded={open}
        hitSlop={(48 - size) / 2}
        cx={[{ width: size, height: size }, cx]}
        onClick={toggle}
        testId={buttonTestId}
      >
        {icon}
      </IconButton>
    </Tooltip>
  );
}
