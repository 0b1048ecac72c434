import { Formik } from 'formik';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { ExplainedError } from '@/data/errors/ExplainedError';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogForm } from '@/kit/core/dialog/DialogForm';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { ReportSummary } from './ReportSummary';
import { reportMessages as messages } from './report.messages';
import type { ReportAnswer, ReportFormValues } from './reportReason';

interface ReportFormPageProps {
  /** Text of the chosen reason. */
  selectMessage: string;
  requireNote: boolean;
  autoFocus?: boolean;
  onSubmit: (values: ReportFormValues) => Promise<ReportAnswer>;
  /** Stands below the note, and finds the error of the last try in the form's status. */
  children: ReactNode;
  testId?: string;
}

const initialValues: ReportFormValues = { note: '', blockUser: false };

/** Last page before the report is sent: a note in people's own words. */
export function ReportFormPage({
  selectMessage,
  requireNote,
  autoFocus,
  onSubmit,
  children,
  testId,
}: ReportFormPageProps) {
  const { formatMessage } = useIntl();
  const rules = object({
    note: requireNote ? string().trim().required(formatMessage(messages.noteRequired)) : string(),
  });
  return (
    <Formik<ReportFormValues>
      initialValues={initialValues}
      validationSchema={rules}
      onSubmit={async (values, { setStatus }) => {
        try {
          const answer = await onSubmit(values);
          setStatus(answer?.error && new ExplainedError(answer.error));
        } catch (error) {
          setStatus(error);
        }
      }}
    >
      <DialogForm>
        <DialogContent scrollable>
          <ReportSummary title={formatMessage(messages.youSelected)} testId={testId}>
            {selectMessage}
          </ReportSummary>
          <TextField
            name="note"
            label={formatMessage(requireNote ? messages.note : messages.optionalNote)}
            InputProps={{ multiline: true, rows: 3, autoFocus }}
          />
          {children}
        </DialogContent>
        <DialogActions>
          <SubmitButton fullWidth>{formatMessage(messages.submit)}</SubmitButton>
        </DialogActions>
      </DialogForm>
    </Formik>
  );
}
