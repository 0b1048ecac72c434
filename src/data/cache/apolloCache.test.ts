import { readdirSync, readFileSync } from 'node:fs';
import { gql } from '@apollo/client';
import { buildSchema, validate } from 'graphql';
import { apolloCache } from './apolloCache';
import { evictFollowLists } from './policies/peoplePolicies';

const folder = 'src/graphql/schema/';
const schema = buildSchema(
  readdirSync(folder)
    .map((file) => readFileSync(folder + file, 'utf8'))
    .join('\n'),
);

/** Each vertical has a feed of its own. One without a policy would lose its first page to the second. */
const feeds = Object.values(schema.getQueryType()?.getFields() ?? {})
  .filter(({ type }) => String(type) === 'ModularFeed')
  .map(({ name }) => name);

type Data = Record<string, unknown>;

/** Documents have to fit the schema, or a policy could name a field that doesn't exist. */
function document(text: string) {
  const query = gql(`{ ${text} }`);
  expect(validate(schema, query)).toEqual([]);
  return query;
}

const write = (text: string, data: Data) => apolloCache.writeQuery({ query: document(text), data });
const read = (text: string) => apolloCache.readQuery<Data>({ query: document(text) });

beforeEach(() => apolloCache.reset());

describe('the pages of a list', () => {
  test.each<[field: string, first: string, later: string, list: string, idField: string]>([
    ...feeds.map((feed): [string, string, string, string, string] => [
      feed,
      '(input: {})',
      '(input: { pageCursor: "2" })',
      'looseTiles',
      'tileId',
    ]),
    [
      'search',
      '(params: [{ key: "q", value: "a" }])',
      '(params: [{ key: "page_cursor", value: "2" }, { key: "q", value: "a" }])',
      'feedItems',
      'tileId',
    ],
    [
      'followedSellerListings',
      '(includeBanner: true)',
      '(includeBanner: true, pageCursor: "2")',
      'feedItems',
      'tileId',
    ],
    [
      'itemDetailMoreItems',
      '(input: { listingId: "1-a", ownerId: "1" })',
      '(input: { listingId: "1-a", ownerId: "1", pageCursor: "2" })',
      'looseTiles',
      'tileId',
    ],
    ['fetchBlockedUsers', '', '(input: { nextPageCursor: "2" })', 'blockedUsers', 'userId'],
    [
      'userFollowersPaged',
      '(userId: 1)',
      '(userId: 1, nextPageCursor: "2")',
      'relationships',
      'followingUser',
    ],
    ['userListings', '(userId: "1")', '(userId: "1", pageCursor: "2")', 'listings', 'id'],
    ['merchantItems', '(uuid: "1")', '(uuid: "1", continuationToken: "2")', 'items', 'id'],
    ['savedListItems', '(savedListId: "1", page: 1)', '(savedListId: "1", page: 2)', 'items', 'id'],
    ['savedRentals', '', '(input: { pageCursor: "2" })', 'rentals', 'id'],
    ['myLocalEventFeed', '', '(params: [{ key: "page_cursor", value: "2" }])', 'events', 'id'],
    [
      'communityPostDetails',
      '(input: { communityPostId: "1" })',
      '(input: { communityPostId: "1", pageCursor: "2" })',
      'replies',
      'id',
    ],
    [
      'suggestedContacts',
      '(input: { contactType: FOLLOWING })',
      '(input: { contactType: FOLLOWING, pageCursor: "2" })',
      'suggestedContacts',
      'userProfile',
    ],
    [
      'sellerDiscussionsPaged',
      '(data: { itemId: "1" })',
      '(data: { itemId: "1", before: "2" })',
      'discussions',
      'id',
    ],
  ])('%s join once, and a first page starts anew', (field, first, later, list, idField) => {
    const isNested = !/id$/i.test(idField);
    const selection = `{ ${list} { ${isNested ? `${idField} { userId }` : idField} } }`;
    const answer = (...ids: string[]) => ({
      [field]: {
        __typename: 'Page',
        [list]: ids.map((id) => ({
          __typename: 'Entry',
          [idField]: isNested ? { __typename: 'Person', userId: id } : id,
        })),
      },
    });
    write(field + first + selection, answer('1', '2'));
    write(field + later + selection, answer('2', '3'));
    expect(read(field + first + selection)).toEqual(answer('1', '2', '3'));
    write(field + first + selection, answer('4'));
    expect(read(field + later + selection)).toEqual(answer('4'));
  });
});

describe('a conversation', () => {
  const chat = (input: string) =>
    `chatDiscussion(input: ${input}) { discussion { id lastPostDate messages { id } } listing { listingId } }`;

  const answer = (id: string, lastPostDate: string, messageIds: string[]) => ({
    chatDiscussion: {
      __typename: 'ChatDiscussion',
      discussion: {
        __typename: 'Discussion',
        id,
        lastPostDate,
        messages: messageIds.map((messageId) => ({ __typename: 'Message', id: messageId })),
      },
      listing: { __typename: 'Listing', listingId: '1-a' },
    },
  });

  test('grows by older messages and keeps all else', () => {
    write(chat('{ discussionId: "7" }'), answer('7', '200', ['5', '4']));
    write(chat('{ discussionId: "7", before: "4" }'), answer('7', '100', ['4', '3', '2']));
    expect(read(chat('{ discussionId: "7" }'))).toEqual(answer('7', '200', ['5', '4', '3', '2']));
  });

  test('keeps its older messages when renewed, as long as none are missing between', () => {
    write(chat('{ discussionId: "7" }'), answer('7', '200', ['5', '4', '3']));
    write(chat('{ discussionId: "7" }'), answer('7', '300', ['6', '5']));
    expect(read(chat('{ discussionId: "7" }'))).toEqual(answer('7', '300', ['6', '5', '4', '3']));
    write(chat('{ discussionId: "7" }'), answer('7', '400', ['9', '8']));
    expect(read(chat('{ discussionId: "7" }'))).toEqual(answer('7', '400', ['9', '8']));
    // Asked for before the list began anew.
    write(chat('{ discussionId: "7", before: "3" }'), answer('7', '100', ['2', '1']));
    expect(read(chat('{ discussionId: "7" }'))).toEqual(answer('7', '400', ['9', '8']));
  });

  test('left open, keeps the newest two hundred messages', () => {
    const ids = Array.from({ length: 230 }, (_, index) => String(index)).reverse();
    for (let start = ids.length - 20; start >= 0; start -= 10) {
      write(chat('{ discussionId: "7" }'), answer('7', '1', ids.slice(start, start + 20)));
    }
    expect(read(chat('{ discussionId: "7" }'))).toEqual(answer('7', '1', ids.slice(0, 200)));
  });

  test("stays apart from the seller's other conversation on the same listing", () => {
    write(chat('{ listingId: "1-a", discussionId: "7" }'), answer('7', '200', ['5']));
    write(chat('{ listingId: "1-a", discussionId: "8" }'), answer('8', '300', ['6']));
    expect(read(chat('{ discussionId: "7" }'))).toEqual(answer('7', '200', ['5']));
  });

  test('stands under the name that its other keys give', () => {
    write(chat('{ otherUserIds: ["9"] }'), answer('7', '200', ['5']));
    expect(Object.keys(apolloCache.extract().ROOT_QUERY ?? {})).toContain(
      'chatDiscussion({"otherUserIds":["9"]})',
    );
  });
});

describe('what a document has read', () => {
  const profile = (fields: string) => `publicProfile(userId: 1) { ${fields} }`;

  test('is not wiped by another that selects less or something else', () => {
    const seen = {
      __typename: 'UserProfile',
      name: 'Ann',
      avatars: { __typename: 'UserAvatars', squareImage: 'square' },
    };
    write(profile('name avatars { squareImage }'), { publicProfile: seen });
    write(profile('userId avatars { xlImage }'), {
      publicProfile: {
        __typename: 'UserProfile',
        userId: 1,
        avatars: { __typename: 'UserAvatars', xlImage: 'large' },
      },
    });
    expect(read(profile('name avatars { squareImage }'))).toEqual({ publicProfile: seen });
  });

  test('survives for the owner of a listing and for a record that is read without its id', () => {
    const listing = (fields: string) => `listing(listingId: "1-a") { listingId ${fields} }`;
    const data = (owner: Data) => ({
      listing: { __typename: 'Listing', listingId: '1-a', owner: { __typename: 'User', ...owner } },
    });
    const name = { profile: { __typename: 'UserProfile', name: 'Ann' } };
    write(listing('owner { profile { name } }'), data(name));
    write(listing('owner { id }'), data({ id: '1' }));
    expect(read(listing('owner { profile { name } }'))).toEqual(data(name));
  });

  test('of a listing counts under the one id that it was read with, or under none', () => {
    const listings = [{ listingId: '1-a' }, { id: '2' }, { title: 'Lamp' }];
    for (const fields of listings) {
      const [name = ''] = Object.keys(fields);
      const data = { listing: { __typename: 'Listing', ...fields } };
      write(`listing(listingId: "1-a") { ${name} }`, data);
      expect(read(`listing(listingId: "1-a") { ${name} }`)).toEqual(data);
    }
  });
});

test("a person's two follow lists are apart, share their people and go together", () => {
  const person = { __typename: 'FollowingUser', userId: 7, isFollowedByMe: false };
  const followers =
    'userFollowersPaged(userId: 1) { relationships { followingUser { userId isFollowedByMe } } }';
  const followings =
    'userFollowingsPaged(userId: 1) { relationships { followsUser { userId isFollowedByMe } } }';
  const answer = (field: string, role: string) => ({
    [field]: {
      __typename: 'PagedFollowingResponse',
      relationships: [{ __typename: 'FollowRelationship', [role]: person }],
    },
  });
  write(followers, answer('userFollowersPaged', 'followingUser'));
  write(followings, answer('userFollowingsPaged', 'followsUser'));
  apolloCache.modify({ id: 'FollowingUser:{"userId":7}', fields: { isFollowedByMe: () => true } });
  person.isFollowedByMe = true;
  expect(read(followers)).toEqual(answer('userFollowersPaged', 'followingUser'));
  expect(read(followings)).toEqual(answer('userFollowingsPaged', 'followsUser'));
  evictFollowLists(apolloCache, '1');
  expect([read(followers), read(followings)]).toEqual([null, null]);
});

test('a search is the same in any order of its parameters, not with others', () => {
  const search = (params: string) => `search(params: [${params}]) { query }`;
  const data = { search: { __typename: 'SearchFeed', query: 'bike' } };
  write(search('{ key: "q", value: "bike" }, { key: "cid", value: "5" }'), data);
  expect(
    read(
      search(
        '{ key: "cid", value: "5" }, { key: "searchSessionId", value: "x" }, { key: "q", value: "bike" }',
      ),
    ),
  ).toEqual(data);
  expect(read(search('{ key: "q", value: "bike" }'))).toBeNull();
});

test('a listing keeps what one document knows of its offers when another asks for less', () => {
  const ask = (offer: string) =>
    `listing(listingId: "a-1") { listingId itemActions { promos { ${offer} } } }`;
  const answer = (offer: Data) => ({
    listing: {
      __typename: 'Listing',
      listingId: 'a-1',
      itemActions: { __typename: 'ItemActions', promos: [{ __typename: 'PromotionOffer', ...offer }] },
    },
  });
  write(ask('promoType title'), answer({ promoType: '1d', title: 'One day' }));
  write(ask('promoType preselected'), answer({ promoType: '1d', preselected: true }));
  expect(read(ask('promoType title'))).toMatchObject(answer({ promoType: '1d', title: 'One day' }));
  write(ask('promoType preselected'), answer({ promoType: '3d', preselected: true }));
  expect(read(ask('promoType title'))).toBeNull();
});

test('the page of a home keeps its neighbours when a feed finds fewer of them', () => {
  const unit = (id: string, more: object) => ({ __typename: 'RentalUnit', id, ...more });
  const neighbour = unit('b', { name: '2B' });
  const page = {
    query: gql`query ($input: RentalInput!) { rental(input: $input) { id additionalUnits { id name } } }`,
    variables: { input: { unitId: 'a' } },
    data: { rental: unit('a', { additionalUnits: [neighbour] }) },
  };
  apolloCache.writeQuery(page);
  apolloCache.writeQuery({
    query: gql`{ savedRentals { rentals { id additionalUnits { id } } } }`,
    data: {
      savedRentals: { __typename: 'SavedRentals', rentals: [unit('a', { additionalUnits: [] })] },
    },
  });
  expect(apolloCache.readQuery(page)).toEqual(page.data);
});
