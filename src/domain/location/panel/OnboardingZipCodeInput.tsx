import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { type AccessibilityProps, Keyboard, type TextInputInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import type { Cx } from '@/kit/core/theme/cx';
import { LDGeocodingProvider } from '../LDGeocodingProvider';
import { type LocationDetails, ZIPCODE_LENGTH } from '../LocationDetails';
import { zipCodeMessages as messages } from './locationPanel.messages';
import { ZipCodeInput } from './ZipCodeInput';

export interface ZipCodeInputHandle {
  showZIPCodeInput: (options?: { autoFocus?: boolean }) => void;
  setZIPCode: (zipcode: string) => void;
}

interface OnboardingZipCodeInputProps extends AccessibilityProps {
  defaultZipcode?: string;
  /** Hears the ZIP code's place, and nothing whenever the code is edited or refused. */
  onZIPCodeFlowComplete: (place?: LocationDetails) => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ZipCodeInputHandle>;
}

/** Finds the place of a typed ZIP code. */
export function OnboardingZipCodeInput({
  defaultZipcode = '',
  onZIPCodeFlowComplete,
  cx,
  testId,
  ref,
  ...accessibility
}: OnboardingZipCodeInputProps) {
  const { formatMessage } = useIntl();
  const field = useRef<TextInputInstance>(null);
  const [zipcode, setZipcode] = useState(defaultZipcode);
  const [isInvalid, setIsInvalid] = useState(false);
  const [isLookingUp, setIsLookingUp] = useState(false);
  const lookUp = useLatestCall(LDGeocodingProvider.geocodeZipcodeAsync);

  function setCode(next: string) {
    lookUp.cancel();
    setIsLookingUp(false);
    setIsInvalid(false);
    setZipcode(next);
  }

  useImperativeHandle(ref, () => ({
    showZIPCodeInput({ autoFocus = false } = {}) {
      if (autoFocus) field.current?.focus();
    },
    setZIPCode: setCode,
  }));

  function refuse() {
    onZIPCodeFlowComplete();
    setIsInvalid(true);
    field.current?.focus();
  }

  async function find(code: string) {
    setIsInvalid(false);
    setIsLookingUp(true);
    try {
      const place = await lookUp.run(code);
      // No place: the code was edited meanwhile.
      if (!place) return;
      onZIPCodeFlowComplete(place);
    } catch {
      refuse();
    }
    setIsLookingUp(false);
  }

  return (
    <Box {...accessibility} cx={cx} testId={testId}>
      <ZipCodeInput
        ref={field}
        zipcode={zipcode}
        placeholder={formatMessage(messages.placeholder)}
        hasInvalidZipcode={isInvalid}
        loading={isLookingUp}
        onChange={(next) => {
          setCode(next);
          onZIPCodeFlowComplete();
          // Complete codes are looked up at once: nobody looks for a button beside the field then.
          if (next.length === ZIPCODE_LENGTH) find(next);
        }}
        onClick={() => {
          Keyboard.dismiss();
          find(zipcode);
        }}
        onError={refuse}
        testId={testId && `${testId}.Input`}
      />
    </Box>
  );
}
