import { hasIntervalPassed, performCallbackOncePerTime, TimeFrames } from './intervals';
import { setItem } from './jsonStorage';

const DAY = 86_400_000;
const key = 'asked';

beforeEach(() => jest.useFakeTimers({ now: 1000 * DAY }));
afterEach(() => jest.useRealTimers());

test.each([
  [179, false],
  [180, true],
])('%d days after the last time half a year has passed: %s', async (days, hasPassed) => {
  await setItem(key, Date.now() - days * DAY);
  expect(await hasIntervalPassed({ key, interval: 6, timeFrame: TimeFrames.Month })).toBe(hasPassed);
});

test('a callback runs at once, and then once a week', async () => {
  const callback = jest.fn();
  const tryDaily = async (days: number) => {
    for (let day = 0; day < days; day += 1) {
      await performCallbackOncePerTime({ key: 'greeted', callback });
      jest.setSystemTime(Date.now() + DAY);
    }
  };
  await tryDaily(7);
  expect(callback).toHaveBeenCalledTimes(1);
  await tryDaily(1);
  expect(callback).toHaveBeenCalledTimes(2);
});
