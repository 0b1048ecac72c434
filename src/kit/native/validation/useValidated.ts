import { useState } from 'react';
import type { Validator } from './validators';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Holds the message of the first validator that a text fails, or null. */
export function useValidated(validators: readonly Validator[] = [], initialError?: string | null) {
  const [error, setError] = useState(initialError);

  const validate = async (text?: string): Promise<string | null> => {
    let message: string | null = null;
    try {
      for (const validator of validators) await validator(text);
    } catch (failure) {
      message = messageOf(failure);
    }
    setError(message);
    return message;
  };

  return { error, validate };
}
