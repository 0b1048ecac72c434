import { defineMessages, useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { resizeIcon } from './icons/createLDIcon';
import { LDProPurchaseProtectionShield } from './icons/LDProPurchaseProtectionShield';
import { LDPurchaseProtectionShield } from './icons/LDPurchaseProtectionShield';
import { LDStack } from './LDStack';
import { LDSVG } from './LDSVG';
import { LDText } from './LDText';

interface LDPurchaseProtectionProps {
  /** The seller is a merchant's store. */
  isMerchant?: boolean;
  iconSize?: 'large' | 'small';
  onLearnMoreClick?: () => void;
}

const messages = defineMessages({
  title: {
    id: 'purchase-protection.title',
    defaultMessage: '2-Day Purchase Protection',
    description: 'Buyers of shipped items can return them within two days',
  },
  text: {
    id: 'purchase-protection.c2c-purchase=protection-text',
    defaultMessage: 'If it isn’t as described, you can get your money back. ',
    description: 'For what a private person sells. A link follows, so it ends with a blank',
  },
  merchantTitle: {
    id: 'purchase-protection.b2c-title',
    defaultMessage: 'Purchase Protection',
    description: 'Buyers can return what a store has sent them',
  },
  merchantText: {
    id: 'purchase-protection.b2c-purchase=protection-text',
    defaultMessage: 'If something is wrong with your order, you can get your money back. ',
    description: 'For what a store sells. A link follows, so it ends with a blank',
  },
});

/** Takes the worry out of buying from afar. */
export function LDPurchaseProtection({
  isMerchant = false,
  iconSize,
  onLearnMoreClick,
}: LDPurchaseProtectionProps) {
  const { formatMessage } = useIntl();
  const shield = isMerchant ? LDProPurchaseProtectionShield : LDPurchaseProtectionShield;
  return (
    <LDStack direction="row" grow={1} crossAxisDistribution="center" childSeparationStep={2}>
      <LDSVG localSVG={resizeIcon(shield, iconSize === 'large' ? 48 : 24)} />
      <LDStack direction="column" grow={1} childSeparationStep={1}>
        <LDText textType="secondaryBody1">
          {formatMessage(isMerchant ? messages.merchantTitle : messages.title)}
        </LDText>
        <LDText textType="secondaryBody2">
          {formatMessage(isMerchant ? messages.merchantText : messages.text)}
          <LDText textType="secondaryBody2" color="link" onPress={onLearnMoreClick}>
            {formatMessage(commonActions.learnMore)}
          </LDText>
        </LDText>
      </LDStack>
    </LDStack>
  );
}
