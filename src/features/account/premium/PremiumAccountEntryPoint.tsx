import { useIntl } from 'react-intl';
import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { useGetPremiumLandingPageLabelByKey } from '@/domain/premium/premiumLabels';
import { usePremiumNavigation } from '@/domain/premium/usePremiumNavigation';
import { TestIds } from '@/domain/promotions/testIds';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { PremiumLandingPagePlacementKey } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { PremiumDiamond } from '@/kit/core/icons/PremiumDiamond';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { accountPremiumMessages as messages } from './accountPremium.messages';

interface PremiumAccountEntryPointProps {
  /** Name of the screen on which the entry point stands. */
  screenName: string;
  cx?: Cx;
}

/** Invites everybody who isn't a member and can become one. */
export function PremiumAccountEntryPoint({ screenName, cx }: PremiumAccountEntryPointProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { user } = useCurrentUser();
  const { trackPremiumAccountEntryPoint } = usePromotedAnalytics();
  const { navigateToPremium } = usePremiumNavigation();
  const label = useGetPremiumLandingPageLabelByKey(PremiumLandingPagePlacementKey.Account)?.value;
  const isOff = useProviderFtue().getValue('premiumBannersOff');
  const isShown = Boolean(user) && !user?.account?.isPremium && !isOff;
  useLogOnce(() => trackPremiumAccountEntryPoint(screenName, AnalyticsActionType.Show), isShown);
  if (!isShown) return null;

  const { entryPoint, subLabels, sortKey, landingPageTitle } = label ?? {};
  const trialText = entryPoint && subLabels?.freeTrial && `${entryPoint} ${subLabels.freeTrial}`;
  const text = user?.account?.isPremiumFreeTrialAvailable
    ? trialText || formatMessage(messages.titleFreeTrial)
    : entryPoint || formatMessage(messages.title);
  const open = () => {
    trackPremiumAccountEntryPoint(screenName, AnalyticsActionType.Click);
    navigateToPremium({ sortKey, pageTitle: landingPageTitle });
  };
  return (
    <ButtonBase onClick={open} cx={[styles.root, cx]} testId={TestIds.LINDORA_PREMIUM_BANNER_HEADER}>
      <Box cx={styles.label}>
        <PremiumDiamond />
        <Text variant="secondaryBody1">{text}</Text>
      </Box>
      <ChevronRightOutlined />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: spacing(2),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing(1) },
}));
