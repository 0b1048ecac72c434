import { promotionTextForPurchasedPromos } from './promotions';

test.each([
  ['2 days', { isPromoted: true, stackedDate: '2026-01-03T08:00:00Z' }],
  ['', { isPromoted: true, stackedDate: '2026-01-01T08:00:00Z' }],
  ['', { isPromoted: false, stackedDate: '2026-01-03T08:00:00Z' }],
  ['', { isPromoted: true, stackedDate: '2026-01-03T08:00:00Z', activePromos: { noEndDate: true } }],
  ['', undefined],
])('%j is left of a promotion', (text, promos) => {
  jest.useFakeTimers({ now: new Date('2026-01-01T12:00:00Z') });
  expect(promotionTextForPurchasedPromos(promos)).toBe(text);
  jest.useRealTimers();
});
