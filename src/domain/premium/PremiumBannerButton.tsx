import { useIntl } from 'react-intl';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAuthUserContext } from '../session/AuthUserProvider';
import { premiumBannerMessages as messages } from './premiumBanner.messages';

/** Button look without a button: the banner around it is pressed, and buttons can't stand in each other. */
export function PremiumBannerButton({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { user } = useAuthUserContext();
  const label = user?.account?.isPremiumFreeTrialAvailable ? messages.tryForFree : messages.goPremium;
  return (
    <Text variant="secondaryBody1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.root} testId={testId}>
      {formatMessage(label)}
    </Text>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexShrink: 0,
    paddingVertical: spacing(0.5),
    paddingHorizontal: spacing(1.5),
    borderRadius: spacing(2),
    overflow: 'hidden',
    color: palette.common.alwaysLight,
    backgroundColor: palette.common.premiumButton,
  },
}));
