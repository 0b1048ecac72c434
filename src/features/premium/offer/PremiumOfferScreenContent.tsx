import { useIntl } from 'react-intl';
import { PurchaseTerms } from '@/domain/purchase/PurchaseTerms';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import type { PremiumSubscriptionFragment } from '@/graphql/generated/premium';
import { Button } from '@/kit/core/Button';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { PremiumHandlers } from '../landing/PremiumLandingPageContent';
import { PremiumScreenNames } from '../PremiumScreenNames';
import { premiumMessages as messages } from '../premium.messages';
import { PremiumFeature } from './PremiumFeature';
import { PremiumOfferHeader } from './PremiumOfferHeader';

interface PremiumOfferScreenContentProps extends PremiumHandlers {
  subscription: PremiumSubscriptionFragment;
  testId: string;
}

/** The membership at a lower price. */
export function PremiumOfferScreenContent({
  subscription: { confirmationInterstitial, subscriptionDescription },
  handlePurchasePressed,
  onTermsPressed,
  onPrivacyPolicyPressed,
  onRestorePressed,
  testId,
}: PremiumOfferScreenContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  useScreenEvents(PremiumScreenNames.PremiumOfferScreen);
  const { title: decorator, buttonText, description: texts } = confirmationInterstitial ?? {};
  const [title, description] = texts ?? [];
  const footer = `${testId}AnimatedFooter`;
  return (
    <Screen name={PremiumScreenNames.PremiumOfferScreen} edges={['bottom', 'left', 'right']} testId={testId}>
      <PremiumOfferHeader
        decorator={decorator ?? ''}
        title={title ?? ''}
        description={description ?? ''}
        testId={`${testId}PremiumOfferHeader`}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <Text component="h2" variant="h6">
          {formatMessage(messages.enjoy)}
        </Text>
        {subscriptionDescription?.details?.map((detail) => (
          <PremiumFeature key={detail.title} iconName={detail.iconVariant} title={detail.title} />
        ))}
      </ScreenContent>
      <ScreenFooter gutter cx={styles.footer} testId={footer}>
        <Button
          variant="premiumPrimary"
          fullWidth
          onClick={handlePurchasePressed}
          testId={`${footer}Purchase`}
        >
          {buttonText || formatMessage(messages.saveNow)}
        </Button>
        <PurchaseTerms
          message={messages.offerTerms}
          onTermsPressed={onTermsPressed}
          onPrivacyPolicyPressed={onPrivacyPolicyPressed}
          onRestorePressed={onRestorePressed}
          testIds={{ terms: `${footer}Terms`, privacy: `${footer}Privacy` }}
        />
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingVertical: spacing(3) },
  footer: { gap: spacing(1) },
}));
