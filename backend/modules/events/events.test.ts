import {
  CreateOrUpdateLocalEventPostDocument,
  DeleteLocalEventPostDocument,
  GetLocalEventFeedDocument,
  GetLocalEventSearchFeedDocument,
  LocalEventDetailsDocument,
  LocalEventFormDataDocument,
  MyLocalEventFeedDocument,
} from '@/graphql/generated/events';
import type { LocalEventPostInput } from '@/graphql/generated/schema';
import { TestBackend } from '../../testing/testBackend';

// Noon in the town: late in the evening some of today's events are over.
const noon = new Date().setUTCHours(18, 0, 0, 0);
jest.spyOn(Date, 'now').mockReturnValue(noon);

const backend = new TestBackend();
beforeEach(() => backend.reset());

async function find(params: Record<string, string> = {}, document = GetLocalEventFeedDocument) {
  const searchParams = Object.entries(params).map(([key, value]) => ({ key, value }));
  const { data } = await backend.ask(document, { input: { searchParams } });
  return (data?.modularFeed?.looseTiles ?? []).flatMap((tile) =>
    'localEvent' in tile && tile.localEvent ? tile.localEvent : [],
  );
}

const inDays = (days: number) => new Date(backend.world.clock.fromNow({ days })).toISOString().slice(0, 10);

const post = (changes: Partial<LocalEventPostInput> = {}, as = 'buyer') =>
  backend.ask(
    CreateOrUpdateLocalEventPostDocument,
    {
      input: {
        title: 'Lantern walk',
        description: 'We walk.\n<b>Slowly</b>',
        audiences: ['all'],
        categoryIds: ['family'],
        startDate: `${inDays(3)}T12:00:00.000Z`,
        endDate: `${inDays(3)}T12:00:00.000Z`,
        eventStartTime: '18:00',
        eventEndTime: '20:00',
        minPrice: '0',
        maxPrice: '0',
        location: {
          streetAddress1: '12 Main St',
          city: 'Portland',
          state: 'OR',
          zipcode: '97204',
          latitude: '45.5',
          longitude: '-122.7',
        },
        ...changes,
      },
    },
    { as },
  );

const read = async (id: string) =>
  (await backend.ask(LocalEventDetailsDocument, { input: { localEventId: id } })).data?.localEventDetails;

const listOwn = async (as: string) =>
  (await backend.ask(MyLocalEventFeedDocument, {}, { as })).data?.myLocalEventFeed?.events ?? [];

it('brings what lies ahead near by, the soonest first', async () => {
  const all = await find();
  const starts = all.map(({ startDate }) => startDate ?? '');
  expect(all.length).toBeGreaterThan(15);
  expect(starts).toEqual([...starts].sort());
  expect(all[0]?.formattedDate).toMatchObject({ isToday: true, date: expect.stringMatching(/^\w+ \d+ - /) });
  expect(await find({ lat: '45.5', lon: '-122.7' })).toEqual([]);
});

it.each([
  [{ event_free: 'true', event_type: 'music,food' }, 4],
  [{ event_date: 'week', event_type: 'sports' }, 2],
  [{ q: 'puppet' }, 2],
  [{ q: 'trombone' }, 0],
])('finds by %j', async (params, count) => {
  expect(await find(params, GetLocalEventSearchFeedDocument)).toHaveLength(count);
});

it('takes an event from its poster, and shows it at the clock of its place', async () => {
  const { data } = await post();
  const posted = data?.createOrUpdateLocalEventPost?.eventPosted;
  expect(posted).toMatchObject({ timeZone: 'America/Los_Angeles', pills: ['New'] });
  expect(posted?.formattedDate?.time).toBe('6:00 PM - 8:00 PM');
  const id = posted?.id ?? '';
  expect((await post()).data?.createOrUpdateLocalEventPost?.eventPosted?.id).toBe(id);
  expect((await listOwn('buyer'))[0]).toMatchObject({ id, status: 'ACTIVE' });
  expect(await read(id)).toMatchObject({
    price: 'Free',
    address: '12 Main St, Portland, OR 97204',
    description: 'We walk.<br>&#60;b&#62;Slowly&#60;/b&#62;',
  });

  await post({ id, ticketLink: 'https://walk.test', minPrice: '12.5' });
  expect(await read(id)).toMatchObject({ price: '$12.50', ticketLink: 'https://walk.test' });
  await post({ id });
  expect(await read(id)).toMatchObject({ price: 'Free', ticketLink: null });
});

it('gives no event the id of one that was deleted', async () => {
  const create = async (title: string) =>
    (await post({ title })).data?.createOrUpdateLocalEventPost?.eventPosted?.id ?? '';
  const first = await create('Lantern walk');
  await backend.ask(DeleteLocalEventPostDocument, { input: { localEventId: first } }, { as: 'buyer' });
  expect(await create('Night swim')).not.toBe(first);
  expect(await read(first)).toBeFalsy();
});

it('lets only the poster read the form, change and delete', async () => {
  const id = (await listOwn('buyer'))[0]?.id ?? '';
  const form = { input: { eventId: id } };
  const [foreign, own] = [
    await backend.ask(LocalEventFormDataDocument, form, { as: 'seller' }),
    await backend.ask(LocalEventFormDataDocument, form, { as: 'buyer' }),
  ];
  expect(foreign.errors?.[0]?.extensions?.code).toBe(403);
  expect(own.data?.localEventFormData?.event).toMatchObject({ price: '15.00', audiences: 'all' });
  expect((await post({ id }, 'seller')).errors?.[0]?.extensions?.code).toBe(403);
  const remove = (as: string) =>
    backend.ask(DeleteLocalEventPostDocument, { input: { localEventId: id } }, { as });
  expect((await remove('seller')).errors).toHaveLength(1);
  expect((await remove('buyer')).data?.deleteLocalEventPost?.success).toBe(true);
  const gone = await backend.ask(LocalEventDetailsDocument, { input: { localEventId: id } });
  expect(gone.errors?.[0]?.extensions?.code).toBe(404);
});

it.each([
  { title: ' ' },
  { categoryIds: ['music', 'food', 'family', 'arts'] },
  { eventEndTime: '17:00' },
  { minPrice: '5' },
  { minPrice: '5', ticketLink: 'javascript:alert(1)' },
  { location: { city: 'Portland' } },
  { croppedUUID: 'a', fullResUUID: 'b' },
])('refuses %j', async (changes) => {
  expect((await post(changes)).errors).toHaveLength(1);
});
