import { PostFlowStep } from '@/analytics/post-flow/PostFlowStep';
import { translate } from '@/config/texts/translate';
import { messages as promotionMessages } from '@/domain/promotions/promotions.messages';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { isContactSalesSelected } from '@/domain/purchase/purchaseOptions';
import type { ListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PostFlowStep4 } from '../delivery/PostFlowStep4';
import { useIsShippingAllowedForDraft } from '../delivery/useIsShippingAllowedForDraft';
import { useShouldDisableShippingForFirstTimePosters } from '../delivery/useShouldDisableShippingForFirstTimePosters';
import { PostFlowStep2 } from '../details/PostFlowStep2';
import { PostFlowStep1 } from '../photos/PostFlowStep1';
import { PostFlowStep3 } from '../price/PostFlowStep3';
import { PostFlowStepPurchase } from '../purchase/PostFlowStepPurchase';
import { purchaseStepMessages } from '../purchase/purchase.messages';
import { useIsPostPaidLater } from '../purchase/useIsPostPaidLater';
import { PostFlowStep5 } from '../review/PostFlowStep5';
import type { PostFlowViewModel } from './PostFlowViewModel';
import { postFlowMessages as messages } from './postFlow.messages';

/** The steps of posting, in their order. A fee has a step of its own where the one before is full with shipping. */
export function useGetPostFlowBaseScreenViewModels(currentStep: PostFlowStep): readonly PostFlowViewModel[] {
  const { shouldEnableShipping } = useShouldDisableShippingForFirstTimePosters();
  const isShippingAllowed = useIsShippingAllowedForDraft();
  const next = () => translate(commonActions.next);
  const { selectedPurchaseOption, purchasePostButtonTitle } = usePurchasePost();
  const isPaidLater = useIsPostPaidLater();
  const toPayment = isContactSalesSelected(selectedPurchaseOption)
    ? purchaseStepMessages.next
    : purchaseStepMessages.nextPayment;
  const post = ({ kind }: ListingFlowState) => translate(kind === 'edit' ? messages.save : messages.post);
  // Once paid there is nothing to pay any more, but the step stays until the listing is posted.
  const purchaseStep: PostFlowViewModel | false = (isPaidLater ||
    currentStep === PostFlowStep.PurchasePost) && {
    step: PostFlowStep.PurchasePost,
    route: LDNavigableRoute.PostFlowStepPurchasePost,
    component: PostFlowStepPurchase,
    bottomButtonTitle: (flowState) => purchasePostButtonTitle ?? post(flowState),
    navBarTitle: () => translate(purchaseStepMessages.payment),
    pageIndicatorTitle: translate(purchaseStepMessages.payment),
    validationKeys: [],
    topLevelTestID: 'post-flow-screen.purchase',
  };

  return [
    {
      step: PostFlowStep.Photo,
      route: LDNavigableRoute.PostFlowStep1,
      component: PostFlowStep1,
      bottomButtonTitle: next,
      navBarTitle: ({ kind }) => translate(kind === 'edit' ? messages.editItem : messages.photoAndTitle),
      pageIndicatorTitle: translate(messages.photo),
      validationKeys: ['photos', 'title', 'description'],
      topLevelTestID: 'post-flow-screen.1',
    },
    {
      step: PostFlowStep.Details,
      route: LDNavigableRoute.PostFlowStep2,
      component: PostFlowStep2,
      bottomButtonTitle: next,
      navBarTitle: () => translate(messages.details),
      pageIndicatorTitle: translate(messages.details),
      validationKeys: ['category'],
      topLevelTestID: 'post-flow-screen.2',
    },
    {
      step: PostFlowStep.Price,
      route: LDNavigableRoute.PostFlowStep3,
      component: PostFlowStep3,
      bottomButtonTitle: next,
      navBarTitle: () => translate(messages.price),
      pageIndicatorTitle: translate(messages.price),
      validationKeys: ['price'],
      topLevelTestID: 'post-flow-screen.3',
    },
    {
      step: PostFlowStep.Post,
      route: LDNavigableRoute.PostFlowStep4,
      component: PostFlowStep4,
      bottomButtonTitle: (flowState) =>
        isPaidLater ? translate(toPayment) : (purchasePostButtonTitle ?? post(flowState)),
      navBarTitle: (flowState, draft) =>
        translate(
          shouldEnableShipping && isShippingAllowed(draft, flowState)
            ? messages.deliveryWithShipping
            : messages.delivery,
        ),
      pageIndicatorTitle: translate(messages.delivery),
      validationKeys: ['location', 'shippingParcel'],
      topLevelTestID: 'post-flow-screen.4',
    },
    ...(purchaseStep ? [purchaseStep] : []),
    {
      step: PostFlowStep.Review,
      route: LDNavigableRoute.PostFlowStep5,
      component: PostFlowStep5,
      bottomButtonTitle: () => translate(commonActions.done),
      navBarTitle: () => translate(promotionMessages.posted),
      pageIndicatorTitle: translate(messages.confirmation),
      validationKeys: [],
      topLevelTestID: 'post-flow-screen.5',
      hideFromStepper: true,
      shouldHideBackButton: true,
      navGestureEnabled: false,
    },
  ];
}
