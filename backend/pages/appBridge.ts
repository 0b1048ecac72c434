import { html } from './html';

/**
 * A page in a frame can't be watched by the app around it, so it reports what a phone's web view would notice by
 * itself. `sendToApp` reaches the app from both.
 */
export const APP_BRIDGE = html`<script>
  const tellFrame = (report) => parent !== window && parent.postMessage(report, '*');
  const sendToApp = (text) =>
    window.ReactNativeWebView
      ? window.ReactNativeWebView.postMessage(text)
      : tellFrame({ lindoraPage: 'message', text });
  addEventListener('load', () => tellFrame({ lindoraPage: 'opened', title: document.title }));
  addEventListener('scroll', () => tellFrame({ lindoraPage: 'scroll', offset: scrollY }));
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link || parent === window) return;
    event.preventDefault();
    tellFrame({ lindoraPage: 'link', url: link.href });
  });
</script>`;
