import { CARD_ERROR_CODE, CARD_ERROR_MESSAGE } from '@/platform/services/cardErrors';
import type { CardRecord } from '@/platform/services/cardProcessor';

/** Card fields as typed: digits only, but for the name. */
export interface CardFields {
  name: string;
  number: string;
  expiry: string;
  cvc: string;
  zip: string;
}

export type CardField = keyof CardFields;

export const emptyCard: CardFields = { name: '', number: '', expiry: '', cvc: '', zip: '' };

export const emptyFields = (card: CardFields) =>
  (Object.keys(emptyCard) as CardField[]).filter((field) => !card[field]);

/** Card as the processor takes it; nothing for a month or year that there isn't. */
export function toCardRecord({ name, number, expiry, cvc, zip }: CardFields): CardRecord | undefined {
  const [, month, year] = /^(0[1-9]|1[0-2])(\d\d)$/.exec(expiry) ?? [];
  if (!month || !year) return undefined;
  return { name, number, cvc, addressZip: zip, expMonth: Number(month), expYear: 2000 + Number(year) };
}

const fieldOfCode: Record<string, CardField> = {
  incorrect_number: 'number',
  invalid_number: 'number',
  invalid_expiry_year: 'expiry',
  incorrect_cvc: 'cvc',
  invalid_cvc: 'cvc',
  incorrect_zip: 'zip',
};

/** Finds the field with the fault that the card processor explains. Some faults lie in no single field. */
export function findFaultyField(error: unknown): Partial<CardFields> {
  const { userInfo } = (error ?? {}) as { userInfo?: Record<string, string | undefined> };
  const field = fieldOfCode[userInfo?.[CARD_ERROR_CODE] ?? ''];
  return field ? { [field]: userInfo?.[CARD_ERROR_MESSAGE] ?? '' } : {};
}
