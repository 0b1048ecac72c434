import { DEFAULT_DRAFT, type ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { isCategorizationApplied } from './useAutoCategorization';

const draft: ListingDraft = { ...DEFAULT_DRAFT, postSessionId: 's' };
const suggested = { action: 'SUGGEST', categoryId: '2.2' };
const enforced = { action: 'ENFORCE', categoryId: '5.1' };
const chosen = { ...draft, categoryId: '3.1' };
const repeated = { ...chosen, cachedAutocategorization: { title: 'x', categorization: suggested } };
const failed = { ...chosen, cachedAutocategorization: { title: 'x' } };

test.each([
  ['a first suggestion', suggested, draft, false, true],
  ['one that the seller has overruled', suggested, repeated, false, false],
  ['one that follows a failure', suggested, failed, false, true],
  ['a suggestion for a posted listing', suggested, draft, true, false],
  ['what must be, also for a posted listing', enforced, chosen, true, true],
  [
    'what must be, next to a category that only reads alike',
    enforced,
    { ...draft, categoryId: '5.12' },
    false,
    true,
  ],
  ['what is so already', enforced, { ...draft, categoryId: '5.1.3' }, false, false],
])('takes or leaves %s', (_, categorization, current, isEditing, isApplied) => {
  expect(isCategorizationApplied(categorization, current, isEditing)).toBe(isApplied);
});
