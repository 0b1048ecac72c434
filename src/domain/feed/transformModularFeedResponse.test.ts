import { answerQuery } from '@/data/testing/answerQuery';
import {
  GetModularFeedDocument,
  type GetModularFeedQuery,
  GetSearchFeedDocument,
  type GetSearchFeedQuery,
} from '@/graphql/generated/feed';
import { transformModularFeedResponse } from './transformModularFeedResponse';

const modular = (feed: object): GetModularFeedQuery =>
  JSON.parse(JSON.stringify(answerQuery(GetModularFeedDocument, { modularFeed: feed }, { input: {} }).data));

const search = (feed: object): GetSearchFeedQuery =>
  JSON.parse(JSON.stringify(answerQuery(GetSearchFeedDocument, { search: feed }).data));

test('both forms of an answer become one record, with what is missing left out', () => {
  const empty = {
    query: undefined,
    looseTiles: [],
    modules: [],
    feedOptions: [],
    feedPresentation: undefined,
    forcedCategory: undefined,
    searchSuggestion: undefined,
    searchData: undefined,
    searchAlert: undefined,
    nextPageCursor: undefined,
    requestTimeMetadata: undefined,
    filters: [],
  };
  expect(transformModularFeedResponse(modular({ pageCursor: '', searchAlert: { alertId: '' } }))).toEqual(
    empty,
  );
  expect(transformModularFeedResponse(search({ query: '' }))).toEqual(empty);
  expect(transformModularFeedResponse(search({ nextPageCursor: '' }))?.nextPageCursor).toBe('');
  expect(transformModularFeedResponse(undefined)).toBeUndefined();
});

test('a modular answer says how it is shown and what the server made of the search', () => {
  const query = { originalQuery: 'bkie', suggestedQuery: 'bike', decisionType: 'MIXED_FEED' };
  const feed = {
    query,
    feedAdditions: ['VEHICLE_DETAILS'],
    categoryInfo: { categoryId: '5' },
    pageCursor: '2',
  };
  expect(transformModularFeedResponse(modular(feed))).toMatchObject({
    query: 'bkie',
    feedPresentation: { columnCount: 2, showDetailsOnTiles: true },
    forcedCategory: { id: '5' },
    searchSuggestion: { itemSource: 'MIXED_FEED', originalQuery: 'bkie', suggestedQuery: 'bike' },
    nextPageCursor: '2',
  });
});

test('of an answer with both forms the older one counts', () => {
  const both = { ...modular({ pageCursor: '2' }), ...search({ query: 'bike' }) };
  expect(transformModularFeedResponse(both)?.query).toBe('bike');
});
