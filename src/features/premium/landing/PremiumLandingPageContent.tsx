import { useIntl } from 'react-intl';
import { PremiumCta } from '@/domain/premium/PremiumCta';
import { TestIds } from '@/domain/promotions/testIds';
import { PurchaseTerms } from '@/domain/purchase/PurchaseTerms';
import type { PremiumSubscriptionFragment } from '@/graphql/generated/premium';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PremiumButton } from '../PremiumButton';
import { PremiumValueProp } from '../PremiumValueProp';
import { premiumMessages as messages } from '../premium.messages';

export interface PremiumHandlers {
  handlePurchasePressed: () => void;
  onTermsPressed: () => void;
  onPrivacyPolicyPressed: () => void;
  onRestorePressed: () => void;
}

interface PremiumLandingPageContentProps extends PremiumHandlers {
  subscription: Partial<
    Pick<PremiumSubscriptionFragment, 'subscriptionDescription' | 'confirmationInterstitial'>
  >;
  showFreeTrial: boolean;
  /** Title from the place that led here. */
  landingPageTitle?: string;
}

const TEST_ID = TestIds.PREMIUM_SUBSCRIPTION_SCREEN_ALT_CONTENT;

/** Advantages and price of the membership. */
export function PremiumLandingPageContent({
  subscription: { subscriptionDescription, confirmationInterstitial },
  showFreeTrial,
  landingPageTitle,
  handlePurchasePressed,
  onTermsPressed,
  onPrivacyPolicyPressed,
  onRestorePressed,
}: PremiumLandingPageContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { details, price, interval } = subscriptionDescription ?? {};
  return (
    <>
      <Text component="h1" variant="h3" align="center">
        {landingPageTitle || formatMessage(messages.title)}
      </Text>
      <Box cx={styles.details}>
        {details?.map(({ title, subtitle }) => (
          <PremiumValueProp key={title} title={title} description={subtitle} />
        ))}
      </Box>
      {showFreeTrial && (
        <Text variant="secondaryBody1" cx={styles.pill} testId={`${TEST_ID}FreeTrial`}>
          {confirmationInterstitial?.decorator}
        </Text>
      )}
      {price ? (
        <Text variant="primaryBody1" align="center" testId={`${TEST_ID}SubscriptionDescription`}>
          {formatMessage(messages.price, { price: `$${price}`, interval: interval ?? '' })}
        </Text>
      ) : null}
      <Text align="center" testId={TestIds.PREMIUM_SUBSCRIPTION_SCREEN_LEGAL}>
        {formatMessage(messages.noObligation)}
      </Text>
      <PremiumButton
        onClick={handlePurchasePressed}
        testId={TestIds.PREMIUM_SUBSCRIPTION_SCREEN_TERMS_PURCHASE_CTA}
      >
        {(showFreeTrial && confirmationInterstitial?.buttonText) || <PremiumCta />}
      </PremiumButton>
      <PurchaseTerms
        message={messages.terms}
        onTermsPressed={onTermsPressed}
        onPrivacyPolicyPressed={onPrivacyPolicyPressed}
        onRestorePressed={onRestorePressed}
        testIds={{
          text: TestIds.PREMIUM_SUBSCRIPTION_SCREEN_TERMS,
          terms: TestIds.PREMIUM_SUBSCRIPTION_SCREEN_TERMS_CONDITIONS_LINK,
          privacy: TestIds.PREMIUM_SUBSCRIPTION_SCREEN_TERMS_PRIVACY_LINK,
        }}
      />
    </>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing }) => ({
  details: { alignSelf: 'center', gap: spacing(2) },
  pill: {
    alignSelf: 'center',
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(0.5),
    borderRadius: spacing(2),
    overflow: 'hidden',
    color: common.premiumPinkText,
    backgroundColor: common.premiumPinkBackground,
  },
}));
