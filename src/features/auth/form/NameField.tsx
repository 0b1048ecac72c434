import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { TextField } from '@/kit/core/form/TextField';
import { formMessages as messages } from '../auth.messages';

interface NameFieldProps {
  testId: string;
  inputRef?: Ref<TextInputInstance>;
}

export const NameField = ({ testId, inputRef }: NameFieldProps) => (
  <TextField
    id="name"
    name="name"
    label={useIntl().formatMessage(messages.name)}
    InputProps={{ testId, inputRef, autoCapitalize: 'words', autoComplete: 'name', enterKeyHint: 'next' }}
  />
);
