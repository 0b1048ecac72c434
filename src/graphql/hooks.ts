import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import { InvariantError } from '@apollo/client/utilities/invariant';
import { useEffect, useEffectEvent } from 'react';

interface Callbacks<TData> {
  /** Called with each answer; for refetches and polls only with `notifyOnNetworkStatusChange`. */
  onCompleted?: (data: TData) => void;
  onError?: (error: Error) => void;
}

interface Answer<TData> {
  data: TData | undefined;
  error?: Error;
  networkStatus: NetworkStatus;
  variables: object;
}

export type QueryOptions<TData, TVariables extends OperationVariables> = Callbacks<TData> &
  useQuery.Options<TData, TVariables>;

export type QueryResult<TData, TVariables extends OperationVariables> = useQuery.Base.Result<
  TData,
  TVariables
> & {
  data: TData | undefined;
};

export type LazyQueryOptions<TData, TVariables extends OperationVariables> = Callbacks<TData> &
  useLazyQuery.Options<TData, TVariables>;

export type LazyQueryResult<TData, TVariables extends OperationVariables> = useLazyQuery.Base.Result<
  TData,
  TVariables
> & {
  called: boolean;
  data: TData | undefined;
  variables: Partial<TVariables>;
};

/** Variables are given with each run. */
export type MutationOptions<TData, TVariables extends OperationVariables> = Omit<
  useMutation.Options<TData, TVariables>,
  'variables'
>;

/** Nothing is missing from it, as refusals reject. */
export type Accepted<TData> = { [Field in keyof TData]: NonNullable<TData[Field]> };

type Mutate<TData, TVariables extends OperationVariables> = (
  ...options: Parameters<useMutation.MutationFunction<TData, TVariables>>
) => Promise<{ data: Accepted<TData> }>;

// The client's own signatures tell whole answers from partial ones, which we never ask for.
const useClientQuery = useQuery as <TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  options: useQuery.Base.Options<TData, TVariables>,
) => QueryResult<TData, TVariables>;

const useClientLazyQuery = useLazyQuery as <TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  options: useLazyQuery.Options<TData, TVariables>,
) => [useLazyQuery.ExecFunction<TData, TVariables>, LazyQueryResult<TData, TVariables>];

/** The client's own hooks tell nobody when the answer to a query arrives. */
function useCallbacks<TData>(
  { data, error, networkStatus, variables }: Answer<TData>,
  { onCompleted, onError }: Callbacks<TData>,
) {
  const settle = useEffectEvent(() => {
    if (networkStatus === NetworkStatus.error && error) onError?.(error);
    if (networkStatus === NetworkStatus.ready && data) onCompleted?.(data);
  });
  const question = onCompleted || onError ? JSON.stringify(variables) : '';
  const hasData = data !== undefined;
  useEffect(() => settle(), [networkStatus, question, hasData]);
}

/**
 * When the user changes, the client gives up what is under way, reports that as a failure of its own, and asks again
 * a moment later.
 */
const hideRestart = <TResult extends { error?: Error; loading: boolean; networkStatus: NetworkStatus }>(
  result: TResult,
): TResult =>
  result.error instanceof InvariantError
    ? { ...result, error: undefined, loading: true, networkStatus: NetworkStatus.loading }
    : result;

/**
 * Runs a query while its component is mounted. Generated hooks call it, and so does whoever has a document
 * without a hook.
 * - While the query is skipped there is neither data nor error: the client still holds those of the last user.
 * - Polls and refetches leave `loading` alone unless `notifyOnNetworkStatusChange` is set.
 */
export function useDocumentQuery<TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  options?: QueryOptions<TData, TVariables>,
): QueryResult<TData, TVariables> {
  const result = useClientQuery(document, { notifyOnNetworkStatusChange: false, ...options });
  const answer = options?.skip
    ? { ...result, data: undefined, error: undefined, previousData: undefined }
    : hideRestart(result);
  useCallbacks(answer, options ?? {});
  return answer;
}

/** Runs a query when told to, and shows each run in `loading`. The promise of a failed run rejects. */
export function useDocumentLazyQuery<TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  options?: LazyQueryOptions<TData, TVariables>,
) {
  const [execute, result] = useClientLazyQuery(document, { notifyOnNetworkStatusChange: true, ...options });
  useCallbacks(result, options ?? {});
  return [execute, result] as const;
}

/**
 * Runs a mutation when told to. Its promise rejects for all that the server didn't do: `refusedAnswerLink` makes an
 * error of `false`, of nothing and of `success: false`, so that neither the cache nor `update` ever sees them.
 */
export function useDocumentMutation<TData, TVariables extends OperationVariables>(
  document: TypedDocumentNode<TData, TVariables>,
  options?: MutationOptions<TData, TVariables>,
) {
  const [mutate, result] = useMutation<TData, TVariables>(document, options);
  return [mutate as Mutate<TData, TVariables>, result] as const;
}
