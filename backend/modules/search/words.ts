const LITTLE_WORDS = new Set(['a', 'an', 'and', 'for', 'in', 'of', 'on', 'or', 'the', 'to', 'with']);

/** What sellers and buyers call the same thing. */
const SAME_THING: readonly (readonly string[])[] = [
  ['bike', 'bicycle'],
  ['sofa', 'couch', 'loveseat'],
  ['tv', 'television'],
  ['purse', 'handbag'],
  ['phone', 'iphone', 'smartphone'],
  ['sneaker', 'shoe'],
  ['eyeglass', 'glasses'],
];

/** "Kids' bikes, 16 inch" gives "kids", "bikes", "16", "inch". */
export const splitWords = (text: string): string[] =>
  text
    .toLowerCase()
    .replace(/['’]/g, '')
    .match(/[\p{L}\p{N}]+/gu) ?? [];

export const contentWords = (text: string) => splitWords(text).filter((word) => !LITTLE_WORDS.has(word));

/** One form for "box" and "boxes", "berry" and "berries". */
export function baseForm(word: string) {
  if (word.length <= 3 || word.endsWith('ss')) return word;
  if (word.endsWith('ies')) return `${word.slice(0, -3)}y`;
  if (/(?:x|ch|sh|ss)es$/.test(word)) return word.slice(0, -2);
  return word.endsWith('s') ? word.slice(0, -1) : word;
}

/** Every word that was typed begins one of the text's. */
export function fitsTyped(text: string, typed: string) {
  const words = splitWords(text).map(baseForm);
  return contentWords(typed).every((word) => words.some((known) => known.startsWith(baseForm(word))));
}

export function namesOf(word: string): readonly string[] {
  const base = baseForm(word);
  return SAME_THING.find((names) => names.includes(base)) ?? [base];
}

/** How many letters were mistyped: wrong, missing, too many, or swapped with their neighbour. */
export function countTypos(typed: string, meant: string) {
  const rows: number[][] = [Array.from({ length: meant.length + 1 }, (_, column) => column)];
  const cell = (row: number, column: number) => rows[row]?.[column] ?? Number.POSITIVE_INFINITY;
  for (let row = 1; row <= typed.length; row++) {
    const current = [row];
    rows.push(current);
    for (let column = 1; column <= meant.length; column++) {
      const same = typed[row - 1] === meant[column - 1];
      const swapped = typed[row - 1] === meant[column - 2] && typed[row - 2] === meant[column - 1];
      current[column] = Math.min(
        cell(row - 1, column) + 1,
        cell(row, column - 1) + 1,
        cell(row - 1, column - 1) + (same ? 0 : 1),
        swapped ? cell(row - 2, column - 2) + 1 : Number.POSITIVE_INFINITY,
      );
    }
  }
  return cell(typed.length, meant.length);
}
