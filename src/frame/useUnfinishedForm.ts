import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useWhenLeft } from '@/navigation/useWhenLeft';
import { appState } from '@/platform/device/appState';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { forgetForm, keepForm, selectUnfinishedForm } from '@/state/slices/unfinishedForms';
import { reduxPersistor, store } from '@/state/store';

const TYPING_PAUSE = 500;

/** What was typed into this form the last time and never sent. To be read once, when the form opens. */
export const readUnfinishedForm = <Values extends object>(name: string) =>
  selectUnfinishedForm(store.getState(), name, selectSessionUserId(store.getState())) as
    | Partial<Values>
    | undefined;

/**
 * Keeps what is typed into a long form, as phones end apps that lie in the background: while a photo is picked, or
 * during a call. Who closes the form gives its text up. `values` is undefined as long as nothing is worth it, and so is the
 * name of a form that has its text from elsewhere. `forget` is for what was sent.
 */
export function useUnfinishedForm(name: string | undefined, values: object | undefined) {
  const ownerId = useRef(selectSessionUserId(store.getState()));
  const isOver = useRef(false);
  const isFocused = useIsFocused();

  const save = useEffectEvent(() => {
    // The form may close after its writer's session, and the next one would read the text.
    const isOwn = ownerId.current === selectSessionUserId(store.getState());
    if (!name || isOver.current || !isOwn) return;
    store.dispatch(values ? keepForm({ name, ownerId: ownerId.current, values }) : forgetForm(name));
  });
  const content = JSON.stringify(values);
  useEffect(() => {
    if (!isFocused || !content) return;
    const timer = setTimeout(() => save(), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [isFocused, content]);
  // A form that lies below the page with thanks is filled in still, though it was sent.
  useOnFocus(undefined, () => save());
  useEffect(() => {
    if (!isFocused) return;
    return appState.onChange(() => {
      save();
      // Nothing runs any more once the system has put the app to sleep.
      reduxPersistor.flush();
    });
  }, [isFocused]);

  const forget = () => {
    isOver.current = true;
    if (name) store.dispatch(forgetForm(name));
  };
  useWhenLeft(forget);
  return { forget };
}
