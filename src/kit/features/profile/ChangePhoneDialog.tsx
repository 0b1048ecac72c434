import { useIntl } from 'react-intl';
import { object } from 'yup';
import { FormDialog, type FormDialogProps } from '@/kit/core/dialog/FormDialog';
import { phoneMask } from '@/kit/core/form/masks';
import { TextField } from '@/kit/core/form/TextField';
import { usePhoneNumberValidation } from '@/kit/core/form/validation/usePhoneNumberValidation';
import { changePhoneMessages as messages, phoneHelpMessage } from './changeDialogs.messages';
import { inlineLock } from './inlineLock';

/** Phone number as digits alone. */
interface PhoneValues {
  phoneNumber: string;
}

export interface ChangePhoneDialogProps
  extends Pick<FormDialogProps<PhoneValues>, 'open' | 'initialValues' | 'onSubmit' | 'testId' | 'ref'> {
  onClose: () => void;
}

/** Dialog to change the phone number. Its owner closes it once the number was taken, and shows errors. */
export function ChangePhoneDialog(props: ChangePhoneDialogProps) {
  const { formatMessage } = useIntl();
  return (
    <FormDialog
      {...props}
      title={formatMessage(messages.title)}
      titleId="change-phone-dialog-title"
      scrollable
      validationSchema={object({ phoneNumber: usePhoneNumberValidation() })}
      canSubmit={({ dirty }) => dirty}
      submitLabel={formatMessage(messages.save)}
    >
      <TextField
        id="change-phone-dialog-field"
        name="phoneNumber"
        label={formatMessage(messages.label)}
        helpText={formatMessage(phoneHelpMessage, { icon: inlineLock })}
        InputProps={{
          mask: phoneMask,
          placeholder: '(###) ###-####',
          inputMode: 'tel',
          autoComplete: 'tel-national',
        }}
      />
    </FormDialog>
  );
}
