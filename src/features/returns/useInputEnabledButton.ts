import { useState } from 'react';
import type { LDButtonType } from '@/kit/native/LDButton';

/** A button that looks ready once something is typed. It takes presses before, to say what is missing. */
export function useInputEnabledButton() {
  const [buttonType, setButtonType] = useState<LDButtonType>('disabled');
  return {
    buttonType,
    onInputChange: (text: string | undefined) => setButtonType(text ? 'primary' : 'disabled'),
  };
}
