import { useState } from 'react';
import { findError } from './findError';
import type { Validator } from './validators';

/** Holds the message of the first validator that a text fails, or null. */
export function useValidated(validators: readonly Validator[] = [], initialError?: string | null) {
  const [error, setError] = useState(initialError);

  const validate = async (text?: string): Promise<string | null> => {
    const message = await findError(validators, text);
    setError(message);
    return message;
  };

  return { error, validate };
}
