export const removeNonNumericCharacters = (text: string | null | undefined) =>
  (text ?? '').replace(/\D/g, '');

/** The ten digits of a number in the United States. Autofill writes the country's 1 before them. */
export const toNationalNumber = (text: string | null | undefined) =>
  removeNonNumericCharacters(text).replace(/^1(?=\d{10}$)/, '');

/** (555) 123-4567; the empty text for what is no whole number. */
export const formatPhoneNumber = (text: string | null | undefined) => {
  const [, area, exchange, line] = /^(\d{3})(\d{3})(\d{4})$/.exec(toNationalNumber(text)) ?? [];
  return area ? `(${area}) ${exchange}-${line}` : '';
};
