import type { Clock } from '../clock';

interface Bucket {
  tokens: number;
  filled: number;
}

const MOST_KEYS = 10_000;

/** Allows `burst` calls at once per key, and `perMinute` in the long run. */
export class RateLimit {
  private readonly buckets = new Map<string, Bucket>();

  constructor(
    private readonly clock: Clock,
    private readonly burst: number,
    private readonly perMinute: number,
  ) {}

  /** Takes one call off the key's allowance. */
  allows(key: string): boolean {
    const left = this.left(key);
    if (this.buckets.size >= MOST_KEYS) this.buckets.clear();
    this.buckets.set(key, { tokens: Math.max(0, left - 1), filled: this.clock.now() });
    return left >= 1;
  }

  /** Gives back a call that turns out not to count. */
  giveBack(key: string) {
    const bucket = this.buckets.get(key);
    if (bucket) bucket.tokens += 1;
  }

  private left(key: string) {
    const bucket = this.buckets.get(key);
    if (!bucket) return this.burst;
    const minutes = (this.clock.now() - bucket.filled) / 60_000;
    return Math.min(this.burst, bucket.tokens + minutes * this.perMinute);
  }
}
