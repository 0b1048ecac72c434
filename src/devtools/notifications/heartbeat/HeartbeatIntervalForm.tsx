import { Formik } from 'formik';
import { useIntl } from 'react-intl';
import { number, object } from 'yup';
import { Button } from '@/kit/core/Button';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { heartbeatMessages as messages } from './heartbeat.messages';

interface HeartbeatSettings {
  useLocalHeartbeat: boolean;
  /** In milliseconds. */
  localHeartbeatInterval?: number;
}

interface HeartbeatIntervalFormProps extends HeartbeatSettings {
  onSubmit: (settings: HeartbeatSettings) => void;
  testId: string;
}

const USE_DEFAULT = 'Use Statsig default';

const INVALID = 'Enter at least 1 second.';
const validation = object({ seconds: number().typeError(INVALID).required(INVALID).min(1, INVALID) });

export function HeartbeatIntervalForm({
  useLocalHeartbeat,
  localHeartbeatInterval,
  onSubmit,
  testId,
}: HeartbeatIntervalFormProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Formik
      initialValues={{ seconds: localHeartbeatInterval ? String(localHeartbeatInterval / 1000) : '' }}
      validationSchema={validation}
      onSubmit={({ seconds }, { setSubmitting }) => {
        onSubmit({ useLocalHeartbeat: true, localHeartbeatInterval: Number(seconds) * 1000 });
        setSubmitting(false);
      }}
    >
      {({ resetForm }) => (
        <Form cx={styles.form} testId={testId}>
          <TextField
            id="seconds"
            name="seconds"
            label="Seconds between two heartbeats"
            showValidationMessage
            InputProps={{ inputMode: 'decimal' }}
          />
          <SubmitButton>{formatMessage(messages.updateHeartbeatInterval)}</SubmitButton>
          <Button
            disabled={!useLocalHeartbeat}
            onClick={() => {
              onSubmit({ useLocalHeartbeat: false });
              resetForm({ values: { seconds: '' } });
            }}
          >
            {USE_DEFAULT}
          </Button>
        </Form>
      )}
    </Formik>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { gap: spacing(2) } }));
