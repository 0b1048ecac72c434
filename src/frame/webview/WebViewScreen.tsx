import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Lock } from '@/kit/core/icons/Lock';
import { Spinner } from '@/kit/core/Spinner';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDNavigation } from '@/navigation/LDNavigation';
import { WebViewRoute } from '@/navigation/routes/core';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import type { WebViewParams } from '@/navigation/useWebViewNavigation';
import type { WebViewHandle } from '@/platform/other-apps/WebView';
import { Screen } from '../Screen';
import { useScreenEvents } from '../useScreenEvents';
import { formatUrl } from './formatUrl';
import { useAddCookieForWebview } from './useAddCookieForWebview';
import { usePropsForWebview } from './usePropsForWebview';
import { useWebviewActions } from './useWebviewActions';
import { WebPage } from './WebPage';
import { WebviewFooter } from './WebviewFooter';
import { webviewMessages as messages } from './webview.messages';

const testId = 'WebViewScreen';

/**
 * A page of the web inside the app. Any site may be shown, so none gets the app's headers: the session reaches the
 * marketplace's own pages by cookie alone. Closing never walks back through the pages, as a receipt follows a payment.
 */
export function WebViewScreen() {
  useScreenEvents(WebViewRoute.WebView);
  const params = useRequiredRouteParams<WebViewParams>('url');
  return params ? <Page {...params} url={formatUrl(params.url)} /> : null;
}

function Page({
  url,
  title: givenTitle,
  hasNavigationButtons = false,
  hasReloadButton = false,
  shareContent,
  onClose = () => LDNavigation.goBack(),
}: WebViewParams) {
  const { formatMessage } = useIntl();
  const { alwaysDark, alwaysLight } = useTheme().palette.common;
  const styles = useStyles();
  const view = useRef<WebViewHandle>(null);
  const { reload, goBack, goForward, share } = useWebviewActions(view);
  const { title, isSecureUrl, canGoBack, canGoForward, handleNavigationStateChange } =
    usePropsForWebview(givenTitle);
  const mayLoad = useAddCookieForWebview({ url });
  const [isLoaded, setIsLoaded] = useState(false);

  return (
    <Screen
      name={WebViewRoute.WebView}
      testId={testId}
      cx={styles.root}
      StatusBarProps={{ barStyle: 'light-content' }}
    >
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        testId={`${testId}.Header`}
        title={
          <Box cx={styles.title}>
            {isSecureUrl && (
              <Lock
                fontSize="small"
                htmlColor={alwaysLight}
                titleAccess={formatMessage(messages.secure)}
                testId={`${testId}LockIcon`}
              />
            )}
            <Text
              component="h1"
              variant="h5"
              noWrap
              maxFontSizeMultiplier={BAR_TEXT_GROWTH}
              cx={styles.titleText}
            >
              {title}
            </Text>
          </Box>
        }
        leftAction={
          <ActionIcon
            leadsBack
            align="left"
            aria-label={formatMessage(commonActions.close)}
            onClick={onClose}
            testId={`${testId}CloseButton`}
          >
            <CloseOutlined htmlColor={alwaysDark} />
          </ActionIcon>
        }
      />
      <ScreenContent testId={`${testId}.Content`} cx={styles.content}>
        {mayLoad && (
          <WebPage
            ref={view}
            source={{ uri: url }}
            title={title ?? ''}
            sharesCookies
            onStateChange={handleNavigationStateChange}
            onLoadEnd={() => setIsLoaded(true)}
            onError={() => setIsLoaded(true)}
          />
        )}
        {!isLoaded && <Spinner cx={styles.spinner} />}
      </ScreenContent>
      {(hasNavigationButtons || hasReloadButton || shareContent) && (
        <WebviewFooter
          testId={`${testId}.Footer`}
          backDisabled={!canGoBack}
          forwardDisabled={!canGoForward}
          onNavigationBack={hasNavigationButtons ? goBack : undefined}
          onNavigationForward={hasNavigationButtons ? goForward : undefined}
          onShare={shareContent && (() => share({ url, ...shareContent }))}
          onReload={hasReloadButton ? reload : undefined}
        />
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.common.rorazodOrura },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  titleText: { flexShrink: 1, color: palette.common.alwaysLight },
  content: { backgroundColor: palette.background.default },
  spinner: { position: 'absolute', top: spacing(4), alignSelf: 'center' },
}));
