import { Formik } from 'formik';
import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withProvider } from '@/frame/withProvider';
import { Button } from '@/kit/core/Button';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ToastProvider, useProvideToast } from '@/kit/core/toast/ToastProvider';
import {
  FATIGUE_LOGIC_DEFAULT_VALUES,
  ONE_MINUTE,
  selectPushNotificationFatigueState,
  setFatigueLogicValues,
} from '@/state/slices/pushNotificationPermissions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DevSettingsScreen } from '../../DevSettingsScreen';
import { NotificationsRoute } from '../../routes';
import { fatigueLogicMessages } from './fatigueLogic.messages';
import { useFatigueValidation } from './useFatigueValidation';

const testId = 'FatigueLogicSettingsScreen';

const SAVE = 'Save';
const RESTORE = 'Restore defaults';

const names = ['smallCooldown', 'bigCooldown', 'seenLimit'] as const;

type FatigueValues = Record<(typeof names)[number], number>;
type FatigueTexts = Record<(typeof names)[number], string>;

/** Pauses are shown in minutes. */
const toTexts = ({ smallCooldown, bigCooldown, seenLimit }: FatigueValues): FatigueTexts => ({
  smallCooldown: String(smallCooldown / ONE_MINUTE),
  bigCooldown: String(bigCooldown / ONE_MINUTE),
  seenLimit: String(seenLimit),
});

const toValues = ({ smallCooldown, bigCooldown, seenLimit }: FatigueTexts): FatigueValues => ({
  smallCooldown: Number(smallCooldown) * ONE_MINUTE,
  bigCooldown: Number(bigCooldown) * ONE_MINUTE,
  seenLimit: Number.parseInt(seenLimit, 10),
});

/** How long the app waits until it asks for push notifications again. */
function FatigueLogicSettings() {
  useScreenEvents(NotificationsRoute.FatigueLogicSettingsScreen);
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { showToast } = useProvideToast();
  const validation = useFatigueValidation();
  const stored = useAppSelector(selectPushNotificationFatigueState);

  const update = (values: FatigueValues, reset: (next: { values: FatigueTexts }) => void) => {
    dispatch(setFatigueLogicValues(values));
    reset({ values: toTexts(values) });
    showToast({ title: 'Fatigue Logic updated' });
  };

  return (
    <DevSettingsScreen title="Fatigue Logic Settings" testId={testId}>
      <ScreenContent gutter scrollable>
        <Formik<FatigueTexts>
          initialValues={toTexts({ ...FATIGUE_LOGIC_DEFAULT_VALUES, ...stored })}
          validationSchema={validation}
          onSubmit={(texts, { resetForm }) => update(toValues(texts), resetForm)}
        >
          {({ dirty, isValid, resetForm }) => (
            <Form cx={styles.form}>
              {names.map((name) => (
                <TextField
                  key={name}
                  id={name}
                  name={name}
                  label={formatMessage(fatigueLogicMessages[name].label)}
                  helpText={formatMessage(fatigueLogicMessages[name].help)}
                  validateOnChange
                  showValidationMessage
                  InputProps={{ inputMode: 'decimal', testId: `${testId}.Input.${name}` }}
                />
              ))}
              <SubmitButton disabled={!dirty || !isValid}>{SAVE}</SubmitButton>
              <Button onClick={() => update(FATIGUE_LOGIC_DEFAULT_VALUES, resetForm)}>{RESTORE}</Button>
            </Form>
          )}
        </Formik>
      </ScreenContent>
    </DevSettingsScreen>
  );
}

export const FatigueLogicSettingsScreen = withProvider(FatigueLogicSettings, ToastProvider);

const useStyles = makeStyles(({ spacing }) => ({ form: { gap: spacing(3), paddingBottom: spacing(3) } }));
