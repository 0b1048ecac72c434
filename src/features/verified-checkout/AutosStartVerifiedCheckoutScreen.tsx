import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { ExplainedError } from '@/data/errors/ExplainedError';
import { sameId } from '@/data/ids';
import { useAutosAnalytics } from '@/domain/verified-checkout/useAutosAnalytics';
import { useAutosNavigation } from '@/domain/verified-checkout/useAutosNavigation';
import { AutosVerifiedCheckoutElementName as Element } from '@/domain/verified-checkout/verifiedCheckoutNames';
import { NotAvailableScreen } from '@/frame/NotAvailableScreen';
import { Screen } from '@/frame/Screen';
import { useAction } from '@/frame/useAction';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useStartAutosVerifiedCheckoutMutation } from '@/graphql/generated/verified-checkout';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CarHandoff } from '@/kit/core/icons/CarHandoff';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Link } from '@/kit/core/Link';
import { IconList } from '@/kit/core/list/IconList';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { secureAddress } from '@/navigation/links/secureAddress';
import { AutosRoute } from '@/navigation/routes/itemDetail';
import type { ParamsOf } from '@/navigation/routes/route';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useAuthUserId } from '@/state/session/session';
import { PoweredByCaramel } from './PoweredByCaramel';
import { buyerMessages, messages, sellerMessages } from './verifiedCheckout.messages';

const name = AutosRoute.AutosStartVerifiedCheckout;
const TEST_ID = 'AutosStartVerifiedCheckoutScreen';

type Sale = ParamsOf<typeof name>;

/** Links lead here too, also people outside of the experiment. */
export function AutosStartVerifiedCheckoutScreen() {
  const isEnabled = useExperiment('autos_verified_checkout').get('enabled');
  const sale = useRequiredRouteParams<Sale>('listingId', 'buyerId', 'sellerId');
  if (!isEnabled) return <NotAvailableScreen />;
  return sale ? <StartCheckout {...sale} /> : null;
}

/** Explains the checkout of a car to either side, and starts it. */
function StartCheckout(sale: Sale) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  useScreenEvents(name);
  const { logVerifiedCheckoutLandingPageButtonClick: logClick } = useAutosAnalytics({ screenName: name });
  const { navigateToVerifiedCheckoutAboutPage } = useAutosNavigation();
  const { run: start, loading } = useStartCheckout(sale);
  const texts = sameId(useAuthUserId(), sale.sellerId) ? sellerMessages : buyerMessages;

  const close = () => {
    logClick(Element.close);
    LDNavigation.goBack();
  };
  const showHowItWorks = () => {
    logClick(Element.HowItWorks);
    navigateToVerifiedCheckoutAboutPage();
  };
  return (
    <Screen name={name} testId={TEST_ID}>
      <ScreenHeader
        gutter
        rightAction={
          <ActionIcon align="right" aria-label={formatMessage(commonActions.close)} onClick={close}>
            <CloseOutlined testId={`${TEST_ID}.CloseButton`} />
          </ActionIcon>
        }
      />
      <ScreenContent gutter scrollable>
        <Text component="h1" variant="h2" align="center" cx={styles.title}>
          {formatMessage(texts.title)}
        </Text>
        <IconList
          list={[
            { title: texts.valueProp1Title, subtitle: texts.valueProp1Subtitle },
            { title: texts.valueProp2Title, subtitle: texts.valueProp2Subtitle },
            { title: texts.valueProp3Title, subtitle: texts.valueProp3Subtitle },
          ].map(({ title, subtitle }) => ({
            title: formatMessage(title),
            subtitle: formatMessage(subtitle),
          }))}
        />
        <Box cx={styles.partner}>
          <PoweredByCaramel cx={styles.badge} />
          <Link variant="secondaryBody2" color="inherit" onClick={showHowItWorks} cx={styles.link}>
            {formatMessage(messages.seeHowItWorks)}
          </Link>
        </Box>
        <CarHandoff cx={styles.picture} />
      </ScreenContent>
      <ScreenFooter gutter cx={styles.footer}>
        <Button variant="primary" size="large" fullWidth loading={loading} onClick={() => start()}>
          {formatMessage(messages.startCheckout)}
        </Button>
        <Text variant="tertiaryBody2" align="center">
          {formatMessage(messages.disclosure)}
        </Text>
      </ScreenFooter>
    </Screen>
  );
}

/** The chat below renews itself when it is shown again, and then knows of the checkout. */
function useStartCheckout({ listingId, buyerId, sellerId, discussionId }: Sale) {
  const { formatMessage } = useIntl();
  const { logVerifiedCheckoutLandingPageButtonClick: logClick } = useAutosAnalytics({ screenName: name });
  const { navigateToVerifiedCheckoutScreen } = useAutosNavigation();
  const [startCheckout] = useStartAutosVerifiedCheckoutMutation();

  return useAction(async () => {
    logClick(Element.StartCheckout);
    const input = { listingId, buyerId, sellerId, discussionId: discussionId || undefined };
    const { data } = await startCheckout({ variables: { input } });
    const landingUrl = secureAddress(data.startAutosVerifiedCheckout.landingUrl);
    if (!landingUrl) throw new ExplainedError({ message: formatMessage(messages.startFailed) });
    await navigateToVerifiedCheckoutScreen({ replace: true, screenParams: { landingUrl } });
  });
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  title: { marginBottom: spacing(3) },
  partner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    marginTop: spacing(3),
  },
  badge: { marginBottom: 0 },
  link: { color: palette.text.secondary },
  picture: { width: 160, height: 160, alignSelf: 'center' },
  footer: { alignItems: 'center', gap: spacing(1), backgroundColor: palette.background.default },
}));
