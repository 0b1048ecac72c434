import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { formMessages } from './form.messages';
import { TextField, type TextFieldProps } from './TextField';

/** A text field whose characters are hidden until asked for. */
export function PasswordField(props: TextFieldProps) {
  const { formatMessage } = useIntl();
  const [visible, setVisible] = useState(false);
  const { InputProps: inputProps, testId } = props;
  const disabled = inputProps?.disabled ?? false;
  const toggle = (
    <ButtonBase
      aria-label={formatMessage(visible ? formMessages.hidePassword : formMessages.showPassword)}
      hitSlop={12}
      disabled={disabled}
      onClick={() => setVisible(!visible)}
      testId={testId && `${testId}Toggle`}
    >
      <Text variant="primaryBody1" color={disabled ? 'hint' : 'link'}>
        {formatMessage(visible ? formMessages.hide : formMessages.show)}
      </Text>
    </ButtonBase>
  );
  return (
    <TextField
      {...props}
      type={visible ? 'text' : 'password'}
      showCheckMark={false}
      InputProps={{
        autoCapitalize: 'none',
        autoCorrect: false,
        autoComplete: 'current-password',
        ...inputProps,
        endAdornment: toggle,
      }}
    />
  );
}
