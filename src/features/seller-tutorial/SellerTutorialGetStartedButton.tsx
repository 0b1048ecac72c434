import { useIntl } from 'react-intl';
import { usePostFlowNavigation } from '@/domain/selling/usePostFlowNavigation';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { sellerTutorialMessages as messages } from './sellerTutorial.messages';
import { useSellerTutorialAnalytics } from './useSellerTutorialAnalytics';

/** Button from the tutorial to the first listing; "Back" doesn't return to it. */
export function SellerTutorialGetStartedButton(props: Omit<ButtonProps, 'children'>) {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const { navigateToPostFlow } = usePostFlowNavigation();
  const { trackGetStartedClicked } = useSellerTutorialAnalytics();

  function getStarted() {
    trackGetStartedClicked();
    // An invitation to post in a new way would stand between them and their first listing.
    closeScreen(() => LDNavigation.performWhenAvailable(() => navigateToPostFlow(true)));
  }

  return (
    <Button variant="primary" size="large" onClick={getStarted} {...props}>
      {formatMessage(messages.getStarted)}
    </Button>
  );
}
