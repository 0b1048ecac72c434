import { Formik } from 'formik';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { disclaimerMessage, checkAvailabilityFormMessages as messages } from './availability.messages';
import { useCheckAvailabilityFormValidationSchema } from './useCheckAvailabilityFormValidationSchema';
import type { AvailabilityForm } from './useRequestAvailability';

const LONGEST_NAME = 120;
const LONGEST_MESSAGE = 200;

interface CheckAvailabilityFormProps {
  onSubmit: (form: AvailabilityForm) => Promise<unknown>;
  testId?: string;
}

/** Form for a question to a leasing agent: whom they answer, and what people want to know. */
export function CheckAvailabilityForm({
  onSubmit,
  testId = 'CheckAvailabilityForm',
}: CheckAvailabilityFormProps) {
  const { formatMessage } = useIntl();
  const { user } = useCurrentUser();
  const validationSchema = useCheckAvailabilityFormValidationSchema();
  const initialValues = {
    firstName: '',
    lastName: '',
    email: user?.account?.email ?? '',
    message: formatMessage(messages.defaultMessage),
  };
  return (
    <Formik
      initialValues={initialValues}
      validationSchema={validationSchema}
      onSubmit={(form) => onSubmit(validationSchema.cast(form) as AvailabilityForm)}
    >
      <Form testId={testId}>
        <Text align="center">{formatMessage(messages.contactInfoDisclaimer)}</Text>
        <TextField
          name="firstName"
          label={formatMessage(messages.firstNameInput)}
          maxLength={LONGEST_NAME}
          InputProps={{ autoComplete: 'given-name' }}
        />
        <TextField
          name="lastName"
          label={formatMessage(messages.lastNameInput)}
          maxLength={LONGEST_NAME}
          InputProps={{ autoComplete: 'family-name' }}
        />
        <TextField
          name="email"
          label={formatMessage(messages.emailInput)}
          maxLength={LONGEST_NAME}
          InputProps={{
            autoComplete: 'email',
            inputMode: 'email',
            autoCapitalize: 'none',
            placeholder: formatMessage(messages.emailPlaceholder),
          }}
        />
        <TextField
          name="message"
          label={formatMessage(messages.messageInput)}
          maxLength={LONGEST_MESSAGE}
          showCharCounter
          InputProps={{ multiline: true, rows: 4 }}
        />
        <SubmitButton testId={`${testId}.Submit`}>{formatMessage(messages.contactAgentButton)}</SubmitButton>
        <LegalLine />
      </Form>
    </Formik>
  );
}

function LegalLine() {
  const { formatMessage } = useIntl();
  const { LindoraTerms, LindoraPrivacy } = useSettingsWebViewLinks();
  const link = (url: string, title: string) => (text: ReactNode[]) => (
    <Link variant="inherit" color="inherit" onClick={() => LDCommonNavs.presentWebView(url, title)}>
      {text}
    </Link>
  );
  return (
    <Text variant="tertiaryBody2" color="secondary" align="center">
      {formatMessage(disclaimerMessage, {
        linkTerms: link(LindoraTerms, formatMessage(messages.termsOfService)),
        linkPrivacy: link(LindoraPrivacy, formatMessage(messages.privacyPolicy)),
      })}
    </Text>
  );
}
