import Braze, { type PushNotificationEvent } from '@braze/react-native-sdk';
import { Config } from '../../bundle/buildConfig';
import { onAppStateChange } from '../../device/appStateSource';
import { OS } from '../../device/os';
import { pushNotifications } from '../../other-apps/pushNotifications';
import { permissionService } from '../../permissions/permissionService';
import type { MarketingService } from '../marketing';
import { withoutSecrets } from '../withoutSecrets';

const keys = { android: Config.BRAZE_API_KEY_ANDROID, ios: Config.BRAZE_API_KEY_IOS };

// Braze has to be initialized before any other call.
Braze.initialize(keys[OS] ?? '', Config.BRAZE_ENDPOINT ?? '');

let registered: string | undefined;

/** Tells Braze where to notify whoever has allowed notifications. It then follows the person who signs in. */
async function register(newToken?: string) {
  if ((registered && !newToken) || (await permissionService.checkNotifications()) !== 'granted') return;
  const token = newToken ?? (await pushNotifications.getToken());
  if (!token || token === registered) return;
  registered = token;
  Braze.registerPushToken(token);
}

const tryToRegister = (newToken?: string) => {
  // The phone may have no network yet: the next time that somebody comes back to the app is another chance.
  register(newToken).catch(() => undefined);
};

pushNotifications.onToken(tryToRegister);
// The answer to the question for notifications brings the app back, too.
onAppStateChange((state) => state === 'active' && tryToRegister());
tryToRegister();

/** Braze's messages. */
export const brazeMarketing: MarketingService = {
  changeUser: (id) => Braze.changeUser(id),
  logCustomEvent: (name, params) => Braze.logCustomEvent(name, Object(withoutSecrets(params))),
  logContentCardImpression: (id) => Braze.logContentCardImpression(id),
  logContentCardClicked: (id) => Braze.logContentCardClicked(id),
  onContentCards(listener) {
    const subscription = Braze.addListener(Braze.Events.CONTENT_CARDS_UPDATED, ({ cards }) =>
      listener(cards),
    );
    Braze.requestContentCardsRefresh();
    return () => subscription?.remove();
  },
  async getInitialLink() {
    const message = await new Promise<PushNotificationEvent | null>((resolve) => {
      Braze.getInitialPushPayload(resolve);
    });
    return message?.url || null;
  },
};
