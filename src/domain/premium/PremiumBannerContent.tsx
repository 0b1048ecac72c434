import { type MessageDescriptor, useIntl } from 'react-intl';
import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { PremiumIcons, PremiumLandingPagePlacementKey } from '@/graphql/generated/schema';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { EarlyAccessOutlined } from '@/kit/core/icons/EarlyAccessOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { TestIds } from '../promotions/testIds';
import { PremiumBannerButton } from './PremiumBannerButton';
import { PremiumBannerIcon } from './PremiumBannerIcon';
import { PremiumRotatingBanner } from './PremiumRotatingBanner';
import { premiumBannerMessages as messages } from './premiumBanner.messages';
import { PREMIUM_BANNER_HEIGHT, type PremiumBannerProps } from './premiumBannerProps';
import { useGetPremiumLandingPageLabelByKey } from './premiumLabels';
import { usePremiumBannerPressFeedback } from './usePremiumBannerPressFeedback';
import { usePremiumNavigation } from './usePremiumNavigation';

const Key = PremiumLandingPagePlacementKey;

const placements = {
  Browse: Key.Browse,
  EarlyAccess: Key.Browse,
  BrowseRotatingBanner: Key.BrowseRotatingBanner,
  Inbox: Key.Inbox,
};

const ownTexts: Partial<Record<PremiumBannerProps['variant'], MessageDescriptor>> = {
  Browse: messages.getEarlyAccess,
  EarlyAccess: messages.earlyAccess,
};

const TEST_ID = TestIds.LINDORA_PREMIUM_BANNER_HEADER;

/** One line about the membership, and the way to it. */
export function PremiumBannerContent({ variant, isInformative = false, cx, testId }: PremiumBannerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { trackPremiumBanner } = usePromotedAnalytics();
  const { navigateToPremium } = usePremiumNavigation();
  const label = useGetPremiumLandingPageLabelByKey(placements[variant]);
  const screenName = variant === 'Inbox' ? NotificationsRoute.Inbox : LDSearchScreenName.Browse;
  const [pressedStyle, pressIn, pressOut] = usePremiumBannerPressFeedback();
  useLogOnce(() => trackPremiumBanner(screenName, AnalyticsActionType.Show));

  if (variant === 'BrowseRotatingBanner' && label?.valueArray.length) {
    return (
      <PremiumRotatingBanner
        valueProps={label.valueArray}
        cx={cx}
        testId={testId && `${testId}PremiumRotatingBanner`}
      />
    );
  }
  const press = () => {
    trackPremiumBanner(screenName, AnalyticsActionType.Click);
    if (isInformative) return;
    navigateToPremium({ sortKey: label?.value?.sortKey, pageTitle: label?.value?.landingPageTitle });
  };
  const text = ownTexts[variant];
  return (
    <ButtonBase
      role={isInformative ? 'none' : 'button'}
      feedback={false}
      onClick={press}
      onClickIn={pressIn}
      onClickOut={pressOut}
      cx={[styles.root, variant === 'EarlyAccess' && styles.reversed, !isInformative && pressedStyle, cx]}
      testId={TEST_ID}
    >
      {variant === 'EarlyAccess' ? (
        <EarlyAccessOutlined testId={`${TEST_ID}.EarlyAccess`} />
      ) : (
        <PremiumBannerIcon
          variant={variant === 'Browse' ? PremiumIcons.EarlyAccessPurple : PremiumIcons.PremiumDiamond}
          testId={`${TEST_ID}Icon`}
        />
      )}
      <Text variant="secondaryBody1" numberOfLines={2} cx={styles.text}>
        {text ? formatMessage(text) : label?.value?.entryPoint}
      </Text>
      {!isInformative && <PremiumBannerButton testId={`${TEST_ID}PremiumButton`} />}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    minHeight: PREMIUM_BANNER_HEIGHT,
    paddingHorizontal: spacing(2),
    backgroundColor: palette.common.premiumBanner,
  },
  reversed: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1 },
}));
