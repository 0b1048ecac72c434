import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { HelpOutlined } from '../icons/HelpOutlined';
import { Toggletip } from '../tooltip/Toggletip';
import { formMessages } from './form.messages';

export interface HelpButtonProps {
  tooltip: ReactNode;
  icon?: ReactNode;
  /** Name of the button, and what it does, where it doesn't belong to a field. */
  label?: string;
  hint?: string;
  testId?: string;
}

/** Opens a field's help beside its label. */
export function HelpButton({
  tooltip,
  icon = <HelpOutlined fontSize="small" />,
  label,
  hint,
  testId,
}: HelpButtonProps) {
  const { formatMessage } = useIntl();
  return (
    <Toggletip
      text={tooltip}
      icon={icon}
      label={label ?? formatMessage(formMessages.helpInfo)}
      hint={hint ?? formatMessage(formMessages.toggletipHelp)}
      size={24}
      // As high as the label's line, so that fields side by side stand in line.
      cx={{ marginVertical: -2 }}
      testId={testId}
      buttonTestId={testId && `${testId}-button`}
    />
  );
}
