import { act, renderHook, waitFor } from '@testing-library/react-native';
import { FeedContentType } from '@/config/FeedContentType';
import { asyncStore } from '@/platform/storage/asyncStore';
import { useRecentSearches } from './useRecentSearches';

const search = (label: string, subLabel?: string) => ({
  type: 'search',
  label,
  subLabel,
  actionPath: `/search?q=${label}`,
});

async function open(type?: FeedContentType) {
  const { result } = renderHook(() => useRecentSearches(type));
  await waitFor(() => expect(result.current.recentSearches).toBeDefined());
  return {
    shown: () =>
      result.current.recentSearches?.map(({ label, subLabel }) => [label, subLabel].join(' ').trim()),
    save: (...args: Parameters<typeof search>) => act(() => result.current.saveRecentSearch(search(...args))),
    remove: (...labels: string[]) =>
      act(async () => {
        await Promise.all(labels.map((label) => result.current.removeRecentSearch(`/search?q=${label}`)));
      }),
  };
}

beforeEach(async () => asyncStore.multiRemove([...(await asyncStore.getAllKeys())]));

test('the latest search stands first, and once', async () => {
  const { shown, save } = await open();
  expect(shown()).toEqual([]);
  await save('bike');
  await save('lamp');
  await save('bike', 'Sports');
  await save('BIKE');
  expect(shown()).toEqual(['BIKE', 'bike Sports', 'lamp']);
  expect((await open()).shown()).toEqual(['BIKE', 'bike Sports', 'lamp']);
  expect((await open(FeedContentType.Jobs)).shown()).toEqual([]);
});

test('what is removed stays away, also when crosses are pressed in quick succession', async () => {
  const { shown, save, remove } = await open();
  for (const label of ['sofa', 'lamp', 'bike', 'chair']) await save(label);
  await remove('lamp', 'bike', 'sofa');
  expect(shown()).toEqual(['chair']);
  expect((await open()).shown()).toEqual(['chair']);
});
