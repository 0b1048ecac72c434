import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useShippingDisabledReasonForDraft } from './useShippingDisabledReasonForDraft';

/** Turns shipping on and off, with all that depends on it. */
export function useShippingSwitch() {
  const { draft, updateDraft } = useListingDraft();
  const { flowState, updateFlowState } = useListingFlowState();
  const findReason = useShippingDisabledReasonForDraft();

  const updateShippingEnabled = (isOn: boolean, byUser = false) =>
    updateDraft({
      shippingEnabled: isOn,
      ...(byUser && { shippingToggled: isOn }),
      ...(!isOn && { parcelId: undefined, buyItNowEnabled: undefined }),
    });

  /**
   * A new listing is shipped unless somebody has switched that off, which outlives later answers of the server. An edited
   * one keeps its own choice whenever it can be shipped at all.
   */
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
      const isOn = draft.shippingEnabled || draft.shippingToggled;
      updateShippingEnabled(isOn);
      LDPostFlowAnalyticsStep4.trackIsShippable(isOn, context);
    }
  };

  return { updateShippingEnabled, decide, disabledReason: findReason(draft, flowState) };
}
