import { useNavigation } from '@react-navigation/native';
import { useDoGetCarBuyerProfileAction } from '@/domain/car-buyer-profile/useDoGetCarBuyerProfileAction';
import { usePushPromptWithCustomRunner } from '@/domain/permissions/push/usePushPromptWithCustomRunner';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/**
 * Opens one thing at most after a first message: for dealers the buyer's profile, else the question about
 * notifications, as an answer may come when the app is closed, else what `offer` has. Whoever has left the chat
 * meanwhile isn't held up.
 */
export function useAskAfterFirstMessage(takesProfiles: boolean, offer: () => void) {
  const { listing } = useDiscussionData();
  const navigation = useNavigation();
  const { presentCbpOrNudge } = useDoGetCarBuyerProfileAction(listing?.id ?? '');
  const { presentPushPrimerPromptIfNeeded } = usePushPromptWithCustomRunner({ shouldCheckCooldown: true });

  return async function askAfterFirstMessage() {
    const isInChat = () => navigation.isFocused();
    if (takesProfiles) await presentCbpOrNudge(isInChat);
    else if (isInChat() && !(await presentPushPrimerPromptIfNeeded())) offer();
  };
}
