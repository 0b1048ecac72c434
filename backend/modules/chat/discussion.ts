import type { DiscussionRequestStatus } from '@/graphql/generated/schema';

export interface Message {
  id: string;
  /** The id that the writer's app gave the message. */
  sendId?: string;
  senderId: number;
  recipientId: number;
  text: string;
  /** Milliseconds; no two messages of a discussion have the same. */
  sent: number;
  /** Names of pictures. */
  photos?: readonly string[];
  place?: MeetupPlace;
  notice?: Notice;
  reaction?: string;
}

export interface MeetupPlace {
  name: string;
  formattedAddress: string;
  latitude: number;
  longitude: number;
}

/** What the marketplace itself says in a conversation. */
export interface Notice {
  titleText: string;
  /** By user id where each of the two reads words of their own. */
  bodyText: string | Readonly<Record<number, string>>;
  /** The path of the icon by which the app chooses the look. */
  icon: string;
  actions: readonly NoticeAction[];
}

interface NoticeAction {
  actionText: string;
  actionPath?: string;
  externalURL?: string;
  /** The one of the two who has this button; left out for both. */
  readerId?: number;
}

export const bodyTextFor = ({ bodyText }: Pick<Notice, 'bodyText'>, readerId: number) =>
  typeof bodyText === 'string' ? bodyText : bodyText[readerId];

/** How a discussion stands for one of its two members. */
export interface Member {
  userId: number;
  /** When this member last looked, in milliseconds: the other one sees "Seen" up to there. */
  seen: number;
  isUnread: boolean;
  isPinned: boolean;
  /** Deleted from this member's inbox, until somebody writes again. */
  isArchived: boolean;
}

export interface Discussion {
  id: string;
  /** Absent when two people write without a listing. */
  listingId?: string;
  /** Who wrote first. */
  buyer: Member;
  seller: Member;
  /** Oldest first. */
  messages: Message[];
  request?: { status: DiscussionRequestStatus; recipientId: number };
}

export const membersOf = ({ buyer, seller }: Discussion) => [buyer, seller];

export const memberOf = (discussion: Discussion, userId: number) =>
  membersOf(discussion).find((member) => member.userId === userId);

export const otherMember = ({ buyer, seller }: Discussion, userId: number) =>
  buyer.userId === userId ? seller : buyer;

export const lastPost = ({ messages }: Discussion) => messages.at(-1)?.sent ?? 0;
