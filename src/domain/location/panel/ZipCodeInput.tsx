import { type Ref, useId, useState } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { FieldMessagesContext } from '@/kit/core/form/FieldMessagesContext';
import { FormHelperText } from '@/kit/core/form/FormHelperText';
import { FormLabel } from '@/kit/core/form/FormLabel';
import { Input } from '@/kit/core/form/Input';
import { postCodeMask } from '@/kit/core/form/masks';
import { SMALL_ELEMENT_DURATION } from '@/kit/core/smallElementDuration';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ZIPCODE_LENGTH } from '../LocationDetails';
import { zipCodeMessages as messages } from './locationPanel.messages';

const FIELD_ID = 'zipCodeInput';

const fadeIn = FadeIn.duration(SMALL_ELEMENT_DURATION);

export interface ZipCodeInputProps {
  zipcode: string;
  placeholder: string;
  label?: string;
  /** Invalid ZIP code: nobody knows it. */
  hasInvalidZipcode?: boolean;
  /** True while the code is looked up. */
  loading?: boolean;
  /** Hears the ZIP code, digits only. */
  onChange: (zipcode: string) => void;
  /** Submits a code of five digits. */
  onClick: () => void;
  /** Called for a submitted code that is too short. */
  onError?: () => void;
  testId?: string;
  cx?: Cx;
  ref?: Ref<TextInputInstance>;
}

/** A field for a ZIP code, with a button beside it as soon as it is used. */
export function ZipCodeInput({
  zipcode,
  placeholder,
  label,
  hasInvalidZipcode = false,
  loading = false,
  onChange,
  onClick,
  onError,
  testId,
  cx,
  ref,
}: ZipCodeInputProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const errorId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const [isTooShort, setIsTooShort] = useState(false);
  const isComplete = zipcode.length === ZIPCODE_LENGTH;
  // The error goes when another code comes from elsewhere.
  const hasError = hasInvalidZipcode || (isTooShort && !isComplete);
  // The button stays while it is pressed: in a browser the press first takes the focus from the field.
  const isInUse = isFocused || loading || zipcode !== '';
  const error = formatMessage(messages.invalid);
  const idOf = (part: string) => testId && testId + part;

  function submit() {
    if (loading) return;
    setIsTooShort(!isComplete);
    if (isComplete) onClick();
    else onError?.();
  }

  return (
    <Box testId={testId} cx={cx}>
      {label && <FormLabel testId={idOf('label')}>{label}</FormLabel>}
      <Box cx={styles.row}>
        <FieldMessagesContext
          value={{ ids: hasError ? [errorId] : [], text: hasError ? error : '', isInvalid: hasError }}
        >
          <Input
            id={FIELD_ID}
            inputRef={ref}
            value={zipcode}
            placeholder={placeholder}
            aria-label={label ?? placeholder}
            mask={postCodeMask}
            maxLength={ZIPCODE_LENGTH}
            inputMode="numeric"
            autoComplete="postal-code"
            error={hasError}
            onChange={({ target }) => {
              setIsTooShort(false);
              onChange(target.value);
            }}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            onSubmitEditing={submit}
            fullWidth={false}
            cx={styles.field}
            textCx={!isInUse && styles.centred}
            testId={idOf('Input')}
          />
        </FieldMessagesContext>
        {isInUse && (
          <Animated.View entering={fadeIn}>
            <Button variant="flat" size="small" loading={loading} onClick={submit} testId={idOf('EnterBtn')}>
              {formatMessage(messages.enter)}
            </Button>
          </Animated.View>
        )}
      </Box>
      {hasError ? (
        <ErrorText id={errorId} cx={styles.error} testId={idOf('Error')}>
          {error}
        </ErrorText>
      ) : (
        <FormHelperText aria-hidden cx={[styles.error, styles.noError]}>
          {error}
        </FormHelperText>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  field: { flex: 1 },
  centred: { textAlign: 'center' },
  error: { marginTop: spacing(0.5) },
  /** The error's line is kept, so that nothing moves when there is something to say. */
  noError: { opacity: 0 },
}));
