import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDText } from '@/kit/native/LDText';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { agreementMessage, deliveryMessages as messages } from './delivery.messages';
import { useShippingPolicy } from './ShippingSwitchArea';

const { Button } = AnalyticsElementType;
const { TermsOfService } = PostFlowStepFourElement;

/** Terms of shipping, to which the button below agrees. */
export function ShippingTermsOfService() {
  const { formatMessage } = useIntl();
  const { flowState } = useListingFlowState();
  const { LindoraTerms } = useSettingsWebViewLinks();
  const openPolicy = useShippingPolicy();
  useLogOnce(() => LDPostFlowAnalyticsStep4.trackShowEvent(TermsOfService, Button));

  const openTerms = () => {
    LDPostFlowAnalyticsStep4.trackClickEvent(TermsOfService, Button);
    LDCommonNavs.presentWebView(LindoraTerms);
  };
  const buttonTitle = formatMessage(flowState.kind === 'edit' ? messages.termsSave : messages.termsPost);
  return (
    <LDMargin marginTopStep={8} marginLeftStep={6} marginRightStep={6} axisDistribution="center">
      <LDText textType="tertiaryBody2" textAlign="center">
        {formatMessage(agreementMessage, { buttonTitle })}
        <LDText textType="tertiaryBody1" color="link" onPress={openPolicy}>
          {formatMessage(messages.termsShipping)}
        </LDText>
        {formatMessage(messages.termsAnd)}
        <LDText textType="tertiaryBody1" color="link" onPress={openTerms}>
          {formatMessage(messages.termsOfService)}
        </LDText>
      </LDText>
    </LDMargin>
  );
}
