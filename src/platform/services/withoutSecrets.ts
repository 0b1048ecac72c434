const hidden = '[hidden]';

/** Names under which people's secrets travel. "error_code", "zip_code" and the like are none. */
const secretName =
  /pass(word|code|phrase)|secret|token|jwt|cookie|authorization|credential|(^|_)(otp|pin|cvc|cvv|ssn|signature)$|^code$|(verification|auth|login|security|sms|two_?factor|recovery)_?code/i;

const snakeCase = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1_$2');

const withoutSecretText = (text: string) =>
  text
    .replace(/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, hidden)
    .replace(/\bBearer\s+[^\s"']+/gi, `Bearer ${hidden}`)
    .replace(/([?&#;]([^=&#\s]+)=)([^&#\s]+)/g, (whole, start: string, name: string) =>
      secretName.test(snakeCase(name)) ? start + hidden : whole,
    );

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
      secretName.test(snakeCase(name)) && entry !== null && typeof entry !== 'boolean'
        ? hidden
        : withoutSecrets(entry, depth + 1),
    ]),
  );
};
