import { getRowActions } from './rowActions';

const nothing = {
  isArchived: false,
  isSold: false,
  isListed: false,
  isPromoted: false,
  canSellFaster: false,
  canRateBuyer: false,
  hasConversations: false,
  hasBusinessPortal: false,
};
const promotable = { canSellFaster: true, hasBusinessPortal: true, hasConversations: true };

it.each([
  ['archived', { isArchived: true, ...promotable }, 'UNARCHIVE'],
  [
    'archived after its sale',
    { isArchived: true, isSold: true, canRateBuyer: true },
    'SELL_ANOTHER UNARCHIVE',
  ],
  ['sold to somebody not yet rated', { isSold: true, canRateBuyer: true }, 'RATE_BUYER'],
  ['sold and rated', { isSold: true, ...promotable }, 'ARCHIVE SELL_ANOTHER'],
  ['for sale, and nobody has written', { isListed: true }, 'SHARE'],
  ['for sale, with all there is', { isListed: true, ...promotable }, 'SELL_FASTER MARK_SOLD PROMOTE'],
  [
    'promoted already',
    { isListed: true, isPromoted: true, hasBusinessPortal: true },
    'SHARE REMOVE_PROMOTION',
  ],
  ['neither sold nor for sale yet', promotable, 'SHARE'],
])('offers for what is %s the right things in order', (_, state, expected) => {
  expect(getRowActions({ ...nothing, ...state }).join(' ')).toBe(expected);
});
