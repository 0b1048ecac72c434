import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type ForceBucketForStatsigExperimentMutationVariables = Types.Exact<{
  input: Types.ForcedBucketInput;
}>;


export type ForceBucketForStatsigExperimentMutation = { __typename?: 'Mutation', forceBucketForStatsigExperiment: boolean | null };

export const ForceBucketForStatsigExperimentDocument = /* @__PURE__ */ createDocument<ForceBucketForStatsigExperimentMutation, ForceBucketForStatsigExperimentMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ForceBucketForStatsigExperiment"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ForcedBucketInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"forceBucketForStatsigExperiment"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useForceBucketForStatsigExperimentMutation = (options?: MutationOptions<ForceBucketForStatsigExperimentMutation, ForceBucketForStatsigExperimentMutationVariables>) =>
  useDocumentMutation(ForceBucketForStatsigExperimentDocument, options);