import { act, renderHook } from '@testing-library/react-native';
import { announce } from '@/platform/screen/announce';
import { useChangeAnnouncement } from './useChangeAnnouncement';
import { useLatestCall } from './useLatestCall';
import { useQueuedRun } from './useQueuedRun';
import { useSingleAction } from './useSingleAction';

jest.mock('@/platform/screen/announce', () => ({ announce: jest.fn() }));

function deferred<T>() {
  let resolve: (value: T) => void = () => undefined;
  let reject: (error: Error) => void = () => undefined;
  const promise = new Promise<T>((onResolve, onReject) => {
    resolve = onResolve;
    reject = onReject;
  });
  return { promise, resolve, reject };
}

it('runs one action at a time, and the next one after a failure', async () => {
  const sending = deferred<void>();
  const send = jest.fn(() => sending.promise);
  const { result } = renderHook(() => useSingleAction(send));

  await act(async () => {
    result.current.run();
    result.current.run();
  });
  expect(send).toHaveBeenCalledTimes(1);
  expect(result.current.loading).toBe(true);

  await act(async () => sending.reject(new Error('offline')));
  expect(result.current.loading).toBe(false);
  await act(async () => {
    result.current.run();
  });
  expect(send).toHaveBeenCalledTimes(2);
});

it('answers the newest call only, and none once the text was edited or the screen is gone', async () => {
  const calls = [deferred<string>(), deferred<string>(), deferred<string>(), deferred<string>()];
  let index = 0;
  const { result, unmount } = renderHook(() =>
    useLatestCall(() => calls[index++]?.promise ?? Promise.reject(new Error('too many'))),
  );

  const first = result.current.run();
  const second = result.current.run();
  calls[1]?.resolve('Seattle');
  calls[0]?.reject(new Error('late'));
  expect(await Promise.all([first, second])).toEqual([undefined, 'Seattle']);

  const edited = result.current.run();
  result.current.cancel();
  calls[2]?.resolve('Portland');
  expect(await edited).toBeUndefined();

  const abandoned = result.current.run();
  unmount();
  calls[3]?.resolve('Tacoma');
  expect(await abandoned).toBeUndefined();
});

it('runs once more for all who ask while it runs, also after a failure', async () => {
  const loads = [deferred<void>(), deferred<void>(), deferred<void>()];
  let count = 0;
  const { result } = renderHook(() => useQueuedRun(() => loads[count++]?.promise ?? Promise.resolve()));

  const first = result.current();
  const later = [result.current(), result.current()];
  expect(count).toBe(1);
  loads[0]?.reject(new Error('offline'));
  await expect(first).rejects.toThrow('offline');
  expect(count).toBe(2);
  loads[1]?.resolve();
  await Promise.all(later);
  expect(count).toBe(2);

  result.current();
  expect(count).toBe(3);
});

it('has a changed text said once it rests, and never the first one', () => {
  jest.useFakeTimers();
  const { rerender } = renderHook(useChangeAnnouncement, { initialProps: '$500 a month' });
  jest.runAllTimers();
  for (const text of ['$50 a month', '$5 a month', '$52 a month']) rerender(text);
  jest.runAllTimers();
  expect(jest.mocked(announce).mock.calls).toEqual([['$52 a month', 'polite']]);
  jest.useRealTimers();
});
