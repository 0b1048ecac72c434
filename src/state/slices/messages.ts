import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logError } from '@/platform/debugLog';
import { persistRecord } from '../persistence/persistRecord';
import { SecureStorage } from '../storage/secureStorage';
import { logout } from './auth';

/** A picked photo, as the app's own copy. */
export interface LocalPhoto {
  uri: string;
  /** The name by which the app's copy of the photo is found after a restart. */
  file: string;
  width: number;
  height: number;
}

/** A chat message as it stands before the server has it. */
export type LocalMessage = {
  __typename: 'Message';
  id: string;
  /** The id by which the server tells the message from others, and knows it when it is sent again. */
  sendId: string;
  text: string;
  photo?: LocalPhoto;
  recipientId: number | null;
  senderId: number;
  /** In seconds since the epoch. */
  sendDateString: string;
  metadataType: number;
  metadata: null;
  reaction: null;
};

type MessageLists = Record<string, LocalMessage[] | undefined>;

/** Messages and drafts by conversation. */
type MessagesState = {
  localMessages: MessageLists;
  failedMessages: MessageLists;
  draftMessages: Record<string, string | undefined>;
  /** The last try to begin a conversation: the server may have it though no answer came. */
  firstTries: Record<string, FirstTry | undefined>;
};

type FirstTry = Pick<LocalMessage, 'text' | 'sendId'>;

type SavedMessage = PayloadAction<{ discussionId: string; value: LocalMessage }>;
type ClearedMessage = PayloadAction<{ discussionId: string; messageId: string }>;

const initialState: MessagesState = {
  localMessages: {},
  failedMessages: {},
  draftMessages: {},
  firstTries: {},
};

const add = (lists: MessageLists, discussionId: string, message: LocalMessage) => {
  lists[discussionId] = [...(lists[discussionId] ?? []), message];
};

const remove = (lists: MessageLists, discussionId: string, messageId: string) => {
  lists[discussionId] = lists[discussionId]?.filter(({ id }) => id !== messageId);
};

const slice = createSlice({
  name: 'messages',
  initialState,
  reducers: {
    saveLocalMessage(state, { payload: { discussionId, value } }: SavedMessage) {
      add(state.localMessages, discussionId, value);
    },
    clearLocalMessage(state, { payload: { discussionId, messageId } }: ClearedMessage) {
      remove(state.localMessages, discussionId, messageId);
    },
    saveFailedMessage(state, { payload: { discussionId, value } }: SavedMessage) {
      remove(state.localMessages, discussionId, value.id);
      add(state.failedMessages, discussionId, value);
    },
    clearFailedMessage(state, { payload: { discussionId, messageId } }: ClearedMessage) {
      remove(state.failedMessages, discussionId, messageId);
    },
    saveDraftMessage(state, { payload }: PayloadAction<{ discussionId: string; value: string }>) {
      state.draftMessages[payload.discussionId] = payload.value;
    },
    clearDraftMessage(state, { payload: discussionId }: PayloadAction<string>) {
      delete state.draftMessages[discussionId];
    },
    saveFirstTry(state, { payload }: PayloadAction<{ discussionId: string; value: FirstTry }>) {
      state.firstTries[payload.discussionId] = payload.value;
    },
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectLocalMessages: (state) => state.localMessages,
    selectFailedMessages: (state) => state.failedMessages,
    selectDraftMessages: (state) => state.draftMessages,
    selectFirstTries: (state) => state.firstTries,
  },
});

export const {
  saveLocalMessage,
  clearLocalMessage,
  saveFailedMessage,
  clearFailedMessage,
  saveDraftMessage,
  clearDraftMessage,
  saveFirstTry,
} = slice.actions;
export const { selectLocalMessages, selectFailedMessages, selectDraftMessages, selectFirstTries } =
  slice.selectors;

/** Where a photo lies can change with a restart. Without it the message still says that something wasn't sent. */
async function findPhoto(message: LocalMessage): Promise<LocalMessage> {
  const { photo } = message;
  if (!photo) return message;
  try {
    const { photoFiles } = await import('@/platform/photos/photoFiles');
    return { ...message, photo: { ...photo, uri: await photoFiles.restore(photo.file) } };
  } catch (error) {
    logError(error, 'Unsent photo');
    return message;
  }
}

/** Nobody waits any more for what was being sent when the app ended: whether it arrived, the server tells. */
async function endSending(restored?: Partial<MessagesState>): Promise<Partial<MessagesState> | undefined> {
  if (!restored) return undefined;
  const { localMessages = {}, failedMessages = {} } = restored;
  const ids = Object.keys({ ...localMessages, ...failedMessages });
  const unsent = ids.map(async (id) => {
    const messages = [...(failedMessages[id] ?? []), ...(localMessages[id] ?? [])];
    return [id, await Promise.all(messages.map(findPhoto))] as const;
  });
  return { ...restored, localMessages: {}, failedMessages: Object.fromEntries(await Promise.all(unsent)) };
}

/** What somebody wrote outlives a restart, but not their session, and is kept where the session itself is. */
export const messagesReducer = persistRecord<MessagesState>(
  { key: 'messages', storage: SecureStorage, migrate: endSending },
  slice.reducer,
);
