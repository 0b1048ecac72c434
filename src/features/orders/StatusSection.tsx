import { useIntl } from 'react-intl';
import { ReceiptElementName } from '@/analytics/payments/checkoutNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { ReceiptMilestoneState } from '@/graphql/generated/schema';
import { LDEmailEnvelope } from '@/kit/native/icons/LDEmailEnvelope';
import { LDButton } from '@/kit/native/LDButton';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { OpenURL } from '@/navigation/OpenURL';
import { Milestones } from './Milestones';
import type { Receipt } from './Receipt';
import { ReceiptSection } from './ReceiptSection';
import { receiptMessages as messages } from './receipt.messages';
import type { ReceiptAnalytics } from './receiptAnalytics';

interface StatusSectionProps {
  receipt: Receipt;
  analytics: ReceiptAnalytics;
}

export function StatusSection({ receipt, analytics }: StatusSectionProps) {
  const { formatMessage } = useIntl();
  return (
    <ReceiptSection title={formatMessage(messages.status)}>
      {receipt.receiptStatus && <Milestones {...receipt.receiptStatus} />}
      <StatusFooter receipt={receipt} analytics={analytics} />
    </ReceiptSection>
  );
}

/** Text and buttons below the status of a parcel, for what can be found out about it now. */
function StatusFooter({ receipt: { order, receiptStatus, sellerProfile }, analytics }: StatusSectionProps) {
  const { formatMessage } = useIntl();
  const state = receiptStatus?.previousStatuses?.at(-1)?.state;
  if (state === ReceiptMilestoneState.Purchased) {
    return <LDText textType="secondaryBody2">{formatMessage(messages.purchased)}</LDText>;
  }
  if (state !== ReceiptMilestoneState.Shipped && state !== ReceiptMilestoneState.Delivered) return null;

  const trackingUrl = order?.fulfillment?.trackingDetails?.trackingUrl;
  const canContactSeller = receiptStatus?.canContactSeller === true;
  if (trackingUrl && !canContactSeller) {
    const track = () => {
      analytics.logClick(ReceiptElementName.TrackPackage, AnalyticsElementType.Button);
      LDNavigation.openExternalUrl(trackingUrl);
    };
    return <LDButton title={formatMessage(messages.track)} onClick={track} />;
  }
  return (
    <>
      <LDText textType="secondaryBody2">{formatMessage(messages.missingTracking)}</LDText>
      {canContactSeller && (
        <LDButton
          title={formatMessage(messages.contactSeller)}
          buttonType="flat"
          buttonSize="small"
          icon={LDEmailEnvelope}
          onClick={() => OpenURL.openEmail(sellerProfile?.emailAddress ?? '')}
        />
      )}
    </>
  );
}
