import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import type { InboxAlertFragment } from '@/graphql/generated/inbox-alerts';

/** All that a row shows, and what its list needs to act on it. */
export interface InboxRowContent {
  id: string;
  /** What the alert is about: a conversation, a listing or an item. */
  objectId?: string;
  type: string;
  read: boolean;
  /** Title of the row; if it is empty, the text has the row for itself. */
  title: string;
  mainText: string;
  /** Date in as few letters as possible. */
  displayDate: string;
  /** Date as screen readers say it. */
  spokenDate: string;
  repliedIndicatorVisible: boolean;
  secondaryImage?: string;
  hideSecondaryImage: boolean;
  visualTags: InboxAlertFragment['visualTags'];
  avatarUrl?: string;
  /** User whose profile the picture leads to; nobody in groups and notices. */
  profileUserId?: string;
  isPremium: boolean;
  isBusinessAccount: boolean;
  isCertaloVerified: boolean;
  isAutosDealer: boolean;
  isDeactivated: boolean;
  isSystemUser: boolean;
  /** The conversations that a grouped row stands for, those of premium members first. */
  alertRows?: readonly InboxAlertFragment[];
  /** Number of unread conversations in a grouped row. */
  groupedUnreadCount?: number;
  isPinned: boolean;
  showPinned: boolean;
  enablePinAction: boolean;
  allowSwipeActions: boolean;
  showNoResponseAction: boolean;
  actionPath?: string;
  eventMetadata?: unknown;
  listingId?: string;
}

export interface InboxRowProps extends InboxRowContent {
  /** True while rows are being chosen. */
  isEditing: boolean;
  isSelected: boolean;
  handleTap: (row: InboxRowContent) => void;
  handleLongPress?: (row: InboxRowContent) => void;
  archiveRow: (id: string, objectId: string | undefined, type: string) => void;
  pinRow: (id: string, isPinned: boolean) => void;
  showSimilarListings: (discussionId: string | undefined) => void;
  /** Ref to the part of the row that is pressed. */
  rowRef?: Ref<ViewInstance>;
  baseTestID?: string;
}
