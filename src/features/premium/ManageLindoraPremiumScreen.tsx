import { useIntl } from 'react-intl';
import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { HelpArticleId } from '@/config/HelpArticleId';
import { ChangedInStore } from '@/domain/promotions/ChangedInStore';
import { TestIds } from '@/domain/promotions/testIds';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { PremiumScreenExample } from '@/kit/core/icons/PremiumScreenExample';
import { Link } from '@/kit/core/Link';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { NavigationBar } from '@/kit/core/screen/NavigationBar';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { PremiumScreenNames } from './PremiumScreenNames';
import { premiumMessages as messages } from './premium.messages';

const NAME = PremiumScreenNames.ManagePremiumScreen;

/** Page for premium members. The platform's store changes and ends the membership. */
export function ManageLindoraPremiumScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { trackLearnMorePremiumClick } = usePromotedAnalytics();
  useScreenEvents(NAME);
  const learnMore = () => {
    trackLearnMorePremiumClick(NAME);
    navigateToHelpArticle(HelpArticleId.ManagePremium);
  };
  return (
    <Screen name={NAME} testId={NAME}>
      <NavigationBar>
        <Text component="h1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} variant="h5" noWrap>
          {formatMessage(messages.manageHeading)}
        </Text>
      </NavigationBar>
      <Box cx={styles.content}>
        <PremiumScreenExample cx={styles.picture} />
        <Text component="h2" variant="h5">
          {formatMessage(messages.manageTitle)}
        </Text>
        <ChangedInStore />
        <Link
          onClick={learnMore}
          cx={{ textAlign: 'center' }}
          testId={TestIds.LINDORA_PREMIUM_SCREEN_LEARN_MORE_LINK}
        >
          {formatMessage(messages.learnMore)}
        </Link>
      </Box>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(2), margin: spacing(2) },
  picture: { width: spacing(25), height: spacing(22) },
}));
