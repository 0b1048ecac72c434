import { type ReactNode, type Ref, useId, useState } from 'react';
import {
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  type ViewInstance,
} from 'react-native';
import { translate } from '@/config/texts/translate';
import { Box } from '../Box';
import { commonActions } from '../dialog/commonActions.messages';
import { useForwardRef } from '../hooks/useForwardRef';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { useFieldDescription } from './FieldMessagesContext';
import { type FieldEvent, fieldEvent } from './fieldEvent';
import { useGrowingText } from './useGrowingText';

type InputType = 'text' | 'password' | 'email';

/** Turns typed text into what the field shows, such as a phone number with its brackets. */
export type InputMask = (text: string) => string;

type NativeProps = Omit<
  TextInputProps,
  | 'style'
  | 'testID'
  | 'onChange'
  | 'onChangeText'
  | 'onBlur'
  | 'onEndEditing'
  | 'onFocus'
  | 'editable'
  | 'numberOfLines'
>;

export interface InputProps extends NativeProps {
  name?: string;
  type?: InputType;
  /** Draws the frame of an invalid value. */
  error?: boolean;
  disabled?: boolean;
  fullWidth?: boolean;
  startAdornment?: ReactNode;
  endAdornment?: ReactNode;
  rows?: number;
  rowsMax?: number;
  mask?: InputMask;
  /** Draws a bar of its own over an iPhone's keyboard, under this ID. No two fields share one: only the first would have it. */
  keyboardBar?: (id: string) => ReactNode;
  onChange?: (event: FieldEvent) => void;
  /** Losing the focus is also the end of the editing, as browsers know no `onEndEditing`. */
  onBlur?: (event: FieldEvent) => void;
  onFocus?: () => void;
  /** Style of the typed text. */
  textCx?: Cx<TextStyle>;
  cx?: Cx;
  testId?: string;
  inputRef?: Ref<TextInputInstance>;
  ref?: Ref<ViewInstance>;
}

const types: Record<InputType, TextInputProps> = {
  text: {},
  password: { secureTextEntry: true, autoCapitalize: 'none', autoCorrect: false },
  email: { inputMode: 'email', autoComplete: 'email', autoCapitalize: 'none', autoCorrect: false },
};

export function Input({
  name,
  type = 'text',
  value,
  error = false,
  disabled = false,
  fullWidth = true,
  startAdornment,
  endAdornment,
  multiline = false,
  rows = 1,
  rowsMax,
  mask,
  keyboardBar,
  onChange,
  onBlur,
  onFocus,
  textCx,
  cx,
  testId,
  inputRef,
  ref,
  ...props
}: InputProps) {
  const styles = useStyles();
  const { palette, typography } = useTheme();
  const [focused, setFocused] = useState(false);
  const [text, setText] = useState(value ?? props.defaultValue ?? '');
  const line = typography.body1.lineHeight * useWindowDimensions().fontScale;
  const entry = useForwardRef(inputRef);
  const description = useFieldDescription();
  const barId = useId();
  const growing = useGrowingText(entry, value ?? text);

  return (
    <Box
      ref={ref}
      // Icons and margins belong to the field: a press on them begins to type as well.
      onStartShouldSetResponder={() => !disabled}
      onResponderRelease={() => entry.current?.focus()}
      cx={[
        styles.frame,
        fullWidth && styles.fullWidth,
        multiline && styles.multiline,
        focused && styles.focused,
        error && styles.error,
        disabled && styles.disabled,
        cx,
      ]}
    >
      {startAdornment}
      <TextInput
        {...types[type]}
        placeholderTextColor={palette.text.hint}
        {...description}
        // Number pads of iPhones have no key that puts them away, but this button if it has a name.
        {...(keyboardBar
          ? { inputAccessoryViewID: barId }
          : { inputAccessoryViewButtonLabel: translate(commonActions.done) })}
        {...props}
        ref={entry}
        value={value}
        multiline={multiline}
        editable={!disabled}
        aria-disabled={disabled}
        onChangeText={(typed) => {
          const next = mask ? mask(typed) : typed;
          setText(next);
          onChange?.(fieldEvent(name, next));
        }}
        onFocus={() => {
          setFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setFocused(false);
          onBlur?.(fieldEvent(name, value ?? text));
        }}
        style={[
          styles.text,
          multiline
            ? [growing, { minHeight: rows * line, maxHeight: rowsMax && rowsMax * line }]
            : styles.oneLine,
          disabled && styles.disabledText,
          textCx,
        ]}
        testID={testId}
      />
      {endAdornment}
      {keyboardBar?.(barId)}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, typography, touchTarget }) => ({
  frame: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1.5),
    borderRadius: shape.borderRadius,
    borderWidth: 1,
    borderColor: palette.common.granite,
    backgroundColor: palette.background.paper,
  },
  fullWidth: { alignSelf: 'stretch' },
  multiline: { alignItems: 'flex-start', paddingVertical: spacing(1.5) },
  /** Focus thickens the frame by a shadow, which doesn't move the text. */
  focused: {
    borderColor: palette.primary.main,
    boxShadow: `0 0 0 1px ${palette.primary.main}`,
  },
  error: { borderColor: palette.text.error, boxShadow: `0 0 0 1px ${palette.text.error}` },
  disabled: { borderColor: palette.common.limestone, backgroundColor: palette.common.quartz },
  text: {
    ...typography.body1,
    flex: 1,
    minWidth: 0,
    padding: 0,
    color: palette.text.primary,
    textAlignVertical: 'top',
    // No focus outline: the frame shows the focus.
    outlineWidth: 0,
  },
  /** A tap on any height of the field sets the cursor. */
  oneLine: { alignSelf: 'stretch', textAlignVertical: 'center' },
  disabledText: { color: palette.text.disabled },
}));
