import { renderHook } from '@testing-library/react-native';
import { FeedContentType } from '@/config/FeedContentType';
import { getFilterScreenName } from '@/domain/filters/analytics/getFilterScreenName';
import { useFilterModifiedAnalytics } from '@/domain/filters/analytics/useFilterModifiedAnalytics';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { useFilterOpenCloseAnalytics } from './useFilterOpenCloseAnalytics';

const log = jest.spyOn(firebaseAnalytics, 'logEvent').mockResolvedValue();
beforeEach(() => log.mockClear());
const logged = () => log.mock.calls.filter(([name]) => name.startsWith('filter_'));

test('an apply tells what has changed and what narrows the feed now, and nothing if it is the same', () => {
  const { result } = renderHook(useFilterModifiedAnalytics);
  const { trackFiltersModified } = result.current;
  trackFiltersModified({}, { sort: 'newest' }, { sort: 'newest', make: undefined });
  expect(logged()).toEqual([]);

  trackFiltersModified(
    { filterId: 'sort', isShortCut: true },
    { sort: 'newest', price_max: '5', cid: '1' },
    { sort: 'closest', cid: '1', SKIP_FORCED_CATEGORY: 'true' },
  );
  const [[, modified], [, set]] = logged() as [[string, object], [string, object]];
  const surroundings = { element_name: 'sort', element_type: 'Modal', action_type: 'Apply' };
  const news = { sort: 'closest', skip_forced_category: 'true' };
  expect(modified).toMatchObject({ ...surroundings, ...news, price_max: 'null' });
  expect(modified).not.toHaveProperty('cid');
  expect(set).toMatchObject({ ...surroundings, ...news, cid: '1' });
  expect(set).not.toHaveProperty('price_max');
});

test('a screen that turns to another filter closes the first one', () => {
  const { rerender, unmount } = renderHook(useFilterOpenCloseAnalytics, { initialProps: { filterId: 'a' } });
  rerender({ filterId: 'b' });
  unmount();
  expect(logged().map(([, params]) => [params?.element_name, params?.action_type])).toEqual([
    ['a', 'Show'],
    ['a', 'Close'],
    ['b', 'Show'],
    ['b', 'Close'],
  ]);
});

test.each([
  [{ feedContentType: FeedContentType.Jobs, searchParams: { cid: '5' } }, 'jobs/Search/filters'],
  [{ searchParams: { sort: 'newest' } }, '/Browse/filters'],
  [undefined, '/filters'],
])('for %j the screen is called %s', (context, name) => {
  expect(getFilterScreenName('/filters', context)).toBe(name);
});
