import { ApolloLink } from '@apollo/client/link';

/** Notes when an operation set out, for what is asked on its way. */
export const startTimeLink = new ApolloLink((operation, forward) => {
  operation.setContext({ startedAt: Date.now() });
  return forward(operation);
});

/** The screen below a question loads anew as it comes back into view. Nobody presses a button as soon as that. */
const COMING_BACK = 300;

/**
 * Puts one question at a time to the user: a second would take the place of the first, whose request would wait for
 * ever. Who refuses has refused for all requests that were under way by then.
 */
export function createQuestions() {
  let lastAnswer: Promise<unknown> = Promise.resolve();
  let refusal = { error: undefined as unknown, at: Number.NEGATIVE_INFINITY };

  return <Answer>(operation: ApolloLink.Operation, ask: () => Promise<Answer>): Promise<Answer> => {
    const { startedAt = Date.now() } = operation.getContext();
    const answer = lastAnswer.then(async () => {
      if (startedAt <= refusal.at + COMING_BACK) throw refusal.error;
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
