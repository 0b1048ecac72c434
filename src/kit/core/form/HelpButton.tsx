import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { extractStringFromChildren } from '../extractString';
import { IconButton } from '../IconButton';
import { HelpOutlined } from '../icons/HelpOutlined';
import { Tooltip } from '../tooltip/Tooltip';
import { useAccessibility } from '../useAccessibility';
import { formMessages } from './form.messages';

interface HelpButtonProps {
  tooltip: ReactNode;
  /** Name of the button, and what it does, where it doesn't belong to a field. */
  label?: string;
  hint?: string;
  testId?: string;
}

/** Opens a field's help beside its label, and says it where it is plain text. */
export function HelpButton({ tooltip, label, hint, testId }: HelpButtonProps) {
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [open, setOpen] = useState(false);
  const toggle = () => {
    const text = extractStringFromChildren(tooltip);
    if (!open && text) setMessage(text);
    setOpen(!open);
  };
  return (
    <Tooltip open={open} onClose={() => setOpen(false)} title={tooltip} testId={testId}>
      <IconButton
        aria-label={label ?? formatMessage(formMessages.helpInfo)}
        accessibilityHint={hint ?? formatMessage(formMessages.toggletipHelp)}
        aria-expanded={open}
        hitSlop={12}
        // Help button as high as the label's line, so that fields side by side stand in line.
        cx={{ width: 24, height: 24, marginVertical: -2 }}
        onClick={toggle}
        testId={testId && `${testId}-button`}
      >
        <HelpOutlined fontSize="small" />
      </IconButton>
    </Tooltip>
  );
}
