import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { forceExperiments } from '@/config/experiments/experimentClient';
import { createClient } from '@/data/createClient';
import { ChatAblyMessageName } from '@/data/realtime/messageNames';
import { realtimeStream } from '@/data/realtime/realtimeStream';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import {
  PushNotificationContext,
  type PushNotificationPermission,
} from '@/domain/permissions/push/PushNotificationContext';
import { createStackNavigator } from '@/frame/createStackNavigator';
import type { GetChatDiscussionQueryVariables } from '@/graphql/generated/chat';
import { GetLinkPreviewsDocument } from '@/graphql/generated/link-previews';
import { DiscussionRequestStatus, type PostFirstMessageInput } from '@/graphql/generated/schema';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef as navigation } from '@/navigation/navigationRef';
import { MessagesRoute } from '@/navigation/routes/messages';
import { setAppState } from '@/platform/device/appStateSource.web';
import { clipboard } from '@/platform/other-apps/clipboard';
import { asyncStore } from '@/platform/storage/asyncStore';
import { login, logout } from '@/state/slices/auth';
import { selectDraftMessages, selectFailedMessages } from '@/state/slices/messages';
import { setFatigueLogicValues } from '@/state/slices/pushNotificationPermissions';
import { store } from '@/state/store';
import { DiscussionScreen } from './DiscussionScreen';
import { BUYER_ID, createConversation, SELLER_ID } from './testing/createConversation';

const mockShow = jest.fn();
jest.mock('@/frame/useActionSheet', () => ({ useActionSheet: () => ({ show: mockShow }) }));

const mockShowSheet = jest.fn();
jest.mock('@/kit/core/sheet/BottomSheetModalProvider', () => ({
  useBottomSheetModal: () => ({ show: mockShowSheet, hide: jest.fn() }),
}));

const mockUpload = jest.fn();
// The photo isn't tried again by itself.
jest.mock('@/domain/photos/connectionReturns', () => ({ connectionReturns: async () => false }));
jest.mock('@/platform/photos/photoPicker', () => ({
  pickPhotos: async () => [{ uri: 'file:///seats.jpg', width: 400, height: 300 }],
}));
jest.mock('@/platform/photos/photoUpload', () => ({
  NativeLDPhotoUpload: { upload: (photo: object) => mockUpload(photo) },
}));

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();

/** Stands in for the host at which sheets are drawn. */
function Sheet() {
  const [sheet, setSheet] = useState<{ content: () => ReactNode }>();
  mockShowSheet.mockImplementation(setSheet);
  return sheet?.content();
}

const Stack = createStackNavigator();
const Elsewhere = () => null;

const push: PushNotificationPermission = {
  pushPermissionStatus: 'denied',
  openPushPermissionDialog: jest.fn(),
  closePushPermissionDialog: jest.fn(),
  requestPushPermission: jest.fn(),
  setPushPermissionStatus: jest.fn(),
};

const server = installFakeServer();
let conversation: ReturnType<typeof createConversation>;

type Posted = { variables: { text?: string; sendId?: string } };

const tokenOf = (userId: number) => `.${btoa(JSON.stringify({ user_id: userId }))}.`;

beforeEach(() => {
  conversation = createConversation();
  server.requests.length = 0;
  Object.assign(server.handlers, {
    GetChatDiscussion: ({ variables }: { variables: GetChatDiscussionQueryVariables }) =>
      conversation.answer(variables.input.before ?? undefined),
    UpdateReadDate: () => ({ data: { updateReadDate: true } }),
    PostFirstMessage: () => refusal(500),
    PostMessage: ({ variables }: Posted) => {
      conversation.say(BUYER_ID, String(variables.text), variables.sendId);
      return { data: { postMessage: true } };
    },
  });
  store.dispatch(login({ jwtToken: tokenOf(BUYER_ID), refreshToken: 'r', djangoToken: 'd' }));
});
afterEach(() => {
  store.dispatch(logout());
  jest.clearAllMocks();
});

async function start(params: object) {
  const client = createClient({ openScreen: jest.fn(), onForbidden: jest.fn() });
  await client.clearStore();
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <ApolloProvider client={client}>
          <PushNotificationContext value={push}>
            <NavigationContainer ref={navigation}>
              <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
                <Stack.Screen name="Discussion" component={DiscussionScreen} initialParams={params} />
                <Stack.Screen name="Elsewhere" component={Elsewhere} />
              </Stack.Navigator>
            </NavigationContainer>
          </PushNotificationContext>
          <Sheet />
        </ApolloProvider>
      </IntlProvider>
    </Provider>,
  );
  return client;
}

async function open(params: object = { discussionId: '7' }) {
  const client = await start(params);
  await waitFor(() => expect(screen.queryByTestId('ChatLoader')).not.toBeOnTheScreen());
  return client;
}

const field = () => screen.getByLabelText('Message...');
const bubbles = (text: string) => screen.queryAllByText(text).length;

const hear = (name: string, threadId: string | number = '7') =>
  act(async () => realtimeStream.publish({ name, data: JSON.stringify({ message_thread_id: threadId }) }));

const pressSend = () =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  });

async function send(text: string) {
  fireEvent.changeText(field(), text);
  await pressSend();
}

test('a message shows at once and once, is delivered, then seen, and the answer is read out', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  await send('Is it still there?');
  await waitFor(() => expect(screen.getByText('Delivered')).toBeOnTheScreen());
  expect(bubbles('Is it still there?')).toBe(1);
  expect(field().props.value).toBe('');

  conversation.read();
  await hear(ChatAblyMessageName.MarkAsRead);
  await waitFor(() => expect(screen.getByText('Seen')).toBeOnTheScreen());

  conversation.say(SELLER_ID, 'It is');
  // Ids come as numbers, too.
  await hear(ChatAblyMessageName.NewMessage, 7);
  await waitFor(() => expect(bubbles('It is')).toBe(1));
  const reported = server.sent('UpdateReadDate').map(({ variables }) => variables.input);
  expect(reported.at(-1)).toMatchObject({ discussionId: '7', userId: String(SELLER_ID) });
});

test('what was read while the server couldn’t be told is reported at the next look', async () => {
  conversation.say(SELLER_ID, 'Hello');
  const { UpdateReadDate } = server.handlers;
  Object.assign(server.handlers, { UpdateReadDate: () => refusal(500) });
  await open();
  await waitFor(() => expect(server.sent('UpdateReadDate')).toHaveLength(1));
  Object.assign(server.handlers, { UpdateReadDate });
  act(() => setAppState('background'));
  await act(async () => setAppState('active'));
  await waitFor(() => expect(server.sent('UpdateReadDate')).toHaveLength(2));
  // Once is enough.
  act(() => setAppState('background'));
  await act(async () => setAppState('active'));
  expect(server.sent('UpdateReadDate')).toHaveLength(2);
});

test('a message that fails stays, and is sent once more when asked for', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  const { PostMessage } = server.handlers;
  delete server.handlers.PostMessage;
  await send('Does it chime?');
  const failed = await screen.findByRole('button', { name: /Couldn't deliver/ });

  Object.assign(server.handlers, { PostMessage });
  fireEvent.press(failed);
  await act(async () => mockShow.mock.lastCall[1](0));
  await waitFor(() => expect(screen.getByText('Delivered')).toBeOnTheScreen());
  expect(bubbles('Does it chime?')).toBe(1);
  expect(server.sent('PostMessage')).toHaveLength(2);
});

test('a text that was said before fails like any other, and outlives a refused second try', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  await send('ok');
  await waitFor(() => expect(screen.getByText('Delivered')).toBeOnTheScreen());
  delete server.handlers.PostMessage;
  await send('ok');
  const failed = await screen.findByRole('button', { name: /Couldn't deliver/ });
  expect(bubbles('ok')).toBe(2);

  server.handlers.PostMessage = () => refusal('429');
  fireEvent.press(failed);
  await act(async () => mockShow.mock.lastCall[1](0));
  await waitFor(() => expect(presentError).toHaveBeenCalledTimes(1));
  expect(screen.getByRole('button', { name: /Couldn't deliver/ })).toBeOnTheScreen();
  const [, second, third] = server.sent('PostMessage').map(({ variables }) => variables.sendId);
  expect(third).toBe(second);
});

test('messages arrive in the order of writing, and none overtakes one that failed', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  const { PostMessage } = server.handlers;
  const answers: ((isDelivered: boolean) => void)[] = [];
  server.handlers.PostMessage = (request) =>
    new Promise((resolve, reject) => {
      answers.push((isDelivered) =>
        isDelivered ? resolve(PostMessage?.(request) ?? {}) : reject(new TypeError('Network request failed')),
      );
    });
  const sent = () => server.sent('PostMessage').map(({ variables }) => variables.text);
  await send('One');
  await send('Two');
  await send('Three');
  expect(sent()).toEqual(['One']);
  await act(async () => answers[0]?.(true));
  await waitFor(() => expect(sent()).toEqual(['One', 'Two']));
  await act(async () => answers[1]?.(false));
  expect(await screen.findAllByRole('button', { name: /Couldn't deliver/ })).toHaveLength(2);
  expect(sent()).toEqual(['One', 'Two']);
});

test.each([
  ['arrives', true],
  ['fails', false],
])('nothing of a message that %s after the log-out reaches the next session', async (_, isDelivered) => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  let answer: () => void = () => {};
  server.handlers.PostMessage = () =>
    new Promise((resolve, reject) => {
      answer = () =>
        isDelivered
          ? resolve({ data: { postMessage: true } })
          : reject(new TypeError('Network request failed'));
    });
  await send('On its way');
  await send('Behind it');
  fireEvent.changeText(field(), 'Half a sen');
  act(() => {
    store.dispatch(logout());
    store.dispatch(login({ jwtToken: tokenOf(SELLER_ID), refreshToken: 's', djangoToken: 'e' }));
  });
  await act(async () => answer());
  screen.unmount();
  expect(server.sent('PostMessage')).toHaveLength(1);
  const { localMessages, failedMessages, draftMessages } = store.getState().messages;
  expect(Object.values({ ...localMessages, ...failedMessages, ...draftMessages }).flat()).toEqual([]);
});

test('a reaction to what the other side wrote shows, and goes when it is chosen again', async () => {
  conversation.say(SELLER_ID, 'It chimes');
  await open();
  server.handlers.SetMessageReaction = ({ variables }) => ({
    data: { setMessageReaction: { __typename: 'Message', id: '1', reaction: variables.reaction } },
  });
  async function react() {
    fireEvent.press(screen.getByRole('button', { name: /^It chimes/ }));
    await act(async () => {
      fireEvent.press(within(screen.getByTestId('ChatMessageReactionMenu')).getByRole('button'));
    });
  }
  await react();
  expect(await screen.findByTestId('ChatMessageReactionPill')).toHaveTextContent('👍');
  await react();
  await waitFor(() => expect(screen.queryByTestId('ChatMessageReactionPill')).toBeNull());
});

test('the last choice of a reaction counts, also when an earlier one is answered after it', async () => {
  conversation.say(SELLER_ID, 'It chimes');
  await open();
  const answers: (() => void)[] = [];
  server.handlers.SetMessageReaction = ({ variables }) =>
    new Promise((resolve) => {
      const message = { __typename: 'Message', id: '1', reaction: variables.reaction };
      answers.push(() => resolve({ data: { setMessageReaction: message } }));
    });
  function press() {
    fireEvent.press(screen.getByRole('button', { name: /^It chimes/ }));
    fireEvent.press(within(screen.getByTestId('ChatMessageReactionMenu')).getByRole('button'));
  }
  press();
  expect(await screen.findByTestId('ChatMessageReactionPill')).toHaveTextContent('👍');
  press();
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => answers[1]?.());
  await act(async () => answers[0]?.());
  expect(screen.queryByTestId('ChatMessageReactionPill')).toBeNull();
});

test('a change of a reaction that is refused leaves what was answered before', async () => {
  conversation.say(SELLER_ID, 'It chimes');
  await open();
  const answer = server.hold('SetMessageReaction');
  for (const pills of [1, 0]) {
    fireEvent.press(screen.getByRole('button', { name: /^It chimes/ }));
    fireEvent.press(within(screen.getByTestId('ChatMessageReactionMenu')).getByRole('button'));
    await waitFor(() => expect(screen.queryAllByTestId('ChatMessageReactionPill')).toHaveLength(pills));
  }
  await act(async () =>
    answer({ data: { setMessageReaction: { __typename: 'Message', id: '1', reaction: '👍' } } }),
  );
  answer(refusal(500));
  expect(await screen.findByTestId('ChatMessageReactionPill')).toHaveTextContent('👍');
});

test('a reaction to the next message goes out while that to the first is on its way', async () => {
  conversation.say(SELLER_ID, 'It chimes');
  conversation.say(SELLER_ID, 'At night too');
  await open();
  server.handlers.SetMessageReaction = () => new Promise(() => {});
  for (const name of [/^It chimes/, /^At night too/]) {
    fireEvent.press(screen.getByRole('button', { name }));
    await act(async () => {
      fireEvent.press(within(screen.getByTestId('ChatMessageReactionMenu')).getByRole('button'));
    });
  }
  expect(await screen.findAllByTestId('ChatMessageReactionPill')).toHaveLength(2);
  expect(server.sent('SetMessageReaction')).toHaveLength(2);
});

test('a photo shows at once, and one whose answer got lost is the same photo when it is sent again', async () => {
  conversation.say(SELLER_ID, 'How do the seats look?');
  await open();
  let places = 0;
  server.handlers.GeneratePhotoUuids = () => {
    places += 1;
    const slot = { __typename: 'PhotoUploadSlot', uuid: `photo-${places}`, location: `/slot/${places}` };
    return { data: { generateS3PhotoUuids: [slot] } };
  };
  let upload: (isTaken: boolean) => void = () => {};
  mockUpload.mockImplementationOnce(
    () =>
      new Promise<void>((resolve, reject) => {
        upload = (isTaken) => (isTaken ? resolve() : reject(new Error('The photo was refused with 500')));
      }),
  );
  const tryAgain = async () => {
    fireEvent.press(await screen.findByRole('button', { name: /Couldn't deliver/ }));
    await act(async () => mockShow.mock.lastCall[1](0));
  };
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Send a photo' }));
  });
  expect(await screen.findByRole('img', { name: 'Photo' })).toBeOnTheScreen();
  expect(screen.getByText('Sending...')).toBeOnTheScreen();
  // A text waits for the photo before it, but not for one that fails.
  await send('Like this');
  expect(server.sent('PostMessage')).toHaveLength(0);
  await act(async () => upload(false));
  await waitFor(() => expect(server.sent('PostMessage')).toHaveLength(1));

  const { PostMessage } = server.handlers;
  delete server.handlers.PostMessage;
  await tryAgain();
  Object.assign(server.handlers, { PostMessage });
  await tryAgain();
  await waitFor(() => expect(screen.queryByRole('button', { name: /Couldn't deliver/ })).toBeNull());
  expect(mockUpload).toHaveBeenLastCalledWith({ s3PreSignedUrl: '/slot/3', filePath: 'file:///seats.jpg' });
  const [, lost, repeated] = server.sent('PostMessage').map(({ variables }) => variables);
  expect(lost).toEqual({ discussionId: '7', text: '', photoUuids: ['photo-2'], sendId: expect.any(String) });
  expect(repeated).toEqual({ ...lost, photoUuids: ['photo-3'] });
});

test.each([
  ['follows the photos that it is about', 15_000, ['', '', 'The left one']],
  ['overtakes photos that take too long', 25_000, ['The left one', '', '']],
])('a text %s', async (_, time, texts) => {
  conversation.say(SELLER_ID, 'Which seat is torn?');
  await open();
  const slot = { __typename: 'PhotoUploadSlot', uuid: 'photo-1', location: '/slot/1' };
  server.handlers.GeneratePhotoUuids = () => ({ data: { generateS3PhotoUuids: [slot] } });
  jest.useFakeTimers();
  for (const _photo of [1, 2]) {
    mockUpload.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, time)));
    await act(async () => {
      fireEvent.press(screen.getByRole('button', { name: 'Send a photo' }));
    });
  }
  await send('The left one');
  await act(() => jest.advanceTimersByTimeAsync(time + 1000));
  jest.useRealTimers();
  expect(server.sent('PostMessage').map(({ variables }) => variables.text)).toEqual(texts);
});

test('a text that the server refuses for good says why, and can be taken elsewhere', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  server.handlers.PostMessage = () => refusal('INTERNAL_SERVER_ERROR');
  await send('A server that fails says nothing');
  expect(await screen.findByRole('button', { name: /Couldn't deliver/ })).toBeOnTheScreen();
  expect(presentError).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: /Couldn't deliver/ }));
  await act(async () => mockShow.mock.lastCall[1](2));

  const message = 'A message has between one and 5000 characters.';
  server.handlers.PostMessage = () => refusal('MESSAGE_LENGTH', message);
  await send('A very long text');
  await waitFor(() => expect(presentError).toHaveBeenCalledTimes(1));
  expect(presentError.mock.lastCall?.[0].error).toMatchObject({ errors: [{ message }] });
  fireEvent.press(await screen.findByRole('button', { name: /Couldn't deliver/ }));
  const [{ options }, choose] = mockShow.mock.lastCall;
  expect(options).toEqual(['Try again', 'Copy text', 'Remove', 'Cancel']);
  const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue();
  choose(1);
  expect(setText).toHaveBeenCalledWith('A very long text');
  await act(async () => choose(2));
  expect(bubbles('A very long text')).toBe(0);
});

test('a message that the server took before the connection broke is not shown as failed', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  server.handlers.PostMessage = ({ variables }: Posted) => {
    conversation.say(BUYER_ID, 'Still there?', variables.sendId);
    throw new TypeError('Network request failed');
  };
  await send('Still there?');
  await waitFor(() => expect(screen.getByText('Delivered')).toBeOnTheScreen());
  expect(bubbles('Still there?')).toBe(1);
  await waitFor(() => expect(Object.values(selectFailedMessages(store.getState())).flat()).toEqual([]));
});

test('a refused text is in the field again, before what was typed since, and kept as draft', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  let refuse: (answer: object) => void = () => {};
  server.handlers.PostMessage = () => new Promise<object>((resolve) => (refuse = resolve));
  await send('One more thing');
  fireEvent.changeText(field(), 'and another');
  await act(async () => refuse(refusal('429')));
  await waitFor(() => expect(field().props.value).toBe('One more thing\nand another'));
  expect(bubbles('One more thing')).toBe(0);
  expect(presentError).toHaveBeenCalledTimes(1);
  screen.unmount();
  expect(Object.values(selectDraftMessages(store.getState()))).toEqual(['One more thing\nand another']);
});

test('a link that is being typed shows where it leads, until it is sent', async () => {
  forceExperiments({ loop_chat_unfurler: { enabled: true, chat_draft_delay: 10 } });
  conversation.say(SELLER_ID, 'Which one?');
  await open();
  server.answer(GetLinkPreviewsDocument, ({ text }) => ({
    linkPreviews: [{ title: '$85', description: 'Mantel clock', originUrl: text }],
  }));
  const link = 'https://lindora.test/item/detail/mantel-clock-1001';
  fireEvent.changeText(field(), `This one: ${link}`);
  expect(await screen.findByText('Mantel clock')).toBeOnTheScreen();
  expect(server.sent('GetLinkPreviews').map(({ variables }) => variables)).toEqual([{ text: link }]);
  await pressSend();
  await waitFor(() => expect(screen.queryByTestId('DiscussionFooter.LinkPreview')).toBeNull());
  screen.unmount();
  forceExperiments({});
});

test('older messages come as the reader nears the first, until there are none', async () => {
  for (let index = 1; index <= 45; index += 1) conversation.say(SELLER_ID, `Message ${index}`);
  await open();
  const before = () =>
    server
      .sent('GetChatDiscussion')
      .map(({ variables }) => (variables as GetChatDiscussionQueryVariables).input.before);
  for (const asked of [
    [undefined, '26'],
    [undefined, '26', '6'],
    [undefined, '26', '6'],
  ]) {
    await act(async () => {
      fireEvent(screen.getByTestId('DiscussionList'), 'endReached');
    });
    await waitFor(() => expect(before()).toEqual(asked));
  }
});

test('older messages that get lost are offered again, and asked for by nobody else', async () => {
  for (let index = 1; index <= 25; index += 1) conversation.say(SELLER_ID, `Message ${index}`);
  await open();
  const { GetChatDiscussion } = server.handlers;
  server.handlers.GetChatDiscussion = () => refusal(500);
  const goUp = () => act(async () => void fireEvent(screen.getByTestId('DiscussionList'), 'endReached'));
  await goUp();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  await goUp();
  expect(server.sent('GetChatDiscussion')).toHaveLength(2);
  Object.assign(server.handlers, { GetChatDiscussion });
  fireEvent.press(retry);
  await waitFor(() => expect(server.sent('GetChatDiscussion')).toHaveLength(3));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Retry' })).not.toBeOnTheScreen());
});

test('a gap in the cache is filled while the conversation stays', async () => {
  conversation.say(SELLER_ID, 'Hello');
  const { cache } = await open();
  act(() => {
    cache.evict({ id: 'Listing:{"listingId":"mantel-clock-1001"}', fieldName: 'photos' });
  });
  expect(bubbles('Hello')).toBe(1);
  await waitFor(() => expect(server.sent('GetChatDiscussion')).toHaveLength(2));
});

test('the first message begins the conversation, and its text outlives a failure', async () => {
  await open({ listingId: 'mantel-clock-1001' });
  fireEvent.press(screen.getByRole('button', { name: 'Is this still available?' }));
  await pressSend();
  await waitFor(() => expect(presentError).toHaveBeenCalledTimes(1));
  expect(screen.getByLabelText('New message').props.value).toBe('Is this still available?');

  // The answer is there, but the conversation can't be loaded.
  const { GetChatDiscussion } = server.handlers;
  server.handlers.GetChatDiscussion = () => refusal(500);
  server.handlers.PostFirstMessage = () => {
    conversation.say(BUYER_ID, 'Is this still available?');
    return { data: { postFirstMessage: { __typename: 'PostFirstMessageResponse', discussionId: '7' } } };
  };
  await pressSend();
  await waitFor(() => expect(screen.getByText('Delivered')).toBeOnTheScreen());
  expect(bubbles('Is this still available?')).toBe(1);
  expect(Object.values(selectDraftMessages(store.getState()))).toEqual([]);
  Object.assign(server.handlers, { GetChatDiscussion });
  conversation.say(SELLER_ID, 'It is');
  await hear(ChatAblyMessageName.NewMessage);
  await waitFor(() => expect(bubbles('It is')).toBe(1));
  expect(bubbles('Is this still available?')).toBe(1);
  expect(server.sent('PostFirstMessage').at(-1)?.variables.input).toEqual({
    sendId: expect.any(String),
    listingId: 'mantel-clock-1001',
    otherUserIds: [String(SELLER_ID)],
    text: 'Is this still available?',
    suggestedMessageUuid: 's1',
  });
});

test.each([
  ['asks for notifications', false],
  ['asks nothing of somebody who has gone on meanwhile', true],
])('a first message %s', async (_, isGone) => {
  // Whoever was asked in an earlier test can be asked again.
  await asyncStore.clear();
  store.dispatch(setFatigueLogicValues({ seenLimit: 9, smallCooldown: 0, bigCooldown: 0 }));
  await open({ listingId: 'mantel-clock-1001' });
  let answer: () => void = () => {};
  server.handlers.PostFirstMessage = () =>
    new Promise((resolve) => {
      answer = () => {
        conversation.say(BUYER_ID, 'Is it loud?');
        resolve({
          data: { postFirstMessage: { __typename: 'PostFirstMessageResponse', discussionId: '7' } },
        });
      };
    });
  fireEvent.changeText(screen.getByLabelText('New message'), 'Is it loud?');
  await pressSend();
  if (isGone) await act(async () => navigation.dispatch(StackActions.push('Elsewhere')));
  await act(async () => answer());
  await waitFor(() => expect(server.sent('GetChatDiscussion').length).toBeGreaterThan(1));
  if (isGone) await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await waitFor(() => expect(push.openPushPermissionDialog).toHaveBeenCalledTimes(isGone ? 0 : 1));
});

test('a first message that is answered after the log-out stays out of the next session', async () => {
  const { cache } = await open({ listingId: 'mantel-clock-1001' });
  let answer: () => void = () => {};
  server.handlers.PostFirstMessage = () =>
    new Promise((resolve) => {
      answer = () =>
        resolve({
          data: { postFirstMessage: { __typename: 'PostFirstMessageResponse', discussionId: '7' } },
        });
    });
  fireEvent.changeText(screen.getByLabelText('New message'), 'Is it loud?');
  await pressSend();
  act(() => {
    store.dispatch(logout());
    store.dispatch(login({ jwtToken: tokenOf(102), refreshToken: 's', djangoToken: 'e' }));
  });
  await act(async () => answer());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(JSON.stringify(cache.extract())).not.toContain('Is it loud?');
});

test('a first message whose answer got lost is not offered once more', async () => {
  await open({ listingId: 'mantel-clock-1001' });
  server.handlers.PostFirstMessage = ({ variables }) => {
    const { text, sendId } = variables.input as PostFirstMessageInput;
    conversation.say(BUYER_ID, String(text), sendId);
    throw new TypeError('Network request failed');
  };
  fireEvent.changeText(screen.getByLabelText('New message'), 'Is it loud?');
  await pressSend();
  await waitFor(() => expect(presentError).toHaveBeenCalledTimes(1));
  // As the dialog goes, the conversation is loaded again.
  await act(async () => navigation.dispatch(StackActions.push('Elsewhere')));
  await act(async () => navigation.goBack());
  await waitFor(() => expect(screen.getByText('Delivered')).toBeOnTheScreen());
  expect(field().props.value).toBe('');
  expect(Object.values(selectDraftMessages(store.getState()))).toEqual([]);
});

test('an edited first message is another one, as the server may have the first try', async () => {
  delete server.handlers.PostFirstMessage;
  await open({ listingId: 'mantel-clock-1001' });
  const write = async (text: string) => {
    fireEvent.changeText(screen.getByLabelText('New message'), text);
    await pressSend();
  };
  await write('Is it loud?');
  await write('Is it loud?');
  await write('Is it loud at night?');
  await waitFor(() => expect(server.sent('PostFirstMessage')).toHaveLength(3));
  const inputs = server.sent('PostFirstMessage').map(({ variables }) => variables.input);
  const [first, second, third] = inputs.map((input) => Object(input).sendId);
  expect(second).toBe(first);
  expect(third).not.toBe(first);
});

test('the field gives way to a request that waits for an answer', async () => {
  conversation.say(SELLER_ID, 'Hello');
  conversation.ask(BUYER_ID);
  await open();
  expect(screen.queryByLabelText('Message...')).toBeNull();
  conversation.ask(SELLER_ID);
  server.handlers.UpdateP2PApprovalStatus = () => ({
    data: { updateP2PRequestStatus: { __typename: 'SuccessResponse', success: true } },
  });
  fireEvent.press(screen.getByRole('button', { name: 'Accept' }));
  expect(await screen.findByLabelText('Message...')).toBeOnTheScreen();
  expect(server.sent('UpdateP2PApprovalStatus')[0]?.variables.input).toEqual({
    userList: [String(SELLER_ID), String(BUYER_ID)],
    accept: true,
  });
});

test('an accepted request can be answered, also when the conversation doesn’t load again', async () => {
  conversation.say(SELLER_ID, 'Hello');
  conversation.ask(BUYER_ID);
  await open();
  server.handlers.UpdateP2PApprovalStatus = () => ({
    data: { updateP2PRequestStatus: { __typename: 'SuccessResponse', success: true } },
  });
  server.handlers.GetChatDiscussion = () => refusal(500);
  fireEvent.press(screen.getByRole('button', { name: 'Accept' }));
  expect(await screen.findByLabelText('Message...')).toBeOnTheScreen();
});

test.each([
  ['the listing has been removed', () => conversation.removeListing()],
  ['a request was declined', () => conversation.ask(SELLER_ID, DiscussionRequestStatus.Declined)],
])('the field gives way to the reason where %s', async (_, close) => {
  conversation.say(SELLER_ID, 'Hello');
  close();
  await open();
  expect(screen.getByText('You can no longer write in this conversation.')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Message...')).toBeNull();
});

test('a conversation with a closed account can’t be begun, and says so', async () => {
  server.handlers.GetChatDiscussion = () => {
    const { chatDiscussion } = conversation.answer().data;
    const otherUserProfile = { ...chatDiscussion.otherUserProfile, notActive: true };
    return { data: { chatDiscussion: { ...chatDiscussion, listing: null, seller: null, otherUserProfile } } };
  };
  await open({ otherUserId: String(SELLER_ID) });
  expect(screen.getByText('You can no longer write in this conversation.')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Message...')).toBeNull();
});

test.each([
  [403, 'This conversation is no longer available', 'Find more items'],
  [500, 'Sorry, something went wrong', 'Retry'],
])('a conversation refused with %d says so and leads on', async (code, title, button) => {
  server.handlers.GetChatDiscussion = () => refusal(code);
  await open();
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: button })).toBeOnTheScreen();
  expect(screen.queryByLabelText('Message...')).toBeNull();
});

test('a conversation on the screen outlives a failed reload, and goes once it may not be seen any more', async () => {
  conversation.say(SELLER_ID, 'Hello');
  await open();
  server.handlers.GetChatDiscussion = () => refusal(500);
  await hear(ChatAblyMessageName.NewMessage);
  await waitFor(() => expect(server.sent('GetChatDiscussion')).toHaveLength(2));
  expect(bubbles('Hello')).toBe(1);
  server.handlers.GetChatDiscussion = () => refusal(403);
  await hear(ChatAblyMessageName.NewMessage);
  expect(await screen.findByText('This conversation is no longer available')).toBeOnTheScreen();
  expect(bubbles('Hello')).toBe(0);
});

test('sellers who ask about their own item are led back', async () => {
  store.dispatch(login({ jwtToken: tokenOf(SELLER_ID), refreshToken: 's', djangoToken: 'e' }));
  const goBack = jest.spyOn(LDNavigation, 'goBack').mockImplementation(jest.fn());
  jest.spyOn(LDNavigation, 'performWhenAvailable').mockImplementation((move) => move());
  await start({ listingId: 'mantel-clock-1001' });
  await waitFor(() => expect(goBack).toHaveBeenCalledTimes(1));
  expect(screen.queryByLabelText('New message')).toBeNull();
});

test('a place to meet is suggested for this buyer and item', async () => {
  const navigate = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
  conversation.say(SELLER_ID, 'Where shall we meet?');
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'Suggest a place to meet' }));
  expect(navigate).toHaveBeenCalledWith(
    MessagesRoute.SuggestMeetup,
    expect.objectContaining({ itemId: '1001', buyerId: String(BUYER_ID) }),
  );
});
