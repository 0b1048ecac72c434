import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { login, setUser } from '@/state/slices/auth';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { useGetUserContext } from './useGetUserContext';

test('asks once the user is known, and names a place only when it is complete', async () => {
  const inputs: unknown[] = [];
  const link = new ApolloLink(({ variables }) => {
    inputs.push(variables.input);
    const userContext = { __typename: 'UserContextResponse', userContext: [] };
    return new Observable((observer) => {
      observer.next({ data: { userContext } });
      observer.complete();
    });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache(), devtools: { enabled: false } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </Provider>
  );

  store.dispatch(login({ jwtToken: 'jwt' }));
  store.dispatch(setSearchLocation({ lat: 47, lon: -122, zipcode: '' }));
  const { result } = renderHook(useGetUserContext, { wrapper });
  expect(inputs).toEqual([]);

  const viewportSize = { width: expect.any(Number), height: expect.any(Number) };
  act(() => void store.dispatch(setUser({ id: '7' })));
  await waitFor(() => expect(result.current.data).toEqual([]));
  expect(inputs).toEqual([{ viewportSize }]);

  act(() => void store.dispatch(setSearchLocation({ lat: 47, lon: -122, zipcode: '98101' })));
  await waitFor(() => expect(inputs).toHaveLength(2));
  expect(inputs[1]).toEqual({
    viewportSize,
    searchLocation: { latitude: 47, longitude: -122, zipcode: '98101' },
  });
});
