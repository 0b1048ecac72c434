/** The number that somebody has typed; nothing for an empty text or one that is no plain decimal. */
export const readDecimal = (text: string | null | undefined): number | undefined =>
  /^-?(\d+\.?\d*|\.\d+)$/.test(text ?? '') ? Number(text) : undefined;
