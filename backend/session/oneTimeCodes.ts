import { randomInt, randomUUID } from 'node:crypto';
import { refusal } from '../errors';
import { RateLimit } from '../http/rateLimit';
import type { Person } from '../people/person';
import { type World, worldState } from '../world';

export type CodeChannel = 'PHONE' | 'EMAIL';

interface SentCode {
  userId: number;
  purpose: string;
  code: string;
  attempts: number;
  ends: number;
  /** The change that it has allowed: the same once more, as the answer can get lost, and no other. */
  usedFor?: string;
}

const LIFETIME = 10 * 60_000;
const MOST_ATTEMPTS = 5;
const REPEATED_WITHIN = 2 * 60_000;

/** Codes by text message or mail. Each is good for what it was sent for, and only the newest one counts. */
class OneTimeCodes {
  private readonly sent = new Map<string, SentCode>();
  private readonly limit: RateLimit;

  constructor(private readonly world: World) {
    this.limit = new RateLimit(world.clock, 10, 2);
  }

  /** Sends a code, by mail where no phone is confirmed. It is checked later under the reference. */
  send({ id, email, phoneNumber, phoneVerified }: Person, purpose: string, wanted: CodeChannel) {
    const phone = wanted === 'PHONE' && phoneVerified && phoneNumber;
    return phone ? this.sendTo(id, purpose, 'PHONE', phone) : this.sendTo(id, purpose, 'EMAIL', email);
  }

  /** Sends a code to this address or number, even an unconfirmed one: the code is to show whose it is. */
  sendTo(userId: number, purpose: string, channel: CodeChannel, to: string) {
    if (!this.limit.allows(String(userId))) {
      throw refusal({
        code: 'TOO_MANY_CODES',
        title: 'Too many codes',
        message: "We've sent you several codes. Please wait a minute before you ask for another.",
        status: 429,
      });
    }
    for (const [reference, sent] of this.sent) {
      if (sent.userId === userId && sent.purpose === purpose) this.sent.delete(reference);
    }
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    const reference = randomUUID();
    this.sent.set(reference, { userId, purpose, code, attempts: 0, ends: this.world.clock.now() + LIFETIME });
    this.world.outbox.send({
      to,
      subject: channel === 'PHONE' ? 'Text message' : 'Your Lindora code',
      text: `${code} is your Lindora code. Don't share it with anyone.`,
      code,
    });
    return { reference, channel, to };
  }

  check(
    userId: number,
    purpose: string,
    reference: string,
    code: string,
    change = '',
  ): 'right' | 'wrong' | 'expired' {
    const sent = this.sent.get(reference);
    if (sent?.userId !== userId || sent.purpose !== purpose) return 'wrong';
    sent.attempts += 1;
    if (sent.ends <= this.world.clock.now() || sent.attempts > MOST_ATTEMPTS) return 'expired';
    if (sent.code !== code || (sent.usedFor ?? change) !== change) return 'wrong';
    sent.usedFor = change;
    sent.ends = Math.min(sent.ends, this.world.clock.now() + REPEATED_WITHIN);
    return 'right';
  }

  /** Ends in a refusal unless the code is right. */
  demand(userId: number, purpose: string, reference: string, code: string, change?: string) {
    const result = this.check(userId, purpose, reference, code, change);
    if (result === 'expired') throw expiredCode();
    if (result === 'wrong') throw wrongCode();
  }
}

export const oneTimeCodes = worldState((world) => new OneTimeCodes(world), 'oneTimeCodes');

export const expiredCode = () =>
  refusal({
    code: 'EXPIRED_OTP',
    title: 'Code expired',
    message: 'This code has expired. Please ask for a new one.',
  });

export const wrongCode = () =>
  refusal({
    code: 'INVALID_CODE',
    title: 'Unable to verify',
    message: 'The code you entered has expired or does not match.',
  });
