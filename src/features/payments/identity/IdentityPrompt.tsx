import { useIntl } from 'react-intl';
import { LDAnalyticsPayments } from '@/analytics/payments/LDAnalyticsPayments';
import {
  type PaymentsAccountScreenIdentifier,
  PaymentsScreenElement,
} from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { HelpArticleId } from '@/config/HelpArticleId';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';

interface IdentityPromptProps {
  text: string;
  screenName: PaymentsAccountScreenIdentifier;
  baseTestID: string;
}

/** Explains why we ask sellers who they are, with a way to the help page about it. */
export function IdentityPrompt({ text, screenName, baseTestID }: IdentityPromptProps) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();

  function learnMore() {
    LDAnalyticsPayments.logKYCButtonEvent(
      AnalyticsActionType.Click,
      PaymentsScreenElement.LearnMore,
      screenName,
    );
    navigateToHelpArticle(HelpArticleId.KYC);
  }

  return (
    <Text variant="primaryBody2">
      {`${text} `}
      <Link variant="inherit" onClick={learnMore} testId={baseTestID}>
        {formatMessage(commonActions.learnMore)}
      </Link>
    </Text>
  );
}
