import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { LDPostFlowAnalyticsStep3 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep3';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { LDPostFlowAnalyticsStep5 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep5';
import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { useMyListingsNavigation } from '@/domain/selling/useMyListingsNavigation';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useShippabilityModel } from '../delivery/useShippabilityModel';
import { useAutoCategorization } from '../details/useAutoCategorization';
import { forgetPostedDraft } from '../loading/storedDraft';
import { useKeepUnfinishedPost } from '../loading/useKeepUnfinishedPost';
import { isVehicle } from '../posting/reportPosting';
import { usePostListing } from '../posting/usePostListing';
import { useIsPostPaidLater } from '../purchase/useIsPostPaidLater';
import { useNextButtonValidationForKeys } from '../validation/PostFlowInputValidationProvider';
import type { PostFlowCoordination } from './PostFlowCoordinatorContext';
import { useDraftLoadingState } from './PostFlowDraftLoadingContext';
import { usePostFlowNavigation } from './PostFlowNavigationContext';
import { useAnalyticsStep } from './useAnalyticsStep';
import { withinTime } from './withinTime';

/** As long as a step still slides in, a second tap would press the next step's button unseen. */
const STEP_SETTLES_AFTER = 500;

/** Decides what the button below does on each step, and how the flow ends. */
export function usePostFlowController(): PostFlowCoordination {
  const { viewModels, screenIndex, currentStep } = usePostFlowNavigation();
  const { draft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { postFlowReady } = useDraftLoadingState();
  const { categoryTaxonomy, fetchCategoryTaxonomy } = useCategoryTaxonomy();
  const { autoCategorizeDraft, autoCategorizing } = useAutoCategorization();
  const { queryShippabilityForDraft } = useShippabilityModel();
  const { startLoading, stopLoading } = useLoadingState();
  const { navigateToMyListings } = useMyListingsNavigation();
  const { replace } = useStackNavigation();
  const currentViewModel = viewModels[screenIndex];
  const { runValidators } = useNextButtonValidationForKeys(currentViewModel?.validationKeys ?? []);
  const analyticsStep = useAnalyticsStep();
  const { selectedPurchaseOption, purchasePostPurchasing, reevaluatePurchasePost } = usePurchasePost();
  const isPaidLater = useIsPostPaidLater();
  const { trackConfirmAndPostClicked, trackPurchaseComplete } = usePurchasePostAnalytics({
    postFlowStep: analyticsStep,
  });
  const [validationsFailed, setValidationsFailed] = useState(0);
  const [postedListing, setPostedListing] = useState<PostedListing>();
  useKeepUnfinishedPost();

  const openStep = (index: number, params?: object) => {
    const route = viewModels[index]?.route;
    if (route) LDNavigation.performWhenAvailable(() => LDNavigation.navigateToRoute(route, params));
  };
  const openNextStep = () => openStep(screenIndex + 1);

  const { post, isPosting, cancelPosting, startUploads } = usePostListing({
    onPaid: trackPurchaseComplete,
    onPosted: (listing) => {
      setPostedListing(listing);
      openStep(viewModels.length - 1, { listing });
    },
    onRefused: reevaluatePurchasePost,
  });

  function payAndPost() {
    if (selectedPurchaseOption) trackConfirmAndPostClicked();
    post();
  }

  // A change that begins at a later step never passes the photos, and its shipping is to be switched on.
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
  useEffect(() => {
    openedAt.current = screenIndex && Date.now();
  }, [screenIndex]);

  const exitPostFlow = () => {
    LDPostFlowAnalyticsController.trackOnExit(analyticsStep, draft.title, draft.photos?.length ?? 0);
    if (currentStep === PostFlowStep.Review && flowState.kind !== 'edit') navigateToMyListings();
    else LDNavigation.performWhenAvailable(() => LDNavigation.popRootNavigator());
  };

  async function leavePhotos() {
    LDPostFlowAnalyticsStep1.trackNext(draft.title, draft.photos?.length ?? 0);
    startLoading();
    startUploads();
    await Promise.all([
      autoCategorizeDraft(),
      categoryTaxonomy ? undefined : withinTime(fetchCategoryTaxonomy()).catch(() => undefined),
    ]);
    stopLoading();
    openNextStep();
  }

  function leaveDetails() {
    LDPostFlowAnalyticsStep2.trackNext(draft.condition);
    queryShippabilityForDraft(draft);
    openNextStep();
  }

  function finish() {
    if (postedListing && isVehicle(postedListing))
      LDPostFlowAnalyticsStep5.trackAutoDone(postedListing.price);
    else if (postedListing) {
      LDPostFlowAnalyticsStep5.trackDone(postedListing.price, flowState.shippability?.allowShipping ?? false);
    }
    exitPostFlow();
  }

  async function restartPostFlow() {
    await forgetPostedDraft(draft, flowState.kind).catch(() => undefined);
    // On a screen of its own: this one would open at the step where it has ended.
    replace(LDNavigableRoute.PostStack);
  }

  const actions: Record<PostFlowStep, () => void> = {
    [PostFlowStep.Photo]: leavePhotos,
    [PostFlowStep.Details]: leaveDetails,
    [PostFlowStep.Price]: () => {
      LDPostFlowAnalyticsStep3.trackNext(draft.price);
      openNextStep();
    },
    [PostFlowStep.Post]: () => {
      if (isPaidLater) return openNextStep();
      LDPostFlowAnalyticsStep4.trackPost(draft.price, draft.shippingEnabled ?? false, PostFlowStep.Post);
      payAndPost();
    },
    [PostFlowStep.PurchasePost]: payAndPost,
    [PostFlowStep.Review]: finish,
  };

  const isPassed = () => {
    if (currentStep === PostFlowStep.Details && !categoryTaxonomy) {
      // Without the tree no category can be right.
      fetchCategoryTaxonomy().catch((error) => LDCommonNavs.presentError({ error }));
      return false;
    }
    const { atLeastOneValidatorFailed } = runValidators();
    setValidationsFailed((count) => (atLeastOneValidatorFailed ? count + 1 : 0));
    return !atLeastOneValidatorFailed;
  };

  const isBusy = isPosting || purchasePostPurchasing;
  const handleFooterButtonClicked = () => {
    if (isBusy || autoCategorizing || Date.now() - openedAt.current < STEP_SETTLES_AFTER) return false;
    if (currentStep !== PostFlowStep.Review && !isPassed()) return false;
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
    currentViewModel,
    validationsFailed,
    handleFooterButtonClicked,
    cancelPosting,
    exitPostFlow,
    restartPostFlow,
  };
}
