import type { ApolloLink } from '@apollo/client/link';

const QUIET_AFTER_REFUSAL = 3000;

/**
 * Puts one question at a time to the user: a second would take the place of the first, whose request would wait for
 * ever. Who refuses is left in peace for a moment by what loads by itself, as a screen does each time that it comes
 * back into view; what he sends asks him again.
 */
export function createQuestions() {
  let lastAnswer: Promise<unknown> = Promise.resolve();
  let refusal = { error: undefined as unknown, at: Number.NEGATIVE_INFINITY };

  return <Answer>({ operationType }: ApolloLink.Operation, ask: () => Promise<Answer>): Promise<Answer> => {
    const answer = lastAnswer.then(async () => {
      if (operationType === 'query' && Date.now() - refusal.at < QUIET_AFTER_REFUSAL) throw refusal.error;
      try {
        return await ask();
      } catch (error) {
        refusal = { error, at: Date.now() };
        throw error;
      }
    });
    lastAnswer = answer.catch(() => undefined);
    return answer;
  };
}
