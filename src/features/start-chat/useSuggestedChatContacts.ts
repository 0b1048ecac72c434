import { useSharedList } from '@/frame/useSharedList';
import {
  GetSuggestedContactsDocument,
  type GetSuggestedContactsQueryVariables,
} from '@/graphql/generated/chat';
import type { ContactType } from '@/graphql/generated/schema';

/** People of one kind with whom the user may want to chat, page by page. */
export function useSuggestedChatContacts(contactType: ContactType) {
  const variables: GetSuggestedContactsQueryVariables = { input: { contactType } };
  const { data, loadMore, ...list } = useSharedList(GetSuggestedContactsDocument, { variables });
  const { suggestedContacts, pageCursor } = data?.suggestedContacts ?? {};
  return {
    ...list,
    /** Unknown until the first answer. */
    people: data && (suggestedContacts ?? []).flatMap(({ userProfile }) => userProfile ?? []),
    isEndOfListReached: !pageCursor,
    fetchMore: () => {
      if (pageCursor) loadMore({ input: { contactType, pageCursor } });
    },
  };
}
