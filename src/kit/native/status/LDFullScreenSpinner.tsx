import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { back } from '@/platform/screen/back';
import { StatusOverlay } from './StatusOverlay';
import { statusMessages } from './status.messages';

interface LDFullScreenSpinnerProps {
  isSuccessful: boolean;
  message?: string;
  description?: string;
}

const holdBack = () => back.addHandler(() => true);

/** Spinner over the whole app. The back key does nothing meanwhile. */
export function LDFullScreenSpinner({ isSuccessful, message, description }: LDFullScreenSpinnerProps) {
  const { formatMessage } = useIntl();
  const status = isSuccessful ? 'success' : 'loading';
  useEffect(holdBack, []);
  return (
    <StatusOverlay
      status={status}
      title={message || formatMessage(statusMessages[status])}
      description={description}
      testId="spinner-message"
    />
  );
}
