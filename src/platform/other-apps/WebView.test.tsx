import { act, render } from '@testing-library/react-native';
import type { AndroidWebViewProps, ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

let mockView: AndroidWebViewProps | undefined;
const mockMounted = jest.fn();

jest.mock('react-native-webview', () => {
  const { useEffect } = jest.requireActual('react');
  return {
    WebView: (props: AndroidWebViewProps) => {
      mockView = props;
      useEffect(mockMounted, []);
      return null;
    },
  };
});

// The phone's own file; tests otherwise get the browser's.
const { WebView } = jest.requireActual<typeof import('./WebView')>('./WebView.tsx');

const source = { uri: 'https://www.lindora.test/captcha' };

test('Android has a new page once the process of the old one is gone, though not for ever', () => {
  render(<WebView source={source} title="Captcha" />);
  for (let ends = 1; ends <= 10; ends += 1) act(() => mockView?.onRenderProcessGone?.({} as never));
  expect(mockMounted).toHaveBeenCalledTimes(1 + 3);
});

test('what Android asks about is the page itself, never a frame in it', () => {
  const onShouldStartLoad = jest.fn(() => false);
  render(<WebView source={source} title="Captcha" onShouldStartLoad={onShouldStartLoad} />);
  const ask = (request: Partial<ShouldStartLoadRequest>) =>
    mockView?.onShouldStartLoadWithRequest?.({
      url: 'https://else.where/',
      ...request,
    } as ShouldStartLoadRequest);
  ask({});
  ask({ isTopFrame: false });
  expect(onShouldStartLoad.mock.calls).toEqual([
    [{ url: 'https://else.where/', isTopFrame: true, isLink: true }],
    [{ url: 'https://else.where/', isTopFrame: false, isLink: true }],
  ]);
});
