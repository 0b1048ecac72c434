import { safeJSONParse } from '@/state/storage/safeJSONParse';

/** The value that a text holds. Records keep their members as texts of their own, which are read as well. */
export function parseStorageValue(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  const parsed = safeJSONParse<unknown>(value);
  if (typeof parsed === 'object' && parsed !== null) {
    return Object.fromEntries(
      Object.entries(parsed).map(([key, member]) => [key, parseStorageValue(member)]),
    );
  }
  return parsed || value;
}
