import { readInstant } from '@/config/format/readDate';
import { type Alert, NotificationSender, type UserProfile } from '@/graphql/generated/schema';
import { transformUserType, type UserType } from './transformUserType';
import { checkIfContainsVisualTag, HIGH_INTENT_BUYER, LEAD_INFO } from './visualTags';

/** A message or a notice, as the kit's inbox shows it. */
export interface InboxItemContent {
  id: string;
  variant: 'message' | 'notification';
  title?: string;
  body: string;
  date?: Date;
  unread: boolean;
  /** The buyer is ready to buy. */
  readyToBuy: boolean;
  /** The buyer has left contact details. */
  leadInfo: boolean;
  seen?: boolean | null;
  /** Whether the reader has written last. */
  replied?: boolean;
  image?: { alt: string; src?: string };
  /** Who has written. */
  user?: { name: string; type?: UserType; avatar: { src: string; alt: string } };
  discussionId?: string | null;
  /** The notice's type, which selects its icon. */
  type?: string;
  actionPath?: string | null;
}

interface Profile
  extends Pick<UserProfile, 'notActive' | 'isCertaloVerified' | 'isBusinessAccount' | 'isAutosDealer'> {
  firstName?: string | null;
  lastName?: string | null;
  avatars?: { squareImage?: string | null } | null;
}

type InboxAlert = Omit<Alert, 'sender' | 'alertRows'> & {
  sender?: { id?: string | number | null; profile?: Profile | null } | null;
};

const describe = (alert: InboxAlert) => ({
  id: alert.id,
  title: alert.title ?? '',
  body: alert.notificationText ?? '',
  date: readInstant(alert.dateAdded),
  unread: !alert.read,
  seen: alert.seen,
  image: { alt: alert.title ?? '', src: alert.contentThumbnails[0] },
});

function describeSender({ sender }: InboxAlert): InboxItemContent['user'] {
  if (!sender?.profile) return undefined;
  const { firstName, lastName, avatars } = sender.profile;
  return {
    name: [firstName, lastName].filter(Boolean).join(' '),
    type: transformUserType(sender),
    avatar: { src: avatars?.squareImage ?? '', alt: `${firstName ?? ''} avatar` },
  };
}

interface Chats {
  getChats?: { chats?: readonly (InboxAlert | { __typename: 'BingAd' | 'GoogleDisplayAd' })[] | null } | null;
}

const isAlert = (entry: { __typename?: string }): entry is InboxAlert => entry.__typename === 'Alert';

/** `replied` lets the rows say that the reader has written last. */
export const transformMessages = (answer: Chats | undefined, replied: boolean): InboxItemContent[] =>
  (answer?.getChats?.chats ?? []).filter(isAlert).map((alert) => ({
    ...describe(alert),
    variant: 'message',
    discussionId: alert.objectId,
    readyToBuy: checkIfContainsVisualTag(alert.visualTags, HIGH_INTENT_BUYER),
    leadInfo: checkIfContainsVisualTag(alert.visualTags, LEAD_INFO),
    replied: replied && alert.notificationSource === NotificationSender.Self,
    user: describeSender(alert),
  }));

interface Notices {
  notifications?: { alerts?: readonly InboxAlert[] | null } | null;
}

export const transformNotifications = (answer: Notices | undefined): InboxItemContent[] =>
  (answer?.notifications?.alerts ?? []).map((alert) => ({
    ...describe(alert),
    variant: 'notification',
    readyToBuy: false,
    leadInfo: false,
    replied: alert.notificationSource === NotificationSender.Self,
    type: alert.type.replaceAll('_', '-'),
    actionPath: alert.actionPath,
  }));
