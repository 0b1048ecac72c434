import { translate } from '@/config/texts/translate';
import { hasMisspeltDomain } from './hasMisspeltDomain';
import { validationMessages as messages } from './validation.messages';

/** Passes a text, or rejects with an error whose message is to be shown. */
export type Validator = (text?: string) => Promise<void>;

type Message = Parameters<typeof translate>;

const validator =
  (isValid: (text: string) => boolean, ...message: Message): Validator =>
  async (text = '') => {
    if (!isValid(text)) throw new Error(translate(...message));
  };

/** Tests a text only if there is one: whether it may be empty is up to `RequiredValidator`. */
const ifGiven = (pattern: RegExp) => (text: string) => text === '' || pattern.test(text);

/** A name of at most 64 characters that begins with a letter or digit, and a domain of at most 253. */
const email =
  /^(?=[a-z\d].{0,63}@.{1,253}$)[^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*@((\d{1,3}\.){3}\d{1,3}|([a-z\d-]+\.)+[a-z]{2,})$/i;

export const RequiredValidator = validator((text) => text !== '', messages.required);
export const EmailValidator = validator(ifGiven(email), messages.invalidEmail);
export const EmailSpellingValidator = validator((text) => !hasMisspeltDomain(text), messages.invalidEmail);
export const ZipCodeValidator = validator(ifGiven(/^\d{5}(-\d{4})?$/), messages.invalidZipCode);
export const SocialSecurityValidator = validator(
  ifGiven(/^\d{3}-\d{2}-\d{4}$/),
  messages.invalidSocialSecurityNumber,
);
export const PhoneValidator = validator(
  ifGiven(/^\+?\(?\d{3}\)?[-\s.]?\d{3}[-\s.]?\d{4,6}$/),
  messages.invalidPhoneNumber,
);
export const OnlyNumbersValidator = validator(ifGiven(/^\d+$/), messages.numbersOnly);
export const VanityUrlValidator = validator(
  (text) => /^[a-z\d][a-z\d\\-]+$/i.test(text),
  messages.invalidVanityUrl,
);

export const MinLengthValidator = (count: number) =>
  validator((text) => text.length >= count, messages.tooShort, { count });
export const MaxLengthValidator = (count: number) =>
  validator((text) => text.length <= count, messages.tooLong, { count });

/** Validators for new passwords. */
export const PasswordValidators = [MinLengthValidator(6)];

export const isValidUserId = (id: unknown) => Number(id) > 0;
