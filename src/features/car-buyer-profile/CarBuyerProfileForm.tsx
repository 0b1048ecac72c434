import { Formik, type FormikErrors } from 'formik';
import { useIntl } from 'react-intl';
import { formatPhoneNumber, toNationalNumber } from '@/config/format/phone';
import { Form } from '@/kit/core/form/Form';
import { phoneMask } from '@/kit/core/form/masks';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { carBuyerProfileMessages as messages } from './carBuyerProfile.messages';
import type { CarBuyerProfile } from './useSaveCarBuyerProfile';

interface CarBuyerProfileFormProps {
  profile: CarBuyerProfile;
  sendToDealer: boolean;
  onSubmit: (profile: CarBuyerProfile) => Promise<void>;
}

/** The buyer's contact details, of which one way to be reached is enough. */
export function CarBuyerProfileForm({ profile, sendToDealer, onSubmit }: CarBuyerProfileFormProps) {
  const { formatMessage } = useIntl();

  function validate({ name, phoneNumber, email }: CarBuyerProfile): FormikErrors<CarBuyerProfile> {
    if (!name.trim()) return { name: formatMessage(messages.emptyName) };
    if (phoneNumber || email.trim()) return {};
    return { phoneNumber: formatMessage(messages.emptyPhone), email: formatMessage(messages.emptyEmail) };
  }

  return (
    <Formik
      initialValues={{ ...profile, phoneNumber: formatPhoneNumber(profile.phoneNumber) }}
      validate={validate}
      onSubmit={({ name, phoneNumber, email }) =>
        onSubmit({ name: name.trim(), phoneNumber: toNationalNumber(phoneNumber), email: email.trim() })
      }
    >
      <Form>
        <TextField
          name="name"
          label={formatMessage(messages.name)}
          InputProps={{ autoComplete: 'name', autoCapitalize: 'words' }}
        />
        <TextField
          name="phoneNumber"
          label={formatMessage(messages.phoneNumber)}
          InputProps={{ mask: phoneMask, inputMode: 'tel', autoComplete: 'tel-national' }}
        />
        <TextField
          name="email"
          type="email"
          label={formatMessage(messages.email)}
          InputProps={{ autoComplete: 'email' }}
        />
        <SubmitButton fullWidth>
          {formatMessage(sendToDealer ? messages.sendToDealer : messages.save)}
        </SubmitButton>
      </Form>
    </Formik>
  );
}
