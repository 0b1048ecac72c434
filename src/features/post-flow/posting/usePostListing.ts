import { useState } from 'react';
import { useBeaconEventCallback } from '@/analytics/useBeaconEventCallback';
import { translate } from '@/config/texts/translate';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { saveListingPreferences } from '@/domain/selling/draft/listingPreferences';
import { type PostedListing, useItemPost } from '@/domain/selling/useItemPost';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDErrorIcon } from '@/kit/native/icons/LDErrorIcon';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { postFlowMessages } from '../flow/postFlow.messages';
import { forgetPostedDraft } from '../loading/storedDraft';
import { reportFailed, reportPosted } from './reportPosting';
import { toListingInput } from './toListingInput';
import { usePhotoUploader } from './usePhotoUploader';

const askToRetry = (retry: () => void) =>
  LDNavigation.performWhenAvailable(() =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      icon: LDErrorIcon,
      title: translate(postFlowMessages.uploadFailedTitle),
      body: translate(postFlowMessages.uploadFailedBody),
      affirmText: translate(commonActions.tryAgain),
      rejectText: translate(commonActions.cancel),
      onAffirm: retry,
    }),
  );

interface Outcomes {
  /** The fee that the server has asked for. */
  onPaid: () => void;
  onPosted: (listing: PostedListing) => void;
  onRefused: () => void;
}

/** Sends the listing once all of its photos have arrived. Without them nothing is sent, and the seller is asked. */
export function usePostListing({ onPaid, onPosted, onRefused }: Outcomes) {
  const { draft } = useListingDraft();
  const { flowState, updateFlowState } = useListingFlowState();
  const { uploadPhotos } = usePhotoUploader();
  const { createOrUpdateListing } = useItemPost();
  const { payForPost } = usePurchasePost();
  const sendBeacon = useBeaconEventCallback();
  const [isPosting, setIsPosting] = useState(false);

  /** The button stays off until the router has taken what follows. */
  const finish = () => LDNavigation.performWhenAvailable(() => setIsPosting(false));

  function settle(listing: PostedListing, posted: ListingDraft) {
    reportPosted(listing, posted, flowState);
    if (!posted.listingId) sendBeacon('LISTINGS_CREATE_LISTING', { listingId: listing.listingId });
    if (flowState.kind !== 'edit') {
      const { firmOnPrice, location, condition } = posted;
      saveListingPreferences({ firmOnPrice, location, condition });
    }
    updateFlowState({ isPostComplete: true });
    forgetPostedDraft(posted, flowState.kind).catch(() => undefined);
    LDNavigation.performWhenAvailable(() => onPosted(listing));
  }

  async function post() {
    setIsPosting(true);
    let uploaded = draft;
    const send = async () => {
      const upload = await uploadPhotos(draft);
      uploaded = upload.draft;
      if (upload.isComplete) return createOrUpdateListing(toListingInput(uploaded));
      askToRetry(post);
      return undefined;
    };
    try {
      const posted = await payForPost(send, onPaid);
      if (posted) settle(posted.listing, uploaded);
    } catch (error) {
      reportFailed(error, uploaded, flowState);
      LDCommonNavs.presentError({ error });
      onRefused();
    }
    finish();
  }

  return { post, isPosting, startUploads: () => uploadPhotos(draft) };
}
