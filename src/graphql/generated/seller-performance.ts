import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type PerformanceSummaryFragment = { __typename?: 'SellerPerformanceSummaryMetric', lastUpdatedTimestamp: string | null, total: number | null };

export type InsightsSummaryFragment = { __typename?: 'SellerPerformanceSummaryInsightsResponse', totalCount: number | null, lastProcessingTimestamp: string | null };

export type SellerPerformanceSummaryQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.SellerPerformanceSummaryInput>;
}>;


export type SellerPerformanceSummaryQuery = { __typename?: 'Query', sellerPerformanceSummary: { __typename?: 'SellerPerformanceSummary', listingViews: { __typename?: 'SellerPerformanceSummaryMetric', lastUpdatedTimestamp: string | null, total: number | null } | null, listingsPosted: { __typename?: 'SellerPerformanceSummaryMetric', lastUpdatedTimestamp: string | null, total: number | null } | null, engagements: { __typename?: 'SellerPerformanceSummaryMetric', lastUpdatedTimestamp: string | null, total: number | null } | null, listingsSold: { __typename?: 'SellerPerformanceSummaryMetric', lastUpdatedTimestamp: string | null, total: number | null } | null, insights: { __typename?: 'SellerPerformanceSummaryInsightsResponse', totalCount: number | null, lastProcessingTimestamp: string | null } | null } | null };

export type SellerPerformanceSummaryInsightsQueryVariables = Types.Exact<{
  input?: Types.InputMaybe<Types.SellerPerformanceSummaryInput>;
}>;


export type SellerPerformanceSummaryInsightsQuery = { __typename?: 'Query', sellerPerformanceSummary: { __typename?: 'SellerPerformanceSummary', insights: { __typename?: 'SellerPerformanceSummaryInsightsResponse', totalCount: number | null, lastProcessingTimestamp: string | null } | null } | null };

export const PerformanceSummaryFragmentDoc = /* @__PURE__ */ createDocument<PerformanceSummaryFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"performanceSummary"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"SellerPerformanceSummaryMetric"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"lastUpdatedTimestamp"}},{"kind":"Field","name":{"kind":"Name","value":"total"}}]}});

export const InsightsSummaryFragmentDoc = /* @__PURE__ */ createDocument<InsightsSummaryFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"insightsSummary"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"SellerPerformanceSummaryInsightsResponse"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"totalCount"}},{"kind":"Field","name":{"kind":"Name","value":"lastProcessingTimestamp"}}]}});

export const SellerPerformanceSummaryDocument = /* @__PURE__ */ createDocument<SellerPerformanceSummaryQuery, SellerPerformanceSummaryQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SellerPerformanceSummary"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"SellerPerformanceSummaryInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sellerPerformanceSummary"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"listingViews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"performanceSummary"}}]}},{"kind":"Field","name":{"kind":"Name","value":"listingsPosted"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"performanceSummary"}}]}},{"kind":"Field","name":{"kind":"Name","value":"engagements"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"performanceSummary"}}]}},{"kind":"Field","name":{"kind":"Name","value":"listingsSold"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"performanceSummary"}}]}},{"kind":"Field","name":{"kind":"Name","value":"insights"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"insightsSummary"}}]}}]}}]}}, [PerformanceSummaryFragmentDoc, InsightsSummaryFragmentDoc]);
export const useSellerPerformanceSummaryQuery = (options?: QueryOptions<SellerPerformanceSummaryQuery, SellerPerformanceSummaryQueryVariables>) =>
  useDocumentQuery(SellerPerformanceSummaryDocument, options);
export const useSellerPerformanceSummaryLazyQuery = (options?: LazyQueryOptions<SellerPerformanceSummaryQuery, SellerPerformanceSummaryQueryVariables>) =>
  useDocumentLazyQuery(SellerPerformanceSummaryDocument, options);

export const SellerPerformanceSummaryInsightsDocument = /* @__PURE__ */ createDocument<SellerPerformanceSummaryInsightsQuery, SellerPerformanceSummaryInsightsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SellerPerformanceSummaryInsights"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"SellerPerformanceSummaryInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sellerPerformanceSummary"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"insights"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"insightsSummary"}}]}}]}}]}}, [InsightsSummaryFragmentDoc]);
export const useSellerPerformanceSummaryInsightsQuery = (options?: QueryOptions<SellerPerformanceSummaryInsightsQuery, SellerPerformanceSummaryInsightsQueryVariables>) =>
  useDocumentQuery(SellerPerformanceSummaryInsightsDocument, options);
export const useSellerPerformanceSummaryInsightsLazyQuery = (options?: LazyQueryOptions<SellerPerformanceSummaryInsightsQuery, SellerPerformanceSummaryInsightsQueryVariables>) =>
  useDocumentLazyQuery(SellerPerformanceSummaryInsightsDocument, options);