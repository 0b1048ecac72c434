import { useCurrentUser } from '@/domain/session/useCurrentUser';

const useCapabilities = () => useCurrentUser().user?.userCapabilities;

export function useQuickRepliesEnabled() {
  const capabilities = useCapabilities();
  return {
    /** The way to them is shown; it may lead to what they are good for. */
    isQuickRepliesEnabled: capabilities?.canAccessBusinessTools === true,
    canSendQuickReplies: capabilities?.canSendQuickReplies === true,
  };
}

export function useAutoResponderEnabled() {
  return {
    /** The server can't keep its message yet: sellers would believe that buyers get an answer. */
    isAutoResponderEnabled: false,
    hasAfterHoursAutoResponder: useCapabilities()?.hasAfterHoursAutoResponder === true,
  };
}
