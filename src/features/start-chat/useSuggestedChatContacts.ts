import { useSharedList } from '@/frame/useSharedList';
import {
  GetSuggestedContactsDocument,
  type GetSuggestedContactsQueryVariables,
} from '@/graphql/generated/chat';
import type { ContactType } from '@/graphql/generated/schema';

/** People of one kind with whom the user may want to chat, page by page. */
export function useSuggestedChatContacts(contactType: ContactType) {
  const variables: GetSuggestedContactsQueryVariables = { input: { contactType } };
  const { data, loadMore, hasNextPage, ...list } = useSharedList(GetSuggestedContactsDocument, {
    variables,
    nextPage: ({ suggestedContacts }) =>
      suggestedContacts?.pageCursor
        ? { input: { contactType, pageCursor: suggestedContacts.pageCursor } }
        : undefined,
  });
  return {
    ...list,
    /** Unknown until the first answer. */
    people:
      data &&
      (data.suggestedContacts?.suggestedContacts ?? []).flatMap(({ userProfile }) => userProfile ?? []),
    isEndOfListReached: !hasNextPage,
    fetchMore: loadMore,
  };
}
