import { useEffect, useEffectEvent, useRef } from 'react';
import { useExperiment } from '@/config/experiments/useExperiment';
import { appState } from '@/platform/appState';
import { clearDraftMessage, saveDraftMessage, selectDraftMessages } from '@/state/slices/messages';
import { reduxPersistor, store } from '@/state/store';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

/**
 * Keeps the text that is being typed, a moment after the last key and when the screen or the app is left. The store
 * is read once only: it would hand the text back to the person who types it.
 */
export function useDraftMessage() {
  const { conversationKey: discussionId } = useDiscussionData();
  const delay = useExperiment('loop_chat_unfurler').get('chat_draft_delay');
  const pending = useRef<{ timer: ReturnType<typeof setTimeout>; save: () => void }>(undefined);

  const drop = () => {
    clearTimeout(pending.current?.timer);
    pending.current = undefined;
  };

  const saveNow = useEffectEvent(() => {
    pending.current?.save();
    drop();
  });
  useEffect(() => {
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
    getDraftMessageValue: () => selectDraftMessages(store.getState())[discussionId] ?? '',
    saveDraftMessageValue(value: string) {
      drop();
      const save = () => store.dispatch(saveDraftMessage({ discussionId, value }));
      pending.current = { timer: setTimeout(save, delay), save };
    },
    clearDraftMessageValue() {
      drop();
      store.dispatch(clearDraftMessage(discussionId));
    },
  };
}
