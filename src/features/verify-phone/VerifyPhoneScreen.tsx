import { Formik, type FormikHelpers } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreenContext } from '@/analytics/auth/authNames';
import { toNationalNumber } from '@/config/format/phone';
import { PHONE_ERROR_CODE } from '@/data/errors/errorCodes';
import { useAccountVerificationActions } from '@/domain/account/useAccountVerificationActions';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ErrorDialog } from '@/kit/core/dialog/ErrorDialog';
import { Form } from '@/kit/core/form/Form';
import { refuseFields } from '@/kit/core/form/refuseFields';
import { AccountVerificationRoute, type PhoneVerificationReason } from '@/navigation/routes/account';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { usePhoneNumberSchema } from './usePhoneNumberSchema';
import { VerifyPhoneScreenContent } from './VerifyPhoneScreenContent';
import { VerifyPhoneScreenFooter } from './VerifyPhoneScreenFooter';
import { VerifyPhoneScreenHeader } from './VerifyPhoneScreenHeader';
import { verifyPhoneMessages as messages } from './verifyPhone.messages';

const initialValues = { phoneNumber: '' };

/** Takes a phone number and sends a code to it. */
export function VerifyPhoneScreen() {
  const { formatMessage } = useIntl();
  const { context, challengeId } = useRouteParams<PhoneVerificationReason>();
  const navigation = useStackNavigation();
  const { navigateToEnterCode } = useAccountVerificationNavigation();
  const { sendCode } = useAccountVerificationActions();
  const [error, setError] = useState<unknown>();
  const [refusedNumber, setRefusedNumber] = useState<string>();
  const validationSchema = usePhoneNumberSchema(refusedNumber);
  useScreenEvents(AccountVerificationRoute.VerifyPhone);

  /** Answers whether the code is on its way. */
  async function submit(
    values: typeof initialValues,
    form: FormikHelpers<typeof initialValues>,
  ): Promise<boolean> {
    const phoneNumber = toNationalNumber(values.phoneNumber);
    const { referenceId, error: refusal } = await sendCode(phoneNumber);
    if (refusal?.code === PHONE_ERROR_CODE.INVALID_PHONE_NUMBER) {
      setRefusedNumber(phoneNumber);
      refuseFields(form, values, { phoneNumber: formatMessage(messages.invalid) });
    } else if (refusal) {
      setError(refusal.requestError);
    } else if (navigation.isFocused()) {
      // Who has closed the screen meanwhile isn't called back.
      navigateToEnterCode({ referenceId, phoneNumber, context, challengeId });
    }
    return !refusal;
  }

  return (
    <Screen name={AccountVerificationRoute.VerifyPhone} testId="VerifyPhoneScreen">
      <VerifyPhoneScreenHeader testId="VerifyPhoneScreenHeader" />
      <Formik initialValues={initialValues} validationSchema={validationSchema} onSubmit={submit}>
        <Form cx={{ flex: 1 }}>
          <VerifyPhoneScreenContent
            isChange={context === AuthScreenContext.PhoneNumberChange}
            testId="VerifyPhoneScreenContent"
          />
          <VerifyPhoneScreenFooter />
        </Form>
      </Formik>
      <ErrorDialog
        open={Boolean(error)}
        state={{ error }}
        onClose={() => setError(undefined)}
        testId="VerifyPhoneScreenErrorDialog"
      />
    </Screen>
  );
}
