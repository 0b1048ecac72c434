import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { deliveryMessages as messages } from './delivery.messages';
import { ShippingRow } from './ShippingRow';

const { Button } = AnalyticsElementType;
const { HelpMeDecide } = PostFlowStepFourElement;

export function ShippingWhatSizePackageRow() {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  useLogOnce(() => LDPostFlowAnalyticsStep4.trackShowEvent(HelpMeDecide, Button));
  const help = () => {
    LDPostFlowAnalyticsStep4.trackClickEvent(HelpMeDecide, Button);
    navigateToHelpArticle(HelpArticleId.ShippingPolicy);
  };
  return (
    <ShippingRow title={formatMessage(messages.parcelsTitle)} testId="post-flow.4.what-package-size">
      <LDText textType="tertiaryBody1" color="link" onPress={help}>
        {formatMessage(messages.parcelsHelp)}
      </LDText>
      <LDText textType="tertiaryBody2">{formatMessage(messages.parcelsSubtitle)}</LDText>
    </ShippingRow>
  );
}
