import { useIntl } from 'react-intl';
import { object } from 'yup';
import { toNationalNumber } from '@/config/format/phone';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { usePhoneNumberValidation } from '@/kit/core/form/validation/usePhoneNumberValidation';
import { verifyPhoneMessages as messages } from './verifyPhone.messages';

/** Reads the digits out of what the field shows. `refusedNumber` is one that the server could send no code to. */
export function usePhoneNumberSchema(refusedNumber?: string) {
  const { formatMessage } = useIntl();
  const { isPhoneNumberVerified, phoneNumber } = useCurrentUser().user?.profile ?? {};
  // A number that is stored but not verified is the very one to verify.
  const verifiedNumber = isPhoneNumberVerified ? toNationalNumber(phoneNumber) : undefined;
  return object({
    phoneNumber: usePhoneNumberValidation()
      .transform(toNationalNumber)
      .test('new', formatMessage(messages.alreadyVerified), (digits) => !digits || digits !== verifiedNumber)
      .test('reachable', formatMessage(messages.invalid), (digits) => !digits || digits !== refusedNumber)
      .required(formatMessage(messages.required)),
  });
}
