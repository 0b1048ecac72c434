import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { TestIds } from '@/domain/promotions/testIds';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PremiumButton } from '../PremiumButton';
import { PremiumScreenWrapper } from '../PremiumScreenWrapper';
import { PremiumValueProp } from '../PremiumValueProp';
import { premiumMessages as messages } from '../premium.messages';
import type { PurchasedPremium } from './useShowPremiumPurchaseConfirmationModal';

/** Welcomes a new premium member. */
export function PremiumPurchaseConfirmationModal() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  const { subscriptionDescription, timeout } = useRouteParams<PurchasedPremium>();

  const close = useEffectEvent(() => closeScreen());
  useEffect(() => {
    if (!timeout) return;
    const timer = setTimeout(() => close(), timeout);
    return () => clearTimeout(timer);
  }, [timeout]);

  return (
    <PremiumScreenWrapper>
      <Text component="h1" variant="h3" align="center">
        {formatMessage(messages.congratulations)}
      </Text>
      <Text component="h2" variant="h6" align="center" cx={styles.purple}>
        {formatMessage(messages.benefits)}
      </Text>
      <Box cx={styles.details}>
        {subscriptionDescription?.details?.map(({ title, subtitle }) => (
          <PremiumValueProp key={title} size="large" title={title} description={subtitle} />
        ))}
      </Box>
      <PremiumButton
        onClick={() => closeScreen()}
        testId={TestIds.PREMIUM_SUBSCRIPTION_CONFIRMATION_MODAL_CTA}
      >
        {formatMessage(messages.startShopping)}
      </PremiumButton>
    </PremiumScreenWrapper>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  purple: { color: palette.common.premiumPurpleText },
  details: { alignSelf: 'center', gap: spacing(2) },
}));
