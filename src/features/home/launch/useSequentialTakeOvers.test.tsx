import { renderHook, waitFor } from '@testing-library/react-native';
import { useSequentialTakeOvers } from './useSequentialTakeOvers';

test('the first with something to show ends the row, once in a run of the app', async () => {
  const takeOvers = [jest.fn(() => false), jest.fn(async () => true), jest.fn(() => true)];
  const start = (isReady: boolean) =>
    renderHook((ready: boolean) => useSequentialTakeOvers(takeOvers, [true, ready]), {
      initialProps: isReady,
    });
  const { rerender } = start(false);
  expect(takeOvers[0]).not.toHaveBeenCalled();
  rerender(true);
  start(true);
  await waitFor(() => expect(takeOvers[1]).toHaveBeenCalled());
  expect(takeOvers.map((takeOver) => takeOver.mock.calls.length)).toEqual([1, 1, 0]);
});
