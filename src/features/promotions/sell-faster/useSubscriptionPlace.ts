import { useApolloClient } from '@apollo/client/react';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { translate } from '@/config/texts/translate';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { useActionSheet } from '@/frame/useActionSheet';
import { usePresentError } from '@/frame/usePresentError';
import { MY_OFFERS_SELLING, type SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { type SubscriptionPlace, useMovePlace } from '../useMovePlace';
import { sellFasterMessages as messages } from './sellFaster.messages';

const { Click, Show } = AnalyticsActionType;
const { Button, Dialogue } = AnalyticsElementType;
const { Cancel, FiveItemsDialog, Promote, SwapPromoDialog } = PromotionScreenElement;

/** Place for the listing: the only one changes its listing, of several a free one is taken. */
const findPlace = (places: readonly SubscriptionPlace[]) =>
  places.length === 1 ? places[0] : places.find(({ currentItemId }) => !Number(currentItemId));

interface Options {
  originScreen: string;
  fetchUponSuccess?: () => unknown;
}

/** Has the seller's subscription promote a listing. */
export function useSubscriptionPlace(
  listing: SellingListingFragment | undefined,
  { originScreen, fetchUponSuccess }: Options,
) {
  const client = useApolloClient();
  const { startLoading, setSuccessful, stopLoading } = useLoadingState();
  const { navigateToMyListings } = useMyListingsNavigation();
  const { show: showChoices } = useActionSheet();
  const movePlace = useMovePlace();
  const presentError = usePresentError();

  const log = (
    { currentItemId }: SubscriptionPlace,
    elementName: PromotionScreenElement,
    elementType: AnalyticsElementType,
    actionType: AnalyticsActionType,
  ) =>
    LDAnalyticsPromotions.logSwapPromotionEvent({
      screenName: PromotionScreenName.SellFasterSubscribed,
      elementName,
      elementType,
      actionType,
      originScreen,
      oldItemId: Number(currentItemId ?? 0),
      newItemId: Number(listing?.id),
    });

  async function move(place: SubscriptionPlace) {
    startLoading();
    try {
      await movePlace(place, listing?.id);
    } catch (error) {
      stopLoading();
      presentError({ error });
      return;
    }
    try {
      await client.query({ query: MY_OFFERS_SELLING, fetchPolicy: 'network-only' });
      await fetchUponSuccess?.();
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'After a swapped promotion');
    }
    setSuccessful(undefined, navigateToMyListings);
  }

  function ask(place: SubscriptionPlace) {
    const listingTitle = listing?.title ?? '';
    const currentListingTitle = place.currentItemTitle;
    log(place, SwapPromoDialog, Dialogue, Show);
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: translate(messages.swapTitle),
      body: currentListingTitle
        ? translate(messages.swap, { listingTitle, currentListingTitle })
        : translate(messages.fill, { listingTitle }),
      affirmText: translate(messages.promote),
      rejectText: translate(commonActions.cancel),
      dismissOnReject: true,
      onAffirm: () => {
        log(place, Promote, Button, Click);
        move(place);
      },
      onReject: () => log(place, Cancel, Button, Click),
    });
  }

  return function promoteWithSubscription() {
    const places = listing?.itemActions?.inventoryPromos ?? [];
    const place = findPlace(places);
    if (place) return ask(place);
    LDAnalyticsPromotions.logMISDialogEvent(Show, FiveItemsDialog, originScreen);
    const options = places.map(({ currentItemTitle }) =>
      translate(messages.replace, { title: currentItemTitle ?? '' }),
    );
    showChoices(
      {
        title: translate(messages.allUsedTitle),
        options: [...options, translate(commonActions.cancel)],
        cancelButtonIndex: places.length,
      },
      (index) => {
        const chosen = places[index];
        if (chosen) ask(chosen);
      },
    );
  };
}
