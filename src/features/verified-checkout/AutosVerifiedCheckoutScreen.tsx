import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { WebPage } from '@/frame/webview/WebPage';
import { Box } from '@/kit/core/Box';
import { Logo } from '@/kit/core/logo/Logo';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { secureAddress } from '@/navigation/links/secureAddress';
import { AutosRoute } from '@/navigation/routes/itemDetail';
import type { ParamsOf } from '@/navigation/routes/route';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { PoweredByCaramel } from './PoweredByCaramel';

const name = AutosRoute.AutosVerifiedCheckout;
const TEST_ID = 'AutosVerifiedCheckoutScreen';

/** The partner's own page, on which the two pay for and hand over a car. It learns nothing of the app's session. */
export function AutosVerifiedCheckoutScreen() {
  const styles = useStyles();
  useScreenEvents(name);
  const params = useRequiredRouteParams<ParamsOf<typeof name>>('landingUrl');
  const uri = secureAddress(params?.landingUrl);
  return (
    <Screen name={name}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={<Logo size={24} />}
        rightAction={<CloseButton onClick={() => LDNavigation.goBack()} testId={`${TEST_ID}.Close`} />}
      />
      <ScreenContent testId={TEST_ID}>{uri && <WebPage source={{ uri }} title="Caramel" />}</ScreenContent>
      <ScreenFooter>
        <Box cx={styles.partner}>
          <PoweredByCaramel />
        </Box>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  partner: { flexDirection: 'row', justifyContent: 'center', paddingTop: spacing(1) },
}));
