import { Config } from '@/platform/bundle/buildConfig';
import { logError } from '@/platform/debugLog';
import { OS } from '@/platform/device/os';
import { attribution } from '@/platform/services/attribution';
import { selectDoNotSellMyData } from '@/state/slices/ads';
import { selectDeviceId } from '@/state/slices/device';
import { store } from '@/state/store';
import { showToDevelopers } from './developerEventLog';
import type { EventParams } from './logEvent';

let state: 'stopped' | 'starting' | 'running' = 'stopped';
let isWanted = false;
let waiting: { name: string; params: EventParams }[] = [];

const report = (error: unknown) => logError(error, 'Appsflyer error');

const sendWaiting = () => {
  const events = waiting;
  waiting = [];
  for (const event of events) {
    showToDevelopers({ ...event, provider: 'AppsFlyer' });
    attribution.logEvent(event.name, event.params).catch(report);
  }
};

const start = async () => {
  state = 'starting';
  try {
    await attribution.setCustomerUserId(selectDeviceId(store.getState()));
    await attribution.setSharing(!selectDoNotSellMyData(store.getState()));
    await attribution.start({
      devKey: Config.APPSFLYER_DEV_KEY ?? '',
      appId: Config.APPSFLYER_APPID_IOS ?? '',
      isDebug: false,
      onInstallConversionDataListener: false,
    });
  } catch (error) {
    state = 'stopped';
    report(error);
    return;
  }
  if (!isWanted) {
    stopAppsFlyer();
    return;
  }
  state = 'running';
  sendWaiting();
};

/** Starts attribution; call it once the person has answered whether other apps may track them. */
export const setupAppsflyer = (): void => {
  isWanted = true;
  if (state === 'stopped') start();
};

/** Events from before the start, or from during a failed one, are sent when a start succeeds. */
export const logAppsflyerEvent = (name: string, params: EventParams = {}): void => {
  waiting.push({ name, params });
  if (state === 'running') sendWaiting();
  else if (isWanted && state === 'stopped') start();
};

/** Stops attribution: nothing more is sent, also if the service is just starting. */
export const stopAppsFlyer = (): void => {
  isWanted = false;
  state = 'stopped';
  attribution.stop().catch(report);
};

/** Whether the service may tell ad networks of this person. A start says so by itself. */
export const shareAppsflyerData = (isAllowed: boolean): void => {
  if (state !== 'stopped') attribution.setSharing(isAllowed).catch(report);
};

/** The service's id of this installation, for the checkout. */
export const getAppsFlyerUID = (): Promise<string> => attribution.getUID();

export const getAppsflyerAppId = () =>
  OS === 'ios' ? Config.APPSFLYER_APPID_IOS : Config.APPSFLYER_APPID_AD;
