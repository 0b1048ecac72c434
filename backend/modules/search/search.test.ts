import { FeedContentType } from '@/config/FeedContentType';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import {
  ADD_LISTING_TO_SAVED_LIST,
  CREATE_SAVED_LIST,
  DELETE_SAVED_LIST,
  SAVED_LISTS,
} from '@/graphql/generated/saved-lists';
import { GetSearchSuggestionsDocument } from '@/graphql/generated/search';
import {
  CreateSearchAlertDocument,
  DeleteSearchAlertByIdDocument,
  GetSearchAlertsDocument,
} from '@/graphql/generated/search-alerts';
import { GetSimilarListingsAlertIdDocument } from '@/graphql/generated/similar-items-alert';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

async function suggest(prefix: string, deliveryParam?: string) {
  const { data } = await backend.ask(GetSearchSuggestionsDocument, { prefix, deliveryParam });
  return data?.suggestions?.suggestions ?? [];
}

it.each([
  ['guit', ['guitar amplifier', 'electric guitar']],
  ['gutar', ['guitar amplifier', 'electric guitar']],
  ['couch', ['mid century sofa']],
  ['xyzzy', []],
  ['  ', []],
])('completes "%s"', async (typed, labels) => {
  expect((await suggest(typed)).map(({ label }) => label)).toEqual(labels);
});

it('suggests what can be delivered, with a path that keeps the choice', async () => {
  expect(await suggest('sofa', 'shipping')).toEqual([]);
  const [first] = await suggest('skill', 'shipping');
  expect(first).toMatchObject({ type: 'search', actionPath: 'search?q=cast+iron+skillet&delivery=shipping' });
});

describe('a search alert', () => {
  const alertOf = async (as: string, q: string) => {
    const searchParams = [{ key: 'q', value: q }];
    const { data } = await backend.ask(GetModularFeedDocument, { input: { searchParams } }, { as });
    return data?.modularFeed?.searchAlert;
  };
  const create = (as: string, value: string) =>
    backend.ask(CreateSearchAlertDocument, { searchParams: [{ key: 'q', value }] }, { as });

  it('belongs to one search of one person', async () => {
    const alertId = (await create('buyer', 'bicycle')).data?.createSearchAlert ?? '';
    expect(await alertOf('buyer', 'bicycle')).toEqual({ alertId, alertCount: 1 });
    expect(await alertOf('buyer', 'bycicle')).toEqual({ alertId, alertCount: 1 });
    expect(await alertOf('buyer', 'lamp')).toEqual({ alertId: null, alertCount: 1 });
    expect(await alertOf('buyer2', 'bicycle')).toEqual({ alertId: null, alertCount: 0 });

    await backend.ask(DeleteSearchAlertByIdDocument, { id: alertId }, { as: 'buyer2' });
    const { data } = await backend.ask(GetSearchAlertsDocument, undefined, { as: 'buyer' });
    expect(data?.searchAlerts?.alerts?.filter(({ query }) => query)).toMatchObject([
      { alertId, query: 'bicycle' },
    ]);
    await backend.ask(DeleteSearchAlertByIdDocument, { id: alertId }, { as: 'buyer' });
    expect(await alertOf('buyer', 'bicycle')).toEqual({ alertId: null, alertCount: 0 });
  });

  it('says what its search was narrowed by', async () => {
    const searchParams = Object.entries({
      q: 'bicycle',
      price_max: '1250',
      condition: 'NEW',
      distance: '10',
    }).map(([key, value]) => ({ key, value }));
    await backend.ask(CreateSearchAlertDocument, { searchParams }, { as: 'buyer2' });
    const { data } = await backend.ask(GetSearchAlertsDocument, undefined, { as: 'buyer2' });
    expect(data?.searchAlerts?.alerts).toMatchObject([
      { query: 'bicycle', filters: '10 miles,New,Up to $1250' },
    ]);
  });

  it('is refused with the titles that the app knows', async () => {
    const titleOf = ({ errors }: Awaited<ReturnType<typeof create>>) => JSON.stringify(errors);
    await create('buyer', 'lamp');
    expect(titleOf(await create('buyer', 'lamp'))).toContain('"Alert already exists"');
    for (let count = 1; count < 20; count++) await create('buyer', `thing ${count}`);
    expect(titleOf(await create('buyer', 'too much'))).toContain('"Search alert limit exceeded"');
  });

  it('shows its search again to its owner alone', async () => {
    const alertId = (await create('buyer', 'lamp')).data?.createSearchAlert ?? '';
    const input = { searchParams: [{ key: 'aid', value: alertId }] };
    const { data } = await backend.ask(GetModularFeedDocument, { input }, { as: 'buyer' });
    expect(data?.modularFeed).toMatchObject({ query: { originalQuery: 'lamp' }, searchAlert: { alertId } });
    expect(data?.modularFeed?.looseTiles?.every((tile) => 'listing' in tile)).toBe(true);
    const { errors } = await backend.ask(GetModularFeedDocument, { input }, { as: 'buyer2' });
    expect(errors).toMatchObject([{ extensions: { code: 404 } }]);
  });
});

describe('an alert for items like a saved one', () => {
  const as = 'member';
  const stateOf = async (listingId: string) =>
    (await backend.ask(GetSimilarListingsAlertIdDocument, { listingId }, { as })).data?.similarListingAlert;
  const create = (listingId: string, actor: string) =>
    backend.ask(
      CreateSearchAlertDocument,
      {
        searchParams: [
          { key: 'listingId', value: listingId },
          { key: 'QUERY_SOURCE', value: FeedContentType.SimilarListing },
          { key: 'actor', value: actor },
        ],
      },
      { as },
    );

  it('exists once, whichever id the item is called by', async () => {
    const [item] = listings(backend.world).all();
    const { id, listingId = '' } = item ?? {};
    const alertId = (await create(listingId, 'user')).data?.createSearchAlert;
    expect(await stateOf(listingId)).toEqual({ id: String(id), alertId });
    expect(await stateOf(String(id))).toEqual({ id: String(id), alertId });
    expect((await create(String(id), 'user')).errors).toMatchObject([
      { message: 'Saved search already exists' },
    ]);
  });

  it('goes with the last list that held the item, unless somebody has set it themselves', async () => {
    const [saved, wanted] = listings(backend.world).all();
    const ids = [saved?.listingId ?? '', wanted?.listingId ?? ''] as const;
    await backend.ask(CREATE_SAVED_LIST, { name: 'Kitchen' }, { as });
    const { data } = await backend.ask(SAVED_LISTS, undefined, { as });
    const savedListId = data?.savedLists?.find(({ name }) => name === 'Kitchen')?.id ?? '';
    for (const listingId of ids) {
      await backend.ask(ADD_LISTING_TO_SAVED_LIST, { savedListId, listingId }, { as });
    }
    await create(ids[0], 'system');
    await create(ids[1], 'user');
    await backend.ask(DELETE_SAVED_LIST, { savedListId }, { as });
    expect((await stateOf(ids[0]))?.alertId).toBeNull();
    expect((await stateOf(ids[1]))?.alertId).toEqual(expect.any(String));
  });
});
