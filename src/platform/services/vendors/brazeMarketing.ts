import Braze, { type PushNotificationEvent } from '@braze/react-native-sdk';
import { Config } from '../../bundle/buildConfig';
import { OS } from '../../device/os';
import type { MarketingService } from '../marketing';
import { withoutSecrets } from '../withoutSecrets';

const keys = { android: Config.BRAZE_API_KEY_ANDROID, ios: Config.BRAZE_API_KEY_IOS };

// Braze has to be initialized before any other call.
Braze.initialize(keys[OS] ?? '', Config.BRAZE_ENDPOINT ?? '');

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
