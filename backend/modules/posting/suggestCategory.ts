import type { AutoCategorization } from '@/graphql/generated/schema';

const value = (attributeName: string, text: string) => ({ attributeName, attributeValue: [text] });

/** Titles that hold these words show how the app takes a recommendation; others have none. */
export function suggestCategory(title: string): AutoCategorization | null {
  if (title.includes('ENFORCE')) {
    return {
      action: 'ENFORCE',
      categoryId: '5.1',
      categoryAttributeMap: [value('year', '2015'), value('make', 'Ford'), value('model', 'Focus')],
    };
  }
  if (title.includes('SUGGEST')) {
    return {
      action: 'SUGGEST_AND_SELECT',
      categoryId: '2.2',
      categoryAttributeMap: [value('material', 'Wood')],
    };
  }
  return null;
}
