import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/config/format/durations';
import { LDStorageController } from './LDStorageController';

export enum TimeFrames {
  Minute,
  Hour,
  Day,
  Week,
  Month,
}

const milliseconds: Record<TimeFrames, number> = {
  [TimeFrames.Minute]: MINUTE_MS,
  [TimeFrames.Hour]: HOUR_MS,
  [TimeFrames.Day]: DAY_MS,
  [TimeFrames.Week]: 7 * DAY_MS,
  [TimeFrames.Month]: 30 * DAY_MS,
};

interface Interval {
  /** Where the time is stored at which the interval began. */
  key: string;
  interval?: number;
  timeFrame?: TimeFrames;
}

const storeOf = (key: string) => LDStorageController<number>(key);

export const getTimeInterval = (count: number, timeFrame: TimeFrames): number =>
  count * milliseconds[timeFrame];

export const startInterval = (key: string): Promise<void> => storeOf(key).setItem(Date.now());

/** Whether the interval has passed; also true when none has begun. */
export async function hasIntervalPassed({ key, interval = 1, timeFrame = TimeFrames.Week }: Interval) {
  const start = await storeOf(key).getItem();
  return !start || Date.now() - start >= getTimeInterval(interval, timeFrame);
}

/** A callback that fails counts as called. */
export async function performCallbackOncePerTime({
  callback,
  ...interval
}: Interval & { callback: () => void }): Promise<void> {
  if (!(await hasIntervalPassed(interval))) return;
  await startInterval(interval.key);
  callback();
}
