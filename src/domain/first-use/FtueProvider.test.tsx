import { InMemoryCache } from '@apollo/client';
import { MockedProvider } from '@apollo/client/testing/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { FtueDictionaryDocument, type FtueDictionaryFragment } from '@/graphql/generated/app';
import { login } from '@/state/slices/auth';
import { store } from '@/state/store';
import { FtueProvider, useProviderFtue } from './FtueProvider';

const dictionary = (flags: Partial<FtueDictionaryFragment>) => ({
  ftueDictionary: {
    __typename: 'FeatureSettings' as const,
    isFirstTimePoster: true,
    isFirstTimeUser: null,
    jobsBannersOff: null,
    jobsTakeOversOff: null,
    premiumBannersOff: false,
    premiumTakeOversOff: null,
    promotedTakeOversOff: null,
    ...flags,
  },
});

const answer = (flags: Partial<FtueDictionaryFragment>) => ({
  request: { query: FtueDictionaryDocument },
  result: { data: dictionary(flags) },
});

test('flags follow the cache and the next sign-in; the fallback is for a missing answer only', async () => {
  const cache = new InMemoryCache();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <MockedProvider cache={cache} mocks={[answer({ premiumBannersOff: true })]}>
        <FtueProvider>{children}</FtueProvider>
      </MockedProvider>
    </Provider>
  );
  const { result } = renderHook(useProviderFtue, { wrapper });
  expect(result.current.getValue('jobsBannersOff', true)).toBe(true);
  expect(result.current.getValue('isFirstTimePoster')).toBe(false);

  const write = (flags: Partial<FtueDictionaryFragment>) =>
    act(() => void cache.writeQuery({ query: FtueDictionaryDocument, data: dictionary(flags) }));
  write({});
  await waitFor(() => expect(result.current.getValue('isFirstTimePoster')).toBe(true));
  expect(result.current.getValue('jobsBannersOff', true)).toBe(false);

  write({ isFirstTimePoster: false });
  await waitFor(() => expect(result.current.getValue('isFirstTimePoster')).toBe(false));

  act(() => void store.dispatch(login({ jwtToken: 'jwt' })));
  await waitFor(() => expect(result.current.getValue('premiumBannersOff')).toBe(true));
});
