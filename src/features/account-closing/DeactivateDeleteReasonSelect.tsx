import { useIntl } from 'react-intl';
import { Select } from '@/kit/core/form/Select';
import { useAccountDeactivationDeletionProvider } from './AccountDeactivationDeletionProvider';
import { accountClosingMessages as messages } from './accountClosing.messages';
import { reasons } from './reasons.messages';

/** The reason goes to the server in the words that the person has read. */
export function DeactivateDeleteReasonSelect() {
  const { formatMessage } = useIntl();
  const { reason, pickReason } = useAccountDeactivationDeletionProvider();
  const options = reasons.map((message) => formatMessage(message));
  return (
    <Select
      aria-label={formatMessage(messages.reason)}
      placeholder={formatMessage(messages.selectReason)}
      value={reason}
      options={options.map((text) => ({ value: text, label: text }))}
      onChange={(_, text) => pickReason(text)}
      testId="AccountDeactivationDeletionFormContent.select"
    />
  );
}
