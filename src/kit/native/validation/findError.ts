import { messageOf } from '@/data/errors/messageOf';
import type { Validator } from './validators';

/** The message of the first validator that a text fails, or null. */
export async function findError(validators: readonly Validator[], text?: string): Promise<string | null> {
  try {
    for (const validator of validators) await validator(text);
  } catch (failure) {
    return messageOf(failure);
  }
  return null;
}
