import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { LDPostFlowAnalyticsStep3 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep3';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { LDPostFlowAnalyticsStep5 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep5';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { withinTime } from '@/platform/withinTime';
import { useShippabilityModel } from '../delivery/useShippabilityModel';
import { useAutoCategorization } from '../details/useAutoCategorization';
import { useKeepUnfinishedPost } from '../loading/useKeepUnfinishedPost';
import { isVehicle } from '../posting/reportPosting';
import { usePostListing } from '../posting/usePostListing';
import { useIsPostPaidLater } from '../purchase/useIsPostPaidLater';
import { useStepCheck } from '../validation/useStepCheck';
import { LONGEST_WAIT } from './longestWait';
import type { PostFlowCoordination } from './PostFlowCoordinatorContext';
import { useDraftLoadingState } from './PostFlowDraftLoadingContext';
import { usePostFlowSteps } from './PostFlowNavigationContext';
import { usePostFlowExit } from './usePostFlowExit';

/** Milliseconds until a step stands still: a second tap before would press its button unseen. */
const STEP_SETTLES_AFTER = 500;

/** Decides what the button below does on each step. */
export function usePostFlowController(): PostFlowCoordination {
  const { viewModels, screenIndex, currentStep } = usePostFlowSteps();
  const { draft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { postFlowReady } = useDraftLoadingState();
  const { categoryTaxonomy, fetchCategoryTaxonomy } = useCategoryTaxonomy();
  const { autoCategorizeDraft, autoCategorizing } = useAutoCategorization();
  const { queryShippabilityForDraft } = useShippabilityModel();
  const { startLoading, stopLoading } = useLoadingState();
  const { purchasePostPurchasing } = usePurchasePost();
  const isPaidLater = useIsPostPaidLater();
  const { isPassed, validationsFailed } = useStepCheck();
  const { exitPostFlow, restartPostFlow } = usePostFlowExit();
  const [postedListing, setPostedListing] = useState<PostedListing>();
  const openOnTop = useOpenOnTop();
  useKeepUnfinishedPost();

  const openStep = (index: number, params?: object) => {
    const route = viewModels[index]?.route;
    if (route) openOnTop(() => LDNavigation.navigateToRoute(route, params));
  };
  const openNextStep = () => openStep(screenIndex + 1);

  const { payAndPost, isPosting, cancelPosting, startUploads } = usePostListing((listing) => {
    setPostedListing(listing);
    openStep(viewModels.length - 1, { listing });
  });

  // Photos are uploaded as a seller leaves their step, and shipping is offered on the way. Who changes a listing may
  // begin behind both.
  const prepareEdit = useEffectEvent(() => {
    startUploads();
    queryShippabilityForDraft(draft);
  });
  const isEditReady = postFlowReady && flowState.kind === 'edit';
  useEffect(() => {
    if (isEditReady) prepareEdit();
  }, [isEditReady]);

  const leaveStep = useEffectEvent(cancelPosting);
  useEffect(() => () => leaveStep(), [currentStep]);

  const openedAt = useRef(0);
  // Before the step can be seen: on a slow phone the second tap would come before a plain effect.
  useLayoutEffect(() => {
    openedAt.current = screenIndex && performance.now();
  }, [screenIndex]);

  const actions: Record<PostFlowStep, () => void> = {
    async [PostFlowStep.Photo]() {
      LDPostFlowAnalyticsStep1.trackNext(draft.title, draft.photos?.length ?? 0);
      startLoading();
      startUploads();
      await Promise.all([
        autoCategorizeDraft(),
        categoryTaxonomy
          ? undefined
          : withinTime(fetchCategoryTaxonomy(), LONGEST_WAIT).catch(() => undefined),
      ]);
      stopLoading();
      openNextStep();
    },
    [PostFlowStep.Details]() {
      LDPostFlowAnalyticsStep2.trackNext(draft.condition);
      queryShippabilityForDraft(draft);
      openNextStep();
    },
    [PostFlowStep.Price]() {
      LDPostFlowAnalyticsStep3.trackNext(draft.price);
      openNextStep();
    },
    [PostFlowStep.Post]() {
      if (isPaidLater) return openNextStep();
      LDPostFlowAnalyticsStep4.trackPost(draft.price, draft.shippingEnabled ?? false, PostFlowStep.Post);
      payAndPost();
    },
    [PostFlowStep.PurchasePost]: payAndPost,
    [PostFlowStep.Review]() {
      const canShip = flowState.shippability?.allowShipping ?? false;
      if (postedListing && isVehicle(postedListing)) {
        LDPostFlowAnalyticsStep5.trackAutoDone(postedListing.price);
      } else if (postedListing) LDPostFlowAnalyticsStep5.trackDone(postedListing.price, canShip);
      exitPostFlow();
    },
  };

  const isBusy = isPosting || purchasePostPurchasing;
  const handleFooterButtonClicked = () => {
    if (isBusy || autoCategorizing || performance.now() - openedAt.current < STEP_SETTLES_AFTER) return false;
    if (!isPassed()) return false;
    actions[currentStep]();
    return true;
  };

  return {
    currentStep,
    screenIndex,
    isViewingFirstScreen: screenIndex === 0,
    isViewingLastScreen: screenIndex === viewModels.length - 1,
    isPosting: isBusy,
    isCategorizing: autoCategorizing,
    viewModels,
    currentViewModel: viewModels[screenIndex],
    validationsFailed,
    handleFooterButtonClicked,
    cancelPosting,
    exitPostFlow,
    restartPostFlow,
  };
}
