import type { Listing } from '../listings/listing';
import { correct } from './correction';
import { namesOf, splitWords } from './words';

const MOST = 8;

/** Search terms that lead to something on offer, for what has been typed so far. */
export function suggestTerms(typed: string, onOffer: readonly Listing[]): string[] {
  /** How many listings each term leads to. */
  const terms = new Map<string, number>();
  for (const { title } of onOffer) {
    const label = searchTerm(title);
    terms.set(label, (terms.get(label) ?? 0) + 1);
  }
  const readings = [typed, ...namesOf(typed), correct(typed, onOffer)?.suggestedQuery ?? ''];
  for (const reading of readings) {
    const found = beginningWith(reading, terms);
    if (found.length > 0) return found;
  }
  return [];
}

/** First the terms that begin like this, then those in which a later word does. */
function beginningWith(text: string, terms: ReadonlyMap<string, number>) {
  const beginning = splitWords(text).join(' ');
  if (!beginning) return [];
  return [...terms]
    .filter(([label]) => ` ${label}`.includes(` ${beginning}`))
    .map(([label, count]) => ({ label, count, later: label.startsWith(beginning) ? 0 : 1 }))
    .sort((a, b) => a.later - b.later || b.count - a.count)
    .slice(0, MOST)
    .map(({ label }) => label);
}

const QUANTITY = /^(?:(?:set|box|bundle|stack|pair|crate) of |two |three |four |five |six |dozen )+/i;

/** "Set of four ladder-back chairs, maple" is searched for as "ladder back chairs". */
function searchTerm(title: string) {
  const [name = ''] = title.replace(QUANTITY, '').split(/,| with | and | for | in | that | from | \d/);
  return splitWords(name.trim() || title)
    .slice(0, 4)
    .join(' ');
}
