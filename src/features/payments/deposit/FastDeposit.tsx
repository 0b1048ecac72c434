import { useIntl } from 'react-intl';
import { LdAnalyticsPaymentDetail } from '@/analytics/payments/LdAnalyticsPaymentDetail';
import { PaymentsAccountScreenIdentifier, PaymentsScreenElement } from '@/analytics/payments/paymentsNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { HelpArticleId } from '@/config/HelpArticleId';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { useInstantPayoutMutation } from '@/graphql/generated/payments';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDFastDepositCard } from '@/kit/native/icons/LDFastDepositCard';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { fastDepositMessages as messages } from './fastDeposit.messages';

const SCREEN = PaymentsAccountScreenIdentifier.FastDeposit;
const { EnableFastDeposit, HowFastDepositWorks, NotNow, Close } = PaymentsScreenElement;
const { Button, LDClickable } = AnalyticsElementType;

const log = (
  actionType: AnalyticsActionType,
  elementName: PaymentsScreenElement,
  elementType: AnalyticsElementType = Button,
) => LdAnalyticsPaymentDetail.logUIEvent({ screenName: SCREEN, actionType, elementType, elementName });

const logClick = (element: PaymentsScreenElement) => log(AnalyticsActionType.Click, element);

/** Offers sellers to be paid within minutes. */
export function FastDeposit() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const [setInstantPayout] = useInstantPayoutMutation();
  const closeFlow = useCloseScreen({ wholeFlow: true });

  useLogOnce(() => {
    log(AnalyticsActionType.Show, EnableFastDeposit);
    log(AnalyticsActionType.Show, HowFastDepositWorks, LDClickable);
    log(AnalyticsActionType.Show, NotNow);
    log(AnalyticsActionType.Show, Close);
  });

  const { run: enable, loading } = useAction(async () => {
    logClick(EnableFastDeposit);
    await setInstantPayout({ variables: { enabled: true } });
    closeFlow();
  });

  function learnMore() {
    logClick(HowFastDepositWorks);
    navigateToHelpArticle(HelpArticleId.FastDeposit);
  }

  function leave() {
    logClick(NotNow);
    LDNavigation.popRootNavigator();
  }

  return (
    <LDScreen screenName={SCREEN}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationCloseButton(() => logClick(Close))]}
        baseTestID="fast-deposit-screen"
      />
      <LDScrollView>
        <Box cx={styles.page}>
          <LDText textType="headline2" textAlign="center">
            {formatMessage(messages.headline)}
          </LDText>
          <LDSVG localSVG={LDFastDepositCard} />
          <LDText textAlign="center">{formatMessage(messages.description)}</LDText>
          <LDButton
            buttonType="flat"
            title={formatMessage(messages.help)}
            onClick={learnMore}
            baseTestID="fast-deposit-screen.learn-more-button"
          />
        </Box>
      </LDScrollView>
      <Box cx={styles.buttons}>
        <LDButton
          title={formatMessage(messages.enable)}
          loading={loading}
          onClick={enable}
          baseTestID="fast-deposit-screen.enable-button"
        />
        <LDButton
          buttonType="secondary"
          title={formatMessage(messages.notNow)}
          onClick={leave}
          baseTestID="fast-deposit-screen.skip-button"
        />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { alignItems: 'center', gap: spacing(4), paddingHorizontal: spacing(2), paddingVertical: spacing(6) },
  buttons: { gap: spacing(2), padding: spacing(2) },
}));
