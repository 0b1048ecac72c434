export interface TextPart {
  /** Position of the part in the whole text. */
  start: number;
  text: string;
  /** Where the part leads; absent for plain text. */
  address?: string;
}

/** Punctuation at the end of an address belongs to the sentence, not to the link. */
const page = /(?:https?:\/\/|www\.)[^\s<>"]*[^\s<>"'.,;:!?)\]}]/;
const mail = /[\w.+-]+@[\w-]+(?:\.[\w-]+)*\.[a-z]{2,}/;
const phone = /(?<!\d)(?:\+?1[-. ]?)?\(?\d{3}\)?[-. ]?\d{3}[-. ]?\d{4}(?!\d)/;

const anyOf = (...patterns: RegExp[]) => new RegExp(patterns.map(({ source }) => source).join('|'), 'gi');

const pagesAndMails = anyOf(page, mail);
const withPhones = anyOf(page, mail, phone);

function toAddress(text: string) {
  if (/^https?:/i.test(text)) return text;
  if (/^www\./i.test(text)) return `https://${text}`;
  return text.includes('@') ? `mailto:${text}` : `tel:${text.replace(/[^\d+]/g, '')}`;
}

/** Splits a text at the web and mail addresses in it, and at phone numbers if they are wanted. */
export function findLinks(text: string, { phones = false } = {}): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const { 0: link, index } of text.matchAll(phones ? withPhones : pagesAndMails)) {
    if (index > end) parts.push({ start: end, text: text.slice(end, index) });
    parts.push({ start: index, text: link, address: toAddress(link) });
    end = index + link.length;
  }
  if (end < text.length) parts.push({ start: end, text: text.slice(end) });
  return parts;
}
