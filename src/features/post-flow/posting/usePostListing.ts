import { useState } from 'react';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { useBeaconEventCallback } from '@/analytics/useBeaconEventCallback';
import { translate } from '@/config/texts/translate';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { saveListingPreferences } from '@/domain/selling/draft/listingPreferences';
import { type PostedListing, useItemPost } from '@/domain/selling/useItemPost';
import { usePresentError } from '@/frame/usePresentError';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { LDErrorIcon } from '@/kit/native/icons/LDErrorIcon';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useWhenLeft } from '@/navigation/useWhenLeft';
import { postFlowMessages } from '../flow/postFlow.messages';
import { useAnalyticsStep } from '../flow/useAnalyticsStep';
import { forgetPostedDraft } from '../loading/storedDraft';
import { reportFailed, reportPosted } from './reportPosting';
import { useKeepOtherChanges } from './useKeepOtherChanges';
import { type DraftPhotos, usePhotoUploader } from './usePhotoUploader';

const askToRetry = (retry: () => void) =>
  LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
    icon: LDErrorIcon,
    title: translate(postFlowMessages.uploadFailedTitle),
    body: translate(postFlowMessages.uploadFailedBody),
    affirmText: translate(commonActions.tryAgain),
    rejectText: translate(commonActions.cancel),
    onAffirm: retry,
  });

/** Sends the listing once all of its photos have arrived. Without them nothing is sent, and the seller is asked. */
export function usePostListing(onPosted: (listing: PostedListing) => void) {
  const { draft } = useListingDraft();
  const { flowState, updateFlowState } = useListingFlowState();
  const { uploadPhotos } = usePhotoUploader();
  const { run: waitForPhotos, cancel: stopWaiting } = useLatestCall(uploadPhotos);
  const { createOrUpdateListing } = useItemPost();
  const keepOtherChanges = useKeepOtherChanges();
  const { selectedPurchaseOption, payForPost, reevaluatePurchasePost } = usePurchasePost();
  const { trackConfirmAndPostClicked, trackPurchaseComplete } = usePurchasePostAnalytics({
    postFlowStep: useAnalyticsStep(),
  });
  const { startLoading, stopLoading } = useLoadingState();
  const sendBeacon = useBeaconEventCallback();
  const openOnTop = useOpenOnTop();
  const presentError = usePresentError();
  const [isPosting, setIsPosting] = useState(false);
  useWhenLeft(stopWaiting);

  function settle(listing: PostedListing, posted: ListingDraft) {
    reportPosted(listing, posted, flowState);
    if (!posted.listingId) sendBeacon('LISTINGS_CREATE_LISTING', { listingId: listing.listingId });
    if (flowState.kind !== 'edit') {
      const { firmOnPrice, location, condition } = posted;
      saveListingPreferences({ firmOnPrice, location, condition });
    }
    updateFlowState({ isPostComplete: true });
    forgetPostedDraft(posted, flowState.kind).catch(() => undefined);
    openOnTop(() => onPosted(listing));
  }

  // The newest draft is sent: the seller may have changed the delivery while photos were on their way.
  const send = useStableCallback(async (photos: DraftPhotos) => {
    const complete = { ...draft, ...photos };
    // A listing that was sent can't be called back: nobody may leave and think that nothing has changed.
    const save = () => {
      startLoading(translate(flowState.kind === 'edit' ? postFlowMessages.saving : postFlowMessages.posting));
      return keepOtherChanges(complete).then(createOrUpdateListing).finally(stopLoading);
    };
    try {
      const posted = await payForPost(save, trackPurchaseComplete);
      if (posted) settle(posted.listing, complete);
    } catch (error) {
      reportFailed(error, complete, flowState);
      presentError({ error });
      reevaluatePurchasePost();
    }
  });

  const post = useStableCallback(async () => {
    setIsPosting(true);
    const uploaded = await waitForPhotos(draft);
    // Nothing is sent if posting was cancelled or begun anew.
    if (!uploaded) return;
    if (uploaded.isComplete) await send(uploaded.photos);
    else openOnTop(() => askToRetry(post));
    // The post button stays off until the router has taken what follows.
    LDNavigation.performWhenAvailable(() => setIsPosting(false));
  });

  return {
    /** Posts, and takes the fee in between if there is one. */
    payAndPost() {
      if (selectedPurchaseOption) trackConfirmAndPostClicked();
      void post();
    },
    isPosting,
    /** Cancels posting as long as it waits for photos: nothing goes out any more. */
    cancelPosting() {
      stopWaiting();
      setIsPosting(false);
    },
    startUploads: () => uploadPhotos(draft),
  };
}
