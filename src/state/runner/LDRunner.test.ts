import { LDRunner, type RunPolicy } from './LDRunner';

const start = 1_700_000_000_000;
const day = 86_400;
const clock = jest.spyOn(Date, 'now');

beforeEach(() => {
  localStorage.clear();
  clock.mockReturnValue(start);
});

/** The attempts, counted from 1, at which the action ran. */
const runsAmong = async (attempts: number, policy: RunPolicy, secondsBetween = 0) => {
  const runner = LDRunner('hint');
  const runs: number[] = [];
  for (let attempt = 1; attempt <= attempts; attempt += 1) {
    await runner.runFunc(policy, () => runs.push(attempt));
    clock.mockReturnValue(Date.now() + secondsBetween * 1000);
  }
  return runs;
};

test.each<[string, RunPolicy, number, number[]]>([
  ['once', { maxRuns: 1 }, 0, [1]],
  ['at every fourth attempt, twice at most', { maxRuns: 2, requiredAttemptsBetweenRuns: 4 }, 0, [1, 5]],
  ['every two days, three times at most', { maxRuns: 3, timeBetweenRuns: 2 * day }, day, [1, 3, 5]],
  ['always, where no rule has a value', { maxRuns: 0, timeBetweenRuns: 0 }, 0, [1, 2, 3, 4, 5, 6, 7, 8, 9]],
])('runs %s', async (_, policy, secondsBetween, runs) => {
  expect(await runsAmong(9, policy, secondsBetween)).toEqual(runs);
});

test('the wait counts from the start of the last run, however long that took', async () => {
  const runner = LDRunner('hint');
  await runner.runFunc({}, async () => clock.mockReturnValue(start + 50_000));
  clock.mockReturnValue(start + 59_999);
  expect(await runner.willRunFunc({ timeBetweenRuns: 60 })).toBe(false);
  clock.mockReturnValue(start + 60_000);
  expect(await runner.willRunFunc({ timeBetweenRuns: 60 })).toBe(true);
});

test('what may run once runs once, also when two ask at the same moment', async () => {
  const show = jest.fn();
  const [first, second] = [LDRunner('hint'), LDRunner('hint')];
  expect(await Promise.all([first.runOnce(show), second.runOnce(show)])).toEqual([true, false]);
  expect(show).toHaveBeenCalledTimes(1);
});

test('an action that fails may run again', async () => {
  const runner = LDRunner('hint');
  await expect(runner.runOnce(() => Promise.reject(new Error('no screen')))).rejects.toThrow('no screen');
  expect(await runner.hasRanKey()).toBe(false);
  expect(await runner.runOnce(() => undefined)).toBe(true);
});

test('"Don’t show again", pressed in what the action shows, holds', async () => {
  const runner = LDRunner('hint');
  await runner.runFunc({}, () => runner.setKeySuspended(true));
  expect(await runner.isKeySuspended()).toBe(true);
  expect(await runner.runFunc({}, () => undefined)).toBe(false);
  await runner.setKeySuspended(false);
  expect(await runner.willRunFunc({ maxRuns: 2 })).toBe(true);
  expect(await runner.willRunFunc({ maxRuns: 1 })).toBe(false);
});

test('a wait can start without a run, and a reset key is a new one', async () => {
  const runner = LDRunner('hint');
  expect(await runner.getLastSuccessfulRunDate()).toBeUndefined();
  await runner.setLastSuccessfulRunDateToNow();
  expect(await runner.hasRanKey()).toBe(false);
  expect(await runner.willRunFunc({ timeBetweenRuns: 1 })).toBe(false);
  await runner.resetKey();
  expect(await runner.willRunFunc({ timeBetweenRuns: 1 })).toBe(true);
});
