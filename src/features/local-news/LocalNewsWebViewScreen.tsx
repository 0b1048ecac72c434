import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useLocalNewsAnalytics } from '@/domain/local-news/useLocalNewsAnalytics';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { formatUrl } from '@/frame/webview/formatUrl';
import { WebPage } from '@/frame/webview/WebPage';
import type { LocalNewsFragment } from '@/graphql/generated/news';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Spinner } from '@/kit/core/Spinner';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { LocalNewsVoting } from './LocalNewsVoting';

interface ArticleParams {
  localNews: LocalNewsFragment;
  onClose?: () => void;
}

const TEST_ID = 'WebViewScreen';

export function LocalNewsWebViewScreen() {
  const params = useRequiredRouteParams<ArticleParams>('localNews');
  useScreenEvents(LocalNewsRoute.LocalNewsWebView);
  return params ? <Article {...params} /> : null;
}

/** An article on the page of its newspaper. */
function Article({ localNews, onClose }: ArticleParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight } = useTheme().palette.common;
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const { logUserScrolledNewsWebView } = useLocalNewsAnalytics();
  const [isLoaded, setIsLoaded] = useState(false);
  const isReported = useRef(false);

  /** An article counts as read once somebody has scrolled a screen further. */
  function reportReading(offset: number) {
    if (isReported.current || offset < height) return;
    isReported.current = true;
    logUserScrolledNewsWebView(localNews);
  }

  function close() {
    onClose?.();
    navigation.goBack();
  }

  return (
    <Screen
      name={LocalNewsRoute.LocalNewsWebView}
      StatusBarProps={{ barStyle: 'light-content' }}
      cx={styles.root}
      testId={TEST_ID}
    >
      <ScreenHeader
        gutter
        variant="secondary"
        leftAction={
          <ActionIcon
            leadsBack
            align="left"
            aria-label={formatMessage(commonActions.close)}
            onClick={close}
            testId={`${TEST_ID}.CloseButton`}
          >
            <CloseOutlined htmlColor={alwaysLight} />
          </ActionIcon>
        }
        rightAction={<LocalNewsVoting localNews={localNews} color={alwaysLight} />}
        testId={`${TEST_ID}.Header`}
      />
      <ScreenContent cx={styles.content} testId={`${TEST_ID}.Content`}>
        <WebPage
          source={{ uri: formatUrl(localNews.URL ?? '') }}
          title={localNews.title ?? ''}
          onScroll={reportReading}
          onLoadEnd={() => setIsLoaded(true)}
          onError={() => setIsLoaded(true)}
        />
        {!isLoaded && <Spinner cx={styles.spinner} />}
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.common.alwaysDark },
  content: { backgroundColor: palette.background.default },
  spinner: { position: 'absolute', top: spacing(4), alignSelf: 'center' },
}));
