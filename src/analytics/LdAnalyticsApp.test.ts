import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { LdAnalyticsApp } from './LdAnalyticsApp';

const mockPhone = { OS: 'android' };
jest.mock('@/platform/device/os', () => ({
  apiLevel: 33,
  get OS() {
    return mockPhone.OS;
  },
}));

type Sent = { name: string; params: Record<string, unknown> };

const paramsOf = (name: string) =>
  recordedCalls('firebaseAnalytics')
    .map(({ details }) => details as Sent)
    .filter((event) => event.name === name)
    .map((event) => event.params);

beforeEach(clearRecordedCalls);

test('a screen view names the screen seen before it', () => {
  LdAnalyticsApp.trackScreenView('Home', '/home');
  LdAnalyticsApp.trackScreenView('Item', '/item', true);
  LdAnalyticsApp.trackScreenView('Item', '/item');

  const [first, second, third] = paramsOf('screenview');
  expect(first).toMatchObject({ screen_name: 'Home', screen_route: '/home', is_deep_link: 'false' });
  expect(first).not.toHaveProperty('origin_screen_name');
  expect(second).toMatchObject({
    screen_name: 'Item',
    origin_screen_name: 'Home',
    origin_screen_route: '/home',
    is_deep_link: 'true',
  });
  expect(third).toMatchObject({ origin_screen_name: 'Item' });
});

test('the description of the phone fits into one event, and has no values that only Android knows elsewhere', () => {
  LdAnalyticsApp.trackDeviceInfo('light', false);
  mockPhone.OS = 'ios';
  LdAnalyticsApp.trackDeviceInfo();

  const [android = {}, ios] = paramsOf('ld_event_device_info');
  expect(android).toMatchObject({
    api_level: 33,
    color_theme_id: 'light',
    color_theme_match_device: 'false',
  });
  expect(Object.keys(android).length).toBeLessThanOrEqual(25);
  for (const name of ['api_level', 'base_os', 'max_memory', 'color_theme_id', 'color_theme_match_device']) {
    expect(ios).not.toHaveProperty(name);
  }
});
