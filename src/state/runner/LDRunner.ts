import { LDStorageController } from '../storage/LDStorageController';

/** When an action may run. A rule that is absent or 0 doesn't apply. */
export interface RunPolicy {
  maxRuns?: number;
  /** The action runs at the first of this many attempts. */
  requiredAttemptsBetweenRuns?: number;
  /** Seconds from the start of one run to the next. */
  timeBetweenRuns?: number;
}

/** Dates are milliseconds since the epoch. */
interface RunRecord {
  runCount?: number;
  attemptedRunCount?: number;
  lastSuccessfulRunDate?: number;
  lastAttemptedRunDate?: number;
  suspended?: boolean;
}

const mayRun = (
  { suspended, runCount = 0, attemptedRunCount = 0, lastSuccessfulRunDate = 0 }: RunRecord,
  { maxRuns, requiredAttemptsBetweenRuns, timeBetweenRuns }: RunPolicy,
  now: number,
): boolean => {
  if (suspended) return false;
  if (maxRuns && runCount >= maxRuns) return false;
  if (requiredAttemptsBetweenRuns && attemptedRunCount % requiredAttemptsBetweenRuns !== 0) return false;
  return !timeBetweenRuns || now - lastSuccessfulRunDate >= timeBetweenRuns * 1000;
};

/** The last run of each key, settled or not. */
const lastRuns = new Map<string, Promise<unknown>>();

/** Runs of one key wait for each other: asked for at the same moment, all would find that none has happened yet. */
function runInTurn<Result>(key: string, run: () => Promise<Result>): Promise<Result> {
  const result = (lastRuns.get(key) ?? Promise.resolve()).then(run, run);
  lastRuns.set(key, result);
  return result;
}

/**
 * Runs what may be shown once or only now and then, and remembers it under a key across restarts. A failing store
 * or action rejects; an action that failed counts as never started.
 */
export const LDRunner = (key: string) => {
  const storage = LDStorageController<RunRecord | null>(key, null);
  const read = async () => (await storage.getItem()) || {};
  const update = async (change: RunRecord) => storage.setItem({ ...(await read()), ...change });

  const run = async (policy: RunPolicy, action: () => unknown): Promise<boolean> => {
    const now = Date.now();
    const runs = mayRun(await read(), policy, now);
    if (runs) await action();
    // Read again, as the action may have suspended its own key ("Don't show again").
    const record = await read();
    await storage.setItem({
      ...record,
      attemptedRunCount: (record.attemptedRunCount ?? 0) + 1,
      lastAttemptedRunDate: now,
      ...(runs && { runCount: (record.runCount ?? 0) + 1, lastSuccessfulRunDate: now }),
    });
    return runs;
  };
  const runFunc = (policy: RunPolicy, action: () => unknown) => runInTurn(key, () => run(policy, action));

  return {
    runFunc,
    runOnce: (action: () => unknown): Promise<boolean> => runFunc({ maxRuns: 1 }, action),
    /** Whether an action would run now. Doesn't count as an attempt. */
    willRunFunc: async (policy: RunPolicy): Promise<boolean> => mayRun(await read(), policy, Date.now()),
    hasRanKey: async (): Promise<boolean> => ((await read()).runCount ?? 0) > 0,
    isKeySuspended: async (): Promise<boolean> => (await read()).suspended ?? false,
    setKeySuspended: (suspended: boolean): Promise<void> => update({ suspended }),
    resetKey: (): Promise<void> => storage.removeItem(),
    /** Starts the wait between runs without counting a run. */
    setLastSuccessfulRunDateToNow: (): Promise<void> => {
      const now = Date.now();
      return update({ lastSuccessfulRunDate: now, lastAttemptedRunDate: now });
    },
    getLastSuccessfulRunDate: async (): Promise<number | undefined> => (await read()).lastSuccessfulRunDate,
  };
};
