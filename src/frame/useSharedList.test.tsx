import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { createClient } from '@/data/createClient';
import { answerQuery } from '@/data/testing/answerQuery';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { GetSuggestedContactsDocument } from '@/graphql/generated/chat';
import { ContactType, type SuggestedContactsInput } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { navigationRef } from '@/navigation/navigationRef';
import { createStackNavigator } from './createStackNavigator';
import { useSharedList } from './useSharedList';

jest.useFakeTimers();
const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const Stack = createStackNavigator();
const server = installFakeServer();
const client = createClient({ openScreen: jest.fn(), onForbidden: jest.fn() });
const input: SuggestedContactsInput = { contactType: ContactType.Recent };

/** In pages of two, whose cursor is the last name before them. */
let people = ['Ann', 'Bob', 'Cleo', 'Dan'];
const answerPage = ({ variables }: { variables: { input?: SuggestedContactsInput } }) => {
  const { pageCursor } = variables.input ?? input;
  const start = pageCursor ? people.indexOf(pageCursor) + 1 : 0;
  const names = people.slice(start, start + 2);
  const suggestedContacts = names.map((name) => ({ userProfile: { userId: name.charCodeAt(0), name } }));
  return answerQuery(
    GetSuggestedContactsDocument,
    { suggestedContacts: { suggestedContacts, pageCursor: names.at(-1) } },
    variables,
  );
};

let list: ReturnType<typeof useContacts>;
let choose: (contactType: ContactType) => void;
const useContacts = (input: SuggestedContactsInput) =>
  useSharedList(GetSuggestedContactsDocument, {
    variables: { input },
    nextPage: ({ suggestedContacts }) =>
      suggestedContacts?.pageCursor
        ? { input: { ...input, pageCursor: suggestedContacts.pageCursor } }
        : undefined,
  });
function Contacts() {
  const [contactType, setContactType] = useState(input.contactType);
  choose = setContactType;
  list = useContacts({ contactType });
  return null;
}
const names = () =>
  list.data?.suggestedContacts?.suggestedContacts?.map(({ userProfile }) => userProfile?.name).join(' ');
const settle = () => act(() => jest.advanceTimersByTimeAsync(10_000));

const open = () =>
  render(
    <ApolloProvider client={client}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Contacts" component={Contacts} />
          <Stack.Screen name="Chat">{() => <Text>Chat</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );

test('grows by pages, loads as many whenever it comes into sight, and loses nothing by a failure', async () => {
  server.handlers.GetSuggestedContacts = answerPage;
  open();
  await settle();
  expect(names()).toBe('Ann Bob');
  await act(async () => void list.loadMore());
  await settle();
  expect(names()).toBe('Ann Bob Cleo Dan');

  act(() => navigationRef.navigate('Chat'));
  people = ['Zoe', 'Ann', 'Bob', 'Cleo'];
  await settle();
  act(() => navigationRef.goBack());
  await settle();
  expect(names()).toBe('Zoe Ann Bob Cleo');

  // A page that belongs to the list before it began anew.
  let answer: () => void = () => undefined;
  server.handlers.GetSuggestedContacts = (request) =>
    new Promise((resolve) => {
      answer = () => resolve(answerPage(request));
    });
  await act(async () => void list.loadMore());
  server.handlers.GetSuggestedContacts = answerPage;
  people = ['Xi', 'Yan', 'Zoe', 'Ann', 'Bob'];
  await act(() => list.refetch());
  await act(async () => answer());
  await settle();
  expect(names()).toBe('Xi Yan Zoe Ann Bob');

  // Yan is deleted while an answer that still has them is under way.
  server.handlers.GetSuggestedContacts = (request) => {
    const page = answerPage(request);
    return new Promise((resolve) => {
      answer = () => resolve(page);
    });
  };
  await act(async () => void list.refetch());
  server.handlers.GetSuggestedContacts = answerPage;
  people = people.filter((name) => name !== 'Yan');
  act(() => {
    const query = { query: GetSuggestedContactsDocument, variables: { input } };
    client.cache.updateQuery({ ...query, overwrite: true }, (data) => data && { suggestedContacts: null });
  });
  await act(async () => answer());
  await settle();
  expect(names()).toBe('Xi Zoe Ann Bob');
  people = ['Xi', 'Yan', 'Zoe', 'Ann', 'Bob'];
  await act(() => list.refetch());

  server.handlers.GetSuggestedContacts = () => refusal(404);
  await act(async () => void list.refetch());
  await settle();
  expect(presentError).not.toHaveBeenCalled();
  await act(async () => void list.refresh());
  await settle();
  expect(presentError).toHaveBeenCalledTimes(1);
  expect(names()).toBe('Xi Yan Zoe Ann Bob');
  expect(list.error).toBeUndefined();

  // Pulled down by somebody who stands at the top.
  server.handlers.GetSuggestedContacts = answerPage;
  await act(async () => void list.refresh());
  await settle();
  expect(names()).toBe('Xi Yan');
});

test('what was missing before may be there by now: it is missing once the server has said so again', async () => {
  await client.clearStore();
  const query = { query: GetSuggestedContactsDocument, variables: { input } };
  client.writeQuery({ ...query, data: { suggestedContacts: null } });
  let answer: () => void = () => undefined;
  server.handlers.GetSuggestedContacts = ({ variables }) =>
    new Promise((resolve) => {
      answer = () =>
        resolve(answerQuery(GetSuggestedContactsDocument, { suggestedContacts: null }, variables));
    });
  open();
  await settle();
  expect([list.data, list.error]).toEqual([undefined, undefined]);
  await act(async () => answer());
  await settle();
  expect(list.data).toEqual({ suggestedContacts: null });
});

test('another choice doesn’t wait for the answer to the one before, and hears nothing of its failure', async () => {
  await client.clearStore();
  presentError.mockClear();
  let fail: () => void = () => undefined;
  server.handlers.GetSuggestedContacts = (request: Parameters<typeof answerPage>[0]) =>
    request.variables.input?.contactType === ContactType.Follower
      ? new Promise((resolve) => {
          fail = () => resolve(refusal(404));
        })
      : answerPage(request);
  people = ['Ann', 'Bob'];
  open();
  await settle();
  act(() => choose(ContactType.Follower));
  await settle();
  people = ['Cleo'];
  act(() => choose(ContactType.Following));
  await settle();
  expect(names()).toBe('Cleo');
  await act(async () => fail());
  await settle();
  expect([names(), list.error, presentError.mock.calls]).toEqual(['Cleo', undefined, []]);
});
