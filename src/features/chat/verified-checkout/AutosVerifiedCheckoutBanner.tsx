import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { useLogOnce } from '@/analytics/useLogOnce';
import { sameId } from '@/data/ids';
import { useAutosAnalytics } from '@/domain/verified-checkout/useAutosAnalytics';
import { useAutosNavigation } from '@/domain/verified-checkout/useAutosNavigation';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { FeatureHighlightElement } from '@/kit/core/highlight/FeatureHighlightElement';
import { FeatureHighlightScreenProvider } from '@/kit/core/highlight/FeatureHighlightScreenProvider';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { checkoutBannerMessages as messages } from './checkoutBanner.messages';
import { useVerifiedCheckoutBannerDisplayState } from './useVerifiedCheckoutBannerDisplayState';
import { useVerifiedCheckoutFeatureHighlight } from './useVerifiedCheckoutFeatureHighlight';
import { VerifiedCheckoutProgressBar } from './VerifiedCheckoutProgressBar';

interface AutosVerifiedCheckoutBannerProps {
  testId?: string;
  cx?: Cx;
  ref?: Ref<ViewInstance>;
}

/** Leads the two who talk about a car to its checkout, and tells how far each of them is. */
export function AutosVerifiedCheckoutBanner({ testId, cx, ref }: AutosVerifiedCheckoutBannerProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { seller, userId } = useDiscussionData();
  const isSeller = sameId(userId, seller?.id);
  const { bannerText, progressBars } = useVerifiedCheckoutBannerDisplayState({ isSeller });
  const { featureHighlightProps } = useVerifiedCheckoutFeatureHighlight({ isSeller });
  const { logVerifiedCheckoutBannerClick, logVerifiedCheckoutBannerShow } = useAutosAnalytics();
  const openCheckout = useOpenCheckout(isSeller);
  const { title, cta } = bannerText;
  useLogOnce(() => logVerifiedCheckoutBannerShow(cta, title));

  const open = () => {
    logVerifiedCheckoutBannerClick(cta, title);
    openCheckout();
  };
  const myLabel = formatMessage(messages.yourProgress);
  const otherLabel = formatMessage(isSeller ? messages.buyersProgress : messages.sellersProgress);
  return (
    <FeatureHighlightScreenProvider>
      <Box cx={[styles.root, cx]}>
        {/* Screen readers and the keyboard skip this area and use the button in it. */}
        <ButtonBase
          ref={ref}
          role="none"
          accessible={false}
          tabIndex={-1}
          onClick={open}
          cx={styles.banner}
          testId={testId}
        >
          <Text variant="secondaryBody1" cx={styles.title}>
            {title}
          </Text>
          <FeatureHighlightElement {...featureHighlightProps}>
            <Button size="small" variant="primary" onClick={open}>
              {cta}
            </Button>
          </FeatureHighlightElement>
        </ButtonBase>
        {progressBars && (
          <Box cx={styles.progress}>
            <Text variant="tertiaryBody2" color="secondary">
              {myLabel}
            </Text>
            <VerifiedCheckoutProgressBar
              progressBar={progressBars.myProgressBar}
              label={myLabel}
              cx={styles.mine}
            />
            <Text variant="tertiaryBody2" color="secondary">
              {otherLabel}
            </Text>
            <VerifiedCheckoutProgressBar progressBar={progressBars.otherProgressBar} label={otherLabel} />
          </Box>
        )}
      </Box>
    </FeatureHighlightScreenProvider>
  );
}

/** Opens the checkout that is under way, or the screen that starts one. */
function useOpenCheckout(isSeller: boolean) {
  const { autosVerifiedCheckoutTransaction, discussion, listing, otherUserProfile, seller, userId } =
    useDiscussionData();
  const { navigateToStartVerifiedCheckoutScreen, navigateToVerifiedCheckoutScreen } = useAutosNavigation();

  return () => {
    const landingUrl = autosVerifiedCheckoutTransaction?.landingUrl;
    const buyerId = isSeller ? otherUserProfile?.id : userId;
    if (landingUrl) navigateToVerifiedCheckoutScreen({ screenParams: { landingUrl } });
    else if (listing && buyerId && seller?.id) {
      navigateToStartVerifiedCheckoutScreen({
        listingId: listing.id,
        buyerId: String(buyerId),
        sellerId: String(seller.id),
        discussionId: discussion?.id,
      });
    }
  };
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    backgroundColor: palette.background.default,
    boxShadow: '0 4px 4px rgba(0, 0, 0, 0.25)',
    // The banner lies above the messages, which are drawn later and would cover its shadow.
    zIndex: 1,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  title: { flex: 1 },
  progress: { paddingHorizontal: spacing(2), paddingVertical: spacing(1) },
  mine: { marginBottom: spacing(1) },
}));
