import { removeNonNumericCharacters } from '@/config/format/phone';
import type { InputMask } from '@/kit/core/form/Input';
import { LDInput, type LDInputProps } from './LDInput';

export interface LDMaskedInputProps extends LDInputProps {
  /** One of the kit's masks, such as `phoneMask`. */
  mask: InputMask;
}

/** Shows digits through a mask and reports them without it. */
export const LDMaskedInput = ({ mask, text = '', textChangeHandler, ...props }: LDMaskedInputProps) => (
  <LDInput
    {...props}
    text={mask(text)}
    textChangeHandler={(typed) => textChangeHandler?.(removeNonNumericCharacters(mask(typed)))}
  />
);
