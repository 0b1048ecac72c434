import { GetAdModulesDocument, GetAdsByQuantityv2Document } from '@/graphql/generated/ads';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { GetInboxAlertsDocument } from '@/graphql/generated/inbox-alerts';
import { GetAdPlacementsDocument, GetAdsByQuantityDocument } from '@/graphql/generated/listing-ad-tiles';
import { AdModuleComponentId, AlertType } from '@/graphql/generated/schema';
import { TestBackend } from '../../testing/testBackend';
import { adFeedback, feedAds, pageAds } from './adChoices';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const componentId = AdModuleComponentId.ItemDetail;

async function feedKinds(as?: string, pageCursor?: string | null) {
  const { data } = await backend.ask(GetModularFeedDocument, { input: { pageCursor } }, { as });
  const tiles = data?.modularFeed?.looseTiles ?? [];
  return {
    ids: tiles.map(({ tileId }) => tileId),
    ads: tiles.filter(({ tileType }) => /^AD_(1P_LOCAL|3P|CUSTOM)/.test(tileType)),
    cursor: data?.modularFeed?.pageCursor,
  };
}

it('puts other ads on each page of a feed, and none on a member’s', async () => {
  const first = await feedKinds('buyer');
  const second = await feedKinds('buyer', first.cursor);
  expect(first.ads.length).toBeGreaterThan(0);
  expect(second.ads.length).toBeGreaterThan(0);
  const ids = [...first.ids, ...second.ids];
  expect(new Set(ids).size).toBe(ids.length);
  expect((await feedKinds('member')).ads).toEqual([]);
});

it('shows one of each kind when a developer wants to see them', async () => {
  backend.world.choose(feedAds, 'one of each kind');
  const { ads } = await feedKinds();
  expect(new Set(ads.map(({ tileType }) => tileType)).size).toBe(4);
  expect(backend.reports).toEqual([]);
});

it('shows a shelf of three products on Home to whoever wants to see each kind', async () => {
  const shelves = async () => {
    const { data } = await backend.ask(GetModularFeedDocument, { input: {} }, { as: 'buyer' });
    const found = data?.modularFeed?.modules?.filter((module) => module.moduleType === 'AD_SHELF') ?? [];
    return found.map(({ grid }) => grid?.tiles?.length);
  };
  expect(await shelves()).toEqual([]);
  backend.world.choose(feedAds, 'one of each kind');
  expect(await shelves()).toEqual([3]);
  expect(backend.reports).toEqual([]);
});

it('keeps a banner above the results of a search, and nowhere else', async () => {
  backend.world.choose(feedAds, 'one of each kind');
  const anchored = async (q?: string) => {
    const searchParams = q ? [{ key: 'q', value: q }] : [];
    const { data } = await backend.ask(GetModularFeedDocument, { input: { searchParams } }, { as: 'buyer' });
    return (data?.modularFeed?.looseTiles ?? []).flatMap((tile, index) =>
      'googleDisplayAd' in tile && tile.googleDisplayAd?.renderLocation === 'top' ? [index] : [],
    );
  };
  expect(await anchored('lamp')).toEqual([1]);
  expect(await anchored()).toEqual([]);
});

it('fills an item’s page in two steps, for members in none', async () => {
  backend.world.choose(pageAds, 'a shelf');
  const ask = async (as: string) => {
    const first = await backend.ask(GetAdModulesDocument, { input: { componentId } }, { as });
    const modulePlacements = first.data?.getAdModules?.placements?.map(({ moduleType }) => ({ moduleType }));
    const later = await backend.ask(
      GetAdsByQuantityv2Document,
      { input: { componentId, modulePlacements } },
      { as },
    );
    return [first.data?.getAdModules?.ads?.length, later.data?.adsByQuantityv2?.modules?.[0]?.ads?.length];
  };
  expect(await ask('buyer')).toEqual([1, 3]);
  expect(await ask('member')).toEqual([0, undefined]);
});

it('fills the places of an item’s page that it has named', async () => {
  const places = await backend.ask(GetAdPlacementsDocument, { input: { componentId } }, { as: 'buyer' });
  const named = places.data?.adPlacements?.adPlacements ?? [];
  const adSearchGroups = named.map(({ adType, quantity }) => ({ adType, quantity, adTileConfigs: [] }));
  const ads = async (as: string) =>
    (await backend.ask(GetAdsByQuantityDocument, { input: { componentId, adSearchGroups } }, { as })).data
      ?.adsByQuantity?.adTiles?.length;
  expect(await ads('buyer')).toBe(1);
  expect(await ads('member')).toBe(0);
});

it('puts an ad into the inbox, but not for members', async () => {
  const ask = async (as: string) =>
    (await backend.ask(GetInboxAlertsDocument, { input: { type: AlertType.Inbox } }, { as })).data
      ?.inboxAlerts?.ads?.length;
  expect(await ask('buyer')).toBe(1);
  expect(await ask('member')).toBe(0);
});

it('serves the ads of the network, and hears of them unless told to lose it', async () => {
  const load = (unit: string) => backend.send('GET', `/ads/creatives/${unit}`);
  expect(await (await load('house-banner')).json()).toMatchObject({ callToAction: 'See times' });
  expect((await load('unsold-banner')).status).toBe(404);
  expect((await load('constructor')).status).toBe(404);

  await backend.send('GET', '/ads/feedback/click/some-ad');
  expect(await (await backend.send('GET', '/ads/feedback')).text()).toContain('some-ad: click (1)');
  backend.world.choose(adFeedback, 'is lost on the way');
  await expect(backend.send('GET', '/ads/feedback/click/some-ad')).rejects.toThrow();
});
