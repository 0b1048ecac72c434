import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDPromoFTUEOne } from '@/kit/native/icons/LDPromoFTUEOne';
import { LDPromoFTUEThree } from '@/kit/native/icons/LDPromoFTUEThree';
import { LDPromoFTUETwo } from '@/kit/native/icons/LDPromoFTUETwo';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { introMessages as messages } from './intro.messages';
import { useIntroEvents } from './useIntroEvents';

const NAME = PromotionScreenName.HowPromotingWorks1;
const { Next, Skip } = PromotionScreenElement;

const sections = [
  { picture: LDPromoFTUEOne, title: messages.firstTitle, text: messages.firstText },
  { picture: LDPromoFTUETwo, title: messages.secondTitle, text: messages.secondText },
  { picture: LDPromoFTUEThree, title: messages.thirdTitle, text: messages.thirdText },
];

/** Explains what promoting does for a listing. */
export function PromotionFTUEScreenOne() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const logClick = useIntroEvents(NAME, [Skip, Next]);
  const skip = () => {
    logClick(Skip);
    LDNavigation.goBack();
  };
  const goOn = () => {
    logClick(Next);
    LDNavigation.navigateToRoute(LDNavigableRoute.PromotionFTUEScreenTwo);
  };
  return (
    <LDScreen screenName={NAME} safeAreaMode="all">
      <LDNavigationBar
        rightItems={[{ title: formatMessage(commonActions.skip), suffixTestID: '.skip', pressHandler: skip }]}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <LDText textType="headline2" textAlign="center">
          {formatMessage(messages.title)}
        </LDText>
        {sections.map(({ picture, title, text }) => (
          <Box key={title.id} cx={styles.section}>
            <LDSVG localSVG={picture} />
            <Box cx={styles.texts}>
              <LDText textType="primaryBody1">{formatMessage(title)}</LDText>
              <LDText>{formatMessage(text)}</LDText>
            </Box>
          </Box>
        ))}
      </ScrollView>
      <Box cx={styles.footer}>
        <LDButton title={formatMessage(commonActions.next)} buttonSize="large" onClick={goOn} />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(3), padding: spacing(2) },
  section: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  texts: { flex: 1 },
  footer: { padding: spacing(2) },
}));
