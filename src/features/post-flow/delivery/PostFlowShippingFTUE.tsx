import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsShippingFtue } from '@/analytics/post-flow/LDPostFlowAnalyticsShippingFtue';
import { PostFlowElement, PostFlowShippingFtueElement } from '@/analytics/post-flow/postFlowNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDActionClose } from '@/kit/native/icons/LDActionClose';
import { LDLabelAndEnvelope } from '@/kit/native/icons/LDLabelAndEnvelope';
import { LDShippingFTUECash } from '@/kit/native/icons/LDShippingFTUECash';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { shippingFtueMessages as messages } from './shippingFtue.messages';

const testID = 'post-flow.shipping-ftue';
const { Close } = PostFlowElement;
const { GotIt, LearnHowShipping } = PostFlowShippingFtueElement;

const sections = [
  { picture: LDLabelAndEnvelope, title: messages.labelTitle, text: messages.labelText },
  { picture: LDShippingFTUECash, title: messages.paidTitle, text: messages.paidText },
];

/** Explains shipping to those who sell for the first time. */
export function PostFlowShippingFTUE() {
  const { formatMessage } = useIntl();
  const { flowCompletedCallback } = useRouteParams<{ flowCompletedCallback?: () => void }>();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const closeScreen = useCloseScreen();
  useLogOnce(() => {
    for (const element of [Close, GotIt, LearnHowShipping]) {
      LDPostFlowAnalyticsShippingFtue.trackOnShown(element);
    }
  });

  const close = (element: string) => {
    LDPostFlowAnalyticsShippingFtue.trackClickEvent(element);
    closeScreen(() => {
      if (flowCompletedCallback) LDNavigation.performWhenAvailable(flowCompletedCallback);
    });
  };
  const learnMore = () => {
    LDPostFlowAnalyticsShippingFtue.trackClickEvent(LearnHowShipping);
    navigateToHelpArticle(HelpArticleId.ShippingFTUE);
  };

  return (
    <LDScreen safeAreaMode="all" screenName={testID}>
      <LDNavigationBar
        title=""
        baseTestID={testID}
        leftItems={[
          {
            icon: LDActionClose,
            accessibilityLabel: formatMessage(commonActions.close),
            suffixTestID: '.close',
            pressHandler: () => close(Close),
          },
        ]}
      />
      <LDScrollView>
        <LDMargin marginStep={4} direction="column">
          <LDStack direction="column" childSeparationStep={12}>
            <LDText textType="headline2" textAlign="center">
              {formatMessage(messages.title)}
            </LDText>
            {sections.map(({ picture, title, text }) => (
              <LDStack key={title.id} direction="row" childSeparationStep={4}>
                <LDFlex width={64} height={52}>
                  <LDSVG localSVG={picture} />
                </LDFlex>
                <LDStack direction="column" childSeparationStep={2} shrink={1}>
                  <LDText textType="primaryBody1">{formatMessage(title)}</LDText>
                  <LDText>{formatMessage(text)}</LDText>
                </LDStack>
              </LDStack>
            ))}
            <LDText color="link" textAlign="center" onPress={learnMore}>
              {formatMessage(messages.learnMore)}
            </LDText>
          </LDStack>
        </LDMargin>
      </LDScrollView>
      <LDMargin marginStep={4} marginTopStep={8} direction="column">
        <LDButton title={formatMessage(messages.gotIt)} onClick={() => close(GotIt)} baseTestID={testID} />
      </LDMargin>
    </LDScreen>
  );
}
