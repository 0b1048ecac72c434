import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import type { WebPageState, WebViewHandle } from '@/platform/other-apps/WebView';
import type { LDWebViewProps } from './getWebviewProps';

interface WebViewContextValue {
  /** Address of the page that is shown. */
  currentUri: string;
  setUri: (uri: string) => void;
  title?: string;
  setTitle: (title: string) => void;
  setWebview: (view: WebViewHandle | null) => void;
  setInternalRequest: (state: WebPageState) => void;
  canGoBack: () => boolean;
  goBack: () => void;
}

const WebViewContext = createContext<WebViewContextValue | undefined>(undefined);

/** Lets a screen's header know and lead the web view below it. */
export function LDWebViewAPI({
  webViewProps,
  children,
}: {
  webViewProps: LDWebViewProps;
  children: ReactNode;
}) {
  const [currentUri, setUri] = useState(webViewProps.source.uri);
  const [title, setTitle] = useState(webViewProps.title);
  const view = useRef<WebViewHandle>(null);
  const [request, setInternalRequest] = useState<WebPageState>();
  const value = {
    currentUri,
    setUri,
    title,
    setTitle,
    setWebview: (handle: WebViewHandle | null) => {
      view.current = handle;
    },
    setInternalRequest,
    canGoBack: () => request?.canGoBack === true,
    goBack: () => view.current?.goBack(),
  };
  return <WebViewContext value={value}>{children}</WebViewContext>;
}

export function useWebViewContext(): WebViewContextValue {
  const value = useContext(WebViewContext);
  if (!value) throw new Error('A web view needs an LDWebViewAPI above it');
  return value;
}
