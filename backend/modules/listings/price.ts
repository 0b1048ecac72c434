/** "$1,250", "$19.50", "Free". */
export function formatPrice(dollars: number) {
  if (dollars === 0) return 'Free';
  return dollars.toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    minimumFractionDigits: Number.isInteger(dollars) ? 0 : 2,
  });
}

/** The wire form: a plain decimal number as text. */
export const plainPrice = (dollars: number) =>
  Number.isInteger(dollars) ? String(dollars) : dollars.toFixed(2);
