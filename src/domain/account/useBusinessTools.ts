import { useCurrentUser } from '@/domain/session/useCurrentUser';

const useCapabilities = () => useCurrentUser().user?.userCapabilities;

export function useQuickRepliesEnabled() {
  const capabilities = useCapabilities();
  return {
    /** Quick replies: the way to them is shown; it may lead to a page that explains them. */
    isQuickRepliesEnabled: capabilities?.canAccessBusinessTools === true,
    canSendQuickReplies: capabilities?.canSendQuickReplies === true,
  };
}

export function useAutoResponderEnabled() {
  return {
    /** Auto-responder: the server can't keep its message yet, so buyers would get no answer. */
    isAutoResponderEnabled: false,
    hasAfterHoursAutoResponder: useCapabilities()?.hasAfterHoursAutoResponder === true,
  };
}
