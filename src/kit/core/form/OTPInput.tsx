import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { TextInput, type TextInputInstance } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { codeMessage } from '../content/content.messages';
import { commonActions } from '../dialog/commonActions.messages';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export const OTP_INPUT_SIZE = 6;

export interface OTPInputProps extends BoxProps {
  size?: number;
  autoFocus?: boolean;
  onOTPChanged: (code: string) => void;
}

/** One input under the boxes of its digits, so that pasting and the phone's own code suggestion work. */
export function OTPInput({
  size = OTP_INPUT_SIZE,
  autoFocus,
  onOTPChanged,
  testId,
  cx,
  ...props
}: OTPInputProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const input = useRef<TextInputInstance>(null);
  const [code, setCode] = useState('');
  const [focused, setFocused] = useState(false);
  const places = Array.from({ length: size }, (_, place) => place);
  const current = Math.min(code.length, size - 1);
  const change = (text: string) => {
    const next = text.replace(/\D/g, '').slice(0, size);
    setCode(next);
    onOTPChanged(next);
  };
  return (
    <Box {...props} cx={[styles.root, cx]}>
      {places.map((place) => (
        <Box key={place} aria-hidden cx={[styles.digit, focused && place === current && styles.current]}>
          <Text variant="h3">{code[place]}</Text>
        </Box>
      ))}
      <TextInput
        ref={input}
        aria-label={formatMessage(codeMessage, { size })}
        value={code}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoFocus={autoFocus}
        inputMode="numeric"
        inputAccessoryViewButtonLabel={formatMessage(commonActions.done)}
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        caretHidden
        testID={testId}
        style={styles.input}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { flexDirection: 'row', justifyContent: 'center', gap: spacing(1) },
  digit: {
    width: 44,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadius,
    borderWidth: 1,
    borderColor: palette.common.granite,
  },
  current: { borderColor: palette.primary.main, boxShadow: `0 0 0 1px ${palette.primary.main}` },
  /** Invisible input: at opacity 0 iPhones would hand it no taps, and couldn't call the keyboard back. */
  input: { position: 'absolute', inset: 0, opacity: 0.02, fontSize: 16 },
}));
