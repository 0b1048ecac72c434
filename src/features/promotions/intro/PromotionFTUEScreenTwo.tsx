import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPromoFTUEFour } from '@/kit/native/icons/LDPromoFTUEFour';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { introMessages as messages } from './intro.messages';
import { useIntroEvents } from './useIntroEvents';

const { Cancel, GotIt, LearnMore } = PromotionScreenElement;

/** Tells sellers where they see what promoting does, and where to read more. */
export function PromotionFTUEScreenTwo() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { PromotionFTUEHelp } = useSettingsWebViewLinks();
  const logClick = useIntroEvents(PromotionScreenName.HowPromotingWorks2, [Cancel, LearnMore, GotIt]);
  const learnMore = () => {
    logClick(LearnMore);
    LDCommonNavs.presentWebView(PromotionFTUEHelp, formatMessage(messages.title));
  };
  const finish = () => {
    logClick(GotIt);
    LDNavigation.popRootNavigator();
  };
  return (
    <LDScreen screenName="PromotionFTUEScreenTwo" safeAreaMode="all">
      <LDNavigationBar leftItems={[getLDNavigationCloseButton(() => logClick(Cancel))]} />
      <ScrollView contentContainerStyle={styles.content}>
        <LDText textType="headline2" textAlign="center">
          {formatMessage(messages.title)}
        </LDText>
        <LDSVG localSVG={LDPromoFTUEFour} />
        <LDText textType="headline3" textAlign="center">
          {formatMessage(messages.fourthTitle)}
        </LDText>
        <LDText textAlign="center">{formatMessage(messages.fourthText)}</LDText>
        <Link onClick={learnMore}>{formatMessage(messages.help)}</Link>
      </ScrollView>
      <Box cx={styles.footer}>
        <LDButton title={formatMessage(messages.done)} buttonSize="large" onClick={finish} />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(3), padding: spacing(2) },
  footer: { padding: spacing(2) },
}));
