import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

/** A chat message as it stands before the server has it. */
export type LocalMessage = {
  __typename: 'Message';
  id: string;
  text: string;
  recipientId: number;
  senderId: number;
  /** In seconds since the epoch. */
  sendDateString: string;
  metadataType: number;
  metadata: null;
  reaction: null;
};

type MessageLists = Record<string, LocalMessage[] | undefined>;

/** Each by discussion; the empty id stands for one that doesn't exist yet. In memory only. */
type MessagesState = {
  localMessages: MessageLists;
  failedMessages: MessageLists;
  draftMessages: Record<string, string | undefined>;
};

type SavedMessage = PayloadAction<{ discussionId: string; value: LocalMessage }>;
type ClearedMessage = PayloadAction<{ discussionId: string; messageId: string }>;

const initialState: MessagesState = { localMessages: {}, failedMessages: {}, draftMessages: {} };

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
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectLocalMessages: (state) => state.localMessages,
    selectFailedMessages: (state) => state.failedMessages,
    selectDraftMessages: (state) => state.draftMessages,
  },
});

export const {
  saveLocalMessage,
  clearLocalMessage,
  saveFailedMessage,
  clearFailedMessage,
  saveDraftMessage,
  clearDraftMessage,
} = slice.actions;
export const { selectLocalMessages, selectFailedMessages, selectDraftMessages } = slice.selectors;
export const messagesReducer = slice.reducer;
