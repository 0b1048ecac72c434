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

/** Takes what a real backend would send by mail or phone; the development page shows it. */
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
