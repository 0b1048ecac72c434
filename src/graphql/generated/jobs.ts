import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GetJobQueryVariables = Types.Exact<{
  input: Types.GetJobInput;
}>;


export type GetJobQuery = { __typename?: 'Query', job: { __typename?: 'Job', title: string | null, industry: string | null, datePosted: string | null, companyName: string | null, description: string | null, jobId: string, jobOwnerId: number | null, source: string | null, provider: string | null, pills: Array<{ __typename?: 'JobPill', text: string | null, type: Types.ModularFeedPillType | null }> | null, address: { __typename?: 'JobAddress', city: string | null, state: string | null, zipcode: string | null } | null, image: { __typename?: 'Image', url: string | null } | null, apply: { __typename?: 'JobApply', method: Types.JobApplyMethod | null, value: string | null } | null, relatedJobs: Array<{ __typename?: 'Job', jobId: string, title: string | null, companyName: string | null, datePosted: string | null, image: { __typename?: 'Image', url: string | null } | null, address: { __typename?: 'JobAddress', city: string | null, state: string | null, zipcode: string | null } | null }> | null, wage: { __typename?: 'JobWage', wageDisplayValue: string | null } | null, jobOwner: { __typename?: 'User', profile: { __typename?: 'UserProfile', isBusinessAccount: boolean | null } | null } | null } | null };

export type MinimalJobFragment = { __typename?: 'Job', jobId: string, title: string | null, companyName: string | null, datePosted: string | null, image: { __typename?: 'Image', url: string | null } | null, address: { __typename?: 'JobAddress', city: string | null, state: string | null, zipcode: string | null } | null };

export type GetMyJobsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetMyJobsQuery = { __typename?: 'Query', myJobs: Array<{ __typename?: 'Job', jobId: string }> | null };

export type GetJobPropertiesQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetJobPropertiesQuery = { __typename?: 'Query', jobProperties: { __typename?: 'JobProperties', jobTypes: Array<{ __typename?: 'Option', label: string | null, value: string | null }> | null } | null };

export type SelectUserJobInterestsMutationVariables = Types.Exact<{
  input: Types.SelectUserJobInterestsInput;
}>;


export type SelectUserJobInterestsMutation = { __typename?: 'Mutation', selectUserJobInterests: { __typename?: 'SuccessResponse', success: boolean } | null };

export type GetEmployerImageUrlQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type GetEmployerImageUrlQuery = { __typename?: 'Query', employerImageUrl: { __typename?: 'EmployerImageUrl', id: string, url: string } | null };

export type ProcessJobPostSectionMutationVariables = Types.Exact<{
  input: Types.ProcessJobPostSectionInput;
}>;


export type ProcessJobPostSectionMutation = { __typename?: 'Mutation', processJobPostSection: { __typename?: 'JobPostErrors', errorsOverviewSection: Array<{ __typename?: 'JobPostError', fieldName: string | null, message: string | null }> | null, errorsDetailsSection: Array<{ __typename?: 'JobPostError', fieldName: string | null, message: string | null }> | null } | null };

export type EvaluateJobPostQueryVariables = Types.Exact<{
  jobId: Types.Scalars['ID']['input'];
}>;


export type EvaluateJobPostQuery = { __typename?: 'Query', evaluateJobPost: { __typename?: 'JobPostEvaluation', expirationDate: string | null, priceToDisplay: string | null, sku: string | null } | null };

export type PurchaseJobPostMutationVariables = Types.Exact<{
  jobId: Types.Scalars['ID']['input'];
  analyticsId: Types.Scalars['ID']['input'];
}>;


export type PurchaseJobPostMutation = { __typename?: 'Mutation', purchaseJobPost: { __typename?: 'SuccessResponse', success: boolean } | null };

export const MinimalJobFragmentDoc = /* @__PURE__ */ createDocument<MinimalJobFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"minimalJob"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Job"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"jobId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"companyName"}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}},{"kind":"Field","name":{"kind":"Name","value":"datePosted"}},{"kind":"Field","name":{"kind":"Name","value":"address"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"city"}},{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"zipcode"}}]}}]}});

export const GetJobDocument = /* @__PURE__ */ createDocument<GetJobQuery, GetJobQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetJob"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"GetJobInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"job"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"pills"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"text"}},{"kind":"Field","name":{"kind":"Name","value":"type"}}]}},{"kind":"Field","name":{"kind":"Name","value":"industry"}},{"kind":"Field","name":{"kind":"Name","value":"datePosted"}},{"kind":"Field","name":{"kind":"Name","value":"address"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"city"}},{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"zipcode"}}]}},{"kind":"Field","name":{"kind":"Name","value":"image"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"url"}}]}},{"kind":"Field","name":{"kind":"Name","value":"companyName"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"apply"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"method"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}},{"kind":"Field","name":{"kind":"Name","value":"jobId"}},{"kind":"Field","name":{"kind":"Name","value":"jobOwnerId"}},{"kind":"Field","name":{"kind":"Name","value":"source"}},{"kind":"Field","name":{"kind":"Name","value":"provider"}},{"kind":"Field","name":{"kind":"Name","value":"relatedJobs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"minimalJob"}}]}},{"kind":"Field","name":{"kind":"Name","value":"wage"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"wageDisplayValue"}}]}},{"kind":"Field","name":{"kind":"Name","value":"jobOwner"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isBusinessAccount"}}]}}]}}]}}]}}, [MinimalJobFragmentDoc]);
export const useGetJobQuery = (options: QueryOptions<GetJobQuery, GetJobQueryVariables>) =>
  useDocumentQuery(GetJobDocument, options);
export const useGetJobLazyQuery = (options?: LazyQueryOptions<GetJobQuery, GetJobQueryVariables>) =>
  useDocumentLazyQuery(GetJobDocument, options);

export const GetMyJobsDocument = /* @__PURE__ */ createDocument<GetMyJobsQuery, GetMyJobsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMyJobs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"myJobs"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"jobId"}}]}}]}});
export const useGetMyJobsQuery = (options?: QueryOptions<GetMyJobsQuery, GetMyJobsQueryVariables>) =>
  useDocumentQuery(GetMyJobsDocument, options);
export const useGetMyJobsLazyQuery = (options?: LazyQueryOptions<GetMyJobsQuery, GetMyJobsQueryVariables>) =>
  useDocumentLazyQuery(GetMyJobsDocument, options);

export const GetJobPropertiesDocument = /* @__PURE__ */ createDocument<GetJobPropertiesQuery, GetJobPropertiesQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetJobProperties"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"jobProperties"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"jobTypes"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"label"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}]}}]}});
export const useGetJobPropertiesQuery = (options?: QueryOptions<GetJobPropertiesQuery, GetJobPropertiesQueryVariables>) =>
  useDocumentQuery(GetJobPropertiesDocument, options);
export const useGetJobPropertiesLazyQuery = (options?: LazyQueryOptions<GetJobPropertiesQuery, GetJobPropertiesQueryVariables>) =>
  useDocumentLazyQuery(GetJobPropertiesDocument, options);

export const SelectUserJobInterestsDocument = /* @__PURE__ */ createDocument<SelectUserJobInterestsMutation, SelectUserJobInterestsMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SelectUserJobInterests"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SelectUserJobInterestsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"selectUserJobInterests"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
export const useSelectUserJobInterestsMutation = (options?: MutationOptions<SelectUserJobInterestsMutation, SelectUserJobInterestsMutationVariables>) =>
  useDocumentMutation(SelectUserJobInterestsDocument, options);

export const GetEmployerImageUrlDocument = /* @__PURE__ */ createDocument<GetEmployerImageUrlQuery, GetEmployerImageUrlQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetEmployerImageUrl"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"employerImageUrl"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"url"}}]}}]}});
export const useGetEmployerImageUrlQuery = (options?: QueryOptions<GetEmployerImageUrlQuery, GetEmployerImageUrlQueryVariables>) =>
  useDocumentQuery(GetEmployerImageUrlDocument, options);
export const useGetEmployerImageUrlLazyQuery = (options?: LazyQueryOptions<GetEmployerImageUrlQuery, GetEmployerImageUrlQueryVariables>) =>
  useDocumentLazyQuery(GetEmployerImageUrlDocument, options);

export const ProcessJobPostSectionDocument = /* @__PURE__ */ createDocument<ProcessJobPostSectionMutation, ProcessJobPostSectionMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ProcessJobPostSection"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ProcessJobPostSectionInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"processJobPostSection"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"errorsOverviewSection"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"fieldName"}},{"kind":"Field","name":{"kind":"Name","value":"message"}}]}},{"kind":"Field","name":{"kind":"Name","value":"errorsDetailsSection"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"fieldName"}},{"kind":"Field","name":{"kind":"Name","value":"message"}}]}}]}}]}});
export const useProcessJobPostSectionMutation = (options?: MutationOptions<ProcessJobPostSectionMutation, ProcessJobPostSectionMutationVariables>) =>
  useDocumentMutation(ProcessJobPostSectionDocument, options);

export const EvaluateJobPostDocument = /* @__PURE__ */ createDocument<EvaluateJobPostQuery, EvaluateJobPostQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"EvaluateJobPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"jobId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"evaluateJobPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"jobId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"jobId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"expirationDate"}},{"kind":"Field","name":{"kind":"Name","value":"priceToDisplay"}},{"kind":"Field","name":{"kind":"Name","value":"sku"}}]}}]}});
export const useEvaluateJobPostQuery = (options: QueryOptions<EvaluateJobPostQuery, EvaluateJobPostQueryVariables>) =>
  useDocumentQuery(EvaluateJobPostDocument, options);
export const useEvaluateJobPostLazyQuery = (options?: LazyQueryOptions<EvaluateJobPostQuery, EvaluateJobPostQueryVariables>) =>
  useDocumentLazyQuery(EvaluateJobPostDocument, options);

export const PurchaseJobPostDocument = /* @__PURE__ */ createDocument<PurchaseJobPostMutation, PurchaseJobPostMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"PurchaseJobPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"jobId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"analyticsId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"purchaseJobPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"jobId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"jobId"}}},{"kind":"Argument","name":{"kind":"Name","value":"analyticsId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"analyticsId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
export const usePurchaseJobPostMutation = (options?: MutationOptions<PurchaseJobPostMutation, PurchaseJobPostMutationVariables>) =>
  useDocumentMutation(PurchaseJobPostDocument, options);