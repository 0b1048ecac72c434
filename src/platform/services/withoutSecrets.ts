const hidden = '[hidden]';

const secretName =
  /pass(word|code|phrase)|secret|token|jwt|cookie|authorization|credential|(card|account|routing|social_security|license)_number|(^|_)(code|otp|pin|cvc|cvv|ticket)$|(^|_)ssn(_|$)/;
const harmlessCode =
  /(error|status|reason|zip|postal|country|currency|language|state|area|category|coupon|promo)_code$/;

const isSecret = (name: string) => {
  const words = name.replace(/([a-z])([A-Z])/g, '$1_$2').toLowerCase();
  return secretName.test(words) && !harmlessCode.test(words);
};

/** Fifteen or sixteen digits in the groups that are printed on cards. Ids and times have none, or another length. */
const cardNumber = /\b\d{4}([ -]?)(\d{4}\1\d{4}\1\d{4}|\d{6}\1\d{5})\b/g;
const socialSecurityNumber = /\b\d{3}-\d{2}-\d{4}\b/g;

/** The links in mails, whose last part opens the account. */
const mailedLink = /(\/(?:reset-password|confirm-email|new-email)\/)[\w-]{16,}/g;

const withoutSecretText = (text: string) =>
  text
    .replace(cardNumber, hidden)
    .replace(socialSecurityNumber, hidden)
    .replace(mailedLink, `$1${hidden}`)
    .replace(/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, hidden)
    .replace(/\bBearer\s+[^\s"']+/gi, `Bearer ${hidden}`)
    .replace(/([?&#;]([^=&#\s]+)=)([^&#\s]+)/g, (whole, start: string, name: string) =>
      isSecret(name) ? start + hidden : whole,
    );

/** "UNAUTHENTICATED" or 404: what went wrong, and nothing that opens anything. */
const isReason = (value: unknown) =>
  typeof value === 'number' ? value < 2000 : /^([A-Z]+(_[A-Z]+)*|\d{3})$/.test(String(value));

/** A plain copy to keep or print: no secrets, no functions, nothing deep or circular. */
export const withoutSecrets = (value: unknown, depth = 0): unknown => {
  if (typeof value === 'string') return withoutSecretText(value);
  if (typeof value === 'function') return '[function]';
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Error) return withoutSecretText(`${value.name}: ${value.message}`);
  if (depth > 5) return '[deeper]';
  if (Array.isArray(value)) return value.map((entry) => withoutSecrets(entry, depth + 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [
      name,
      isSecret(name) && entry !== null && typeof entry !== 'boolean' && !(name === 'code' && isReason(entry))
        ? hidden
        : withoutSecrets(entry, depth + 1),
    ]),
  );
};
