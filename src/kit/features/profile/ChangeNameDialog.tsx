import { useIntl } from 'react-intl';
import { FormDialog, type FormDialogProps } from '@/kit/core/dialog/FormDialog';
import { TextField } from '@/kit/core/form/TextField';
import { changeNameMessages as messages } from './changeDialogs.messages';
import { type ChangeResult, useSubmitChange } from './useSubmitChange';

interface NameValues {
  name: string;
}

export interface ChangeNameDialogProps
  extends Pick<
    FormDialogProps<NameValues>,
    'open' | 'initialValues' | 'validationSchema' | 'testId' | 'ref'
  > {
  onClose: () => void;
  onSubmit: (values: NameValues) => Promise<ChangeResult>;
}

/** Dialog to change the name. Its owner closes it once the name was taken. */
export function ChangeNameDialog({ onSubmit, testId, ...props }: ChangeNameDialogProps) {
  const { formatMessage } = useIntl();
  const submit = useSubmitChange('name', onSubmit);
  return (
    <FormDialog
      {...props}
      title={formatMessage(messages.title)}
      titleId="change-name-dialog-title"
      onSubmit={submit}
      canSubmit={({ dirty }) => dirty}
      submitLabel={formatMessage(messages.save)}
      submitTestId={testId && `${testId}Button`}
      testId={testId}
    >
      <TextField
        id="change-name-dialog-field"
        name="name"
        label={formatMessage(messages.label)}
        InputProps={{ autoFocus: true, autoComplete: 'name', autoCapitalize: 'words' }}
      />
    </FormDialog>
  );
}
