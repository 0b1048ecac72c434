import { useIntl } from 'react-intl';
import { ReceiptElementName } from '@/analytics/payments/checkoutNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { LDButton } from '@/kit/native/LDButton';
import { LDPurchaseProtection } from '@/kit/native/LDPurchaseProtection';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { Receipt } from './Receipt';
import { ReceiptSection } from './ReceiptSection';
import { receiptMessages as messages } from './receipt.messages';
import type { ReceiptAnalytics } from './receiptAnalytics';

interface SupportSectionProps {
  receipt: Receipt;
  analytics: ReceiptAnalytics;
}

export function SupportSection({
  receipt: { order, listing, receiptStatus },
  analytics,
}: SupportSectionProps) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle, navigateToHelpCenter } = useHelpCenterNavigation();
  const { LindoraTerms } = useSettingsWebViewLinks();

  const requestRefund = () => {
    analytics.logClick(ReceiptElementName.RequestRefund);
    if (order) LDNavigation.navigateToRoute(LDNavigableRoute.MerchantRefundEligibility, { order, listing });
  };
  const learnMore = () => {
    analytics.logClick(ReceiptElementName.PurchaseProtectionLearnMore);
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  };
  const showTerms = () => {
    analytics.logClick(ReceiptElementName.TermsOfService, AnalyticsElementType.Link);
    LDCommonNavs.presentWebView(LindoraTerms);
  };
  const showHelp = () => {
    analytics.logClick(ReceiptElementName.Help, AnalyticsElementType.Link);
    navigateToHelpCenter();
  };
  return (
    <>
      {receiptStatus?.canRequestRefund && (
        <ReceiptSection title={formatMessage(messages.support)}>
          <LDButton title={formatMessage(messages.requestRefund)} buttonType="flat" onClick={requestRefund} />
          <LDSeparator />
        </ReceiptSection>
      )}
      <LDPurchaseProtection isMerchant iconSize="small" onLearnMoreClick={learnMore} />
      <LDStack direction="row" childSeparationStep={4}>
        <LDText textType="secondaryBody2" color="link" onPress={showTerms}>
          {formatMessage(messages.terms)}
        </LDText>
        <LDText textType="secondaryBody2" color="link" onPress={showHelp}>
          {formatMessage(messages.help)}
        </LDText>
      </LDStack>
    </>
  );
}
