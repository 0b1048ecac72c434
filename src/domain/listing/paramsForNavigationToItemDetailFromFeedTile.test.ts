import type { FeedTile } from '@/domain/feed/tiles';
import { ModularFeedListingFlags, ModularFeedTileType } from '@/graphql/generated/schema';
import { paramsForNavigationToItemDetailFromFeedTile as getParams } from './paramsForNavigationToItemDetailFromFeedTile';

const listing = {
  __typename: 'ModularFeedListing' as const,
  listingId: 'bike-1080',
  title: 'Road bike',
  price: '420',
  formattedPrice: '$420',
  formattedOriginalPrice: null,
  priceDropPercentage: null,
  conditionText: null,
  isFirmPrice: null,
  locationName: null,
  vehicleMiles: null,
  flags: [ModularFeedListingFlags.ShowShippingIcon],
  image: { __typename: 'Image' as const, url: 'https://pictures.test/bike', width: 400, height: 400 },
};

const listingTile: FeedTile = {
  __typename: 'ModularFeedTileListing',
  tileId: 'bike-1080',
  tileType: ModularFeedTileType.Listing,
  listing,
  moduleId: '',
  moduleRank: 0,
};

test('tells where somebody came from, and what the tile showed', () => {
  expect(getParams(listingTile, 3, 'Browse', '', 'session')).toEqual({
    listingId: 'bike-1080',
    originScreenName: 'Browse',
    prefillListing: expect.objectContaining({ title: 'Road bike', formattedPrice: '$420' }),
    tileType: 'LISTING',
    originTileType: 'Shipping',
    originTileId: 'bike-1080',
    moduleRank: 0,
    feedTilePosition: 3,
    searchSessionId: 'session',
    isPromoted: false,
  });
});

test('names the advertisement of a promoted listing', () => {
  const sellerAd = {
    __typename: 'SellerAd' as const,
    ldAdId: 'ad-1',
    adId: null,
    adExperimentId: null,
    adNetwork: null,
    adRequestId: null,
    adTileType: null,
    clickFeedbackUrl: null,
    experimentDataHash: null,
    impressionFeedbackUrl: null,
    impressionUrls: null,
    searchId: null,
  };
  const tile: FeedTile = {
    __typename: 'ModularFeedTileSellerAd',
    tileId: 'ad-1',
    tileType: ModularFeedTileType.Ad_1P,
    listing,
    sellerAd,
  };
  expect(getParams(tile, 0, 'Browse', 'search')).toMatchObject({
    originTileId: 'ad-1',
    originTileType: 'First_Party',
    searchId: 'search',
    sourceEventId: 'search',
    isPromoted: true,
    sellerAd,
  });
});

test('leads nowhere without an item', () => {
  const banner: FeedTile = {
    __typename: 'ModularFeedTileBanner',
    tileId: 'more',
    tileType: ModularFeedTileType.Banner,
    title: 'More',
  };
  expect(getParams(banner, 0, 'Browse')).toBeUndefined();
});
