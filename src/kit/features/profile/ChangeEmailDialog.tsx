import { useIntl } from 'react-intl';
import { FormDialog, type FormDialogProps } from '@/kit/core/dialog/FormDialog';
import { TextField } from '@/kit/core/form/TextField';
import { Text } from '@/kit/core/Text';
import { emailHelpMessage, changeEmailMessages as messages } from './changeDialogs.messages';
import { inlineLock } from './inlineLock';
import { type ChangeResult, useSubmitChange } from './useSubmitChange';

interface EmailValues {
  email: string;
}

export interface ChangeEmailDialogProps
  extends Pick<
    FormDialogProps<EmailValues>,
    'open' | 'initialValues' | 'validationSchema' | 'testId' | 'ref'
  > {
  /** "change" takes another address, "verify" sends a confirmation link to the one there is. */
  variant: 'change' | 'verify';
  onClose: () => void;
  onSubmit: (values: EmailValues) => Promise<ChangeResult>;
}

/** Dialog to change or verify the e-mail address. Its owner closes it once the address was taken. */
export function ChangeEmailDialog({ variant, onSubmit, ...props }: ChangeEmailDialogProps) {
  const { formatMessage } = useIntl();
  const submit = useSubmitChange('email', onSubmit);
  const isChange = variant === 'change';
  return (
    <FormDialog
      {...props}
      title={formatMessage(isChange ? messages.changeTitle : messages.verifyTitle)}
      titleId="change-email-dialog-title"
      scrollable
      onSubmit={submit}
      canSubmit={({ dirty }) => dirty || !isChange}
      submitLabel={formatMessage(isChange ? messages.save : messages.send)}
    >
      {!isChange && <Text>{formatMessage(messages.description)}</Text>}
      <TextField
        id={`${variant}-email-dialog-field`}
        name="email"
        type="email"
        label={formatMessage(messages.label)}
        helpText={isChange && formatMessage(emailHelpMessage, { icon: inlineLock })}
        InputProps={{ autoFocus: true }}
      />
    </FormDialog>
  );
}
