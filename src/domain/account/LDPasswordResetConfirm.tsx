import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { errorMessages } from '@/data/errors/errors.messages';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useResetPasswordConfirmMutation } from '@/graphql/generated/passwords';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { LDStack } from '@/kit/native/LDStack';
import { LDValidatedForm } from '@/kit/native/LDValidatedForm';
import { LDValidatedFormButton } from '@/kit/native/LDValidatedFormButton';
import { LDValidatedFormInput } from '@/kit/native/LDValidatedFormInput';
import { RequiredValidator } from '@/kit/native/validation/validators';
import { newPasswordMessages as messages } from './newPassword.messages';

const validators = { newPassword: [RequiredValidator], confirmPassword: [RequiredValidator] };
const secret = {
  secureTextEntry: true,
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'new-password',
} as const;

interface LDPasswordResetConfirmProps {
  /** The token from the link in the password reset mail. */
  confirmationToken: string;
  onSuccess: () => void;
}

/** Where people who forgot their password choose a new one. */
export function LDPasswordResetConfirm({ confirmationToken, onSuccess }: LDPasswordResetConfirmProps) {
  const { formatMessage } = useIntl();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const typed = `${password}\n${confirmation}`;
  const { refusal, refuse } = useRefusal(typed);
  const [confirmReset] = useResetPasswordConfirmMutation({ fetchPolicy: 'no-cache' });

  const { run: submit, loading: isSending } = useSingleAction(async () => {
    if (confirmation !== password) return refuse(typed, formatMessage(messages.mismatch));
    try {
      await confirmReset({ variables: { password, confirmationToken } });
    } catch (error) {
      const { message, title } = GraphGQLErrorParser(error);
      refuse(typed, message || title || formatMessage(errorMessages.title));
      LdAnalyticsAuthShared.trackResetPasswordEventClick(AuthScreenElement.Submit, false);
      return;
    }
    LdAnalyticsAuthShared.trackResetPasswordEventClick(AuthScreenElement.Submit, true);
    onSuccess();
  });

  return (
    <LDValidatedForm validators={validators}>
      <LDStack direction="column" childSeparationStep={4}>
        <LDValidatedFormInput
          {...secret}
          role="newPassword"
          title={formatMessage(messages.next)}
          text={password}
          textChangeHandler={setPassword}
          returnKeyType="next"
        />
        <LDValidatedFormInput
          {...secret}
          role="confirmPassword"
          title={formatMessage(messages.confirmation)}
          text={confirmation}
          textChangeHandler={setConfirmation}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
        {isSending && <Spinner size={SPINNER_SIZE_LARGE} />}
        <ErrorText align="center">{refusal}</ErrorText>
        <LDValidatedFormButton
          title={formatMessage(messages.submit)}
          buttonType={isSending ? 'disabled' : 'primary'}
          onClick={submit}
        />
      </LDStack>
    </LDValidatedForm>
  );
}
