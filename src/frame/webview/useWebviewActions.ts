import type { RefObject } from 'react';
import { LDShare, type ShareContent } from '@/navigation/LDShare';
import type { WebViewHandle } from '@/platform/other-apps/WebView';

export const useWebviewActions = (view: RefObject<WebViewHandle | null>) => ({
  reload: () => view.current?.reload(),
  goBack: () => view.current?.goBack(),
  goForward: () => view.current?.goForward(),
  share: (content: ShareContent) => {
    LDShare.share(content);
  },
});
