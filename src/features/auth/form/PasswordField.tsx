import { type Ref, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import type { FieldEvent } from '@/kit/core/form/fieldEvent';
import { PasswordField as KitPasswordField } from '@/kit/core/form/PasswordField';
import { PASSWORD_MIN_LENGTH } from '@/kit/core/form/validation/passwordValidation';
import { formMessages as messages } from '../auth.messages';
import { closeKeyboard } from './closeKeyboard';

interface PasswordFieldProps {
  testId: string;
  inputRef?: Ref<TextInputInstance>;
  /** True for a new password, which password managers offer to make up. */
  isNew?: boolean;
}

export function PasswordField({ testId, inputRef, isNew = false }: PasswordFieldProps) {
  const { formatMessage } = useIntl();
  const lastText = useRef('');

  /** A password that comes in one piece is complete: it was pasted or filled in. */
  function closeKeyboardIfComplete({ target }: FieldEvent) {
    if (!lastText.current && target.value.length >= PASSWORD_MIN_LENGTH) closeKeyboard();
    lastText.current = target.value;
  }

  return (
    <KitPasswordField
      id="password"
      name="password"
      label={formatMessage(messages.password)}
      InputProps={{
        testId,
        inputRef,
        autoComplete: isNew ? 'new-password' : 'current-password',
        enterKeyHint: 'done',
        onChange: closeKeyboardIfComplete,
      }}
    />
  );
}
