import { Formik } from 'formik';
import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAccountDeactivationDeletionProvider } from './AccountDeactivationDeletionProvider';
import { accountClosingMessages as messages } from './accountClosing.messages';
import { DeactivateDeleteReasonSelect } from './DeactivateDeleteReasonSelect';
import { StepFrame } from './StepFrame';

const ROUTE = AccountSettingsRoute.AccountDeactivationDeletionForm;
const LONGEST_NOTE = 500;

/** Asks why somebody wants to leave. */
export function AccountDeactivationDeletionFormScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { reason, setMoreNotes, userInfo } = useAccountDeactivationDeletionProvider();
  useScreenEvents(ROUTE);

  async function goOn({ note }: { note: string }) {
    setMoreNotes(note);
    navigation.navigate(AccountSettingsRoute.AccountDeactivationDeletion);
  }

  return (
    <Formik initialValues={{ note: '' }} onSubmit={goOn}>
      <StepFrame
        name={ROUTE}
        title={formatMessage(messages.title)}
        userInfo={userInfo}
        footer={
          <SubmitButton fullWidth disabled={!reason} testId="AccountDeactivationDeletionFormContent.next">
            {formatMessage(messages.next)}
          </SubmitButton>
        }
      >
        <Box cx={styles.reason}>
          <Text variant="primaryBody1">{formatMessage(messages.reason)}</Text>
          <DeactivateDeleteReasonSelect />
        </Box>
        <Form>
          <TextField
            name="note"
            label={formatMessage(messages.tellUsMore)}
            maxLength={LONGEST_NOTE}
            showCharCounter
            InputProps={{ multiline: true, rows: 3, rowsMax: 3 }}
          />
        </Form>
      </StepFrame>
    </Formik>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ reason: { gap: spacing(1.5) } }));
