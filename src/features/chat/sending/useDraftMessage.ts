import { useEffect, useEffectEvent, useRef } from 'react';
import { useExperiment } from '@/config/experiments/useExperiment';
import { appState } from '@/platform/device/appState';
import { isSessionOf } from '@/state/session/isSessionOf';
import {
  clearDraftMessage,
  saveDraftMessage,
  selectDraftMessages,
  selectFirstTries,
} from '@/state/slices/messages';
import { reduxPersistor, store } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/**
 * Keeps the text that is being typed, a moment after the last key and when the screen or the app is left. The store
 * is read once only: it would hand the text back to the person who types it.
 */
export function useDraftMessage() {
  const { conversationKey: discussionId, discussion, userId } = useDiscussionData();
  const delay = useExperiment('loop_chat_unfurler').get('chat_draft_delay');
  const pending = useRef<{ timer: ReturnType<typeof setTimeout>; save: () => void }>(undefined);

  const drop = () => {
    clearTimeout(pending.current?.timer);
    pending.current = undefined;
  };

  /** Whether a draft has arrived as first message: it would be offered again if the answer got lost. */
  const isDelivered = (draft: string | undefined) => {
    const sent = selectFirstTries(store.getState())[discussionId];
    return (
      sent?.text === draft && discussion?.messages.some(({ sendId }) => sendId === sent?.sendId) === true
    );
  };
  const findDraft = () => {
    const draft = selectDraftMessages(store.getState())[discussionId];
    return isDelivered(draft) ? undefined : draft;
  };
  const forgetDelivered = useEffectEvent(() => {
    if (!findDraft()) store.dispatch(clearDraftMessage(discussionId));
  });
  useEffect(() => forgetDelivered(), []);

  useEffect(() => {
    const saveNow = () => {
      clearTimeout(pending.current?.timer);
      pending.current?.save();
    };
    const stopListening = appState.onChange(() => {
      saveNow();
      reduxPersistor.flush();
    });
    return () => {
      stopListening();
      saveNow();
    };
  }, []);

  return {
    getDraftMessageValue: () => findDraft() ?? '',
    saveDraftMessageValue(value: string) {
      drop();
      const save = () => {
        pending.current = undefined;
        // The screen may go after its reader's session, and the next one would read the text.
        if (!isSessionOf(userId)) return;
        store.dispatch(saveDraftMessage({ discussionId, value }));
      };
      pending.current = { timer: setTimeout(save, delay), save };
    },
    clearDraftMessageValue() {
      drop();
      store.dispatch(clearDraftMessage(discussionId));
    },
  };
}
