import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { Success } from '@/kit/core/icons/Success';
import { checkAvailabilityFormMessages as messages } from './availability.messages';

interface CheckAvailabilityFormSuccessDialogProps {
  onClose: () => void;
  testId?: string;
}

/** Thanks in place of the form once the question to the leasing agent is sent. */
export function CheckAvailabilityFormSuccessDialog({
  onClose,
  testId = 'CheckAvailabilityFormSuccessDialog',
}: CheckAvailabilityFormSuccessDialogProps) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      icon={<Success color="primary" cx={{ width: 72, height: 72 }} />}
      title={formatMessage(messages.success)}
      description={formatMessage(messages.successInformation)}
      actions={
        <Button variant="primary" size="large" onClick={onClose} testId={`${testId}.Button`}>
          {formatMessage(messages.okButton)}
        </Button>
      }
      testId={testId}
    />
  );
}
