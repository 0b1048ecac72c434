import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView, type WebViewNavigation } from 'react-native-webview';

export interface WebPageState {
  url: string;
  title: string;
  canGoBack: boolean;
  canGoForward: boolean;
  loading: boolean;
}

export interface WebViewHandle {
  goBack(): void;
  goForward(): void;
  reload(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: { uri: string; headers?: Record<string, string> };
  /** What the page is, for the screen reader. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** Whether the page may hold the cookies of the app's other pages. */
  sharesCookies?: boolean;
  userAgent?: string;
  /** False for pages that scroll a part of themselves. */
  scrollEnabled?: boolean;
  /** Handed to the page before it runs. */
  injectedObject?: object;
  /** Answers whether the page may be loaded here. */
  onShouldStartLoad?: (request: { url: string; isTopFrame: boolean }) => boolean;
  onStateChange?: (state: WebPageState) => void;
  /** Texts that the page posts to the app. */
  onMessage?: (text: string) => void;
  onScroll?: (offset: number) => void;
  onLoadEnd?: () => void;
  onError?: (message: string) => void;
  /** The server has answered with an error. */
  onHttpError?: (url: string) => void;
}

const read = ({ url, title, canGoBack, canGoForward, loading }: WebViewNavigation): WebPageState => ({
  url,
  title,
  canGoBack,
  canGoForward,
  loading,
});

export const WebView = ({
  ref,
  source,
  title,
  style,
  sharesCookies = false,
  userAgent,
  scrollEnabled,
  injectedObject,
  onShouldStartLoad,
  onStateChange,
  onMessage,
  onScroll,
  onLoadEnd,
  onError,
  onHttpError,
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <NativeWebView
      ref={view}
      source={source}
      accessibilityLabel={title}
      style={style}
      userAgent={userAgent}
      scrollEnabled={scrollEnabled}
      injectedJavaScriptObject={injectedObject}
      sharedCookiesEnabled={sharesCookies}
      thirdPartyCookiesEnabled={sharesCookies}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={
        onShouldStartLoad &&
        ((request) => onShouldStartLoad({ url: request.url, isTopFrame: request.isTopFrame }))
      }
      onNavigationStateChange={onStateChange && ((state) => onStateChange(read(state)))}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
      onLoadEnd={onLoadEnd}
      onError={onError && (({ nativeEvent }) => onError(nativeEvent.description))}
      onHttpError={onHttpError && (({ nativeEvent }) => onHttpError(nativeEvent.url))}
    />
  );
};
