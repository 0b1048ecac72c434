import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { messages } from '@/domain/promotions/promotions.messages';
import { TestIds } from '@/domain/promotions/testIds';
import { PurchaseTerms } from '@/domain/purchase/PurchaseTerms';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { NavigationBar } from '@/kit/core/screen/NavigationBar';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import {
  SubscriptionConfirmationContent,
  type SubscriptionConfirmationContentProps,
} from './SubscriptionConfirmationContent';
import { subscriptionTermsMessage } from './subscription.messages';

interface SubscriptionConfirmationFrameProps {
  onBackClick: () => void;
  onCancel: () => void;
  testId?: string;
  children: ReactNode;
}

/** Frame of the subscription's offer, and of what is shown until there is one. */
export function SubscriptionConfirmationFrame({
  onBackClick,
  onCancel,
  testId,
  children,
}: SubscriptionConfirmationFrameProps) {
  const { formatMessage } = useIntl();
  return (
    <LDScreen screenName={PromotionScreenName.Vantaro} safeAreaMode="all">
      <NavigationBar
        onBackClick={onBackClick}
        actions={[{ label: formatMessage(commonActions.cancel), onClick: onCancel }]}
        testId={testId && `${testId}.navigationbar`}
      />
      {children}
    </LDScreen>
  );
}

interface SubscriptionConfirmationScreenProps
  extends SubscriptionConfirmationContentProps,
    Omit<SubscriptionConfirmationFrameProps, 'children'> {
  onTermsPressed: () => void;
  onPrivacyPolicyPressed: () => void;
  onRestorePressed: () => void;
}

/** The subscription that promotes one listing after the other. */
export function SubscriptionConfirmationScreen({
  onBackClick,
  onCancel,
  testId,
  onTermsPressed,
  onPrivacyPolicyPressed,
  onRestorePressed,
  ...content
}: SubscriptionConfirmationScreenProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <SubscriptionConfirmationFrame {...{ onBackClick, onCancel, testId }}>
      <ScreenContent gutter scrollable testId={TestIds.SUBSCRIPTION_SCREEN}>
        <Text component="h1" variant="h4" align="center" testId={`${TestIds.SUBSCRIPTION_SCREEN}HeaderTitle`}>
          {formatMessage(messages.sellWithVantaro)}
        </Text>
        <SubscriptionConfirmationContent {...content} />
        <Box cx={styles.terms}>
          <PurchaseTerms
            message={subscriptionTermsMessage}
            onTermsPressed={onTermsPressed}
            onPrivacyPolicyPressed={onPrivacyPolicyPressed}
            onRestorePressed={onRestorePressed}
            testIds={{
              text: TestIds.SUBSCRIPTION_SCREEN_TERMS,
              terms: TestIds.SUBSCRIPTION_SCREEN_TERMS_CONDITIONS_LINK,
              privacy: TestIds.SUBSCRIPTION_SCREEN_TERMS_PRIVACY_LINK,
            }}
          />
        </Box>
      </ScreenContent>
    </SubscriptionConfirmationFrame>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ terms: { marginVertical: spacing(2) } }));
