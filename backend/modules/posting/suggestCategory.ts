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
/** The last word of a title counts most: a silver ring is a ring first. */
const LAST_WORD = 3;

/** Where most similar things were posted; nothing for a title that is like no other. */
export function suggestCategory(title: string, world: World): AutoCategorization | null {
  const example = Object.keys(examples).find((word) => title.includes(word));
  if (example) return examples[example] ?? null;

  const words = contentWords(title);
  const votes = new Map<string, number>();
  for (const listing of listings(world).all()) {
    const score = words.reduce((sum, word, index) => {
      const own = relevance(listing, word);
      return sum + (own < LEAST_RELEVANCE ? 0 : own * (index === words.length - 1 ? LAST_WORD : 1));
    }, 0);
    if (score) votes.set(listing.categoryId, (votes.get(listing.categoryId) ?? 0) + score);
  }
  const [best] = [...votes].sort(([, one], [, other]) => other - one);
  return best ? { action: 'SUGGEST_AND_SELECT', categoryId: best[0], categoryAttributeMap: [] } : null;
}
