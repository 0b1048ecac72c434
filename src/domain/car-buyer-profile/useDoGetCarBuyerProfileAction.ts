import { useApolloClient } from '@apollo/client/react';
import {
  CAR_BUYER_PROFILE,
  NUDGE_CAR_BUYER_PROFILE,
  SEND_EXISTING_CAR_BUYER_PROFILE,
} from '@/graphql/generated/car-buyer-profile';
import { GET_SUGGESTED_MESSAGES } from '@/graphql/generated/suggested-messages';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { logError } from '@/platform/debugLog';
import { chooseProfileStep } from './chooseProfileStep';
import { LDCarBuyerProfileController as controller, SharingCBPState } from './LDCarBuyerProfileController';

/** Around a buyer's contact with a car dealer: sees to it that the dealer can answer. Neither operation ever fails. */
export function useDoGetCarBuyerProfileAction(listingId: string) {
  const client = useApolloClient();
  const variables = { listingId };

  const nudge = () => client.mutate({ mutation: NUDGE_CAR_BUYER_PROFILE, variables });

  async function presentOrNudge(mayAsk: () => boolean) {
    const [{ data }, sharing, lastSeen, hasSeenScreenLongAgo] = await Promise.all([
      client.query({ query: CAR_BUYER_PROFILE, fetchPolicy: 'network-only' }),
      controller.getSharingEnabledStorage().getItem(),
      controller.getUserLastSeenModalStorage().getItem(),
      controller.getSeenMoreThanTwoWeeksAgo(),
    ]);
    const profile = data?.autoBuyerProfile;
    const step = chooseProfileStep({
      hasProfile: Boolean(profile),
      isSufficientlyFilledOut: Boolean(profile?.name && (profile.email || profile.phoneNumber)),
      hasSeenScreen: lastSeen > 0,
      hasSeenScreenLongAgo,
      isShared: sharing === SharingCBPState.ENABLED,
    });
    if (step === 'send') await client.mutate({ mutation: SEND_EXISTING_CAR_BUYER_PROFILE, variables });
    if (step === 'nudge') await nudge();
    if (step !== 'edit') return;
    LDNavigation.performWhenAvailable(() => {
      if (!mayAsk()) return void quietly(nudge)();
      LDNavigation.navigateToRoute(LDNavigableRoute.CarBuyerProfile, {
        listingId,
        sendToDealer: true,
        nudgeOnCancel: true,
      });
    });
  }

  async function nudgeWithoutThread() {
    const { data } = await client.query({ query: GET_SUGGESTED_MESSAGES, variables });
    if (data?.suggestedMessageForItem?.threadInfo) return;
    await nudge();
  }

  const quietly =
    <A extends unknown[]>(action: (...args: A) => Promise<unknown>) =>
    (...args: A) =>
      action(...args).catch((error) => logError(error, 'Car buyer profile'));

  return {
    /** Car buyer profile after the first message. Sparing people who `mayAsk` the form counts as declined. */
    presentCbpOrNudge: quietly(presentOrNudge),
    /** Car buyer profile before a call: with a conversation the dealer knows the buyer already. */
    sendNudgeIfNoThreadAvailable: quietly(nudgeWithoutThread),
  };
}
