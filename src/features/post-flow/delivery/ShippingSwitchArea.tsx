import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useGetShippingPostingInfo } from '@/domain/shipping/useGetShippingPostingInfo';
import { LDShippingPostOffice } from '@/kit/native/icons/LDShippingPostOffice';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { feeMessage, deliveryMessages as messages } from './delivery.messages';
import { ShippingRow } from './ShippingRow';
import type { ShippingDisabledReason } from './useShippingDisabledReasonForDraft';

const { Button, Toggle } = AnalyticsElementType;
const { ShippingHelp, ShippingPolicy, ShipToggle } = PostFlowStepFourElement;

/** Opens the rules for shipped items. */
export function useShippingPolicy() {
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  return () => {
    LDPostFlowAnalyticsStep4.trackClickEvent(ShippingPolicy, Button);
    navigateToHelpArticle(HelpArticleId.ShippingPolicy);
  };
}

interface ShippingToggleProps {
  onShippingToggleChange: (isOn: boolean) => void;
}

export function ShippingToggle({ onShippingToggleChange }: ShippingToggleProps) {
  const { formatMessage } = useIntl();
  const { draft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { data } = useGetShippingPostingInfo();
  const openPolicy = useShippingPolicy();
  const rate = data?.fetchShippingPostingInfo?.shippingSellerCommissionRate;
  useLogOnce(() => {
    LDPostFlowAnalyticsStep4.trackShowEvent(ShippingPolicy, Button);
    LDPostFlowAnalyticsStep4.trackShowEvent(ShippingHelp, Button);
    LDPostFlowAnalyticsStep4.trackShowEvent(ShipToggle, Toggle);
  });
  return (
    <ShippingRow
      control="switch"
      title={formatMessage(messages.shipTitle)}
      tooltip={formatMessage(messages.shipTooltip)}
      onTooltipPress={() => LDPostFlowAnalyticsStep4.trackClickEvent(ShippingHelp, Button)}
      checked={draft.shippingEnabled}
      disabled={flowState.shippability?.allowShipping === false}
      onChange={onShippingToggleChange}
      testId="post-flow.4.shell-and-ship"
    >
      <LDText textType="tertiaryBody2">{formatMessage(feeMessage, { rate: String(rate) })}</LDText>
      <LDText textType="tertiaryBody1" color="link" onPress={openPolicy}>
        {formatMessage(messages.shipPolicy)}
      </LDText>
    </ShippingRow>
  );
}

/** Says why the item can't be shipped. */
export function ShippingDisableBySystem({ reason }: { reason: ShippingDisabledReason }) {
  const { formatMessage } = useIntl();
  const openPolicy = useShippingPolicy();
  return (
    <ShippingRow title={reason.title ?? ''}>
      <LDText textType="tertiaryBody2">{reason.body}</LDText>
      <LDText textType="tertiaryBody1" color="link" onPress={openPolicy}>
        {formatMessage(messages.refusedPolicy)}
      </LDText>
    </ShippingRow>
  );
}

export function ShippingDisabledView() {
  const { formatMessage } = useIntl();
  return (
    <LDMargin marginStep={4} direction="column" crossAxisDistribution="center">
      <LDStack direction="column" childSeparationStep={4} crossAxisDistribution="center">
        <LDSVG localSVG={LDShippingPostOffice} />
        <LDStack direction="column" childSeparationStep={2}>
          <LDText textType="primaryBody1" textAlign="center">
            {formatMessage(messages.offTitle)}
          </LDText>
          <LDText textAlign="center">{formatMessage(messages.offBody)}</LDText>
        </LDStack>
      </LDStack>
    </LDMargin>
  );
}
