import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type GeneratePhotoUuidsMutationVariables = Types.Exact<{
  numberOfPhotos: Types.Scalars['Int']['input'];
}>;


export type GeneratePhotoUuidsMutation = { __typename?: 'Mutation', generateS3PhotoUuids: Array<{ __typename?: 'PhotoUploadSlot', location: string, uuid: string }> | null };

export const GeneratePhotoUuidsDocument = /* @__PURE__ */ createDocument<GeneratePhotoUuidsMutation, GeneratePhotoUuidsMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"GeneratePhotoUuids"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"numberOfPhotos"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"generateS3PhotoUuids"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"numberOfPhotos"},"value":{"kind":"Variable","name":{"kind":"Name","value":"numberOfPhotos"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"location"}},{"kind":"Field","name":{"kind":"Name","value":"uuid"}}]}}]}});
export const GENERATE_PHOTO_UUIDS = GeneratePhotoUuidsDocument;
export const useGeneratePhotoUuidsMutation = (options?: MutationOptions<GeneratePhotoUuidsMutation, GeneratePhotoUuidsMutationVariables>) =>
  useDocumentMutation(GeneratePhotoUuidsDocument, options);