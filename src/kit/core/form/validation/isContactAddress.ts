import { TEN_DIGITS } from './usePhoneNumberValidation';

const EXTENDED = '\u00A0-\uD7FF\uF900-\uFDCF\uFDF0-\uFFEF';

const ATOM = `a-z0-9!#$%&'*+\\-/=?^_\`{|}~${EXTENDED}`;
const PLAIN_LOCAL_PART = `[A-Z${ATOM}]+(?:\\.[${ATOM}]+)*`;
const FOLD = '(?:(?:[ \\t]*\\r\\n)?[ \\t]+)?';
const QUOTED_LOCAL_PART = `"(?:${FOLD}(?:[^\\s"\\\\]|\\\\[^\\n]))*${FOLD}"`;

const INNER = `[a-z0-9\\-._~${EXTENDED}]*`;
const labelOf = (end: string) => `${end}(?:${INNER}${end})?`;
/** Domain: its first part covers all labels but the last, as the inner characters include the dot. */
const DOMAIN = `${labelOf(`[a-z0-9${EXTENDED}]`)}\\.${labelOf(`[a-z${EXTENDED}]`)}`;

const EMAIL = new RegExp(`^(?:${PLAIN_LOCAL_PART}|${QUOTED_LOCAL_PART})@${DOMAIN}$`);

const BYTE = '(?:\\d|[1-9]\\d|1\\d\\d|2[0-4]\\d|25[0-5])';
const URL_CHARACTER = `(?:[a-z0-9\\-._~!$&'()*+,;=:${EXTENDED}]|%[0-9a-f]{2})`;
const PAGE_CHARACTER = `(?:${URL_CHARACTER}|[@/])`;

const WEB_ADDRESS = new RegExp(
  [
    '^(?:(?:https?|ftp):)?//',
    `(?:${URL_CHARACTER}*@)?`,
    `(?:${BYTE}(?:\\.${BYTE}){3}|${DOMAIN}\\.?)`,
    '(?::\\d*)?',
    `(?:/(?!/)${PAGE_CHARACTER}*)?`,
    `(?:\\?(?:${PAGE_CHARACTER}|[?\\uE000-\\uF8FF])*)?`,
    `(?:#(?:${PAGE_CHARACTER}|\\?)*)?$`,
  ].join(''),
);

/** Whether a text is nothing but an e-mail address, a web address or a phone number. */
export const isContactAddress = (text: string) =>
  [EMAIL, WEB_ADDRESS, TEN_DIGITS].some((pattern) => pattern.test(text));
