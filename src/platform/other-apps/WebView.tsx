import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView, type WebViewNavigation } from 'react-native-webview';
import { OS } from '../device/os';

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

export interface PageRequest {
  url: string;
  isTopFrame: boolean;
  /** False where the request can't be made again with the address alone: forms, and steps back. */
  isLink: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** With `html` phones show that as the page of this address, and ask no server for it. */
  source: { uri: string; headers?: Record<string, string>; html?: string };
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
  onShouldStartLoad?: (request: PageRequest) => boolean;
  onStateChange?: (state: WebPageState) => void;
  /** Texts that the page posts to the app. */
  onMessage?: (text: string) => void;
  onScroll?: (offset: number) => void;
  onLoadEnd?: () => void;
  onError?: (message: string) => void;
  /** Covers a page that couldn't be loaded. Browsers show one of their own. */
  failure?: ReactElement;
  /** The server has answered with an error. */
  onHttpError?: (url: string) => void;
}

/** Most reloads of a page whose process has ended: one that ends each time isn't loaded for ever. */
const MOST_RENEWALS = 3;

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
  failure,
  onHttpError,
}: WebViewProps) => {
  const view = useRef<NativeWebView<object>>(null);
  const [renewals, setRenewals] = useState(0);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <NativeWebView<object>
      // Short of memory, phones end a page's process, mostly in the background: the page would stay white. On Android
      // its view can't be used again.
      key={renewals}
      onRenderProcessGone={() => setRenewals((count) => Math.min(count + 1, MOST_RENEWALS))}
      onContentProcessDidTerminate={() => view.current?.reload()}
      ref={view}
      source={source.html ? { html: source.html, baseUrl: source.uri } : source}
      accessibilityLabel={title}
      style={style}
      userAgent={userAgent}
      scrollEnabled={scrollEnabled}
      injectedJavaScriptObject={injectedObject}
      sharedCookiesEnabled={sharesCookies}
      thirdPartyCookiesEnabled={sharesCookies}
      setSupportMultipleWindows={false}
      // Videos play inside the page: an iPhone would otherwise show each over the whole screen.
      allowsInlineMediaPlayback
      onShouldStartLoadWithRequest={
        onShouldStartLoad &&
        // `isTopFrame` is missing on Android, which asks about links of the page itself only.
        (({ url, isTopFrame, navigationType }) =>
          onShouldStartLoad({
            url,
            isTopFrame: isTopFrame !== false,
            isLink: OS === 'android' || navigationType === 'click',
          }))
      }
      onNavigationStateChange={onStateChange && ((state) => onStateChange(read(state)))}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onScroll={
        onScroll &&
        (({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => onScroll(nativeEvent.contentOffset.y))
      }
      onLoadEnd={onLoadEnd}
      renderError={failure && (() => failure)}
      onError={onError && (({ nativeEvent }) => onError(nativeEvent.description))}
      onHttpError={onHttpError && (({ nativeEvent }) => onHttpError(nativeEvent.url))}
    />
  );
};
