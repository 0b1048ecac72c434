import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import Animated, { Easing, FadeOutUp, SlideInDown } from 'react-native-reanimated';
import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PremiumBannerButton } from './PremiumBannerButton';
import { PremiumBannerIcon } from './PremiumBannerIcon';
import { premiumBannerMessages as messages } from './premiumBanner.messages';
import type { PremiumLabel } from './premiumLabels';
import { usePremiumBannerPressFeedback } from './usePremiumBannerPressFeedback';
import { usePremiumNavigation } from './usePremiumNavigation';

const TURN = 4500;
const entering = SlideInDown.duration(600).easing(Easing.out(Easing.ease));
const exiting = FadeOutUp.duration(500).easing(Easing.out(Easing.ease));

interface PremiumRotatingBannerProps {
  valueProps: readonly PremiumLabel[];
  cx?: Cx;
  testId?: string;
}

/** Rotating banner: tells one reason for the membership after the other, as long as somebody looks. */
export function PremiumRotatingBanner({ valueProps, cx, testId }: PremiumRotatingBannerProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isFocused = useIsFocused();
  const [index, setIndex] = useState(0);
  const { trackPremiumBanner } = usePromotedAnalytics();
  const { navigateToPremium } = usePremiumNavigation();
  const [pressedStyle, pressIn, pressOut] = usePremiumBannerPressFeedback();
  const count = valueProps.length;
  useLogOnce(() => trackPremiumBanner(LDSearchScreenName.Browse, AnalyticsActionType.Show));
  useEffect(() => {
    if (!isFocused || count < 2) return undefined;
    const timer = setInterval(() => setIndex((shown) => (shown + 1) % count), TURN);
    return () => clearInterval(timer);
  }, [isFocused, count]);

  const shown = valueProps[index];
  const text = shown?.entryPoint || formatMessage(messages.getEarlyAccess);
  const open = () => {
    trackPremiumBanner(LDSearchScreenName.Browse, AnalyticsActionType.Click);
    navigateToPremium({ sortKey: shown?.sortKey, pageTitle: shown?.landingPageTitle });
  };
  return (
    <ButtonBase
      feedback={false}
      onClick={open}
      onClickIn={pressIn}
      onClickOut={pressOut}
      cx={[styles.root, pressedStyle, cx]}
    >
      <Animated.View key={text} entering={entering} exiting={exiting} style={styles.label}>
        <PremiumBannerIcon
          variant={shown?.entryPoint ? shown.icon : undefined}
          testId={testId && `${testId}Icon`}
        />
        <Text variant="secondaryBody1" testId={testId && `${testId}Label`}>
          {text}
        </Text>
      </Animated.View>
      <PremiumBannerButton testId={testId && `${testId}PremiumButton`} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: spacing(5.5),
    paddingHorizontal: spacing(2),
    overflow: 'hidden',
    backgroundColor: palette.common.premiumBanner,
  },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
