import type { ChatMessageFragment } from '@/graphql/generated/chat';
import type { ChatImage, ChatRow, ChatSide, SystemCTA } from './chatRows';
import { transformSystemMessageVariant } from './transformSystemMessageVariant';

/** What a message is on the wire. There is no 8 and no 9. */
export enum MessageMetadataType {
  Standard = 1,
  System = 2,
  MeetupSpot = 3,
  Meetup = 4,
  Payments = 5,
  ClickToCall = 6,
  Photo = 7,
  SuggestedMessage = 10,
}

type Message = ChatMessageFragment;
type LinkPreview = NonNullable<Message['linkPreviews']>[number];
type SystemContext = NonNullable<NonNullable<Message['metadata']>['systemMessageContext']>;
type SystemAction = NonNullable<SystemContext['actions']>[number];

interface Options<Card> {
  currentUserId: string;
  /** When the other member last read the discussion, in seconds. */
  lastSeenDateString?: string | null;
  googleMapsApiKey: string;
  actionPathHandler: (target: string, action?: SystemAction) => void;
  linkPreviewTransformer?: (preview: LinkPreview) => Card | null | undefined;
}

const toDate = (seconds: string | null | undefined) => new Date(Number(seconds ?? Number.NaN) * 1000);

const getSide = ({ senderId }: Message, userId: string): ChatSide =>
  String(senderId) === userId ? 'sender' : 'recipient';

function toChatRow<Card>(message: Message, options: Options<Card>): ChatRow<Card> {
  const { linkPreviewTransformer } = options;
  const cards = (message.linkPreviews ?? [])
    .map((preview) => linkPreviewTransformer?.(preview))
    .filter((card) => card !== undefined && card !== null);
  return {
    variant: 'chat',
    item: {
      id: message.id,
      variant: getSide(message, options.currentUserId),
      message: message.text ?? '',
      dateSent: toDate(message.sendDateString),
      reaction: message.reaction ?? undefined,
      linkPreviewCards: cards.length > 0 ? cards : undefined,
    },
  };
}

function toImageRow<Card>(message: Message, options: Options<Card>): ChatRow<Card> {
  const photo = message.metadata?.photos?.[0];
  if (!photo?.small || !photo.large) return toChatRow(message, options);
  const toImage = ({ url, width, height }: NonNullable<typeof photo.small>): ChatImage => ({
    alt: message.text ?? '',
    src: url ?? undefined,
    width: width ?? undefined,
    height: height ?? undefined,
  });
  return {
    variant: 'image',
    item: {
      id: message.id,
      variant: getSide(message, options.currentUserId),
      image: toImage(photo.small),
      preview: toImage(photo.large),
      dateSent: toDate(message.sendDateString),
    },
  };
}

function toLocationRow<Card>(message: Message, options: Options<Card>): ChatRow<Card> {
  const place = message.metadata?.place;
  const address = place?.formattedAddress ?? '';
  return {
    variant: 'location',
    item: {
      id: message.id,
      variant: getSide(message, options.currentUserId),
      apiKey: options.googleMapsApiKey,
      date: toDate(message.sendDateString),
      header: place?.name ?? '',
      formattedLocation: address,
      location: { lat: Number(place?.latitude), lng: Number(place?.longitude), city: '', state: '' },
      onViewMap: () =>
        options.actionPathHandler(
          `https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(address)}`,
        ),
    },
  };
}

function toSystemRow<Card>(message: Message, { actionPathHandler }: Options<Card>): ChatRow<Card> {
  const context = message.metadata?.systemMessageContext;
  const toCTA = (action: SystemAction | undefined): SystemCTA | undefined =>
    action && {
      text: action.actionText ?? '',
      actionPath: action.actionPath ?? undefined,
      onClick: () => actionPathHandler(action.externalURL || (action.actionPath ?? ''), action),
    };
  return {
    variant: 'system',
    item: {
      id: message.id,
      variant: transformSystemMessageVariant(context?.iconUrl),
      header: context?.titleText ?? '',
      body: context?.bodyText ?? '',
      date: toDate(message.sendDateString),
      primaryCTA: toCTA(context?.actions?.[0]),
      secondaryCTA: toCTA(context?.actions?.[1]),
    },
  };
}

/** Message kinds that aren't named here show as text. */
const transforms = new Map([
  [MessageMetadataType.System, toSystemRow],
  [MessageMetadataType.Meetup, toLocationRow],
  [MessageMetadataType.MeetupSpot, toLocationRow],
  [MessageMetadataType.Photo, toImageRow],
]);

/** Marks only the newest message that was delivered and the newest that was read. */
function markDelivery<Card>(rows: readonly ChatRow<Card>[], seenUntil: Date) {
  const own = rows.flatMap((row) =>
    (row.variant === 'chat' || row.variant === 'image') && row.item.variant === 'sender' ? [row.item] : [],
  );
  const delivered = own.at(-1);
  if (delivered) delivered.status = 'delivered';
  const seen = own.findLast(({ dateSent }) => dateSent <= seenUntil);
  if (seen) Object.assign(seen, { status: 'seen', dateSeen: seenUntil });
}

/** The rows of a discussion, oldest first, from its messages as the server lists them: newest first. */
export function transformChatMessages<Card>(
  messages: readonly Message[] | null | undefined,
  options: Options<Card>,
): ChatRow<Card>[] {
  const rows = [...(messages ?? [])]
    // Messages of the same second keep the order in which they were sent.
    .reverse()
    .sort((a, b) => Number(a.sendDateString) - Number(b.sendDateString))
    .map((message) => (transforms.get(message.metadataType ?? 0) ?? toChatRow)(message, options));
  markDelivery(rows, toDate(options.lastSeenDateString));
  return rows;
}
