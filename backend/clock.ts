const UNITS = { days: 86_400_000, hours: 3_600_000, minutes: 60_000, seconds: 1000 };

type Span = Partial<Record<keyof typeof UNITS, number>>;

/** Seeds and answers read the time here, so that the development page and tests can move it forward. */
export class Clock {
  private ahead = 0;

  /** Milliseconds. */
  now() {
    return Date.now() + this.ahead;
  }

  ago(span: Span) {
    return this.now() - toMilliseconds(span);
  }

  fromNow(span: Span) {
    return this.now() + toMilliseconds(span);
  }

  advance(span: Span) {
    this.ahead += toMilliseconds(span);
  }

  reset() {
    this.ahead = 0;
  }
}

function toMilliseconds(span: Span) {
  return (
    (span.days ?? 0) * UNITS.days +
    (span.hours ?? 0) * UNITS.hours +
    (span.minutes ?? 0) * UNITS.minutes +
    (span.seconds ?? 0) * UNITS.seconds
  );
}
