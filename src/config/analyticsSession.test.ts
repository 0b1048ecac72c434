const MINUTE = 60_000;

beforeEach(() => {
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  jest.resetModules();
});
afterEach(() => jest.useRealTimers());

const load = () => jest.requireActual<typeof import('./analyticsSession')>('./analyticsSession');

test('lasts while it is used at least every half hour', () => {
  const { getLdSessionId, onSessionStart } = load();
  const first = getLdSessionId();
  expect(first).toMatch(/^[\da-f-]{36}@1700000000000$/);
  const starts: object[] = [];
  onSessionStart((start) => starts.push({ ...start, current: getLdSessionId() }));

  for (let use = 0; use < 12; use++) {
    jest.advanceTimersByTime(30 * MINUTE);
    expect(getLdSessionId()).toBe(first);
  }
  jest.advanceTimersByTime(30 * MINUTE + 1);
  const second = getLdSessionId();
  expect(second).not.toBe(first);
  expect(starts).toEqual([
    { previous_session_id: undefined, current: first },
    { previous_session_id: first, current: second },
  ]);
});
