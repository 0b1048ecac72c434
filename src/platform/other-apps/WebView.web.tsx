import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { logError } from '../debugLog';
import { linking } from './linking';
import type { WebViewProps } from './WebView';

/** What the local backend's pages post to the app that shows them. */
type PageReport =
  | { lindoraPage: 'opened'; title: string }
  | { lindoraPage: 'link'; url: string }
  | { lindoraPage: 'message'; text: string }
  | { lindoraPage: 'scroll'; offset: number };

const isPageReport = (data: unknown): data is PageReport =>
  typeof data === 'object' && data !== null && 'lindoraPage' in data;

const add = ({ urls, index, loads }: { urls: string[]; index: number; loads: number }, next: string) => ({
  urls: [...urls.slice(0, index + 1), next],
  index: index + 1,
  loads: loads + 1,
});

/**
 * A page in a frame. A frame tells nothing of what happens in it, so the addresses are kept here, and the pages
 * of the local backend report their links instead of following them.
 */
export const WebView = ({
  ref,
  source,
  title,
  style,
  onShouldStartLoad,
  onStateChange,
  onMessage,
  onScroll,
  onLoadEnd,
  onError,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [history, setHistory] = useState({ urls: [source.uri], index: 0, loads: 0 });
  const [shownSource, setShownSource] = useState(source.uri);
  if (source.uri !== shownSource) {
    setShownSource(source.uri);
    setHistory(add(history, source.uri));
  }
  const url = history.urls[history.index] ?? source.uri;

  const report = (pageTitle: string, loading: boolean) =>
    onStateChange?.({
      url,
      title: pageTitle,
      loading,
      canGoBack: history.index > 0,
      canGoForward: history.index < history.urls.length - 1,
    });

  const move = (steps: number) =>
    setHistory(({ urls, index, loads }) => ({
      urls,
      index: Math.min(Math.max(index + steps, 0), urls.length - 1),
      loads: loads + 1,
    }));

  const follow = (next: string) => {
    // Links to anything but web pages open outside the view, as on a phone.
    if (!/^https?:/i.test(next)) {
      linking.open(next).catch((error) => logError(error, 'A link of a page'));
      return;
    }
    if (onShouldStartLoad && !onShouldStartLoad({ url: next, isTopFrame: true, isLink: true })) return;
    setHistory((shown) => add(shown, next));
  };

  useImperativeHandle(ref, () => ({
    goBack: () => move(-1),
    goForward: () => move(1),
    reload: () => move(0),
  }));

  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    // Extensions and other frames post to the window too.
    if (!frame.current || sender !== frame.current.contentWindow || !isPageReport(data)) return;
    if (data.lindoraPage === 'opened') report(data.title, false);
    if (data.lindoraPage === 'link') follow(data.url);
    if (data.lindoraPage === 'message') onMessage?.(data.text);
    if (data.lindoraPage === 'scroll') onScroll?.(data.offset);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    globalThis.addEventListener?.('message', listener);
    return () => globalThis.removeEventListener?.('message', listener);
  }, []);

  const reportStart = useEffectEvent(() => report('', true));
  useEffect(() => {
    reportStart();
  }, [history]);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        // A new frame for each page keeps the page's steps out of the browser's own history.
        key={history.loads}
        ref={frame}
        src={url}
        title={title}
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={onLoadEnd}
        onError={onError && (() => onError('The page could not be loaded'))}
      />
    </View>
  );
};
