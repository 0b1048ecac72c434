import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
export type LinkPreviewFragment = { __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null };

export type GetLinkPreviewsQueryVariables = Types.Exact<{
  text: Types.Scalars['String']['input'];
}>;


export type GetLinkPreviewsQuery = { __typename?: 'Query', linkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null };

export const LinkPreviewFragmentDoc = /* @__PURE__ */ createDocument<LinkPreviewFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"linkPreview"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"LinkPreview"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"subtext"}},{"kind":"Field","name":{"kind":"Name","value":"imageUrl"}},{"kind":"Field","name":{"kind":"Name","value":"actionPath"}},{"kind":"Field","name":{"kind":"Name","value":"originUrl"}},{"kind":"Field","name":{"kind":"Name","value":"postDate"}},{"kind":"Field","name":{"kind":"Name","value":"imageOverlayText"}}]}});

export const GetLinkPreviewsDocument = /* @__PURE__ */ createDocument<GetLinkPreviewsQuery, GetLinkPreviewsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetLinkPreviews"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"text"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"linkPreviews"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"text"},"value":{"kind":"Variable","name":{"kind":"Name","value":"text"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"linkPreview"}}]}}]}}, [LinkPreviewFragmentDoc]);
export const useGetLinkPreviewsQuery = (options: QueryOptions<GetLinkPreviewsQuery, GetLinkPreviewsQueryVariables>) =>
  useDocumentQuery(GetLinkPreviewsDocument, options);
export const useGetLinkPreviewsLazyQuery = (options?: LazyQueryOptions<GetLinkPreviewsQuery, GetLinkPreviewsQueryVariables>) =>
  useDocumentLazyQuery(GetLinkPreviewsDocument, options);