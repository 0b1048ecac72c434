import { useIntl } from 'react-intl';
import {
  type B2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { HelpArticleId } from '@/config/HelpArticleId';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { trackElements } from '../trackElements';
import { merchantMessages as messages } from './merchant.messages';

export function HowClaimsWorkLink({ screenName }: { screenName: keyof typeof B2CSelfResolutionScreenName }) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const open = () => {
    trackElements(screenName, SelfResolutionUserRoleType.Buyer).click(
      SelfResolutionElementName.HowClaimsWork,
    );
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  };
  return (
    <LDText textType="secondaryBody2" color="link" textAlign="center" onPress={open}>
      {formatMessage(messages.howClaimsWork)}
    </LDText>
  );
}
