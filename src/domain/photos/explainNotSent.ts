import { translate } from '@/config/texts/translate';
import { ExplainedError } from '@/data/errors/ExplainedError';
import { notSentMessages as messages } from './photos.messages';

/** Names the photos that couldn't be sent, by their places in the row. */
export function explainNotSent(failed: readonly number[], total: number) {
  const numbers = failed.map((index) => index + 1).join(', ');
  const title =
    total === 1 ? translate(messages.one) : translate(messages.some, { count: failed.length, numbers });
  return new ExplainedError({ title, message: translate(messages.advice) });
}
