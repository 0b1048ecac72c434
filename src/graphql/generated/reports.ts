import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetReportReasonsQueryVariables = Types.Exact<{
  type: Types.ReportReasonType;
}>;


export type GetReportReasonsQuery = { __typename?: 'Query', getReportReasons: Array<{ __typename?: 'ReportReason', id: string, name: string, children: Array<{ __typename?: 'ReportReason', id: string, name: string, children: Array<{ __typename?: 'ReportReason', id: string, name: string }> | null }> | null }> | null };

export type ReportUserMutationVariables = Types.Exact<{
  data: Types.ReportUserInput;
}>;


export type ReportUserMutation = { __typename?: 'Mutation', reportUserForReason: boolean | null };

export type ReportListingMutationVariables = Types.Exact<{
  listingId: Types.Scalars['ID']['input'];
  reasonId: Types.Scalars['ID']['input'];
  notes?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


export type ReportListingMutation = { __typename?: 'Mutation', reportListing: boolean | null };

export type ReportJobMutationVariables = Types.Exact<{
  input: Types.ReportJobInput;
}>;


export type ReportJobMutation = { __typename?: 'Mutation', reportJob: boolean | null };

export const GetReportReasonsDocument = /* @__PURE__ */ createDocument<GetReportReasonsQuery, GetReportReasonsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetReportReasons"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"type"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReportReasonType"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"getReportReasons"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"type"},"value":{"kind":"Variable","name":{"kind":"Name","value":"type"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"children"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"children"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}}]}}]}}]}}]}});
export const useGetReportReasonsQuery = (options: QueryOptions<GetReportReasonsQuery, GetReportReasonsQueryVariables>) =>
  useDocumentQuery(GetReportReasonsDocument, options);
export const useGetReportReasonsLazyQuery = (options?: LazyQueryOptions<GetReportReasonsQuery, GetReportReasonsQueryVariables>) =>
  useDocumentLazyQuery(GetReportReasonsDocument, options);

export const ReportUserDocument = /* @__PURE__ */ createDocument<ReportUserMutation, ReportUserMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ReportUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"data"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReportUserInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reportUserForReason"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"Variable","name":{"kind":"Name","value":"data"}}}]}]}});
export const useReportUserMutation = (options?: MutationOptions<ReportUserMutation, ReportUserMutationVariables>) =>
  useDocumentMutation(ReportUserDocument, options);

export const ReportListingDocument = /* @__PURE__ */ createDocument<ReportListingMutation, ReportListingMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ReportListing"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"reasonId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"notes"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reportListing"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}},{"kind":"Argument","name":{"kind":"Name","value":"reasonId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"reasonId"}}},{"kind":"Argument","name":{"kind":"Name","value":"notes"},"value":{"kind":"Variable","name":{"kind":"Name","value":"notes"}}}]}]}});
export const useReportListingMutation = (options?: MutationOptions<ReportListingMutation, ReportListingMutationVariables>) =>
  useDocumentMutation(ReportListingDocument, options);

export const ReportJobDocument = /* @__PURE__ */ createDocument<ReportJobMutation, ReportJobMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ReportJob"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReportJobInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reportJob"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useReportJobMutation = (options?: MutationOptions<ReportJobMutation, ReportJobMutationVariables>) =>
  useDocumentMutation(ReportJobDocument, options);