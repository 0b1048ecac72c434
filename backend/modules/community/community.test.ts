import {
  type CommunityPostFragment,
  CreateCommunityPostDocument,
  GetCommunityFeedDocument,
  GetCommunityPostDocument,
  GetCommunitySearchFeedDocument,
  GetMyAnswersNeededDocument,
  GetMyCommunityPostsDocument,
  GetMySavedCommunityPostsDocument,
  RemoveCommunityPostDocument,
  ReplyToCommunityPostDocument,
  ReportCommunityUserDocument,
  SaveCommunityPostDocument,
  VoteOnCommunityPostDocument,
} from '@/graphql/generated/community';
import { GetLinkPreviewsDocument } from '@/graphql/generated/link-previews';
import { TestBackend } from '../../testing/testBackend';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';
import { blocks } from '../relations/relations';

const backend = new TestBackend();
beforeEach(() => backend.reset());

type Feed = typeof GetCommunityFeedDocument;

async function readAll(document: Feed, as?: string, q?: string) {
  const found: CommunityPostFragment[] = [];
  let pageCursor: string | null | undefined;
  do {
    const searchParams = q ? [{ key: 'q', value: q }] : [];
    const { data } = await backend.ask(document, { input: { pageCursor, searchParams } }, { as });
    const tiles = data?.modularFeed?.looseTiles ?? [];
    found.push(...tiles.flatMap((tile) => ('post' in tile && tile.post ? [tile.post] : [])));
    pageCursor = data?.modularFeed?.pageCursor;
  } while (pageCursor);
  return found;
}

async function find(title: RegExp, as?: string) {
  const post = (await readAll(GetCommunityFeedDocument, as)).find((one) => title.test(one.title ?? ''));
  if (!post) throw new Error(`Nobody asks ${title}`);
  return post;
}

const open = async (communityPostId: string, pageCursor?: string | null, as?: string) =>
  backend.ask(GetCommunityPostDocument, { communityPostId, pageCursor }, { as });

const answer = (parentId: string, description: string, as: string) =>
  backend.ask(ReplyToCommunityPostDocument, { input: { parentId, description } }, { as });

it('shows the questions of the neighbors page by page, each once, the latest first', async () => {
  const posts = await readAll(GetCommunityFeedDocument);
  expect(posts.length).toBeGreaterThan(20);
  expect(new Set(posts.map(({ id }) => id)).size).toBe(posts.length);
  const dates = posts.map(({ postDate }) => postDate ?? '');
  expect(dates).toEqual([...dates].sort().reverse());
});

it('finds questions by what they and their answers say', async () => {
  const titles = async (q: string) =>
    (await readAll(GetCommunitySearchFeedDocument, undefined, q)).map(({ title }) => title);
  expect(await titles('orange cats')).toEqual(['What is the orange cat on Elm Street called?']);
  expect(await titles('Kevin')).toHaveLength(1);
  expect(await titles('zeppelin')).toEqual([]);
});

it('gives all answers in the order in which they were written, also when one is deleted in between', async () => {
  const { id, replyCount } = await find(/breakfast/);
  expect(replyCount).toBe(45);
  const first = (await open(id)).data?.communityPostDetails;
  const last = first?.replies?.at(-1);
  const author = backend.world.people.get(Number(last?.poster?.userId)).account;
  await backend.ask(
    RemoveCommunityPostDocument,
    { input: { communityPostId: last?.id ?? '', parentId: id, action: 'REMOVE_POST' } },
    { as: author },
  );
  const second = (await open(id, first?.pageCursor)).data?.communityPostDetails;
  const third = (await open(id, second?.pageCursor)).data?.communityPostDetails;
  const ids = [first, second, third].flatMap((page) => page?.replies?.map((reply) => reply.id) ?? []);
  expect(new Set(ids).size).toBe(45);
  expect(third?.pageCursor).toBeNull();
  expect(third?.post?.replyCount).toBe(44);
});

it('shows what a link to an item leads to, and nothing for other sites', async () => {
  const { linkPreviews, description } = await find(/first road bike/);
  const [preview] = linkPreviews?.descriptionLinkPreviews ?? [];
  expect(preview).toMatchObject({ title: '$420', actionPath: expect.stringMatching(/^item\/detail\/.+/) });
  expect(description).toContain(preview?.originUrl);
  const ask = (text: string) => backend.ask(GetLinkPreviewsDocument, { text }, { as: 'buyer' });
  const repeated = `${preview?.originUrl} `.repeat(20);
  expect((await ask(repeated)).data?.linkPreviews).toHaveLength(1);
  expect((await ask(repeated.repeat(20))).errors).toMatchObject([{ extensions: { code: 'INVALID_INPUT' } }]);

  const [listing] = listings(backend.world).all();
  const elsewhere = `https://lindora.test.example.com/item/detail/${listing?.listingId}`;
  const input = { title: 'What do you think of this?', description: elsewhere };
  await backend.ask(CreateCommunityPostDocument, { input }, { as: 'buyer' });
  const asked = await find(/What do you think/);
  expect(asked.linkPreviews).toMatchObject({ titleLinkPreviews: [], descriptionLinkPreviews: [] });
});

it('counts one vote of each person, and keeps what they save', async () => {
  const { id, upVoteCount } = await find(/stand mixer/);
  const vote = (action: 'ADD_UP_VOTE' | 'REMOVE_UP_VOTE') =>
    backend.ask(VoteOnCommunityPostDocument, { input: { communityPostId: id, action } }, { as: 'buyer' });
  await vote('ADD_UP_VOTE');
  await vote('ADD_UP_VOTE');
  expect(await find(/stand mixer/, 'buyer')).toMatchObject({
    upVoteCount: Number(upVoteCount) + 1,
    hasUpVoted: true,
  });
  await vote('REMOVE_UP_VOTE');
  expect(await find(/stand mixer/, 'buyer')).toMatchObject({ upVoteCount, hasUpVoted: false });

  const save = { communityPostId: id, action: 'SAVE_POST' as const };
  await backend.ask(SaveCommunityPostDocument, { input: save }, { as: 'member' });
  const isSavedBy = async (as: string) =>
    (await readAll(GetMySavedCommunityPostsDocument, as)).some((post) => post.id === id);
  expect([await isSavedBy('member'), await isSavedBy('buyer')]).toEqual([true, false]);
});

it('tells who asked and who saved the question of an answer, once', async () => {
  const { id } = await find(/breakfast/);
  const newsOf = (account: string) =>
    notifications(backend.world)
      .of(backend.world.people.named(account).id)
      .filter(({ type, isRead }) => type === 'community_reply' && !isRead);
  const { data } = await answer(id, 'Try the noodle place.', 'buyer2');
  await answer(id, 'Try the noodle place.', 'buyer2');
  const actionPath = `community/post/${id}?replyId=${data?.replyToCommunityPost?.communityPostId}`;
  expect(newsOf('seller')).toMatchObject([{ actionPath }]);
  expect(newsOf('buyer')).toMatchObject([{ actionPath }]);
  expect(newsOf('buyer2')).toEqual([]);
});

it('keeps answers from whom their author has blocked, and from whoever has blocked their author', async () => {
  const { id } = await find(/breakfast/);
  await answer(id, 'The zeppelin serves waffles.', 'buyer2');
  const idOf = (account: string) => backend.world.people.named(account).id;
  const reads = async (as: string) => {
    const [found] = await readAll(GetCommunitySearchFeedDocument, as, 'zeppelin');
    const { replyCount } = await find(/breakfast/, as);
    return { isFound: found !== undefined, replyCount };
  };
  expect(await reads('member')).toEqual({ isFound: true, replyCount: 46 });

  const pairs = [
    ['member', 'buyer2'],
    ['buyer2', 'member'],
  ] as const;
  for (const [from, to] of pairs) {
    blocks(backend.world).add(idOf(from), idOf(to));
    expect(await reads('member')).toEqual({ isFound: false, replyCount: 45 });
    expect(await reads('shop')).toEqual({ isFound: true, replyCount: 46 });
    blocks(backend.world).delete(idOf(from), idOf(to));
  }

  const [first] = (await open(id)).data?.communityPostDetails?.replies ?? [];
  blocks(backend.world).add(idOf('member'), first?.poster?.userId ?? 0);
  const { data } = await open(id, undefined, 'member');
  const authors = data?.communityPostDetails?.replies?.map(({ poster }) => poster?.userId);
  expect(authors).toHaveLength(20);
  expect(authors).not.toContain(first?.poster?.userId);
});

it('keeps questions from whom their author has blocked, and from whoever has blocked their author', async () => {
  const { id, title, poster } = await find(/stand mixer/);
  const save = { communityPostId: id, action: 'SAVE_POST' as const };
  await backend.ask(SaveCommunityPostDocument, { input: save }, { as: 'member' });
  const reader = backend.world.people.named('member').id;
  const author = poster?.userId ?? 0;
  const reads = async () => {
    const lists = await Promise.all([
      readAll(GetCommunityFeedDocument, 'member'),
      readAll(GetCommunitySearchFeedDocument, 'member', title ?? ''),
      readAll(GetMySavedCommunityPostsDocument, 'member'),
    ]);
    const { data } = await open(id, undefined, 'member');
    return [
      ...lists.map((posts) => posts.some((post) => post.id === id)),
      Boolean(data?.communityPostDetails),
    ];
  };
  expect(await reads()).toEqual([true, true, true, true]);
  const [reply] = (await open(id)).data?.communityPostDetails?.replies ?? [];
  const vote = { communityPostId: reply?.id ?? '', action: 'ADD_UP_VOTE' as const };
  const choose = () =>
    Promise.all([
      backend.ask(SaveCommunityPostDocument, { input: save }, { as: 'member' }),
      backend.ask(VoteOnCommunityPostDocument, { input: vote }, { as: 'member' }),
    ]);

  for (const [from, to] of [
    [reader, author],
    [author, reader],
  ] as const) {
    blocks(backend.world).add(from, to);
    expect(await reads()).toEqual([false, false, false, false]);
    for (const { errors } of await choose()) expect(errors).toMatchObject([{ extensions: { code: 404 } }]);
    blocks(backend.world).delete(from, to);
  }
});

it('lists what somebody has asked, and what they could answer', async () => {
  const input = { title: '  Who fixes bicycles at home?  ', description: ' ' };
  await backend.ask(CreateCommunityPostDocument, { input }, { as: 'member' });
  const own = await readAll(GetMyCommunityPostsDocument, 'member');
  expect(own).toMatchObject([{ title: 'Who fixes bicycles at home?', description: null, replyCount: 0 }]);

  const open = async (as: string) => (await readAll(GetMyAnswersNeededDocument, as)).map(({ id }) => id);
  const [question] = own;
  expect(await open('member')).not.toContain(question?.id);
  expect(await open('buyer')).toContain(question?.id);
  await answer(question?.id ?? '', 'I do.', 'buyer');
  expect(await open('buyer')).not.toContain(question?.id);
});

describe('refuses', () => {
  it.each([
    ['to delete what others wrote', 'seller', /candle wax/, 'REMOVE_POST', 403],
    ['to hide a question', 'seller', /candle wax/, 'HIDE_POST', 403],
  ] as const)('%s', async (_, as, title, action, code) => {
    const { id: communityPostId } = await find(title);
    const input = { communityPostId, action };
    const { errors } = await backend.ask(RemoveCommunityPostDocument, { input }, { as });
    expect(errors).toMatchObject([{ extensions: { code } }]);
  });

  it('to hide answers to the question of somebody else, but lets its author do so', async () => {
    const { id } = await find(/candle wax/);
    const [reply] = (await open(id)).data?.communityPostDetails?.replies ?? [];
    const input = { communityPostId: reply?.id ?? '', parentId: id, action: 'HIDE_POST' as const };
    const hide = async (as: string) => backend.ask(RemoveCommunityPostDocument, { input }, { as });
    expect((await hide('seller')).errors).toMatchObject([{ extensions: { code: 403 } }]);
    expect((await hide('buyer')).data?.removeCommunityPost?.success).toBe(true);
    expect((await open(id)).data?.communityPostDetails?.replies).toHaveLength(1);
  });

  it('texts that nobody would write', async () => {
    const { id } = await find(/stand mixer/);
    const description = 'a'.repeat(5001);
    const ask = (input: { title: string; description?: string }) =>
      backend.ask(CreateCommunityPostDocument, { input }, { as: 'buyer' });
    const answers = [
      await ask({ title: description }),
      await ask({ title: 'Who fixes bikes?', description }),
      await answer(id, description, 'buyer'),
    ];
    for (const { errors } of answers)
      expect(errors).toMatchObject([{ extensions: { code: 'INVALID_INPUT' } }]);
  });

  it('a question that is gone, an answer without words, and whoever isn’t signed in', async () => {
    expect((await open('0')).errors).toMatchObject([{ extensions: { code: 404 } }]);
    const { id, poster } = await find(/stand mixer/);
    expect((await answer(id, '  ', 'buyer')).errors).toHaveLength(1);
    const report = { communityPostId: id, userId: String(poster?.userId) };
    const { errors } = await backend.ask(ReportCommunityUserDocument, { input: report });
    expect(errors).toMatchObject([{ extensions: { code: 'UNAUTHENTICATED' } }]);
  });
});
