import { MINUTE_MS } from '@/config/format/durations';
import { randomUUID } from '@/platform/device/random';

type SessionStart = { previous_session_id?: string };

const LONGEST_PAUSE = 30 * MINUTE_MS;

let sessionId: string | undefined;
let lastCall = 0;
let reportStart: ((start: SessionStart) => void) | undefined;
let unreported: SessionStart | undefined;

/** Identifies a stretch of use: every call extends it, and half an hour without one ends it. */
export function getLdSessionId(): string {
  const now = Date.now();
  const isRunning = sessionId !== undefined && now - lastCall <= LONGEST_PAUSE;
  lastCall = now;
  if (sessionId !== undefined && isRunning) return sessionId;

  const start = { previous_session_id: sessionId };
  sessionId = `${randomUUID()}@${now}`;
  if (reportStart) reportStart(start);
  else unreported = start;
  return sessionId;
}

/** The event logger lies above; a session that began before it was loaded is reported now. */
export function onSessionStart(report: (start: SessionStart) => void) {
  reportStart = report;
  if (unreported) report(unreported);
  unreported = undefined;
}
