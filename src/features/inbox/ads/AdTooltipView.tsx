import { useState } from 'react';
import { useIntl } from 'react-intl';
import { IconButton } from '@/kit/core/IconButton';
import { HelpOutlined } from '@/kit/core/icons/HelpOutlined';
import { Tooltip } from '@/kit/core/tooltip/Tooltip';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { inboxAdMessages as messages } from './inboxAd.messages';

/** Explains why there is an ad among somebody's messages. */
export function AdTooltipView({ baseTestID }: { baseTestID: string }) {
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [isOpen, setIsOpen] = useState(false);
  const testId = `${baseTestID}.ad-tooltip`;
  const explanation = formatMessage(messages.explanation);
  const open = () => {
    setIsOpen(true);
    setMessage(explanation);
  };
  return (
    <Tooltip
      open={isOpen}
      onClose={() => setIsOpen(false)}
      title={explanation}
      placement="top"
      variant="help"
      showCloseButton
      testId={testId}
    >
      <IconButton aria-label={formatMessage(messages.why)} onClick={open} testId={`${testId}.button`}>
        <HelpOutlined fontSize="small" />
      </IconButton>
    </Tooltip>
  );
}
