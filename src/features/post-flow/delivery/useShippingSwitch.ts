import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { LDAnimationCurve, LDAnimationType } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';
import { OS } from '@/platform/device/os';
import { useShippingDisabledReasonForDraft } from './useShippingDisabledReasonForDraft';

interface Switching {
  animate?: boolean;
  /** A choice made by hand outlives later answers of the server. */
  byUser?: boolean;
}

/** Turns shipping on and off, with all that depends on it. */
export function useShippingSwitch() {
  const { draft, updateDraft } = useListingDraft();
  const { flowState, updateFlowState } = useListingFlowState();
  const findReason = useShippingDisabledReasonForDraft();

  const updateShippingEnabled = (isOn: boolean, { animate = false, byUser = false }: Switching = {}) => {
    const { shippability } = flowState;
    if (animate && isOn) LDLayoutAnimation.configureNext(LDAnimationType.Opens, LDAnimationCurve.Decelerate);
    if (animate && !isOn) {
      LDLayoutAnimation.configureNext(LDAnimationType.ExitsAndClosings, LDAnimationCurve.Accelerate);
    }
    if (!isOn && shippability) {
      updateFlowState({ shippability: { ...shippability, shippingEnabledByDefault: false } });
    }
    updateDraft({
      shippingEnabled: isOn,
      ...(byUser && { shippingToggled: isOn }),
      ...(!isOn && { parcelId: undefined, buyItNowEnabled: undefined }),
    });
  };

  /** An edited listing keeps its own choice whenever it can be shipped at all. */
  const decide = () => {
    const reason = findReason(draft, flowState);
    const context = reason?.body ?? reason?.title ?? undefined;
    const { shippingEnabled, parcelId, buyItNowEnabled } = draft;
    if (reason) {
      LDPostFlowAnalyticsStep4.trackIsShippable(false, context);
      if (shippingEnabled) {
        updateFlowState({ suspendedShipping: { shippingEnabled, parcelId, buyItNowEnabled } });
      }
      updateShippingEnabled(false);
    } else if (flowState.suspendedShipping) {
      LDPostFlowAnalyticsStep4.trackIsShippable(true, context);
      updateDraft(flowState.suspendedShipping);
      updateFlowState({ suspendedShipping: undefined });
    } else if (flowState.kind !== 'edit') {
      const isDefault = flowState.shippability?.shippingEnabledByDefault === true;
      const isOn = draft.shippingEnabled || draft.shippingToggled || isDefault;
      const animate = !draft.shippingEnabled && isDefault && OS !== 'android';
      updateShippingEnabled(isOn, { animate });
      LDPostFlowAnalyticsStep4.trackIsShippable(isOn, context);
    }
  };

  return { updateShippingEnabled, decide, disabledReason: findReason(draft, flowState) };
}
