import { type ReactNode, type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance, TextInputProps, ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Input } from '@/kit/core/form/Input';
import { useDraft } from '@/kit/core/hooks/useDraft';
import { useForwardRef } from '@/kit/core/hooks/useForwardRef';
import { IconButton } from '@/kit/core/IconButton';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { EndAdornment } from './EndAdornment';
import { searchInputMessages as messages } from './searchInput.messages';

export interface SearchInputProps
  extends Pick<TextInputProps, 'role' | 'accessibilityState' | 'autoFocus' | 'autoCapitalize'> {
  id?: string;
  /** Search text; replaces what was typed whenever it changes. */
  value?: string;
  placeholderText?: string;
  showPremiumLogo?: boolean;
  onChange?: (text: string) => void;
  /** Called by the keyboard's search key. */
  onSearch?: () => void;
  /** Makes the magnifier a search button of this name; otherwise it leads into the field. */
  submitLabel?: string;
  /** Adds a clear button to a field with text; the caller hands back an empty `value`. */
  onClear?: () => void;
  onCancel?: () => void;
  showCancel?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  onDownArrow?: () => void;
  /** Follows the text. */
  suffix?: ReactNode;
  cx?: Cx;
  testId?: string;
  inputRef?: Ref<TextInputInstance>;
  ref?: Ref<ViewInstance>;
}

/** A search field of one line. What is searched for belongs to the screen around it. */
export function SearchInput({
  id = '',
  value = '',
  placeholderText,
  showPremiumLogo = false,
  onChange,
  onSearch,
  submitLabel,
  onClear,
  onCancel,
  showCancel = false,
  onFocus,
  onBlur,
  onDownArrow,
  suffix,
  cx,
  testId = '',
  inputRef,
  ref,
  ...props
}: SearchInputProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const field = useForwardRef(inputRef);
  const [isFocused, setIsFocused] = useState(false);
  const [text, setText] = useDraft(value);

  return (
    <Box ref={ref} id={`${id}-box`} testId={testId} cx={[styles.root, cx]}>
      <Box cx={styles.field}>
        <Input
          aria-label={formatMessage(messages.ariaLabelInput)}
          autoComplete="off"
          inputMode="search"
          returnKeyType="search"
          {...props}
          id={`${id}-input`}
          name="search"
          inputRef={field}
          value={text}
          onChange={({ target }) => {
            setText(target.value);
            onChange?.(target.value);
          }}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'ArrowDown' && onDownArrow?.()}
          onSubmitEditing={onSearch}
          submitBehavior="submit"
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          startAdornment={
            <IconButton
              aria-label={submitLabel ?? formatMessage(messages.ariaLabelInputStartAdornment)}
              onClick={submitLabel ? onSearch : () => field.current?.focus()}
              cx={styles.magnifier}
              testId={`${testId}StartAdornment`}
            >
              <SearchOutlined color={isFocused ? 'primary' : undefined} />
            </IconButton>
          }
          endAdornment={
            <>
              {suffix}
              <EndAdornment
                id={id}
                disabled={text === ''}
                placeholderText={placeholderText}
                showPremiumLogo={showPremiumLogo}
                onClear={
                  onClear &&
                  (() => {
                    field.current?.focus();
                    onClear();
                  })
                }
                testId={testId}
              />
            </>
          }
          textCx={styles.text}
          cx={styles.frame}
          testId={`${testId}Input`}
        />
      </Box>
      {showCancel && (
        <Button
          id={`${id}cancel-button`}
          aria-label={formatMessage(messages.ariaLabelCancelSuggestions)}
          variant="flat"
          onClick={onCancel}
          testId={`${testId}Cancel`}
        >
          {formatMessage(messages.cancelButton)}
        </Button>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  frame: { gap: 0, paddingHorizontal: spacing(0.5), borderRadius: shape.borderRadiusPill },
  magnifier: { width: 40, height: 40 },
  text: { fontSize: 18, lineHeight: 28 },
}));
