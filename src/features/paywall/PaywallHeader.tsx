import { useIntl } from 'react-intl';
import Animated, { Easing, FadeIn } from 'react-native-reanimated';
import { paywallIconCategories } from '@/domain/purchase/paywallIconCategories';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ActionText } from '@/kit/core/screen/ActionText';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { paywallScreenMessages as messages } from './paywall.messages';
import { usePaywallAnalytics } from './usePaywallAnalytics';

const entering = FadeIn.duration(250).easing(Easing.linear);

interface PaywallHeaderProps {
  /** Icon of the category, by the server's name. */
  icon?: string | null;
  screenName: string;
  testId: string;
}

export function PaywallHeader({ icon, screenName, testId }: PaywallHeaderProps) {
  const { formatMessage } = useIntl();
  const { trackCancelPaywallClick } = usePaywallAnalytics(screenName);
  const navigation = useStackNavigation();
  const Icon = paywallIconCategories[icon ?? ''];
  const cancel = () => {
    trackCancelPaywallClick();
    navigation.popToTop();
  };
  return (
    <Animated.View entering={entering}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={
          Icon ? <Icon fontSize="large" testId={`${testId}PaywallIcon`} /> : formatMessage(messages.header)
        }
        rightAction={
          <ActionText onClick={cancel} testId={`${testId}Cancel`}>
            {formatMessage(commonActions.cancel)}
          </ActionText>
        }
        estimatedActionSize={80}
        testId={testId}
      />
    </Animated.View>
  );
}
