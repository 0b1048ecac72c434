import { GetChatDiscussionDocument } from '@/graphql/generated/chat';
import { MEETUP_SPOTS, MEETUP_STATUS, MEETUP_SUGGESTION } from '@/graphql/generated/meetup';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { home } from '../location/places';
import { discussions } from './discussions';

const backend = new TestBackend();
beforeEach(() => backend.reset());

/** The seeded conversation of the buyer and the seller. */
function conversation() {
  const discussion = discussions(backend.world).find('1');
  if (!discussion?.listingId) throw new Error('The first conversation is about a listing.');
  const itemId = String(listings(backend.world).find(discussion.listingId)?.id);
  return { itemId, buyerId: String(discussion.buyer.userId) };
}

async function statusFor(as: string) {
  const { data, errors } = await backend.ask(MEETUP_STATUS, conversation(), { as });
  const { id, status, stateHash } = data?.getMeetupStatus ?? {};
  return {
    code: errors?.[0]?.extensions?.code,
    state: { id: id ?? '', status: status ?? '', stateHash: stateHash ?? '' },
  };
}

const spotsNear = async (latitude: number, longitude: number) =>
  (
    await backend.ask(
      MEETUP_SPOTS,
      { latitude: String(latitude), longitude: String(longitude) },
      { as: 'buyer' },
    )
  ).data?.meetupSpots ?? [];

it('lists public places nearby, the nearest first, and none far away', async () => {
  const miles = (await spotsNear(home.latitude, home.longitude)).map(({ distanceMiles }) => distanceMiles);
  expect(miles.length).toBeGreaterThan(3);
  expect(miles).toEqual([...miles].sort((a, b) => Number(a) - Number(b)));
  expect(await spotsNear(37.78825, -122.4324)).toEqual([]);
});

it('puts each suggested place into the conversation once, and refuses overtaken and foreign ones', async () => {
  const { state } = await statusFor('buyer');
  const suggest = async (as: string, spotId: string, from = state) =>
    (await backend.ask(MEETUP_SUGGESTION, { ...from, spotId }, { as })).errors?.[0]?.extensions?.code;
  const placesSeenBy = async (as: string) => {
    const input = { discussionId: '1' };
    const { data } = await backend.ask(GetChatDiscussionDocument, { input }, { as });
    const messages = data?.chatDiscussion?.discussion?.messages ?? [];
    return messages.flatMap(({ metadata }) => metadata?.place?.name ?? []);
  };

  expect(await suggest('buyer', 'city-library')).toBeUndefined();
  expect(await suggest('buyer', 'city-library')).toBeUndefined();
  expect(await suggest('seller', 'police-lobby')).toBe('MEETUP_CHANGED');
  expect(await suggest('buyer', 'police-lobby', (await statusFor('buyer')).state)).toBeUndefined();
  expect(await placesSeenBy('seller')).toEqual(['Police station lobby', 'Lincoln Library']);

  expect((await statusFor('buyer2')).code).toBe(403);
  expect(await suggest('buyer2', 'city-library')).toBe(403);
});
