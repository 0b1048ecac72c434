import type { Clock } from '../clock';

export interface Letter {
  id: number;
  to: string;
  subject: string;
  text: string;
  /** A code to type, or an address to open. */
  code?: string;
  link?: string;
  /** Milliseconds. */
  sent: number;
}

const KEPT = 200;

/** Mails and text messages that a real backend would send; the development page shows them. */
export class Outbox {
  private letters: Letter[] = [];
  private lastId = 0;

  constructor(private readonly clock: Clock) {}

  send(letter: Omit<Letter, 'id' | 'sent'>) {
    this.lastId += 1;
    this.letters = [{ ...letter, id: this.lastId, sent: this.clock.now() }, ...this.letters].slice(0, KEPT);
  }

  /** Newest first. */
  list(): readonly Letter[] {
    return this.letters;
  }
}
