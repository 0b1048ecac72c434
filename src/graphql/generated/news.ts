import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { BaseFilterParamsFragmentDoc } from './feed-filters';
import { ModularFilterNumericRangeBoundFragmentDoc } from './feed-filters';
import { ModularFilterNumericRangeFragmentDoc } from './feed-filters';
import { ModularFilterSelectionListFragmentDoc } from './feed-filters';
import { FeedAnswerFragmentDoc } from './feed-answer';
import { BaseTileParamsFragmentDoc } from './feed-tiles';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type LocalNewsFragment = { __typename?: 'LocalNews', URL: string | null, formattedDate: string | null, id: string, imageURL: string | null, score: number | null, sentimentNegative: number | null, sentimentNeutral: number | null, sentimentPositive: number | null, source: string | null, sourceCity: string | null, summary: string | null, title: string | null, topics: Array<string> | null, categories: Array<string> | null };

export type LocalNewsTileFragment = { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType, localNews: { __typename?: 'LocalNews', URL: string | null, formattedDate: string | null, id: string, imageURL: string | null, score: number | null, sentimentNegative: number | null, sentimentNeutral: number | null, sentimentPositive: number | null, source: string | null, sourceCity: string | null, summary: string | null, title: string | null, topics: Array<string> | null, categories: Array<string> | null } | null };

export type GetLocalNewsFeedQueryVariables = Types.Exact<{
  input: Types.ModularFeedInput;
}>;


export type GetLocalNewsFeedQuery = { __typename?: 'Query', modularFeed: { __typename?: 'ModularFeed', pageCursor: string | null, feedAdditions: Array<Types.FeedAdditions> | null, looseTiles: Array<
      | { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType, localNews: { __typename?: 'LocalNews', URL: string | null, formattedDate: string | null, id: string, imageURL: string | null, score: number | null, sentimentNegative: number | null, sentimentNeutral: number | null, sentimentPositive: number | null, source: string | null, sourceCity: string | null, summary: string | null, title: string | null, topics: Array<string> | null, categories: Array<string> | null } | null }
      | { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType }
    > | null, analyticsData: { __typename?: 'FeedAnalyticsData', searchSessionId: string | null, searchPerformedEventUniqueId: string | null } | null, categoryInfo: { __typename?: 'FeedCategoryInfo', categoryId: string | null, isForcedCategory: boolean | null } | null, filters: Array<
      | { __typename?: 'ModularFeedNumericRangeFilter', shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, lowerBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null, upperBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null }
      | { __typename?: 'ModularFeedSelectionListFilter', selectedValue: string | null, showSelectAll: boolean | null, shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, options: Array<{ __typename?: 'ModularFeedSelectionListFilterOption', isDefault: boolean | null, isSelected: boolean | null, label: string | null, subLabel: string | null, value: string | null }> | null }
    > | null, query: { __typename?: 'FeedQuery', originalQuery: string | null, suggestedQuery: string | null, appliedQuery: string | null, decisionType: Types.FeedQueryDecisionType | null } | null, searchAlert: { __typename?: 'FeedSearchAlert', alertId: string | null, alertCount: number | null } | null } | null };

export const LocalNewsFragmentDoc = /* @__PURE__ */ createDocument<LocalNewsFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"localNews"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LocalNews"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"URL"}},{"kind":"Field","name":{"kind":"Name","value":"formattedDate"}},{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"imageURL"}},{"kind":"Field","name":{"kind":"Name","value":"score"}},{"kind":"Field","name":{"kind":"Name","value":"sentimentNegative"}},{"kind":"Field","name":{"kind":"Name","value":"sentimentNeutral"}},{"kind":"Field","name":{"kind":"Name","value":"sentimentPositive"}},{"kind":"Field","name":{"kind":"Name","value":"source"}},{"kind":"Field","name":{"kind":"Name","value":"sourceCity"}},{"kind":"Field","name":{"kind":"Name","value":"summary"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"topics"}},{"kind":"Field","name":{"kind":"Name","value":"categories"}}]}});

export const LocalNewsTileFragmentDoc = /* @__PURE__ */ createDocument<LocalNewsTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"localNewsTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileLocalNews"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tileId"}},{"kind":"Field","name":{"kind":"Name","value":"tileType"}},{"kind":"Field","name":{"kind":"Name","value":"localNews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"localNews"}}]}}]}}, [LocalNewsFragmentDoc]);

export const GetLocalNewsFeedDocument = /* @__PURE__ */ createDocument<GetLocalNewsFeedQuery, GetLocalNewsFeedQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetLocalNewsFeed"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"modularFeed"},"name":{"kind":"Name","value":"localNewsFeed"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"feedAnswer"}},{"kind":"Field","name":{"kind":"Name","value":"looseTiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"localNewsTile"}}]}}]}}]}}, [BaseFilterParamsFragmentDoc, ModularFilterNumericRangeBoundFragmentDoc, ModularFilterNumericRangeFragmentDoc, ModularFilterSelectionListFragmentDoc, FeedAnswerFragmentDoc, BaseTileParamsFragmentDoc, LocalNewsFragmentDoc, LocalNewsTileFragmentDoc]);
export const useGetLocalNewsFeedQuery = (options: QueryOptions<GetLocalNewsFeedQuery, GetLocalNewsFeedQueryVariables>) =>
  useDocumentQuery(GetLocalNewsFeedDocument, options);
export const useGetLocalNewsFeedLazyQuery = (options?: LazyQueryOptions<GetLocalNewsFeedQuery, GetLocalNewsFeedQueryVariables>) =>
  useDocumentLazyQuery(GetLocalNewsFeedDocument, options);