import sharp from 'sharp';
import {
  GetChatDiscussionDocument,
  type GetChatDiscussionQueryVariables,
  PostFirstMessageDocument,
  PostMessageDocument,
  SetMessageReactionDocument,
  UpdateP2PApprovalStatusDocument,
  UpdateReadDateDocument,
} from '@/graphql/generated/chat';
import { GeneratePhotoUuidsDocument } from '@/graphql/generated/photos';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { sellerAnswers } from './sellerAnswers';

const backend = new TestBackend();
const publish = jest.spyOn(backend.realtime, 'publish');
beforeEach(() => {
  backend.reset();
  publish.mockClear();
});

const idOf = (account: string) => backend.world.people.named(account).id;
const listingId = (title: string) =>
  listings(backend.world)
    .all()
    .find((listing) => listing.title === title)?.listingId ?? '';

const SKATEBOARD = 'Skateboard, 8.25 inch deck';
const SKILLET = 'Cast iron skillet, 12 inch';

async function open(as: string, input: GetChatDiscussionQueryVariables['input']) {
  const { data, errors } = await backend.ask(GetChatDiscussionDocument, { input }, { as });
  return { ...data?.chatDiscussion, code: errors?.[0]?.extensions?.code };
}

async function writeFirst(as: string, title: string, text: string) {
  const input = { listingId: listingId(title), text };
  const { data } = await backend.ask(PostFirstMessageDocument, { input }, { as });
  return data?.postFirstMessage?.discussionId ?? '';
}

async function write(as: string, discussionId: string, text: string, sendId?: string) {
  const { data, errors } = await backend.ask(PostMessageDocument, { discussionId, text, sendId }, { as });
  return errors?.[0]?.extensions?.code ?? data?.postMessage;
}

const textsOf = ({ discussion }: Awaited<ReturnType<typeof open>>) =>
  (discussion?.messages ?? []).map(({ text }) => text);

it('begins a conversation once per buyer and listing, also when an answer got lost', async () => {
  const input = { listingId: listingId(SKATEBOARD) };
  const before = await open('buyer', input);
  expect(before).toMatchObject({ discussion: null, otherUserProfile: { name: 'Kyle Bishop' } });
  expect(before.suggestedMessages?.length).toBeGreaterThan(0);

  const id = await writeFirst('buyer', SKATEBOARD, 'Hi, is it still there?');
  expect(await writeFirst('buyer', SKATEBOARD, 'Hi, is it still there?')).toBe(id);
  expect(await writeFirst('buyer', SKATEBOARD, 'I could come today.')).toBe(id);
  expect(await writeFirst('buyer2', SKATEBOARD, 'Hello')).not.toBe(id);
  const { discussion } = await open('buyer', input);
  expect(discussion?.id).toBe(id);
  expect(textsOf({ discussion, code: undefined })).toEqual(['I could come today.', 'Hi, is it still there?']);
});

it('tells messages apart by their own ids', async () => {
  const id = await writeFirst('buyer', SKATEBOARD, 'Hi');
  for (const sendId of ['a', 'b', 'a']) await write('buyer', id, 'ok', sendId);
  const { discussion } = await open('buyer', { discussionId: id });
  expect(discussion?.messages?.map(({ sendId }) => sendId)).toEqual(['b', 'a', null]);
});

it('lets only the two members read and write', async () => {
  expect(await open('buyer2', { discussionId: '1' })).toEqual({ code: 403 });
  expect(await write('buyer2', '1', 'Let me in')).toBe(403);
  expect(
    (await backend.ask(GetChatDiscussionDocument, { input: { discussionId: '1' } })).errors,
  ).toMatchObject([{ extensions: { code: 'UNAUTHENTICATED' } }]);
  expect(await open('seller', { discussionId: '1' })).toMatchObject({
    otherUserProfile: { name: 'Maya Torres' },
  });
});

it('leaves nothing behind when a first message is refused', async () => {
  backend.world.people.named('kyle.bishop').state = 'deactivated';
  expect(await writeFirst('buyer', SKATEBOARD, 'Hello?')).toBe('');
  expect((await open('buyer', { listingId: listingId(SKATEBOARD) })).discussion).toBeNull();
});

it('never mixes up the buyers of a listing', async () => {
  const about = { listingId: listingId(SKILLET) };
  const withMember = await open('seller', { ...about, otherUserIds: [String(idOf('member'))] });
  expect(withMember.discussion?.buyerId).toBe(idOf('member'));
  const input = { ...about, text: 'To whom does this go?' };
  const { errors } = await backend.ask(PostFirstMessageDocument, { input }, { as: 'seller' });
  expect(errors).toMatchObject([{ extensions: { code: 403 } }]);
});

it('answers older messages page by page, the newest first', async () => {
  const ids: string[] = [];
  let before: string | undefined;
  do {
    const { discussion } = await open('buyer', { discussionId: '1', before });
    const page = (discussion?.messages ?? []).map(({ id }) => id);
    expect(page.length).toBeLessThanOrEqual(20);
    ids.push(...page);
    before = page.at(-1);
  } while (before);
  expect(ids).toHaveLength(45);
  expect(new Set(ids).size).toBe(45);
});

it('tells both sides of a message, and the writer when it was read', async () => {
  const id = await writeFirst('buyer', SKILLET, 'Does it fit on a small stove?');
  const thread = { message_thread_id: id };
  // The writer may have the app open a second time.
  expect(publish.mock.calls).toEqual([
    [idOf('buyer'), 'new_chat_message', thread],
    [idOf('seller'), 'new_chat_message', thread],
  ]);
  publish.mockClear();

  const { discussion } = await open('seller', { discussionId: id });
  const lastPostDate = discussion?.lastPostDate ?? '';
  const input = { discussionId: id, userId: String(idOf('buyer')), lastPostDate };
  await backend.ask(UpdateReadDateDocument, { input }, { as: 'seller' });
  expect(publish.mock.calls).toContainEqual([idOf('buyer'), 'update_chat_message_read', thread]);
  expect(publish.mock.calls).not.toContainEqual([idOf('seller'), 'update_chat_message_read', thread]);
  const { discussion: seen } = await open('buyer', { discussionId: id });
  expect(seen?.readStatus).toContainEqual({ userId: idOf('seller'), lastReadDate: lastPostDate });
});

it('holds a message request until its recipient has answered', async () => {
  const stranger = String(idOf('stranger'));
  const { discussion } = await open('buyer', { otherUserIds: [stranger] });
  const id = discussion?.id ?? '';
  expect(discussion?.request).toEqual({ status: 'PENDING', recipientId: idOf('buyer') });
  expect(await write('buyer', id, 'Who are you?')).toBe('MESSAGE_REQUEST_PENDING');
  expect(await write('stranger', id, 'It was the blue one.')).toBe(true);

  const answer = (as: string, accept: boolean) => {
    const userList = [stranger, String(idOf('buyer'))];
    return backend.ask(UpdateP2PApprovalStatusDocument, { input: { userList, accept } }, { as });
  };
  expect((await answer('stranger', true)).errors).toMatchObject([{ extensions: { code: 403 } }]);
  await answer('buyer', true);
  expect(await write('buyer', id, 'Oh, now I remember!')).toBe(true);
  await answer('buyer', false);
  expect(await write('stranger', id, 'Hello?')).toBe(403);
});

it('takes reactions from the recipient only, and takes them back', async () => {
  const reactTo = async (as: string, messageId: string, reaction: string | null) =>
    backend.ask(SetMessageReactionDocument, { messageId, reaction }, { as });
  expect((await reactTo('buyer', '1-45', '👍')).data?.setMessageReaction?.reaction).toBe('👍');
  expect((await reactTo('buyer', '1-45', null)).data?.setMessageReaction?.reaction).toBeNull();
  expect((await reactTo('seller', '1-45', '👍')).errors).toMatchObject([{ extensions: { code: 403 } }]);
  expect((await reactTo('buyer', '1-45', 'rude')).errors).toMatchObject([{ extensions: { code: 403 } }]);
});

it('lets a seller answer by itself when a developer wants that', async () => {
  jest.useFakeTimers();
  backend.world.choose(sellerAnswers, 'on');
  const id = await writeFirst('buyer', SKATEBOARD, 'Hi!');
  jest.advanceTimersByTime(2000);
  jest.useRealTimers();
  expect(textsOf(await open('buyer', { discussionId: id }))).toHaveLength(2);
});

it('shows a photo whole to the other side, and takes nobody else’s', async () => {
  const { data } = await backend.ask(GeneratePhotoUuidsDocument, { numberOfPhotos: 1 }, { as: 'buyer' });
  const { uuid = '', location = '' } = data?.generateS3PhotoUuids?.[0] ?? {};
  const tall = sharp({ create: { width: 200, height: 400, channels: 3, background: '#386' } });
  await backend.send('PUT', location, new Uint8Array(await tall.jpeg().toBuffer()));

  const variables = { discussionId: '1', photoUuids: [uuid] };
  const stolen = await backend.ask(PostMessageDocument, variables, { as: 'seller' });
  expect(stolen.data?.postMessage).toBeFalsy();
  await backend.ask(PostMessageDocument, variables, { as: 'buyer' });
  const { discussion } = await open('seller', { discussionId: '1' });
  expect(discussion?.messages?.[0]?.metadata?.photos?.[0]).toMatchObject({
    small: { width: 160, height: 320 },
    large: { width: 200, height: 400 },
  });
});
