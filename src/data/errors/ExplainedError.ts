import type { LDException } from './LDException';

/** A failure of the app's own that says what happened, and to what. Dialogs and error views show its words. */
export class ExplainedError extends Error {
  override readonly name = 'ExplainedError';

  constructor(readonly explanation: LDException) {
    super(explanation.title);
  }
}

/** Dialogs get a copy of the error as plain data: no `instanceof` knows it. */
export const readExplanation = (error: unknown): LDException | undefined =>
  typeof error === 'object' && error !== null && 'explanation' in error
    ? { ...Object(error.explanation) }
    : undefined;
