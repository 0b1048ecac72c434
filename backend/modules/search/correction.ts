import type { FeedQueryDecisionType } from '@/graphql/generated/schema';
import type { Listing } from '../listings/listing';
import { relevance } from './relevance';
import { countTypos, splitWords } from './words';

interface Correction {
  suggestedQuery: string;
  decision: FeedQueryDecisionType;
}

/** Words that are right as they stand, but are often typed for another. */
const OFTEN_CONFUSED: Readonly<Record<string, Correction>> = {
  racquet: { suggestedQuery: 'racket', decision: 'MIXED_FEED' },
  rocket: { suggestedQuery: 'racket', decision: 'ORIGINAL_QUERY' },
};

/** What was probably meant; nothing when the keyword finds something or resembles nothing. */
export function correct(keyword: string, onOffer: readonly Listing[]): Correction | undefined {
  const confused = OFTEN_CONFUSED[keyword.trim().toLowerCase()];
  if (confused) return confused;
  if (onOffer.some((listing) => relevance(listing, keyword) > 0)) return undefined;
  const words = countWords(onOffer);
  const suggestedQuery = splitWords(keyword)
    .map((word) => (words.has(word) ? word : nearest(word, words)))
    .join(' ');
  const helps = onOffer.some((listing) => relevance(listing, suggestedQuery) > 0);
  return helps ? { suggestedQuery, decision: 'SUGGESTED_QUERY' } : undefined;
}

function countWords(onOffer: readonly Listing[]) {
  const counts = new Map<string, number>();
  for (const { title } of onOffer) {
    for (const word of splitWords(title)) counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  return counts;
}

/** Somebody may search before the word is whole. */
const isBeginning = (typed: string, word: string) => typed.length >= 3 && word.startsWith(typed);

/** Short words allow one slip, long ones two; the fewest slips win, then the more common word. */
function nearest(typed: string, words: ReadonlyMap<string, number>) {
  const allowed = typed.length < 4 ? 0 : typed.length < 6 ? 1 : 2;
  const [best] = [...words]
    .map(([word, count]) => ({ word, count, typos: isBeginning(typed, word) ? 0 : countTypos(typed, word) }))
    .filter(({ typos }) => typos <= allowed)
    .sort((a, b) => a.typos - b.typos || b.count - a.count);
  return best?.word ?? typed;
}
