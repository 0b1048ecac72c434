import type { RealtimeClient } from '@/platform/network/realtime';
import { setStatsigHeartbeatInterval } from '@/state/slices/realtime';
import { store } from '@/state/store';
import { keepHeartbeat } from './keepHeartbeat';

it('asks once in each interval, also after another one was set while it waited for an answer', async () => {
  jest.useFakeTimers();
  const pause = (ms: number) => jest.advanceTimersByTimeAsync(ms);
  const ping = jest.fn(() => new Promise((answer) => setTimeout(answer, 100)));
  store.dispatch(setStatsigHeartbeatInterval(1000));
  const stop = keepHeartbeat({ connection: { state: 'connected', ping } } as unknown as RealtimeClient);
  await pause(1050);
  expect(ping).toHaveBeenCalledTimes(1);

  store.dispatch(setStatsigHeartbeatInterval(5000));
  await pause(51_000);
  expect(ping).toHaveBeenCalledTimes(11);

  stop();
  await pause(10_000);
  expect(ping).toHaveBeenCalledTimes(11);
});
