import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider, useApolloClient } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import {
  useGetSimilarListingsAlertIdLazyQuery,
  useGetSimilarListingsAlertIdQuery,
} from './generated/similar-items-alert';

const alert = (listingId: string) => ({
  similarListingAlert: { __typename: 'SimilarListingAlert', id: listingId, alertId: `alert-${listingId}` },
});

let mayAnswer = Promise.resolve();

/** The server keeps its answers back until the returned function is called. */
function holdAnswers() {
  let release = () => {};
  mayAnswer = new Promise((resolve) => {
    release = resolve;
  });
  return release;
}

/** Every listing has an alert but the one called "broken", which fails. */
function createWrapper() {
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        const answer = () => {
          if (variables.listingId === 'broken') return observer.error(new Error('no network'));
          observer.next({ data: alert(variables.listingId) });
          observer.complete();
        };
        mayAnswer.then(() => setTimeout(answer));
      }),
  );
  const client = new ApolloClient({ cache: new InMemoryCache(), link, devtools: { enabled: false } });
  return ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>;
}

const callbacks = () => ({ onCompleted: jest.fn(), onError: jest.fn() });

describe('a query hook', () => {
  const renderAlert = (options: object, initialProps: { listingId: string; skip?: boolean }) =>
    renderHook(
      ({ listingId, skip }: { listingId: string; skip?: boolean }) =>
        useGetSimilarListingsAlertIdQuery({ variables: { listingId }, skip, ...options }),
      { wrapper: createWrapper(), initialProps },
    );

  it('calls back once for each answer, cached ones too, and for errors', async () => {
    const { onCompleted, onError } = callbacks();
    const { rerender } = renderAlert({ onCompleted, onError }, { listingId: 'a' });
    await waitFor(() => expect(onCompleted).toHaveBeenLastCalledWith(alert('a')));
    rerender({ listingId: 'b' });
    await waitFor(() => expect(onCompleted).toHaveBeenLastCalledWith(alert('b')));
    rerender({ listingId: 'a' });
    await waitFor(() => expect(onCompleted).toHaveBeenLastCalledWith(alert('a')));
    rerender({ listingId: 'a' });
    rerender({ listingId: 'a', skip: true });
    rerender({ listingId: 'a' });
    await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(4));
    rerender({ listingId: 'broken' });
    await waitFor(() =>
      expect(onError).toHaveBeenCalledWith(expect.objectContaining({ message: 'no network' })),
    );
    expect(onCompleted).toHaveBeenCalledTimes(4);
    expect(onError).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['answer', 'a', { data: alert('a') }],
    ['error', 'broken', { error: expect.objectContaining({ message: 'no network' }) }],
  ])('keeps its %s to itself while it is skipped', async (_, listingId, before) => {
    const { result, rerender } = renderAlert({}, { listingId });
    await waitFor(() => expect(result.current.loading).toBe(false));
    expect(result.current).toMatchObject(before);
    rerender({ listingId, skip: true });
    expect(result.current).toMatchObject({
      data: undefined,
      error: undefined,
      previousData: undefined,
      loading: false,
    });
  });

  it('goes on loading when the client starts over in the middle of a request', async () => {
    const errors: unknown[] = [];
    const { result } = renderHook(
      () => {
        const answer = useGetSimilarListingsAlertIdQuery({ variables: { listingId: 'a' } });
        if (answer.error) errors.push(answer.error);
        return { ...answer, client: useApolloClient() };
      },
      { wrapper: createWrapper() },
    );
    await act(async () => void result.current.client.resetStore());
    await waitFor(() => expect(result.current.loading).toBe(false));
    expect(result.current.data).toEqual(alert('a'));
    expect(errors).toEqual([]);
  });

  it.each([
    ['leaves a refetch out of loading', {}, false],
    ['shows a refetch as loading when asked to', { notifyOnNetworkStatusChange: true }, true],
  ])('%s', async (_, options, shown) => {
    const { result, rerender } = renderAlert(options, { listingId: 'a' });
    await waitFor(() => expect(result.current.loading).toBe(false));
    const release = holdAnswers();
    let refetch: Promise<unknown> | undefined;
    await act(async () => {
      refetch = result.current.refetch();
    });
    expect(result.current.loading).toBe(shown);
    release();
    await act(() => refetch);
    rerender({ listingId: 'b' });
    expect(result.current.loading).toBe(true);
    await waitFor(() => expect(result.current.data).toEqual(alert('b')));
  });
});

describe('a lazy query hook', () => {
  it('shows each run, calls back, and rejects when it fails', async () => {
    const { onCompleted, onError } = callbacks();
    const { result } = renderHook(() => useGetSimilarListingsAlertIdLazyQuery({ onCompleted, onError }), {
      wrapper: createWrapper(),
    });
    const run = async (listingId: string) => {
      const release = holdAnswers();
      let answer: Promise<unknown> = Promise.resolve();
      await act(async () => {
        answer = result.current[0]({ variables: { listingId } });
      });
      expect(result.current[1].loading).toBe(true);
      release();
      return act(() => answer);
    };
    await expect(run('a')).resolves.toMatchObject({ data: alert('a') });
    expect(onCompleted).toHaveBeenLastCalledWith(alert('a'));
    await expect(run('broken')).rejects.toThrow('no network');
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
    expect(onCompleted).toHaveBeenCalledTimes(1);
  });
});
