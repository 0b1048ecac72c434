import {
  GetRentalDocument,
  GetRentalsDocument,
  GetSavedRentalsDocument,
  RemoveSavedRentalDocument,
  RequestRentalAvailabilityDocument,
  SaveRentalDocument,
} from '@/graphql/generated/rentals';
import { TestBackend } from '../../testing/testBackend';
import { home } from '../location/places';
import { buildings } from './buildings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const atHome = { latitude: String(home.latitude), longitude: String(home.longitude) };

async function search(parameters: Record<string, string>) {
  const searchParams = Object.entries(parameters).map(([key, value]) => ({ key, value }));
  const { data } = await backend.ask(GetRentalsDocument, { input: { searchParams } });
  return (data?.modularFeed?.looseTiles ?? []).flatMap((tile) =>
    'rental' in tile ? (tile.rental ?? []) : [],
  );
}

const open = (unitId: string, propertyId: string, additionalUnits: string[] = [], as?: string) =>
  backend.ask(GetRentalDocument, { input: { unitId, propertyId, additionalUnits } }, { as });

it('finds homes near a place, and none where nobody has said where', async () => {
  const near = await search(atHome);
  expect(near.length).toBeGreaterThan(8);
  expect(near.map(({ property }) => property?.address?.city)).not.toContain('Chicago');
  expect(await search({ latitude: '45.5', longitude: '-122.6' })).toEqual([]);
  expect(await search({})).toEqual([]);
});

it.each([
  [
    'bedrooms',
    { bedrooms: '0,3' },
    ({ bedrooms }: { bedrooms: string | null }) => /^[034]$/.test(bedrooms ?? ''),
  ],
  [
    'a rent',
    { price_min: '900', price_max: '1000' },
    ({ rent }: { rent: number | null }) => rent && rent >= 900 && rent <= 1000,
  ],
])('keeps to %s', async (_, filter, fits) => {
  const found = await search({ ...atHome, ...filter });
  expect(found.length).toBeGreaterThan(0);
  expect(found.filter((unit) => !fits(unit))).toEqual([]);
});

describe('a home', () => {
  it('comes with the neighbours that were asked for, or with all', async () => {
    const neighbours = ['maple-court-3d', 'maple-court-1a'];
    const { data: some } = await open('maple-court-4b', 'maple-court', neighbours);
    expect(some?.rental?.additionalUnits?.map(({ id }) => id)).toEqual(neighbours);
    const { data: all } = await open('maple-court-4b', 'maple-court');
    expect(all?.rental?.additionalUnits).toHaveLength(4);
  });

  it('that has gone is answered by another one of its building', async () => {
    const { data } = await open('maple-court-5a', 'maple-court');
    expect(data?.rental).toMatchObject({ id: 'maple-court-4b', isFanout: true, available: true });
  });

  it('that nobody knows is not found, with the number that the app compares', async () => {
    const { errors } = await open('maple-court-4b', 'another-court');
    expect(errors).toMatchObject([{ extensions: { code: 404 } }]);
  });

  it('has a drawn floor plan', async () => {
    const { data } = await open('maple-court-4b', 'maple-court');
    const response = await backend.send('GET', data?.rental?.floorPlan?.image?.detail ?? '');
    expect(response.headers.get('content-type')).toBe('image/webp');
  });
});

it('keeps saved homes for their owner, page by page, also while some are removed', async () => {
  const as = 'member';
  const ids = buildings.flatMap(({ units }) => units.map(({ id }) => id)).slice(0, 25);
  for (const unitId of [...ids, ids[24] ?? ''])
    await backend.ask(SaveRentalDocument, { input: { unitId } }, { as });
  const read = async (pageCursor?: string | null) =>
    (await backend.ask(GetSavedRentalsDocument, { input: { pageCursor } }, { as })).data?.savedRentals;
  const first = await read();
  const last = first?.rentals?.at(-1)?.id ?? '';
  await backend.ask(RemoveSavedRentalDocument, { input: { unitId: last } }, { as });
  const second = await read(first?.pageCursor);
  const seen = [...(first?.rentals ?? []), ...(second?.rentals ?? [])].map(({ id }) => id);
  expect(seen).toEqual([...ids].reverse());
  expect(second?.pageCursor).toBeNull();

  const isSavedFor = async (person?: string) => {
    const building = buildings.find(({ units }) => units.some(({ id }) => id === ids[24]));
    return (await open(ids[24] ?? '', building?.id ?? '', [], person)).data?.rental?.saved;
  };
  expect([await isSavedFor(as), await isSavedFor('seller'), await isSavedFor()]).toEqual([
    true,
    false,
    false,
  ]);
});

describe('a request to the leasing agent', () => {
  const request = {
    unitId: 'maple-court-4b',
    firstName: 'Ada',
    lastName: 'Moss',
    email: 'ada@lindora.test',
    message: 'Is it still free?',
  };
  const send = (change: Partial<typeof request> = {}) =>
    backend.ask(RequestRentalAvailabilityDocument, { input: { ...request, ...change } });

  it('reaches them, from anybody', async () => {
    expect((await send()).data?.requestRentalAvailability?.success).toBe(true);
    expect(backend.world.outbox.list()[0]).toMatchObject({
      to: 'leasing@maple-court.test',
      text: 'Is it still free?\n\nAda Moss, ada@lindora.test',
    });
  });

  it.each([
    [{ email: 'ada' }],
    [{ firstName: ' ' }],
    [{ message: 'a'.repeat(201) }],
    [{ unitId: 'nowhere' }],
  ])('is refused with %j', async (change) => {
    expect((await send(change)).errors).toHaveLength(1);
    expect(backend.world.outbox.list()).toEqual([]);
  });
});
