import { act, renderHook } from '@testing-library/react-native';
import { useAppDidComeToForegroundCallback, useAppState, useAppStateActive } from './appState';
import { setAppState } from './appStateSource.web';

const go = (...states: Parameters<typeof setAppState>[0][]) => act(() => states.forEach(setAppState));

test('calls back when the app returns from the background, not from a system dialog', () => {
  const returned = jest.fn();
  const { unmount } = renderHook(() => useAppStateActive(returned));

  go('inactive', 'active');
  expect(returned).not.toHaveBeenCalled();
  go('inactive', 'background', 'inactive', 'active');
  expect(returned).toHaveBeenCalledTimes(1);
  unmount();
  go('background', 'active');
  expect(returned).toHaveBeenCalledTimes(1);
});

test('a callback with dependencies sees their latest values', () => {
  const seen: number[] = [];
  const { rerender } = renderHook(
    ({ value }: { value: number }) => useAppDidComeToForegroundCallback(() => seen.push(value), [value]),
    { initialProps: { value: 1 } },
  );
  rerender({ value: 2 });
  go('background', 'active');
  expect(seen).toEqual([2]);
});

test('the state itself can be read', () => {
  const { result } = renderHook(() => useAppState());
  go('background');
  expect(result.current).toBe('background');
  go('active');
  expect(result.current).toBe('active');
});
