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

const isAmericanExpress = (digits: string) => /^3[47]/.test(digits);

export const cardNumberMask: InputMask = (text) => {
  const digits = removeNonNumericCharacters(text);
  return fill(isAmericanExpress(digits) ? '#### ###### #####' : '#### #### #### ####', digits);
};

/** Month and year. Phones fill in "5/2029" as well as "05/29"; people type it by way of "05/202". */
export const cardExpiryMask: InputMask = (text) => {
  const digits = removeNonNumericCharacters(text.replace(/^\s*(\d)\s*\//, '0$1/')).replace(/^[2-9]/, '0$&');
  if (/^..20.$/.test(digits)) return fill('##/###', digits);
  return fill('##/##', digits.length === 6 ? digits.slice(0, 2) + digits.slice(4) : digits);
};

export const cardCodeMask = mask('####');

export const socialSecurityMask = mask('###-##-####');
