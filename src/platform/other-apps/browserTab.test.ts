import { waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';

jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: 'test.browser' }),
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
  WebBrowserPresentationStyle: {},
}));

// The phone's own file; tests otherwise get the browser's.
const { browserTab } = jest.requireActual<typeof import('./browserTab')>('./browserTab.ts');

test('Android opens the website in a browser, and not in this app, which opens its links', async () => {
  browserTab.open('https://www.lindora.test/my-jobs');
  await waitFor(() =>
    expect(openBrowserAsync).toHaveBeenCalledWith(
      'https://www.lindora.test/my-jobs',
      expect.objectContaining({ browserPackage: 'test.browser' }),
    ),
  );
});
