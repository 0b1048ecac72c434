import { getAppsFlyerUID, getAppsflyerAppId } from '@/analytics/appsflyer';
import { getAnalyticsInstanceId } from '@/analytics/LdAnalyticsApp';
import type { OrderAnalyticsDetails } from '@/graphql/generated/schema';
import { links } from '@/platform/services/links';

const LONGEST_WAIT = 2000;

/** Which advertisement led to the order. People can refuse these services, and blockers do: an order never waits long. */
export async function readOrderAnalytics(): Promise<OrderAnalyticsDetails> {
  const limit = new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), LONGEST_WAIT));
  const read = <Value>(id: Promise<Value>) => Promise.race([id.catch(() => undefined), limit]);
  const [firebaseInstanceId, appsflyerId, referring] = await Promise.all([
    read(getAnalyticsInstanceId()),
    read(getAppsFlyerUID()),
    read(links.getLatestReferringParams()),
  ]);
  const gbraid = referring?.gbraid;
  return {
    gbraid: typeof gbraid === 'string' ? gbraid : undefined,
    appsflyerId,
    appsflyerAppId: getAppsflyerAppId(),
    firebaseInstanceId,
  };
}
