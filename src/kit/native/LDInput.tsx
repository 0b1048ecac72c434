import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { FormField } from '@/kit/core/form/FormField';
import { Input, type InputProps } from '@/kit/core/form/Input';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { bugReport } from '@/platform/services/bugReport';
import { getTint } from './getTint';
import { type LocalSVGSource, resizeIcon } from './icons/createLDIcon';
import { LDActionClear } from './icons/LDActionClear';
import { LDActivityIndicator } from './LDActivityIndicator';
import { type CornerRadius, cornerRadii } from './LDBorder';
import { LDClickableOpacity } from './LDClickableOpacity';
import { LDSVG } from './LDSVG';
import { LDText } from './LDText';
import { type BackgroundType, useColorForBackgroundColor } from './theme/backgroundColors';
import { type TextType, useFontForTextType } from './theme/textTypes';

type NativeProps = Pick<
  InputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'keyboardBar'
  | 'keyboardType'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'selection'
  | 'submitBehavior'
>;

export interface LDInputHandle
  extends Pick<TextInputInstance, 'focus' | 'blur' | 'isFocused' | 'measureLayout'> {
  /** Keeps what is typed out of the pictures in bug reports: for identity data. */
  setPrivate: () => void;
}

export interface LDInputProps extends NativeProps {
  /** The caller holds the text; with `defaultText` the field does. */
  text?: string;
  defaultText?: string;
  textChangeHandler?: (text: string) => void;
  endEditingHandler?: (text: string) => void;
  selectionChangeHandler?: TextInputProps['onSelectionChange'];
  focusHandler?: () => void;
  blurHandler?: () => void;
  /** Stands above the field. */
  title?: string;
  /** Help behind a button beside the title. */
  toolTipText?: string;
  toolTipIcon?: LocalSVGSource;
  /** Stands in the field while it is empty, and names a field without a title. */
  hint?: string;
  /** Names the field where neither title nor hint does. */
  accessibilityLabel?: string;
  /** Stands in the field before the text. */
  prefixText?: string;
  leadingIcon?: LocalSVGSource;
  trailingIcon?: LocalSVGSource;
  /** Takes the place of the trailing icon. */
  loading?: boolean;
  leftHelperText?: string;
  rightHelperText?: string;
  error?: string;
  /** Leaves the message to the caller; the frame shows the error all the same. */
  suppressErrorText?: boolean;
  /** The look of the frame, where it doesn't follow from focus and error. */
  focusState?: 'focused' | 'unfocused' | 'error';
  backgroundColorOverride?: BackgroundType;
  borderColorOverride?: string;
  cornerRadiusOverride?: CornerRadius;
  /** Moves icon and text closer together. */
  isSearch?: boolean;
  /** Hides the characters until asked for. */
  secureTextEntry?: boolean;
  /** With it the field offers to be emptied. */
  onClear?: () => void;
  textType?: TextType;
  textAlign?: 'left' | 'center';
  /** The most characters that the field takes. */
  inputCharLimit?: number;
  /** For a text of several lines. */
  linesMinimum?: number;
  baseTestID?: string;
  ref?: Ref<LDInputHandle>;
}

export function LDInput({
  text,
  defaultText,
  textChangeHandler,
  endEditingHandler,
  selectionChangeHandler,
  focusHandler,
  blurHandler,
  title,
  toolTipText,
  toolTipIcon,
  hint,
  accessibilityLabel = title ?? hint,
  prefixText,
  leadingIcon,
  trailingIcon,
  loading = false,
  leftHelperText,
  rightHelperText,
  error,
  suppressErrorText = false,
  focusState,
  backgroundColorOverride,
  borderColorOverride,
  cornerRadiusOverride,
  isSearch = false,
  secureTextEntry = false,
  onClear,
  textType = 'primaryBody2',
  textAlign,
  inputCharLimit,
  linesMinimum,
  baseTestID = 'ucl',
  ref,
  ...props
}: LDInputProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const background = useColorForBackgroundColor(backgroundColorOverride ?? 'primary');
  const font = useFontForTextType(textType);
  const [isRevealed, setIsRevealed] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const tint = getTint({ focusState, error }, isFocused);
  const testID = `${baseTestID}.input`;

  const entry = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => ({
    focus: () => entry.current?.focus(),
    blur: () => entry.current?.blur(),
    isFocused: () => entry.current?.isFocused() ?? false,
    measureLayout: (...place) => entry.current?.measureLayout(...place),
    setPrivate: () => entry.current && bugReport.hideView(entry.current),
  }));

  const before = (
    <>
      {leadingIcon && <LDSVG localSVG={leadingIcon} tint={tint} />}
      {prefixText ? (
        <Box cx={styles.prefix}>
          <LDText color="secondary">{prefixText}</LDText>
        </Box>
      ) : null}
    </>
  );
  const after = (
    <>
      {onClear && text ? (
        <LDClickableOpacity
          accessibilityLabel={formatMessage(commonActions.clear)}
          baseTestID={`${testID}.clear`}
          hitSlop={12}
          onClick={onClear}
        >
          <LDSVG localSVG={LDActionClear} tint="secondary" />
        </LDClickableOpacity>
      ) : null}
      {secureTextEntry && (
        <LDClickableOpacity
          baseTestID={`${testID}.reveal`}
          hitSlop={12}
          onClick={() => setIsRevealed(!isRevealed)}
        >
          <LDText textType="primaryBody1" color="link">
            {formatMessage(isRevealed ? commonActions.hide : commonActions.show)}
          </LDText>
        </LDClickableOpacity>
      )}
      {loading && <LDActivityIndicator baseTestID={`${testID}.loading`} />}
      {trailingIcon && !loading && <LDSVG localSVG={trailingIcon} tint={tint} />}
    </>
  );

  return (
    <FormField
      label={title}
      tooltip={toolTipText}
      tooltipIcon={toolTipIcon && <LDSVG localSVG={resizeIcon(toolTipIcon, 16)} tint="hint" />}
      helpText={leftHelperText}
      endText={rightHelperText}
      error={error}
      showValidationMessage={!suppressErrorText}
      testId={testID}
      cx={styles.root}
    >
      <Input
        {...props}
        inputRef={entry}
        aria-label={accessibilityLabel}
        value={text}
        defaultValue={defaultText}
        placeholder={hint}
        type={secureTextEntry && !isRevealed ? 'password' : 'text'}
        maxLength={inputCharLimit}
        multiline={linesMinimum !== undefined}
        rows={linesMinimum}
        error={tint === 'error'}
        startAdornment={before}
        endAdornment={after}
        onChange={({ target }) => textChangeHandler?.(target.value)}
        onSelectionChange={selectionChangeHandler}
        onFocus={() => {
          setIsFocused(true);
          focusHandler?.();
        }}
        onBlur={({ target }) => {
          setIsFocused(false);
          endEditingHandler?.(target.value);
          blurHandler?.();
        }}
        cx={[
          textType === 'price' && styles.price,
          isSearch && styles.search,
          focusState === 'focused' && styles.focused,
          backgroundColorOverride && { backgroundColor: background },
          borderColorOverride !== undefined && { borderColor: borderColorOverride },
          cornerRadiusOverride && { borderRadius: cornerRadii[cornerRadiusOverride] },
        ]}
        textCx={[font, { textAlign }]}
        testId={`${testID}.entry`}
      />
    </FormField>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  /** The field fills its row, but leaves its neighbours their room. */
  root: { width: '100%', flexShrink: 1 },
  price: { minHeight: 72 },
  search: { gap: spacing(0.5) },
  focused: { borderColor: palette.primary.main },
  /** The prefix stands close to the typed text, so that they read as one. */
  prefix: { marginRight: -spacing(1) },
}));
