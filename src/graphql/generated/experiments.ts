/*
 * Pairs prebuilt GraphQL syntax trees with TypeScript result and variables types for one
 * experiment query and two bucket mutations, then exposes each operation through hooks. A hook
 * forwards its document constant and the caller's options to a shared helper, so the response and
 * variables types travel with the document. The query takes its experiment fields from a fragment,
 * whose constant must be initialised before the query's. The types and the trees describe the same
 * selections separately and nothing here compares them at runtime, so a field change has to be
 * made in both.
 */
import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
/**
 * The query declares no variables. An empty object fits this type, while a value under any key
 * fails to type-check because its type is never.
 */
export type GetAllStatsigExperimentsQueryVariables = Types.Exact<{ [key: string]: never; }>;


/**
 * Null can appear at several depths: the wrapper, either array, a single array element, and an
 * experiment's groups. A full read therefore needs a guard at each step, as in
 * statsigExperimentationList?.experiments?.[0]?.groups?.[0]. A null array is also distinct from an
 * empty one.
 */
export type GetAllStatsigExperimentsQuery = { __typename?: 'Query', statsigExperimentationList: { __typename?: 'StatsigExperimentationList', forcedExperiments: Array<{ __typename?: 'StatsigExperiment', experimentId: string, layerId: string | null, idType: string, status: string, description: string | null, groups: Array<{ __typename?: 'StatsigExperimentGroup', name: string, selected: boolean }> | null } | null> | null, experiments: Array<{ __typename?: 'StatsigExperiment', experimentId: string, layerId: string | null, idType: string, status: string, description: string | null, groups: Array<{ __typename?: 'StatsigExperimentGroup', name: string, selected: boolean }> | null } | null> | null } | null };

/**
 * Has the same shape as a non-null element of either list in the query result, so one function
 * typed with this fragment can accept entries from both forcedExperiments and experiments.
 */
export type StatsigExperimentFragment = { __typename?: 'StatsigExperiment', experimentId: string, layerId: string | null, idType: string, status: string, description: string | null, groups: Array<{ __typename?: 'StatsigExperimentGroup', name: string, selected: boolean }> | null };

export type ForceBucketForStatsigExperimentMutationVariables = Types.Exact<{
  input: Types.ForcedBucketInput;
}>;


/**
 * The payload is a single nullable boolean, so callers must handle null apart from true and false.
 * No experiment fields come back, which means this response cannot supply updated group selections
 * to the query's data.
 */
export type ForceBucketForStatsigExperimentMutation = { __typename?: 'Mutation', forceBucketForStatsigExperiment: boolean | null };

export type RemoveForcedBucketForStatsigExperimentMutationVariables = Types.Exact<{
  input: Types.ForcedBucketInput;
}>;


export type RemoveForcedBucketForStatsigExperimentMutation = { __typename?: 'Mutation', removeForcedBucketForStatsigExperiment: boolean | null };

/**
 * The variables type is never because a fragment is not executable by itself. The PURE marker lets
 * a bundler drop the call when the constant is unused. The tree is passed at module load, so this
 * constant has to stay above the query that references it.
 */
export const StatsigExperimentFragmentDoc = /* @__PURE__ */ createDocument<StatsigExperimentFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"statsigExperiment"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"StatsigExperiment"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"experimentId"}},{"kind":"Field","name":{"kind":"Name","value":"layerId"}},{"kind":"Field","name":{"kind":"Name","value":"idType"}},{"kind":"Field","name":{"kind":"Name","value":"status"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"groups"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"selected"}}]}}]}});

/**
 * The tree spreads statsigExperiment twice, once under each list, yet the dependency array names
 * its document once. GraphQL requires a definition for each spread fragment, and the spread holds
 * only a name, so the array is what links the query to that definition.
 */
export const GetAllStatsigExperimentsDocument = /* @__PURE__ */ createDocument<GetAllStatsigExperimentsQuery, GetAllStatsigExperimentsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetAllStatsigExperiments"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"statsigExperimentationList"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"forcedExperiments"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"statsigExperiment"}}]}},{"kind":"Field","name":{"kind":"Name","value":"experiments"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"statsigExperiment"}}]}}]}}]}}, [StatsigExperimentFragmentDoc]);
export const useGetAllStatsigExperimentsQuery = (options?: QueryOptions<GetAllStatsigExperimentsQuery, GetAllStatsigExperimentsQueryVariables>) =>
  useDocumentQuery(GetAllStatsigExperimentsDocument, options);
/**
 * Shares the document constant with the non-lazy hook, so a selection change reaches both.
 */
export const useGetAllStatsigExperimentsLazyQuery = (options?: LazyQueryOptions<GetAllStatsigExperimentsQuery, GetAllStatsigExperimentsQueryVariables>) =>
  useDocumentLazyQuery(GetAllStatsigExperimentsDocument, options);

/**
 * The input variable is wrapped in NonNullType, so GraphQL rejects the operation before its
 * resolver runs when input is missing or null. The whole object is passed straight through as the
 * field's argument.
 */
export const ForceBucketForStatsigExperimentDocument = /* @__PURE__ */ createDocument<ForceBucketForStatsigExperimentMutation, ForceBucketForStatsigExperimentMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ForceBucketForStatsigExperiment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ForcedBucketInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"forceBucketForStatsigExperiment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useForceBucketForStatsigExperimentMutation = (options?: MutationOptions<ForceBucketForStatsigExperimentMutation, ForceBucketForStatsigExperimentMutationVariables>) =>
  useDocumentMutation(ForceBucketForStatsigExperimentDocument, options);

/**
 * Takes the same ForcedBucketInput type as the force mutation, so one input value type-checks for
 * either operation; only the selected root field differs.
 */
export const RemoveForcedBucketForStatsigExperimentDocument = /* @__PURE__ */ createDocument<RemoveForcedBucketForStatsigExperimentMutation, RemoveForcedBucketForStatsigExperimentMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RemoveForcedBucketForStatsigExperiment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ForcedBucketInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"removeForcedBucketForStatsigExperiment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useRemoveForcedBucketForStatsigExperimentMutation = (options?: MutationOptions<RemoveForcedBucketForStatsigExperimentMutation, RemoveForcedBucketForStatsigExperimentMutationVariables>) =>
  useDocumentMutation(RemoveForcedBucketForStatsigExperimentDocument, options);
