import { useEffect, useEffectEvent } from 'react';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement, PostFlowStepFourSubElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { hasPlace } from '@/domain/location/LocationDetails';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useGetShippingPostingInfo } from '@/domain/shipping/useGetShippingPostingInfo';
import { interrupt } from '@/frame/interrupt';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LDRunner } from '@/state/runner/LDRunner';
import { POST_SHIPPING_FTUE_RUNNER_KEY } from '@/state/storage/storageKeys';
import { LDVerticalRevealView } from './LDVerticalRevealView';
import { ShippingOptions } from './ShippingOptions';
import { ShippingDisableBySystem, ShippingDisabledView, ShippingToggle } from './ShippingSwitchArea';
import { useShippingSwitch } from './useShippingSwitch';

const explainOnce = () =>
  interrupt(() =>
    LDRunner(POST_SHIPPING_FTUE_RUNNER_KEY).runOnce(() =>
      LDNavigation.performWhenAvailable(() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.PostFlowShippingFTUE),
      ),
    ),
  ).catch(() => undefined);

/** Whether the item is shipped, and how. Vehicles are picked up. */
export function ListingShippingSelection() {
  const { draft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { data: terms } = useGetShippingPostingInfo();
  const { updateShippingEnabled, decide, disabledReason } = useShippingSwitch();
  const isVehicle = isCarsAndTrucks(draft.categoryId);
  const isAllowed = !disabledReason;
  const isPlaced = hasPlace(draft.location);
  const isOpen = isPlaced && draft.shippingEnabled === true;

  // As long as the terms are unknown nothing is decided: an edited listing would lose its shipping. For a vehicle it is,
  // too: its seller may have come this far with another category.
  const canDecide = Boolean(terms);
  const settle = useEffectEvent(decide);
  useEffect(() => {
    if (canDecide) settle();
  }, [canDecide, isAllowed]);

  // Nobody reads how shipping works, only to hear that this can't be shipped: the server has to agree first.
  const canExplain = canDecide && isAllowed && isPlaced && flowState.shippability?.allowShipping === true;
  useEffect(() => {
    if (canExplain) explainOnce();
  }, [canExplain]);

  if (isVehicle) return null;

  const change = (isOn: boolean) => {
    LDPostFlowAnalyticsStep4.trackClickEvent(
      PostFlowStepFourElement.ShipToggle,
      AnalyticsElementType.Toggle,
      isOn ? PostFlowStepFourSubElement.Ship : PostFlowStepFourSubElement.NoShip,
    );
    updateShippingEnabled(isOn, true);
  };

  return (
    <>
      <LDSeparator />
      {isPlaced && isAllowed && <ShippingToggle onShippingToggleChange={change} />}
      {isPlaced && disabledReason && <ShippingDisableBySystem reason={disabledReason} />}
      {isAllowed && !isOpen && <ShippingDisabledView />}
      <LDSeparator />
      <LDVerticalRevealView renderChildren={isOpen}>
        <ShippingOptions />
      </LDVerticalRevealView>
    </>
  );
}
