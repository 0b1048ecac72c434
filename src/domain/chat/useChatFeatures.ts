import { useExperiment } from '@/config/experiments/useExperiment';
import { useCurrentUser } from '@/domain/session/useCurrentUser';

interface ChatProfile {
  chatFeatures?: { canUseP2P?: boolean | null } | null;
}

const canUseP2P = (profile: ChatProfile | null | undefined) => profile?.chatFeatures?.canUseP2P === true;

/** Chats without a listing: who may have them. */
export function useChatFeatures() {
  const { user } = useCurrentUser();
  return { currentUserCanP2P: canUseP2P(user?.profile), userProfileCanP2P: canUseP2P };
}

/** Chats without a listing: where they are offered. */
export function useP2PChatExperiment() {
  const { inbox_entry, public_profile_entry } = useExperiment('comms_p2p_chat').value;
  return { inboxEntryEnabled: inbox_entry, publicProfileEntryEnabled: public_profile_entry };
}
