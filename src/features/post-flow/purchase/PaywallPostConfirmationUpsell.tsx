import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import type { PaywallPlace } from '@/domain/purchase/PaywallLegalCopy';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { BusinessBlueFilled } from '@/kit/core/icons/BusinessBlueFilled';
import { Motorcycle } from '@/kit/core/icons/Motorcycle';
import { MarkdownBoldText } from '@/kit/core/MarkdownBoldText';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';

export const UpsellIconVariant = { Business: 'BusinessBlueFilled', Motorcycles: 'Motorcycle' } as const;

const icons: Partial<Record<string, typeof Motorcycle>> = {
  [UpsellIconVariant.Business]: BusinessBlueFilled,
  [UpsellIconVariant.Motorcycles]: Motorcycle,
};

interface PaywallUpsellIconProps {
  iconName?: string | null;
  testId?: string;
}

export function PaywallUpsellIcon({ iconName, testId }: PaywallUpsellIconProps) {
  const Icon = icons[iconName ?? ''];
  return Icon ? <Icon fontSize="large" testId={testId && `${testId}${iconName}`} /> : null;
}

interface PaywallPostConfirmationUpsellProps extends PaywallUpsellIconProps {
  title?: string | null;
  description?: string | null;
  ctaTitle?: string | null;
  link?: string | null;
  place: PaywallPlace;
}

/** Offer after a post: a better way for sellers of many things. */
export function PaywallPostConfirmationUpsell({
  title,
  description,
  iconName,
  ctaTitle,
  link,
  place,
  testId,
}: PaywallPostConfirmationUpsellProps) {
  const styles = useStyles();
  const { trackPurchasePostButton } = usePurchasePostAnalytics(place);
  const { navigateToWebView } = useWebViewNavigation();
  const learnMore = (url: string) => {
    trackPurchasePostButton(AnalyticsActionType.Click, PostFlowElement.CheckOutLindoraMotors);
    navigateToWebView({ url });
  };
  return (
    <Box cx={styles.root}>
      <PaywallUpsellIcon iconName={iconName} testId={testId && `${testId}Icon`} />
      {title ? (
        <Text component="h2" variant="h4" align="center" testId={testId && `${testId}.UpsellTitle`}>
          {title}
        </Text>
      ) : null}
      {description ? (
        <MarkdownBoldText copy={description} regularVariant="secondaryBody2" align="center" />
      ) : null}
      {ctaTitle && link ? (
        <Button variant="tertiary" onClick={() => learnMore(link)} testId={testId && `${testId}LearnMore`}>
          {ctaTitle}
        </Button>
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', gap: spacing(2), padding: spacing(2) },
}));
