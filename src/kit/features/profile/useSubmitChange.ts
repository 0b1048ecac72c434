import type { FormikHelpers } from 'formik';
import { useIntl } from 'react-intl';
import { refuseFields } from '@/kit/core/form/refuseFields';
import { logError } from '@/platform/debugLog';
import { changeFailedMessage } from './changeDialogs.messages';

export interface ChangeResult {
  /** Error that says why the value was refused. */
  error?: { message: string } | null;
}

/** Sends a form of one field, and shows at that field why its value was refused. */
export function useSubmitChange<Field extends string>(
  field: Field,
  onSubmit: (values: Record<Field, string>) => Promise<ChangeResult>,
) {
  const { formatMessage } = useIntl();
  return async (
    values: Record<Field, string>,
    form: Pick<FormikHelpers<Record<Field, string>>, 'setFormikState'>,
  ) => {
    try {
      const { error } = await onSubmit(values);
      if (error) refuseFields(form, values, { [field]: error.message });
    } catch (error) {
      logError(error, 'profile change');
      refuseFields(form, values, { [field]: formatMessage(changeFailedMessage) });
    }
  };
}
