import { type MarketingCard, marketing } from '@/platform/services/marketing';
import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { arrangeContentCards } from './arrangeContentCards';

const card = (id: string, extras: MarketingCard['extras'], more?: Partial<MarketingCard>): MarketingCard => ({
  id,
  type: 'Captioned',
  created: 0,
  extras,
  ...more,
});
const home = { placement: 'homefeed', variant: 'generic' };

const discards = () =>
  recordedCalls('firebaseAnalytics').flatMap(({ details }) => {
    const { name, params } = details as { name: string; params: Record<string, string> };
    return name === 'ContentCardDiscarded' ? [[params.reason, params.reason_value]] : [];
  });

beforeEach(clearRecordedCalls);

it('puts the first card of each place on top', () => {
  const places = arrangeContentCards([
    card('unranked', { Placement: 'HomeFeed', Variant: 'Generic' }),
    card('second', { ...home, rank: '2' }),
    card('light', { ...home, rank: '1', weight: '1' }),
    card('heavy', { ...home, rank: '1', weight: '5' }),
    card('inbox', { placement: 'notificationinbox', variant: 'alertrow' }),
  ]);
  expect(places.homefeed?.map(({ id }) => id)).toEqual(['heavy', 'light', 'second', 'unranked']);
  expect(places.notificationinbox?.map(({ id }) => id)).toEqual(['inbox']);
  expect(discards()).toEqual([]);
});

it.each([
  [card('1', home, { type: 'Classic' }), 'invalid_card_type', 'Classic'],
  [card('1', {}), 'card_has_no_extra_attributes', undefined],
  [card('1', { rank: '1' }), 'missing_required_attributes', 'placement,variant'],
  [card('1', { ...home, weight: '5' }), 'missing_dependent_attribute', 'weight requires rank'],
  [card('1', { ...home, Rank: '0' }), 'unsupported_attribute_value', 'Rank: 0'],
  [card('1', { ...home, constructor: 'red' }), 'unsupported_attribute', 'constructor'],
  [card('1', { ...home, placement: 'search' }), 'unsupported_attribute_value', 'placement: search'],
])('tells why a card cannot be shown', (flawed, reason, value) => {
  expect(arrangeContentCards([flawed])).toEqual({});
  expect(discards()).toEqual([[reason, value]]);
});

it('only counts the people who are not to see a card', () => {
  const countImpression = jest.spyOn(marketing, 'logContentCardImpression');
  expect(arrangeContentCards([card('1', home, { isControl: true })])).toEqual({});
  expect(countImpression).toHaveBeenCalledWith('1');
  expect(discards()).toEqual([]);
});
