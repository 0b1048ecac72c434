import {
  getAnalytics,
  getAppInstanceId,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics';
import type { UsageService } from '../firebaseAnalytics';
import { startOnce } from '../startOnce';
import { withoutSecrets } from '../withoutSecrets';

/** firebase.json keeps Firebase from collecting anything before the app has something to say. */
const start = startOnce(() => setAnalyticsCollectionEnabled(getAnalytics(), true));

/** Firebase drops what is neither a text nor a number. */
const toParam = (value: unknown) => (typeof value === 'boolean' ? String(value) : value);

const send = async (name: string, params: Record<string, unknown> = {}) => {
  await start();
  const given = Object.entries(Object(withoutSecrets(params))).filter(([, value]) => value != null);
  await logEvent(
    getAnalytics(),
    name,
    Object.fromEntries(given.map(([key, value]) => [key, toParam(value)])),
  );
};

/** Google's analytics. */
export const firebaseUsage: UsageService = {
  logEvent: send,
  logScreenView: (params) => send('screen_view', params),
  setUserId: (id) => setUserId(getAnalytics(), id),
  setUserProperty: (name, value) => setUserProperty(getAnalytics(), name, value),
  async getAppInstanceId() {
    await start();
    const id = await getAppInstanceId(getAnalytics());
    if (!id) throw new Error('Firebase knows no id of this installation');
    return id;
  },
};
