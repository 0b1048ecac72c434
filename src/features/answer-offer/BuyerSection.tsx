import { useIntl } from 'react-intl';
import { CheckoutFlowElementName } from '@/analytics/payments/checkoutNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDPurchaseProtection } from '@/kit/native/LDPurchaseProtection';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { answerOfferMessages as messages } from './answerOffer.messages';
import type { useOfferAnalytics } from './useOfferAnalytics';

const { PurchaseProtectionLearnMore, LearnMore, GotIt } = CheckoutFlowElementName;

interface BuyerSectionProps {
  analytics: ReturnType<typeof useOfferAnalytics>;
  /** True until the seller has answered the offer. */
  isOpen: boolean;
}

/** What protects a buyer, and what happens next. */
export function BuyerSection({ analytics: { logShow, logClick }, isOpen }: BuyerSectionProps) {
  const { formatMessage } = useIntl();
  const { BuyerShippingPolicyHelp } = useSettingsWebViewLinks();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  useLogOnce(() => [PurchaseProtectionLearnMore, LearnMore, GotIt].forEach(logShow));

  const onPressBuyerLearnMore = () => {
    logClick(LearnMore);
    LDCommonNavs.presentWebView(BuyerShippingPolicyHelp);
  };
  return (
    <LDStack direction="column" childSeparationStep={4}>
      <LDPurchaseProtection
        onLearnMoreClick={() => {
          logClick(PurchaseProtectionLearnMore);
          navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
        }}
      />
      <LDSeparator />
      {isOpen && <LDText textType="secondaryBody2">{formatMessage(messages.reviewInfo)}</LDText>}
      <LDText textType="secondaryBody2">
        {formatMessage(messages.shippingInfo)}
        <LDText
          textType="secondaryBody2"
          color="link"
          onPress={onPressBuyerLearnMore}
          baseTestID="add-debit-deposit-method.learn-more-button"
        >
          {formatMessage(commonActions.learnMore)}
        </LDText>
      </LDText>
    </LDStack>
  );
}
