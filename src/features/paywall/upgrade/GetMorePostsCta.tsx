import { useIntl } from 'react-intl';
import { ForceUpsellElementNames, ForceUpsellEventNames } from '@/analytics/promotions/paywallNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useFirebase } from '@/analytics/useFirebase';
import { Button } from '@/kit/core/Button';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import { upgradeMessages as messages } from './upgrade.messages';

interface GetMorePostsCtaProps {
  ctaTitle?: string;
  screenName: string;
  upsellUrl: string;
  testId?: string;
}

/** Leads sellers of many things to the website on which they sign up. */
export function GetMorePostsCta({ ctaTitle, screenName, upsellUrl, testId }: GetMorePostsCtaProps) {
  const { formatMessage } = useIntl();
  const { logEvent } = useFirebase();
  const { navigateToWebView } = useWebViewNavigation();
  const open = () => {
    logEvent(ForceUpsellEventNames.PostSummaryForceUpsell, {
      screen_name: screenName,
      action_type: AnalyticsActionType.Click,
      element_type: AnalyticsElementType.Button,
      element_name: ForceUpsellElementNames.GetMorePostsCta,
    });
    navigateToWebView({ url: upsellUrl });
  };
  return (
    <Button variant="primary" fullWidth onClick={open} testId={testId}>
      {ctaTitle || formatMessage(messages.morePosts)}
    </Button>
  );
}
