import { useIntl } from 'react-intl';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { answerOfferMessages as messages } from './answerOffer.messages';

interface SellerSectionProps {
  /** True when the item is sold and waits for its shipping label. */
  showLabelLines: boolean;
  /** True when the offer can be accepted, which is a promise. */
  showAgreementLine: boolean;
}

/** What a seller has to know before and after accepting. */
export function SellerSection({ showLabelLines, showAgreementLine }: SellerSectionProps) {
  const { formatMessage } = useIntl();
  const { SellerShippingPolicyHelp } = useSettingsWebViewLinks();
  const onPressShippingPolicy = () => LDCommonNavs.presentWebView(SellerShippingPolicyHelp);
  return (
    <LDStack direction="column" childSeparationStep={4}>
      {showLabelLines && <LDText>{formatMessage(messages.prepaidLabel)}</LDText>}
      {showLabelLines && <LDText>{formatMessage(messages.sendWithinDays)}</LDText>}
      {showAgreementLine && (
        <LDText textType="secondaryBody2" textAlign="center">
          {formatMessage(messages.agreementBefore)}
          <LDText textType="secondaryBody2" color="link" onPress={onPressShippingPolicy}>
            {formatMessage(messages.policy)}
          </LDText>
          {formatMessage(messages.agreementAfter)}
        </LDText>
      )}
    </LDStack>
  );
}
