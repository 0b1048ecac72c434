import type { SystemMessageVariant } from './transformSystemMessageVariant';

/** Who wrote a message, seen from the signed-in user. */
export type ChatSide = 'sender' | 'recipient';

/** "sending" and "failed" are the states of copies that haven't reached the server. */
interface Delivery {
  status?: 'sending' | 'failed' | 'delivered' | 'seen';
  dateSeen?: Date;
}

export interface ChatItem<Card = unknown> extends Delivery {
  id: string;
  variant: ChatSide;
  message: string;
  dateSent: Date;
  reaction?: string;
  linkPreviewCards?: Card[];
}

export interface ChatImage {
  alt: string;
  src?: string;
  width?: number;
  height?: number;
}

export interface ImageItem extends Delivery {
  id: string;
  variant: ChatSide;
  image: ChatImage;
  /** The photo in its large form, for the full screen. */
  preview: ChatImage;
  dateSent: Date;
}

export interface LocationItem {
  id: string;
  variant: ChatSide;
  apiKey: string;
  date: Date;
  header: string;
  formattedLocation: string;
  location: { lat: number; lng: number; city: string; state: string };
  onViewMap: () => void;
}

export interface SystemCTA {
  text: string;
  actionPath?: string;
  onClick: () => void;
}

export interface SystemItem {
  id: string;
  variant: SystemMessageVariant;
  header: string;
  body: string;
  date: Date;
  primaryCTA?: SystemCTA;
  secondaryCTA?: SystemCTA;
}

export type ChatRow<Card = unknown> =
  | { variant: 'chat'; item: ChatItem<Card> }
  | { variant: 'image'; item: ImageItem }
  | { variant: 'location'; item: LocationItem }
  | { variant: 'system'; item: SystemItem };
