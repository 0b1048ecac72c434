import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement, PostFlowStepFourSubElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { Config } from '@/platform/bundle/buildConfig';
import { deliveryMessages as messages } from './delivery.messages';
import { ShippingParcelSelection } from './ShippingParcelSelection';
import { ShippingRow } from './ShippingRow';
import { ShippingTermsOfService } from './ShippingTermsOfService';
import { ShippingWhatSizePackageRow } from './ShippingWhatSizePackageRow';

const { Button, Toggle } = AnalyticsElementType;
const Element = PostFlowStepFourElement;
const State = PostFlowStepFourSubElement;

const HAZARDOUS_MATERIALS_URL =
  Config.HAZARDOUS_MATERIALS_URL ??
  'https://faq.usps.com/s/article/What-Does-USPS-Classify-as-Hazardous-Materials';

const logShown = (...elements: [name: string, type: AnalyticsElementType][]) => {
  for (const [name, type] of elements) LDPostFlowAnalyticsStep4.trackShowEvent(name, type);
};

/** All that is to be said about the parcel. */
export const ShippingOptions = () => (
  <>
    <ShippingBuyNowEnabledToggleRow />
    <ShippingHazardousToggleRow />
    <LDSeparator />
    <ShippingQrCodeToggleRow />
    <LDSeparator />
    <ShippingWhatSizePackageRow />
    <ShippingParcelSelection />
    <LDSeparator />
    <ShippingTermsOfService />
  </>
);

function ShippingBuyNowEnabledToggleRow() {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const isOffered = flowState.shippability?.allowBuyNow === true;
  useLogOnce(() => {
    if (draft.buyItNowEnabled === undefined) updateDraft({ buyItNowEnabled: true });
    if (isOffered) logShown([Element.BuyNowToggle, Toggle], [Element.BuyNowHelp, Button]);
  });
  if (!isOffered) return null;

  const change = (buyItNowEnabled: boolean) => {
    // The reports want what was chosen before.
    const before = buyItNowEnabled ? State.NoBuyNow : State.BuyNow;
    LDPostFlowAnalyticsStep4.trackClickEvent(Element.BuyNowToggle, Toggle, before);
    updateDraft({ buyItNowEnabled });
  };
  return (
    <>
      <ShippingRow
        control="checkbox"
        title={formatMessage(messages.buyNowTitle)}
        tooltip={formatMessage(messages.buyNowTooltip)}
        onTooltipPress={() => LDPostFlowAnalyticsStep4.trackClickEvent(Element.BuyNowHelp, Button)}
        checked={draft.buyItNowEnabled}
        onChange={change}
        testId="post-flow.4.buy-now"
      >
        <LDText textType="tertiaryBody2">{formatMessage(messages.buyNowSubtitle)}</LDText>
      </ShippingRow>
      <LDSeparator />
    </>
  );
}

function ShippingHazardousToggleRow() {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  useLogOnce(() =>
    logShown(
      [Element.HazardousMaterialPolicy, Button],
      [Element.HazardousMaterialHelp, Button],
      [Element.HazardousMaterialToggle, Toggle],
    ),
  );
  const change = (isHazardousMaterial: boolean) => {
    updateDraft({ isHazardousMaterial });
    const now = isHazardousMaterial ? State.Hazardous : State.NotHazardous;
    LDPostFlowAnalyticsStep4.trackClickEvent(Element.HazardousMaterialToggle, Toggle, now);
  };
  const learnMore = () => {
    LDPostFlowAnalyticsStep4.trackClickEvent(Element.HazardousMaterialPolicy, Button);
    LDNavigation.openExternalUrl(HAZARDOUS_MATERIALS_URL);
  };
  return (
    <ShippingRow
      control="checkbox"
      title={formatMessage(messages.hazardousTitle)}
      tooltip={formatMessage(messages.hazardousTooltip)}
      onTooltipPress={() => LDPostFlowAnalyticsStep4.trackClickEvent(Element.HazardousMaterialHelp, Button)}
      checked={draft.isHazardousMaterial}
      onChange={change}
      testId="post-flow.4.sell-and-ship"
    >
      <LDText textType="tertiaryBody2">{formatMessage(messages.hazardousSubtitle)}</LDText>
      <LDText textType="tertiaryBody1" color="link" onPress={learnMore}>
        {formatMessage(messages.hazardousLink)}
      </LDText>
    </ShippingRow>
  );
}

function ShippingQrCodeToggleRow() {
  const { formatMessage } = useIntl();
  const { draft, updateDraft } = useListingDraft();
  useLogOnce(() =>
    logShown([Element.QrCodePolicy, Button], [Element.QrCodeHelp, Button], [Element.QrCodeToggle, Toggle]),
  );
  const change = (isQrCodeRequested: boolean) => {
    updateDraft({ isQrCodeRequested });
    const now = isQrCodeRequested ? State.QrCodeRequested : State.QrCodeNotRequested;
    LDPostFlowAnalyticsStep4.trackClickEvent(Element.QrCodeToggle, Toggle, now);
  };
  return (
    <ShippingRow
      control="checkbox"
      title={formatMessage(messages.qrTitle)}
      tooltip={formatMessage(messages.qrTooltip)}
      onTooltipPress={() => LDPostFlowAnalyticsStep4.trackClickEvent(Element.QrCodeHelp, Button)}
      checked={draft.isQrCodeRequested}
      onChange={change}
      testId="post-flow.4.qr-code"
    >
      <LDText textType="tertiaryBody2">{formatMessage(messages.qrSubtitle)}</LDText>
    </ShippingRow>
  );
}
