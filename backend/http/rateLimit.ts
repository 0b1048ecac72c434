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

  allows(key: string): boolean {
    const now = this.clock.now();
    const bucket = this.buckets.get(key) ?? { tokens: this.burst, filled: now };
    const tokens = Math.min(this.burst, bucket.tokens + ((now - bucket.filled) / 60_000) * this.perMinute);
    if (this.buckets.size >= MOST_KEYS) this.buckets.clear();
    this.buckets.set(key, { tokens: Math.max(0, tokens - 1), filled: now });
    return tokens >= 1;
  }
}
