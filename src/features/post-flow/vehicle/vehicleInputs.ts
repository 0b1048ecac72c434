const LONGEST_MILEAGE = 7;
const VIN_LENGTH = 17;

/** Digits in groups of three; nothing for a text without digits. */
export function formatMileageInput(typed: string) {
  const digits = typed.replaceAll(/\D/g, '').slice(0, LONGEST_MILEAGE);
  return digits && Number(digits).toLocaleString('en-US');
}

/** Capitals and digits, without those that are mistaken for others. */
export const formatVIN = (typed: string) =>
  typed
    .toUpperCase()
    .replaceAll(/[^A-HJ-NPR-Z0-9]/g, '')
    .slice(0, VIN_LENGTH);

export const isValidVIN = (text: string) => text.length === VIN_LENGTH;
