import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { TextField } from '@/kit/core/form/TextField';
import { formMessages as messages } from '../auth.messages';

interface EmailFieldProps {
  testId: string;
  inputRef?: Ref<TextInputInstance>;
}

export function EmailField({ testId, inputRef }: EmailFieldProps) {
  const { formatMessage } = useIntl();
  return (
    <TextField
      id="email"
      name="email"
      label={formatMessage(messages.email)}
      InputProps={{
        testId,
        inputRef,
        placeholder: formatMessage(messages.emailPlaceholder),
        inputMode: 'email',
        autoCapitalize: 'none',
        autoCorrect: false,
        autoComplete: 'email',
        // iPhones offer accounts of their keychain only for the type "username".
        textContentType: 'username',
        enterKeyHint: 'next',
      }}
    />
  );
}
