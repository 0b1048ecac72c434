import type { AutoCategorization } from '@/graphql/generated/schema';
import type { World } from '../../world';
import { listings } from '../listings/listings';
import { relevance } from '../search/relevance';
import { contentWords } from '../search/words';

const value = (attributeName: string, text: string) => ({ attributeName, attributeValue: [text] });

/** Titles that hold these words show how the app takes each kind of recommendation. */
const examples: Readonly<Record<string, AutoCategorization>> = {
  ENFORCE: {
    action: 'ENFORCE',
    categoryId: '5.1',
    categoryAttributeMap: [value('year', '2015'), value('make', 'Ford'), value('model', 'Focus')],
  },
  SUGGEST: {
    action: 'SUGGEST_AND_SELECT',
    categoryId: '2.2',
    categoryAttributeMap: [value('material', 'Wood')],
  },
};

/** A word of the title or the category: one in a description says little of the thing itself. */
const LEAST_RELEVANCE = 4;

/** Where the most similar thing was posted; nothing for a title that is like no other. */
export function suggestCategory(title: string, world: World): AutoCategorization | null {
  const example = Object.keys(examples).find((word) => title.includes(word));
  if (example) return examples[example] ?? null;

  const words = contentWords(title);
  let best = { score: 0, categoryId: '' };
  for (const listing of listings(world).all()) {
    const scores = words.map((word) => relevance(listing, word)).filter((score) => score >= LEAST_RELEVANCE);
    const score = scores.reduce((sum, one) => sum + one, 0);
    if (score > best.score) best = { score, categoryId: listing.categoryId };
  }
  return best.score
    ? { action: 'SUGGEST_AND_SELECT', categoryId: best.categoryId, categoryAttributeMap: [] }
    : null;
}
