import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { extractStringFromChildren } from '../extractString';
import { IconButton } from '../IconButton';
import { InfoOutlined } from '../icons/InfoOutlined';
import { useAccessibility } from '../useAccessibility';
import { Tooltip, type TooltipProps } from './Tooltip';
import { tooltipMessages } from './tooltip.messages';

interface InfoTooltipProps extends Pick<TooltipProps, 'placement' | 'testId'> {
  text: ReactNode;
  onOpened?: () => void;
}

/** A small icon beside a heading or a number that explains it, aloud where the explanation is plain text. */
export function InfoTooltip({ text, placement = 'bottom', onOpened, testId }: InfoTooltipProps) {
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [open, setOpen] = useState(false);

  function toggle() {
    if (!open) {
      onOpened?.();
      const plainText = extractStringFromChildren(text);
      if (plainText) setMessage(plainText);
    }
    setOpen(!open);
  }

  return (
    <Tooltip
      open={open}
      onClose={() => setOpen(false)}
      title={text}
      placement={placement}
      testId={testId && `${testId}.tooltip`}
    >
      <IconButton
        aria-label={formatMessage(tooltipMessages.info)}
        aria-expanded={open}
        hitSlop={8}
        cx={{ width: 32, height: 32 }}
        onClick={toggle}
        testId={testId && `${testId}.info`}
      >
        <InfoOutlined fontSize="small" color="secondary" />
      </IconButton>
    </Tooltip>
  );
}
