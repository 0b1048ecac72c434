import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
export type FetchSavedListsQueryVariables = Types.Exact<{ [key: string]: never; }>;


export type FetchSavedListsQuery = { __typename?: 'Query', savedLists: Array<{ __typename?: 'SavedList', id: string, name: string | null, isQuickSave: boolean | null, itemCount: number | null, photo: string | null }> | null };

export type SavedListsWithListingIdStatusQueryVariables = Types.Exact<{
  listingId: Types.Scalars['ID']['input'];
}>;


export type SavedListsWithListingIdStatusQuery = { __typename?: 'Query', savedListsWithListingIdStatus: Array<{ __typename?: 'SavedListStatus', itemSaved: boolean | null, savedList: { __typename?: 'SavedList', id: string, name: string | null, isQuickSave: boolean | null, photo: string | null } | null }> | null };

export type SavedListItemsQueryVariables = Types.Exact<{
  savedListId: Types.Scalars['String']['input'];
  page: Types.Scalars['Int']['input'];
}>;


export type SavedListItemsQuery = { __typename?: 'Query', savedListItems: { __typename?: 'SavedListItems', currentPage: number | null, totalItemCount: number | null, items: Array<{ __typename?: 'Listing', id: string | null, listingId: string, title: string | null, price: string | null, photo: string | null, state: Types.ListingState | null, owner: { __typename?: 'User', profile: { __typename?: 'UserProfile', isSubPrimeDealer: boolean | null } | null } | null }> | null } | null };

export type AddItemToSavedListMutationVariables = Types.Exact<{
  savedListId: Types.Scalars['String']['input'];
  listingId: Types.Scalars['Int']['input'];
}>;


export type AddItemToSavedListMutation = { __typename?: 'Mutation', addItemToSavedList: boolean | null };

export type AddListingToSavedListMutationVariables = Types.Exact<{
  savedListId: Types.Scalars['String']['input'];
  listingId: Types.Scalars['ID']['input'];
}>;


export type AddListingToSavedListMutation = { __typename?: 'Mutation', addListingToSavedList: boolean | null };

export type DeleteListingFromSavedListMutationVariables = Types.Exact<{
  savedListId: Types.Scalars['String']['input'];
  listingId: Types.Scalars['ID']['input'];
}>;


export type DeleteListingFromSavedListMutation = { __typename?: 'Mutation', deleteListingFromSavedList: boolean | null };

export type CreateNewListMutationVariables = Types.Exact<{
  name: Types.Scalars['String']['input'];
}>;


export type CreateNewListMutation = { __typename?: 'Mutation', createSavedList: boolean | null };

export type DeleteSavedListMutationVariables = Types.Exact<{
  savedListId: Types.Scalars['String']['input'];
}>;


export type DeleteSavedListMutation = { __typename?: 'Mutation', deleteSavedList: boolean | null };

export type RenameSavedListMutationVariables = Types.Exact<{
  savedListId: Types.Scalars['String']['input'];
  newName: Types.Scalars['String']['input'];
}>;


export type RenameSavedListMutation = { __typename?: 'Mutation', renameSavedList: boolean | null };

export const FetchSavedListsDocument = /* @__PURE__ */ createDocument<FetchSavedListsQuery, FetchSavedListsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"fetchSavedLists"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"savedLists"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"isQuickSave"}},{"kind":"Field","name":{"kind":"Name","value":"itemCount"}},{"kind":"Field","name":{"kind":"Name","value":"photo"}}]}}]}});
export const SAVED_LISTS = FetchSavedListsDocument;
export const GetSavedListsDocument = FetchSavedListsDocument;
export const useFetchSavedListsQuery = (options?: QueryOptions<FetchSavedListsQuery, FetchSavedListsQueryVariables>) =>
  useDocumentQuery(FetchSavedListsDocument, options);
export const useFetchSavedListsLazyQuery = (options?: LazyQueryOptions<FetchSavedListsQuery, FetchSavedListsQueryVariables>) =>
  useDocumentLazyQuery(FetchSavedListsDocument, options);

export const SavedListsWithListingIdStatusDocument = /* @__PURE__ */ createDocument<SavedListsWithListingIdStatusQuery, SavedListsWithListingIdStatusQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"savedListsWithListingIdStatus"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"savedListsWithListingIdStatus"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"savedList"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"isQuickSave"}},{"kind":"Field","name":{"kind":"Name","value":"photo"}}]}},{"kind":"Field","name":{"kind":"Name","value":"itemSaved"}}]}}]}});
export const SAVED_LISTS_WITH_LISTING_ID_STATUS = SavedListsWithListingIdStatusDocument;
export const GetSavedListsWithListingIdStatusDocument = SavedListsWithListingIdStatusDocument;
export const useSavedListsWithListingIdStatusQuery = (options: QueryOptions<SavedListsWithListingIdStatusQuery, SavedListsWithListingIdStatusQueryVariables>) =>
  useDocumentQuery(SavedListsWithListingIdStatusDocument, options);
export const useSavedListsWithListingIdStatusLazyQuery = (options?: LazyQueryOptions<SavedListsWithListingIdStatusQuery, SavedListsWithListingIdStatusQueryVariables>) =>
  useDocumentLazyQuery(SavedListsWithListingIdStatusDocument, options);

export const SavedListItemsDocument = /* @__PURE__ */ createDocument<SavedListItemsQuery, SavedListItemsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"savedListItems"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"page"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"savedListItems"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"savedListId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}}},{"kind":"Argument","name":{"kind":"Name","value":"page"},"value":{"kind":"Variable","name":{"kind":"Name","value":"page"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"items"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"listingId"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"price"}},{"kind":"Field","name":{"kind":"Name","value":"photo"}},{"kind":"Field","name":{"kind":"Name","value":"state"}},{"kind":"Field","name":{"kind":"Name","value":"owner"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"profile"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"isSubPrimeDealer"}}]}}]}}]}},{"kind":"Field","name":{"kind":"Name","value":"currentPage"}},{"kind":"Field","name":{"kind":"Name","value":"totalItemCount"}}]}}]}});
export const SAVED_LIST_ITEMS = SavedListItemsDocument;
export const GetSavedItemsByListIdDocument = SavedListItemsDocument;
export const useSavedListItemsQuery = (options: QueryOptions<SavedListItemsQuery, SavedListItemsQueryVariables>) =>
  useDocumentQuery(SavedListItemsDocument, options);
export const useSavedListItemsLazyQuery = (options?: LazyQueryOptions<SavedListItemsQuery, SavedListItemsQueryVariables>) =>
  useDocumentLazyQuery(SavedListItemsDocument, options);

export const AddItemToSavedListDocument = /* @__PURE__ */ createDocument<AddItemToSavedListMutation, AddItemToSavedListMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"addItemToSavedList"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"Int"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addItemToSavedList"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"savedListId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}]}]}});
export const ADD_ITEM_TO_SAVED_LIST = AddItemToSavedListDocument;
export const useAddItemToSavedListMutation = (options?: MutationOptions<AddItemToSavedListMutation, AddItemToSavedListMutationVariables>) =>
  useDocumentMutation(AddItemToSavedListDocument, options);

export const AddListingToSavedListDocument = /* @__PURE__ */ createDocument<AddListingToSavedListMutation, AddListingToSavedListMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"addListingToSavedList"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"addListingToSavedList"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"savedListId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}]}]}});
export const ADD_LISTING_TO_SAVED_LIST = AddListingToSavedListDocument;
export const useAddListingToSavedListMutation = (options?: MutationOptions<AddListingToSavedListMutation, AddListingToSavedListMutationVariables>) =>
  useDocumentMutation(AddListingToSavedListDocument, options);

export const DeleteListingFromSavedListDocument = /* @__PURE__ */ createDocument<DeleteListingFromSavedListMutation, DeleteListingFromSavedListMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteListingFromSavedList"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteListingFromSavedList"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"savedListId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}}},{"kind":"Argument","name":{"kind":"Name","value":"listingId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"listingId"}}}]}]}});
export const DELETE_LISTING_FROM_SAVED_LIST = DeleteListingFromSavedListDocument;
export const DeleteItemFromSavedListDocument = DeleteListingFromSavedListDocument;
export const useDeleteListingFromSavedListMutation = (options?: MutationOptions<DeleteListingFromSavedListMutation, DeleteListingFromSavedListMutationVariables>) =>
  useDocumentMutation(DeleteListingFromSavedListDocument, options);

export const CreateNewListDocument = /* @__PURE__ */ createDocument<CreateNewListMutation, CreateNewListMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"createNewList"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"name"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createSavedList"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"data"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"name"},"value":{"kind":"Variable","name":{"kind":"Name","value":"name"}}}]}}]}]}});
export const CREATE_SAVED_LIST = CreateNewListDocument;
export const useCreateNewListMutation = (options?: MutationOptions<CreateNewListMutation, CreateNewListMutationVariables>) =>
  useDocumentMutation(CreateNewListDocument, options);

export const DeleteSavedListDocument = /* @__PURE__ */ createDocument<DeleteSavedListMutation, DeleteSavedListMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"deleteSavedList"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteSavedList"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"savedListId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}}}]}]}});
export const DELETE_SAVED_LIST = DeleteSavedListDocument;
export const useDeleteSavedListMutation = (options?: MutationOptions<DeleteSavedListMutation, DeleteSavedListMutationVariables>) =>
  useDocumentMutation(DeleteSavedListDocument, options);

export const RenameSavedListDocument = /* @__PURE__ */ createDocument<RenameSavedListMutation, RenameSavedListMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"renameSavedList"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"newName"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"renameSavedList"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"savedListId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"savedListId"}}},{"kind":"Argument","name":{"kind":"Name","value":"newName"},"value":{"kind":"Variable","name":{"kind":"Name","value":"newName"}}}]}]}});
export const RENAME_SAVED_LIST = RenameSavedListDocument;
export const useRenameSavedListMutation = (options?: MutationOptions<RenameSavedListMutation, RenameSavedListMutationVariables>) =>
  useDocumentMutation(RenameSavedListDocument, options);