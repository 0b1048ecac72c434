import { clearRecordedCalls, recordedCalls } from '@/platform/services/recorder';
import { logEvent } from './logEvent';

type Sent = { name: string; params: Record<string, unknown> };

const sent = () => recordedCalls('firebaseAnalytics').map(({ details }) => details as Sent);
const own = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, i) => [`own_${i}`, i]));

beforeEach(clearRecordedCalls);

test('an event carries what all events carry, in the forms that the service takes', () => {
  logEvent('item_viewed', { own: false, nothing: null, price: 12, device_id: 'forged' });

  const event = sent().find(({ name }) => name === 'item_viewed');
  expect(event?.params).toMatchObject({ own: 'false', price: 12, is_headless: 'false' });
  expect(event?.params).toHaveProperty('ld_session_id');
  expect(event?.params).not.toHaveProperty('nothing');
  expect(event?.params.device_id).not.toBe('forged');
});

test('the state of the app never pushes an event over the limit, and an event over it is reported but sent', () => {
  logEvent('fits', own(19));
  logEvent('full', own(20));
  logEvent('over', own(26));

  const byName = (name: string) => sent().find((event) => event.name === name)?.params ?? {};
  expect(byName('fits')).toHaveProperty('app_state');
  expect(byName('full')).not.toHaveProperty('app_state');
  expect(Object.keys(byName('over')).length).toBeGreaterThan(25);
  const reports = recordedCalls('crashReporter').filter(({ operation }) => operation === 'recordError');
  expect(reports).toHaveLength(1);
  expect(JSON.stringify(reports)).toContain('over');
});
