import { renderHook } from '@testing-library/react-native';
import { selectPerformance } from '@/state/slices/performance';
import { store } from '@/state/store';
import { usePerformanceNavigationTracking } from './navigationTiming';
import { usePerformanceView } from './PerformanceView';

const { startNavigationTracking } = renderHook(usePerformanceNavigationTracking).result.current;
const timings = () => selectPerformance(store.getState());

const show = (interactive: boolean) => renderHook(usePerformanceView, { initialProps: { interactive } });

test('a move is timed until its screen appears, and again until the screen can be used', () => {
  startNavigationTracking('/inbox');
  const { rerender } = show(false);
  const { navigationLoading = NaN } = timings();
  expect(navigationLoading).toBeGreaterThan(0);
  expect(timings()).not.toHaveProperty('navigationReady');

  rerender({ interactive: true });
  expect(timings().navigationReady).toBeGreaterThan(navigationLoading);
  expect(timings()).not.toHaveProperty('navigationCache');
});

test('a screen to which no move was timed changes nothing', () => {
  startNavigationTracking('/inbox');
  show(true);
  expect(timings()).toHaveProperty('navigationCache');
  const before = timings();
  show(true);
  expect(timings()).toBe(before);
});
