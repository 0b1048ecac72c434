import { Formik } from 'formik';
import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { BusinessAccountRoute } from '@/navigation/routes/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';
import { createQuickReplyMessages as messages } from './quickReplies.messages';
import { useCreateEditQuickRepliesFormState } from './useCreateEditQuickRepliesFormState';

const TEST_ID = 'CreateEditQuickReplyScreen';
const LONGEST_TITLE = 20;
const LONGEST_MESSAGE = 500;

/** Writes an answer in advance, or changes one. */
export function CreateEditQuickReplyScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  const { quickReply } = useScreenParams(BusinessAccountRoute.CreateEditQuickReply) ?? {};
  const { initialValues, validationSchema, handleSubmit, loading } = useCreateEditQuickRepliesFormState({
    onSubmit: () => closeScreen(),
  });
  useScreenEvents(BusinessAccountRoute.CreateEditQuickReply);

  return (
    <Screen name={BusinessAccountRoute.CreateEditQuickReply} testId={TEST_ID}>
      <TitledHeader title={formatMessage(messages.title)} />
      <Formik
        initialValues={quickReply ?? initialValues}
        validationSchema={validationSchema}
        onSubmit={handleSubmit}
      >
        {({ values, isValid }) => (
          <Form cx={styles.form}>
            <ScreenContent gutter scrollable>
              <Text gutterBottom>{formatMessage(messages.description)}</Text>
              <TextField
                name="title"
                label={formatMessage(messages.label)}
                maxLength={LONGEST_TITLE}
                showCharCounter
                testId={`${TEST_ID}.titleInput`}
              />
              <TextField
                name="message"
                label={formatMessage(messages.message)}
                maxLength={LONGEST_MESSAGE}
                showCharCounter
                InputProps={{ multiline: true, rows: 6 }}
                testId={`${TEST_ID}.messageInput`}
              />
            </ScreenContent>
            <ScreenFooter gutter>
              <SubmitButton
                fullWidth
                loading={loading}
                disabled={!values.title || !values.message || !isValid}
                testId={`${TEST_ID}.saveButton`}
              >
                {formatMessage(messages.save)}
              </SubmitButton>
            </ScreenFooter>
          </Form>
        )}
      </Formik>
    </Screen>
  );
}

const useStyles = makeStyles(() => ({ form: { flex: 1 } }));
