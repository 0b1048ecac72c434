import { Formik, type FormikValues } from 'formik';
import { useIntl } from 'react-intl';
import type { ObjectSchema } from 'yup';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogForm } from '@/kit/core/dialog/DialogForm';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { SelectField } from '@/kit/core/form/ChoiceFields';
import type { SelectOption } from '@/kit/core/form/Select';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { reportingMessages as messages, reportingDescriptionMessage } from './jobPost.messages';

interface ReportingDialogProps<Values extends FormikValues & { email: string }> {
  open: boolean;
  onClose: () => void;
  /** Sends the report, and shows its own errors: the dialog then stays open with what was chosen. */
  onSubmit: (values: Values & { timePeriod: string }) => void | Promise<void>;
  /** Time periods to choose from. */
  options: readonly SelectOption[];
  initialValues: Values;
  validationSchema?: ObjectSchema<FormikValues>;
  testId?: string;
}

/** Sends employers how their jobs do. */
export function ReportingDialog<Values extends FormikValues & { email: string }>({
  open,
  onClose,
  onSubmit,
  options,
  initialValues,
  validationSchema,
  testId,
}: ReportingDialogProps<Values>) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Dialog open={open} onClose={onClose} aria-labelledby="reporting-dialog-title" testId={testId}>
      <Formik
        initialValues={{ ...initialValues, timePeriod: '' }}
        validationSchema={validationSchema}
        onSubmit={onSubmit}
      >
        {({ errors }) => (
          <DialogForm>
            <DialogHeader
              title={formatMessage(messages.title)}
              DialogTitleProps={{ id: 'reporting' }}
              closeAction={{ onClick: onClose, icon: CloseOutlinedRight }}
              testId={testId && `${testId}DialogHeader`}
            />
            <DialogContent>
              <Text align="center">
                {formatMessage(reportingDescriptionMessage, {
                  email: initialValues.email,
                  bold: (parts) => (
                    <Text key={String(parts)} variant="primaryBody1">
                      {parts}
                    </Text>
                  ),
                })}
              </Text>
              <SelectField
                id="reporting-dialog-select"
                name="timePeriod"
                label={formatMessage(messages.inputLabel)}
                options={options}
              />
            </DialogContent>
            <DialogActions>
              <SubmitButton fullWidth disabled={Boolean(errors.email)}>
                {formatMessage(messages.sendButton)}
              </SubmitButton>
            </DialogActions>
            <Text
              variant="tertiaryBody2"
              align="center"
              cx={styles.footer}
              testId={testId && `${testId}DialogFooterText`}
            >
              {formatMessage(messages.footerText)}
            </Text>
          </DialogForm>
        )}
      </Formik>
    </Dialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ footer: { padding: spacing(0, 2, 2) } }));
