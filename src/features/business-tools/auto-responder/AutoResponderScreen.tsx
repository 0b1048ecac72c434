import { Formik } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { ItemStoreInfo } from '@/domain/listing/ItemStoreInfo';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Switch } from '@/kit/core/form/Switch';
import { TextField } from '@/kit/core/form/TextField';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { BusinessAccountRoute } from '@/navigation/routes/account';
import { autoResponderMessages as messages } from './autoResponder.messages';

const TEST_ID = 'autoResponderScreen';
const LONGEST_MESSAGE = 500;
const onWorkdays = '9:00 AM – 6:00 PM';

const businessHours = {
  monday: onWorkdays,
  tuesday: onWorkdays,
  wednesday: onWorkdays,
  thursday: onWorkdays,
  friday: onWorkdays,
  saturday: '12:00 PM - 6:00 PM',
  sunday: 'Closed',
};

const validationSchema = object({ message: string() });

/** What buyers are told who write while a business is closed. The server can't keep it yet. */
export function AutoResponderScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [isOn, setOn] = useState(false);
  useScreenEvents(BusinessAccountRoute.AutoResponder);
  return (
    <Screen name={BusinessAccountRoute.AutoResponder} testId={TEST_ID}>
      <TitledHeader />
      <Formik
        initialValues={{ message: formatMessage(messages.messageInput) }}
        validationSchema={validationSchema}
        onSubmit={() => undefined}
      >
        <Box cx={styles.form}>
          <ScreenContent gutter scrollable>
            <Switch
              aria-label={`switch is ${isOn ? 'on' : 'off'}`}
              checked={isOn}
              onChange={(_, next) => setOn(next)}
              testId={`${TEST_ID}.Switch`}
            >
              <Text variant="primaryBody1">{formatMessage(messages.title)}</Text>
            </Switch>
            <Text color="secondary">{formatMessage(messages.description)}</Text>
            {isOn && (
              <>
                <Text component="h2" variant="h5" cx={styles.heading}>
                  {formatMessage(messages.messageTitle)}
                </Text>
                <TextField
                  name="message"
                  aria-label={formatMessage(messages.messageTitle)}
                  maxLength={LONGEST_MESSAGE}
                  showCharCounter
                  InputProps={{ multiline: true, rows: 6 }}
                />
                <Text component="h2" variant="h5" cx={styles.heading}>
                  {formatMessage(messages.googleBusinessHours)}
                </Text>
                <ItemStoreInfo hours={businessHours} />
              </>
            )}
          </ScreenContent>
          {isOn && (
            <ScreenFooter gutter>
              <Button variant="primary" size="large" fullWidth disabled>
                {formatMessage(messages.saveMessage)}
              </Button>
            </ScreenFooter>
          )}
        </Box>
      </Formik>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { flex: 1 },
  heading: { marginTop: spacing(3), marginBottom: spacing(1) },
}));
