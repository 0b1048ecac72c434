import type { Listing } from '../listings/listing';
import { correct } from './correction';
import { namesOf, splitWords } from './words';

const MOST = 8;

interface Term {
  label: string;
  listings: Listing[];
}

/** Search terms that lead to something on offer, for what has been typed so far. */
export function suggestTerms(typed: string, onOffer: readonly Listing[]): Term[] {
  const terms = new Map<string, Listing[]>();
  for (const listing of onOffer) {
    const label = searchTerm(listing.title);
    terms.set(label, [...(terms.get(label) ?? []), listing]);
  }
  const readings = [typed, ...namesOf(typed), correct(typed, onOffer)?.suggestedQuery ?? ''];
  for (const reading of readings) {
    const found = beginningWith(reading, terms);
    if (found.length > 0) return found;
  }
  return [];
}

/** First the terms that begin like this, then those in which a later word does. */
function beginningWith(text: string, terms: ReadonlyMap<string, Listing[]>) {
  const beginning = splitWords(text).join(' ');
  if (!beginning) return [];
  return [...terms]
    .filter(([label]) => ` ${label}`.includes(` ${beginning}`))
    .map(([label, listings]) => ({ label, listings, later: label.startsWith(beginning) ? 0 : 1 }))
    .sort((a, b) => a.later - b.later || b.listings.length - a.listings.length)
    .slice(0, MOST);
}

const QUANTITY = /^(?:(?:set|box|bundle|stack|pair|crate) of |two |three |four |five |six |dozen )+/i;

/** "Set of four ladder-back chairs, maple" is searched for as "ladder back chairs". */
function searchTerm(title: string) {
  const [name = ''] = title.replace(QUANTITY, '').split(/,| with | and | for | in | that | from | \d/);
  return splitWords(name.trim() || title)
    .slice(0, 4)
    .join(' ');
}
