import { useIntl } from 'react-intl';
import { useBusinessPortalNavigation } from '@/domain/selling/useBusinessPortalNavigation';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { BusinessPromotionsDesktop } from '@/kit/core/icons/BusinessPromotionsDesktop';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { BusinessPortalRoute } from '@/navigation/routes/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { businessPortalMessages as messages, valuePropositions } from './businessPortal.messages';
import { useBusinessPortalAnalytics } from './useBusinessPortalAnalytics';

const ROUTE = BusinessPortalRoute.BusinessPortalLandingPage;

/** Tells businesses about their pages on the website, once, before the first of them opens. */
export function BusinessPortalLandingPageScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  const { navigateToBusinessPortal } = useBusinessPortalNavigation();
  const { trackLandingPageOkClick, trackLandingPageCloseClick } = useBusinessPortalAnalytics();
  useScreenEvents(ROUTE);

  function close() {
    trackLandingPageCloseClick();
    closeScreen();
  }

  function openPortal() {
    trackLandingPageOkClick();
    navigateToBusinessPortal({ replace: true });
  }

  return (
    <Screen name={ROUTE}>
      <ScreenHeader
        gutter
        align="center"
        leftAction={<BackButton icon="close" onClick={close} testId="closeButton" />}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <Text component="h1" variant="h3" align="center">
          {formatMessage(messages.title)}
        </Text>
        <Text align="center">{formatMessage(messages.subtitle)}</Text>
        <BusinessPromotionsDesktop cx={styles.picture} />
        <Box>
          {valuePropositions.map((message) => (
            <Box key={message.id} cx={styles.row}>
              <CheckOutlined cx={styles.check} />
              <Text cx={styles.value}>{formatMessage(message)}</Text>
            </Box>
          ))}
        </Box>
      </ScreenContent>
      <ScreenFooter gutter>
        <Button variant="primary" fullWidth onClick={openPortal}>
          {formatMessage(messages.ok)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  content: { alignItems: 'center', gap: spacing(2) },
  picture: {
    width: 200,
    height: 200,
    borderRadius: shape.borderRadius,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  check: { width: 32, height: 32 },
  value: { flexShrink: 1 },
}));
