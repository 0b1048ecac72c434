import { useReducer, useState } from 'react';
import { useIntl } from 'react-intl';
import { useCongratulationsScreen } from '@/domain/selling/useCongratulationsScreen';
import { useAction } from '@/frame/useAction';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { RateUserRoute } from '@/navigation/routes/people';
import type { ParamsOf } from '@/navigation/routes/route';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { rateUserMessages as messages } from './rateUser.messages';
import { INITIAL_STATE, reducer, SELECT_BUYER, SUBMIT_RATING } from './rateUserState';
import { RatingScreenElement as Element, useRateUserAnalytics } from './useRateUserAnalytics';
import { type RatedPerson, SOLD_ELSEWHERE, useRateUserData } from './useRateUserData';

/** What the screen shows of the sale, and what its controls do. */
export function useRateUserScreenState(listingId: string) {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const data = useRateUserData(listingId);
  const [isSaved, setIsSaved] = useState(false);
  const alreadyRated = isSaved || data.alreadyRated;
  const [state, dispatch] = useReducer(reducer, INITIAL_STATE);
  const { isRatingBuyer, confirmedBuyer, rateTransaction } = data;
  const { selectedBuyer, selectedRating, selectedAttributes } = state;
  const { logClicked, logShown, logRatingSavedEvent } = useRateUserAnalytics(isRatingBuyer);

  const { isPromoted, hasActiveSubscription } = useRouteParams<ParamsOf<typeof RateUserRoute.RateUser>>();
  const { presentCongratulationsScreen } = useCongratulationsScreen();
  /** A promotion that the sale has set free goes on with another item. */
  const offerNextPromotion = () => {
    const soldId = data.listing?.id;
    if (isPromoted && hasActiveSubscription && soldId) presentCongratulationsScreen(soldId);
  };

  const choosesBuyer = isRatingBuyer && !confirmedBuyer;
  const user = isRatingBuyer ? (confirmedBuyer ?? selectedBuyer) : data.owner;
  const canGoBack = choosesBuyer && state.currentStep === SUBMIT_RATING && !alreadyRated;

  function handleBackButtonClick() {
    logClicked(Element.Back);
    dispatch({ type: 'SET_CURRENT_STEP', payload: SELECT_BUYER });
  }
  useAndroidBackButton(() => {
    if (canGoBack) handleBackButtonClick();
    return canGoBack;
  });

  /** Ends without a rating: nobody is asked again about a sale that wasn't one, or took place elsewhere. */
  const endWithoutRating = useAction(async () => {
    await rateTransaction({});
    closeScreen(offerNextPromotion);
  });

  const submit = useAction(async () => {
    logClicked(Element.SubmitRating, {
      num_stars: String(selectedRating),
      feedback_selected: selectedAttributes.join(),
    });
    await rateTransaction({
      userId: user?.id,
      stars: selectedRating,
      attributes: [...selectedAttributes],
    });
    logRatingSavedEvent(data.listing?.id ?? listingId, selectedRating, selectedAttributes);
    setIsSaved(true);
  });

  return {
    ...data,
    ...state,
    alreadyRated,
    currentStep: state.currentStep ?? (choosesBuyer ? SELECT_BUYER : SUBMIT_RATING),
    user,
    canGoBack,
    logShown,
    handleSelectBuyer(buyer: RatedPerson) {
      logClicked(Element.UserList);
      dispatch({ type: 'SET_SELECTED_BUYER', payload: buyer });
    },
    handleConfirmClick() {
      logClicked(Element.Confirm, { buyer_id: selectedBuyer?.id });
      if (selectedBuyer?.id === SOLD_ELSEWHERE) endWithoutRating.run();
      else dispatch({ type: 'SET_CURRENT_STEP', payload: SUBMIT_RATING });
    },
    handleRatingChange(stars: number) {
      logClicked(Element.Stars, { num_stars: String(stars) });
      dispatch({ type: 'SET_SELECTED_RATING', payload: stars });
    },
    handleAttributeChange: (attribute: string) =>
      dispatch({ type: 'SET_SELECTED_ATTRIBUTES', payload: attribute }),
    handleSubmitRating: submit.run,
    handleBackButtonClick,
    handleCancelClick() {
      logClicked(Element.Cancel);
      LDNavigation.goBack(alreadyRated ? offerNextPromotion : undefined);
    },
    handleDidNotBuyItem: () =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.didNotBuyQuestion),
        body: formatMessage(messages.didNotBuyText),
        affirmText: formatMessage(messages.confirm),
        rejectText: formatMessage(messages.cancel),
        onAffirm: () => endWithoutRating.run(),
      }),
  };
}
