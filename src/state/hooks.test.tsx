import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { FeedContentType } from '@/config/FeedContentType';
import { type ExposureConfig, useExposureTracker } from './exposure/useExposureTracker';
import { selectSearchLocation, setSearchLocation } from './slices/search';
import { store } from './store';
import { useFTUEStorage } from './useFTUEStorage';
import { useSearchLocation } from './useSearchLocation';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('jobs are searched around the general place until they have their own', () => {
  const home = { lat: 47.6, lon: -122.3 };
  const work = { lat: 47.5, lon: -122.2 };
  store.dispatch(setSearchLocation(home));
  const { result } = renderHook(() => useSearchLocation(FeedContentType.Jobs), { wrapper });
  expect(result.current[0]).toEqual(home);
  act(() => result.current[1](work));
  expect(result.current[0]).toEqual(work);
  expect(selectSearchLocation(store.getState())).toEqual(home);
});

describe('a hint', () => {
  const mount = (config: Partial<ExposureConfig>) =>
    renderHook(
      () =>
        useExposureTracker({
          key: 'welcome',
          maxExposures: 1,
          sessionBased: false,
          attemptExposureOnMount: true,
          ...config,
        }),
      { wrapper },
    ).result;

  test('that may show once is seen once', () => {
    expect(mount({ key: 'once' }).current.active).toBe(true);
    expect(mount({ key: 'once' }).current.active).toBe(false);
  });

  test('that was closed doesn’t come back', () => {
    const hint = mount({ key: 'closed', maxExposures: 5 });
    act(() => hint.current.disableExposureKey());
    expect(hint.current.active).toBe(false);
    expect(mount({ key: 'closed', maxExposures: 5 }).current.active).toBe(false);
  });
});

test('a first-time hint shows once per installation', async () => {
  const first = renderHook(() => useFTUEStorage('swipe')).result;
  expect(first.current.shouldShowFTUE).toBe(false);
  await waitFor(() => expect(first.current.shouldShowFTUE).toBe(true));
  act(() => first.current.onFTUEShown());
  expect(first.current.shouldShowFTUE).toBe(false);

  const second = renderHook(() => useFTUEStorage('swipe')).result;
  await act(async () => {});
  expect(second.current.shouldShowFTUE).toBe(false);
});
