import { useIntl } from 'react-intl';
import { useHoldBackKey } from '@/kit/core/hooks/useCloseOnBackKey';
import { StatusOverlay } from './StatusOverlay';
import { statusMessages } from './status.messages';

interface LDFullScreenSpinnerProps {
  isSuccessful: boolean;
  message?: string;
  description?: string;
}

/** Spinner over the whole app. The back key does nothing meanwhile. */
export function LDFullScreenSpinner({ isSuccessful, message, description }: LDFullScreenSpinnerProps) {
  const { formatMessage } = useIntl();
  const status = isSuccessful ? 'success' : 'loading';
  useHoldBackKey();
  return (
    <StatusOverlay
      status={status}
      title={message || formatMessage(statusMessages[status])}
      description={description}
      testId="spinner-message"
    />
  );
}
