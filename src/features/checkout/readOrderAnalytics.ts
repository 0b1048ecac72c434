import { getAppsFlyerUID, getAppsflyerAppId } from '@/analytics/appsflyer';
import { getAnalyticsInstanceId } from '@/analytics/LdAnalyticsApp';
import type { OrderAnalyticsDetails } from '@/graphql/generated/schema';
import { links } from '@/platform/services/links';
import { withinTime } from '@/platform/withinTime';

const LONGEST_WAIT = 2000;

/** Which advertisement led to the order. People can refuse these services, and blockers do: an order never waits long. */
export async function readOrderAnalytics(): Promise<OrderAnalyticsDetails> {
  const read = <Value>(id: Promise<Value>) => withinTime(id, LONGEST_WAIT).catch(() => undefined);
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
