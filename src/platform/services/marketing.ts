import { phoneServices } from './phoneServices';
import { record } from './recorder';

/** A message for one of the app's places, as its author wrote it. */
export interface MarketingCard {
  id: string;
  type?: string;
  title?: string;
  domain?: string;
  url?: string;
  image?: string;
  /** In seconds since the epoch. */
  created: number;
  extras?: Record<string, string>;
  /** The person belongs to the control group, which doesn't see the message. */
  isControl?: boolean;
}

type CardListener = (cards: readonly MarketingCard[]) => void;

let cards: readonly MarketingCard[] = [];
const cardListeners = new Set<CardListener>();

/** Does what the marketing team would do: from now on these messages are in the app. */
export const placeContentCards = (placed: readonly MarketingCard[]): void => {
  cards = placed;
  for (const listener of cardListeners) listener(cards);
};

// Automated journeys through the running app place messages from outside.
Object.assign(globalThis, { lindoraPlaceContentCards: placeContentCards });

export interface MarketingService {
  changeUser(id: string): void;
  logCustomEvent(name: string, params?: Record<string, unknown>): void;
  logContentCardImpression(id: string): void;
  logContentCardClicked(id: string): void;
  /** Tells the messages when there are any and whenever they change. */
  onContentCards(listener: CardListener): () => void;
  /** The address of the message that opened the app, or null. */
  getInitialLink(): Promise<string | null>;
}

/** Messages that the marketing team places in the app. */
export const marketing: MarketingService = phoneServices.marketing ?? {
  changeUser: (id) => record('marketing', 'changeUser', { id }),
  logCustomEvent: (name, params = {}) => record('marketing', 'logCustomEvent', { name, params }),
  logContentCardImpression: (id) => record('marketing', 'logContentCardImpression', { id }),
  logContentCardClicked: (id) => record('marketing', 'logContentCardClicked', { id }),
  onContentCards: (listener) => {
    cardListeners.add(listener);
    if (cards.length) listener(cards);
    return () => void cardListeners.delete(listener);
  },
  getInitialLink: async () => null,
};
