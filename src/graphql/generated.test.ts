import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { makeExecutableSchema } from '@graphql-tools/schema';
import { type DocumentNode, specifiedRules, validate } from 'graphql';
import { ConfigsFragmentDoc, GetAppStateDocument } from './generated/app';
import { GetCommunityPostDocument } from './generated/community';
import { ModularListingTileFragmentDoc } from './generated/feed-tiles';
import { PremiumIapSubscriptionFragmentDoc } from './generated/promotions';

const read = (folder: string) =>
  readdirSync(join(__dirname, folder)).map((file) => readFileSync(join(__dirname, folder, file), 'utf8'));

const namesIn = ({ definitions }: DocumentNode) =>
  definitions.map((definition) => ('name' in definition ? definition.name?.value : undefined));

const isDocument = (value: unknown): value is DocumentNode =>
  typeof value === 'object' && value !== null && 'kind' in value && value.kind === 'Document';

/** Documents of fragments alone are unused by nature. */
const rules = specifiedRules.filter(({ name }) => name !== 'NoUnusedFragmentsRule');

it('gives each document all that the server needs to understand it', () => {
  const schema = makeExecutableSchema({ typeDefs: read('schema') });
  const files = readdirSync(join(__dirname, 'generated')).map((name) => join(__dirname, 'generated', name));
  const documents = files.flatMap((file) =>
    Object.values(jest.requireActual<object>(file)).filter(isDocument),
  );
  const faults = documents.flatMap((document) =>
    validate(schema, document, rules).map(({ message }) => `${namesIn(document)[0]}: ${message}`),
  );
  expect(faults).toEqual([]);
  expect(documents.length).toBeGreaterThan(200);
});

it('carries each fragment once, behind those that it needs', () => {
  expect(namesIn(ModularListingTileFragmentDoc)).toEqual([
    'modularListingTile',
    'baseTileParams',
    'modularFeedListing',
    'listingTile',
    'moduleTileParams',
  ]);
  expect(namesIn(GetCommunityPostDocument)).toEqual(['GetCommunityPost', 'linkPreview', 'communityPost']);
  expect(namesIn(PremiumIapSubscriptionFragmentDoc)).toEqual([
    'premiumIAPSubscription',
    'promoHeaderSellFaster',
    'promotionPaymentData',
  ]);
  expect(GetAppStateDocument.definitions).toContain(ConfigsFragmentDoc.definitions[0]);
});
