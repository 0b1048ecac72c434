import { categoryLine } from '../categories/categoryTree';
import type { Listing } from '../listings/listing';
import { baseForm, contentWords, namesOf, splitWords } from './words';

const WEIGHTS = { title: 8, category: 4, description: 1 };
/** For "telescop": a word that begins like this counts less than the word itself, and "car" doesn't mean "carved". */
const BEGINNING = { weight: 0.6, letters: 4 };

type Weights = ReadonlyMap<string, number>;

/** Word weights by listing. Listings are replaced when they change, never rewritten. */
const known = new WeakMap<Listing, Weights>();

function weighWords(listing: Listing): Weights {
  const weights = new Map<string, number>();
  const parts = [
    [listing.description, WEIGHTS.description],
    [
      categoryLine(listing.categoryId)
        .map(({ label }) => label)
        .join(' '),
      WEIGHTS.category,
    ],
    [Object.values(listing.facts).join(' '), WEIGHTS.category],
    [listing.title, WEIGHTS.title],
  ] as const;
  for (const [text, weight] of parts) {
    for (const word of splitWords(text)) weights.set(baseForm(word), weight);
  }
  return weights;
}

/** 0 unless every word of the keyword occurs; the more telling the places, the higher. */
export function relevance(listing: Listing, keyword: string): number {
  const weights = known.get(listing) ?? weighWords(listing);
  known.set(listing, weights);
  const scores = contentWords(keyword).map((word) => scoreWord(weights, word));
  return scores.includes(0) ? 0 : scores.reduce((sum, score) => sum + score, 0);
}

function scoreWord(weights: Weights, word: string) {
  let best = 0;
  for (const name of namesOf(word)) {
    best = Math.max(best, weights.get(name) ?? 0);
    if (name.length < BEGINNING.letters) continue;
    for (const [candidate, weight] of weights) {
      if (candidate.startsWith(name)) best = Math.max(best, weight * BEGINNING.weight);
    }
  }
  return best;
}
