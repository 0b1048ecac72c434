import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import type { PaywallPlace } from '@/domain/purchase/PaywallLegalCopy';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { MarkdownBoldText } from '@/kit/core/MarkdownBoldText';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';

interface PaywallSubscribeSaveUpsellProps {
  title?: string | null;
  description: string;
  ctaTitle?: string | null;
  link?: string | null;
  place: PaywallPlace;
  testId?: string;
}

/** Tells sellers of many things that there is a better way. */
export function PaywallSubscribeSaveUpsell({
  title,
  description,
  ctaTitle,
  link,
  place,
  testId,
}: PaywallSubscribeSaveUpsellProps) {
  const styles = useStyles();
  const { trackPurchasePostButton } = usePurchasePostAnalytics(place);
  const { navigateToWebView } = useWebViewNavigation();
  const id = (suffix: string) => testId && `${testId}${suffix}`;
  const signUp = (url: string) => {
    trackPurchasePostButton(AnalyticsActionType.Click, PostFlowElement.SubscribeSignUp);
    navigateToWebView({ url });
  };
  return (
    <Box cx={styles.root}>
      {title ? (
        <Text variant="tertiaryBody1" align="center" cx={styles.title} testId={id('.UpsellTitle')}>
          {title}
        </Text>
      ) : null}
      <MarkdownBoldText
        copy={description}
        regularVariant="secondaryBody2"
        align="center"
        testId={id('Description')}
      />
      {ctaTitle && link ? (
        <Button
          variant="flat"
          size="small"
          endIcon={OpenNewTabOutlined}
          onClick={() => signUp(link)}
          testId={id('SignUp')}
        >
          {ctaTitle}
        </Button>
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing }) => ({
  root: {
    alignItems: 'center',
    gap: spacing(0.5),
    padding: spacing(1),
    borderWidth: 1,
    borderColor: common.limestone,
    borderRadius: spacing(1),
    backgroundColor: common.quartz,
  },
  title: {
    paddingHorizontal: spacing(1),
    borderRadius: spacing(0.5),
    overflow: 'hidden',
    color: common.businessBlue,
    backgroundColor: common.lightCyan,
  },
}));
