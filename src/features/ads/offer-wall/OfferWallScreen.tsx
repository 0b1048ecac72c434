import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import {
  trackOfferWallBackEvent,
  trackOfferWallCloseEvent,
  trackOfferWallShowEvent,
} from '@/domain/ads/tracking/adUiEvents';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useWebviewActions } from '@/frame/webview/useWebviewActions';
import { WebPage } from '@/frame/webview/WebPage';
import { WebviewFooter } from '@/frame/webview/WebviewFooter';
import { useGetOfferWallSettingsQuery } from '@/graphql/generated/ads';
import { Box } from '@/kit/core/Box';
import { Spinner } from '@/kit/core/Spinner';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { secureAddress } from '@/navigation/links/secureAddress';
import { AdsRoute } from '@/navigation/routes/premium';
import { useAppStateActive } from '@/platform/device/appState';
import type { WebViewHandle } from '@/platform/other-apps/WebView';
import { offerWallMessages as messages } from './offerWall.messages';

const TEST_ID = 'OfferWallScreen';

/** The page of offers that links of the marketplace lead to. */
export function OfferWallScreen() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const view = useRef<WebViewHandle>(null);
  const { goBack } = useWebviewActions(view);
  const [page, setPage] = useState({ loading: false, canGoBack: false });
  const {
    data,
    loading: isAsking,
    error,
    refetch,
  } = useGetOfferWallSettingsQuery({
    fetchPolicy: 'cache-first',
    nextFetchPolicy: 'cache-and-network',
  });
  const url = secureAddress(data?.getOfferWallSettings?.webviewUrl);
  useScreenEvents(AdsRoute.OfferWall);
  useLogOnce(trackOfferWallShowEvent);
  // An offer has led out of the app: whoever comes back finds the list again.
  useAppStateActive(goBack);

  const close = () => {
    trackOfferWallCloseEvent();
    LDNavigation.goBack();
  };
  return (
    <Screen name={AdsRoute.OfferWall} testId={TEST_ID}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={formatMessage(messages.title)}
        rightAction={<CloseButton onClick={close} testId={`${TEST_ID}.CloseButton`} />}
        testId={`${TEST_ID}.Header`}
      />
      <ScreenContent>
        {error && !data && (
          <LDCommonErrorState error={error} buttonHandler={() => refetch().catch(() => undefined)} />
        )}
        {url && (
          <WebPage
            ref={view}
            source={{ uri: url }}
            title={formatMessage(messages.title)}
            sharesCookies
            onStateChange={setPage}
          />
        )}
        {(isAsking || page.loading) && (
          <Box cx={styles.loading}>
            <Spinner aria-hidden />
            <Text aria-live="polite">{formatMessage(messages.loading)}</Text>
          </Box>
        )}
      </ScreenContent>
      {page.canGoBack && (
        <WebviewFooter
          testId={`${TEST_ID}.Footer`}
          onNavigationBack={() => {
            trackOfferWallBackEvent();
            goBack();
          }}
        />
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  loading: {
    position: 'absolute',
    top: spacing(4),
    alignSelf: 'center',
    alignItems: 'center',
    gap: spacing(1),
  },
}));
