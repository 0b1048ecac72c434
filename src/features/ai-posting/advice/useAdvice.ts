import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';

/** Longest wait for advice, in milliseconds: without it sellers write the listing themselves. */
const LONGEST_WAIT = 20_000;

const whenAborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(new Error('Nobody waits for this advice any more')));
  });

/**
 * Asks for advice. Each question gives up the one before it; `prepare` belongs to the question. Answers nothing when
 * there is no advice, and when another question has been asked since.
 */
export function useAdvice<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
) {
  const client = useApolloClient();
  const [loading, setLoading] = useState(false);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  async function ask(prepare: () => Variables | Promise<Variables>) {
    running.current?.abort();
    const own = new AbortController();
    running.current = own;
    const request = async () => {
      const { data } = await client.query({
        query,
        variables: await prepare(),
        fetchPolicy: 'network-only',
        // The same question asked again would share the fate of the one that was given up.
        context: { queryDeduplication: false, fetchOptions: { signal: own.signal } },
      });
      return data;
    };
    setLoading(true);
    const timer = setTimeout(() => own.abort(), LONGEST_WAIT);
    const data = await Promise.race([request(), whenAborted(own.signal)]).catch(() => undefined);
    clearTimeout(timer);
    const isLatest = own === running.current;
    if (isLatest) setLoading(false);
    return { data: isLatest ? data : undefined, isLatest };
  }

  return { ask, loading };
}
