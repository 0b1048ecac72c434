import { GetModularFeedDocument, type GetModularFeedQuery } from '@/graphql/generated/feed';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { distanceInMiles, findZipcode } from '../location/geocoder';
import { home } from '../location/places';

const backend = new TestBackend();
beforeEach(() => backend.reset());

type Feed = NonNullable<GetModularFeedQuery['modularFeed']>;

async function ask(parameters: Record<string, string> = {}, pageCursor?: string | null, as?: string) {
  const searchParams = Object.entries(parameters).map(([key, value]) => ({ key, value }));
  const { data, errors } = await backend.ask(
    GetModularFeedDocument,
    { input: { searchParams, pageCursor } },
    { as },
  );
  if (!data?.modularFeed) throw new Error(JSON.stringify(errors));
  return data.modularFeed;
}

const titles = ({ looseTiles }: Feed) =>
  (looseTiles ?? []).flatMap((tile) => ('listing' in tile && tile.listing?.title ? tile.listing.title : []));

const at = (zipcode: string) => {
  const place = findZipcode(zipcode);
  return { lat: String(place?.latitude), lon: String(place?.longitude) };
};

const all = () => listings(backend.world).all();
const titled = (title: string) => {
  const listing = all().find((one) => one.title === title);
  if (!listing) throw new Error(`Nothing is called ${title}`);
  return listing;
};

describe('pages of a feed', () => {
  it('show every listing once while others come, go and change', async () => {
    const first = await ask();
    const [newest] = all().sort((a, b) => b.posted - a.posted);
    const last = titled(titles(first).at(-1) ?? '');
    if (!newest) throw new Error('The town is empty');
    const added = listings(backend.world).create({ ...newest, posted: backend.clock.now() });
    listings(backend.world).change(last, { state: 'SOLD' });

    const seen = [...titles(first), ...titlesInModules(first)];
    let feed = first;
    while (feed.pageCursor) {
      feed = await ask({}, feed.pageCursor);
      expect(feed.analyticsData?.searchSessionId).toBe(first.analyticsData?.searchSessionId);
      seen.push(...titles(feed));
    }
    const forSale = all().filter(({ state, id }) => state === 'LISTED' && id !== added.id);
    expect(seen.sort()).toEqual([...forSale, last].map(({ title }) => title).sort());
  });

  it('refuse a cursor that no page has given', async () => {
    await expect(ask({}, 'nonsense')).rejects.toThrow('no longer available');
  });
});

describe('a search', () => {
  it('puts the best match first and keeps to what was asked for', async () => {
    const found = titles(await ask({ q: 'guitar' }));
    expect(found.slice(0, 2).sort()).toEqual(['Electric guitar, cherry red', 'Guitar amplifier, 20 watt']);
    expect(titles(await ask({ q: 'couch' }))[0]).toBe('Mid-century sofa, blue');
    expect(titles(await ask({ q: 'guitar trumpet' }))).toEqual([]);
  });

  it.each([
    ['bycicle', 'SUGGESTED_QUERY', 'bicycle', 'City bicycle with basket'],
    ['lam', 'SUGGESTED_QUERY', 'lamp', 'Paper lantern lamps, set of three'],
    ['racquet', 'MIXED_FEED', 'racket', 'Tennis racket, strung, with three balls'],
    ['rocket', 'ORIGINAL_QUERY', 'racket', 'Model rocket, ready to paint'],
  ])('for "%s" decides %s', async (q, decisionType, suggestedQuery, best) => {
    const feed = await ask({ q });
    expect(feed.query).toMatchObject({ originalQuery: q, decisionType, suggestedQuery });
    expect(titles(feed)[0]).toBe(best);
  });

  it('takes a misspelling literally, and leaves a forced category, when told so', async () => {
    expect(titles(await ask({ q: 'bycicle', SKIP_QUERY_CORRECTION: 'true' }))).toEqual([]);
    const cars = await ask({ q: 'car' });
    expect(cars.categoryInfo).toEqual({ categoryId: '5.1', isForcedCategory: true });
    expect(titles(cars)).not.toContain('Remote control race car');
    const everything = await ask({ q: 'car', SKIP_FORCED_CATEGORY: 'true' });
    expect(titles(everything)).toContain('Remote control race car');
  });

  it('offers to keep a keyword as an alert once all results are shown', async () => {
    expect((await ask({ q: 'xyzzy' })).looseTiles).toMatchObject([{ tileType: 'SEARCH_ALERT' }]);
    expect((await ask()).looseTiles).not.toContainEqual(
      expect.objectContaining({ tileType: 'SEARCH_ALERT' }),
    );
  });
});

describe('filters', () => {
  it.each<[string, Record<string, string>, (one: ReturnType<typeof titled>) => boolean]>([
    ['a category and those below it', { cid: '4.1' }, ({ categoryId }) => categoryId.startsWith('4.1.')],
    ['a price range', { price_min: '20', price_max: '30' }, ({ price }) => price >= 20 && price <= 30],
    ['conditions', { condition: 'NEW,BROKEN' }, ({ condition }) => ['NEW', 'BROKEN'].includes(condition)],
    [
      'pickup nearby',
      { delivery: 'pickup', distance: '5', price_max: '50' },
      ({ place, price }) => distanceInMiles(home, place) <= 5 && price <= 50,
    ],
    ['shipping', { delivery: 'shipping' }, ({ shippingPrice }) => shippingPrice !== undefined],
    ['free things', { explicit_route: 'FREE' }, ({ price }) => price === 0],
    [
      'several at once',
      { cid: '1', price_max: '300', condition: 'USED', delivery: 'shipping' },
      ({ categoryId, price, condition, shippingPrice }) =>
        categoryId.startsWith('1.') && price <= 300 && condition === 'USED' && shippingPrice !== undefined,
    ],
    [
      'cars by make and year',
      { cid: '5.1', make: 'honda,ford', year_min: '2010' },
      ({ vehicle }) => ['Honda', 'Ford'].includes(vehicle?.make ?? '') && Number(vehicle?.year) >= 2010,
    ],
    [
      'a brand of a category',
      { cid: '1', brand: 'sony' },
      ({ categoryId, facts }) => categoryId.startsWith('1.') && facts.Brand === 'Sony',
    ],
  ])('keep to exactly %s', async (_, parameters, fits) => {
    const feed = await ask({ ...parameters, limit: '100' });
    const found = [...titles(feed), ...titlesInModules(feed)];
    const expected = all().filter((listing) => listing.state === 'LISTED' && fits(listing));
    expect(expected.length).toBeGreaterThan(0);
    expect(found.sort()).toEqual(expected.map(({ title }) => title).sort());
  });

  it('of a category count only there', async () => {
    const furniture = await ask({ cid: '2', make: 'honda' });
    expect(titles(furniture).length).toBeGreaterThan(0);
    expect(furniture.filters?.map(({ targetName }) => targetName)).not.toContain('make');
    // Electronics have brands, too, but not this one.
    expect(titles(await ask({ cid: '1', brand: 'brooks' }))).toEqual(titles(await ask({ cid: '1' })));
  });

  it('mark what the request has chosen', async () => {
    const { filters } = await ask({ sort: 'cheapest', distance: '10' });
    const chosen = (filters ?? []).flatMap((filter) =>
      'options' in filter
        ? (filter.options ?? []).flatMap(({ isSelected, value }) => (isSelected ? value : []))
        : [],
    );
    expect(chosen).toEqual(['pickup_shipping', '10', 'cheapest']);
  });

  it('leave only what can be sent to a town where nobody sells', async () => {
    expect(titles(await ask({ ...at('97204'), delivery: 'pickup' }))).toEqual([]);
    const sent = titles(await ask(at('97204'))).map(titled);
    expect(sent.length).toBeGreaterThan(0);
    expect(sent.every(({ shippingPrice }) => shippingPrice !== undefined)).toBe(true);
  });
});

const titlesInModules = ({ modules }: Feed) =>
  (modules ?? [])
    .flatMap(({ grid }) => grid?.tiles ?? [])
    .flatMap((tile) => ('listing' in tile && tile.listing?.title ? tile.listing.title : []));
