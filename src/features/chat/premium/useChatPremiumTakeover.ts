import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { navigationRef } from '@/navigation/navigationRef';
import { CoreRoute } from '@/navigation/routes/core';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { usePremiumTakeover } from './usePremiumTakeover';

const DELAY = 3000;

/** Chats opened by a notification can lie over anything, even over a half-filled form. */
const isBackAmongListings = () => {
  const top = navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1)?.name;
  return top === CoreRoute.RootBottomTab || top === ItemDetailRoute.ItemDetail;
};

/**
 * Leads to the premium membership from a chat about a private person's listing: on leaving it or, in an experiment,
 * a moment after a message. What the chat itself opens, such as a question, is never covered.
 */
export function useChatPremiumTakeover({
  didNavigateToInterstitialRef,
}: {
  /** True when an ad has just covered the way out: that is enough. */
  didNavigateToInterstitialRef: RefObject<boolean>;
}) {
  const { listing, seller } = useDiscussionData();
  const { isInsideChat, performWeeklyPremiumTakeover } = usePremiumTakeover();
  const navigation = useNavigation();
  const isDealer = seller?.isAutosDealer || seller?.isBhph || seller?.isSubPrimeDealer;
  const isEligible = Boolean(listing?.id) && !isDealer;

  const leave = useEffectEvent(() => {
    if (didNavigateToInterstitialRef.current) return;
    // Logging out closes the chat as well, and leads to no offer.
    if (isInsideChat || !isEligible || !selectHasAuthTokens(store.getState())) return;
    if (isBackAmongListings()) performWeeklyPremiumTakeover();
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      leave();
    },
    [],
  );

  return {
    performInChatPremiumTakeover() {
      clearTimeout(timer.current);
      if (!isInsideChat || !isEligible) return;
      timer.current = setTimeout(() => {
        if (navigation.isFocused()) performWeeklyPremiumTakeover();
      }, DELAY);
    },
  };
}
