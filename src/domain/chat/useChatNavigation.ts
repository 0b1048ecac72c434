import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { MessagesRoute } from '@/navigation/routes/messages';

interface ChatParams {
  /** Counts before `listingId`. */
  listing?: { listingId?: string | null };
  listingId?: string | null;
  discussionId?: string;
  otherUserId?: string;
  /** What a chat without a listing is about, say a service. */
  associatedId?: string;
  associatedIdType?: string;
  firstMessagePlaceholder?: string;
}

/** Opens a conversation: an existing one, or one that begins with the first message. */
export function useChatNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return {
    navigateToChat: ({ listing, ...params }: ChatParams) => {
      const listingId = (listing ?? params).listingId || undefined;
      navigation.navigate(MessagesRoute.Discussion, { ...params, listingId });
    },
    /** Opens the sheet in which the other person is chosen. */
    navigateToStartChat: () => navigation.navigate(MessagesRoute.StartChat, {}),
  };
}
