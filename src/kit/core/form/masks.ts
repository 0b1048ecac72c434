import { removeNonNumericCharacters, toNationalNumber } from '@/config/format/phone';
import type { InputMask } from './Input';

/** Puts digits into a pattern of "#" as far as they go. */
function fill(pattern: string, digits: string) {
  let place = 0;
  let text = '';
  for (const sign of pattern) {
    if (place === digits.length) break;
    text += sign === '#' ? digits[place++] : sign;
  }
  return text;
}

const mask =
  (pattern: string): InputMask =>
  (text) =>
    fill(pattern, removeNonNumericCharacters(text));

export const postCodeMask = mask('#####');
export const dobMask = mask('##/##/####');

/** An autofilled number begins with the country's 1, which is no part of the ten digits. */
export const phoneMask: InputMask = (text) => fill('(###) ###-####', toNationalNumber(text));
