import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

let held = 0;

/** Whether somebody waits on any screen to read how something ends. */
export const isScreenHeld = () => held > 0;

/**
 * For what can't be called back once it is sent: nobody leaves the screen before they have read how it ended. A spinner
 * holds the phone's back key, but a browser's own Back only once: the second press would lead to a form as if nothing had
 * been sent.
 */
export function useHoldScreen() {
  const navigation = useNavigation();
  const [isHeld, setIsHeld] = useState(false);
  const isReleased = useRef(false);
  usePreventRemove(isHeld, ({ data }) => {
    // Released, but not drawn since: the screen closes already.
    if (isReleased.current) navigation.dispatch(data.action);
  });
  useEffect(() => {
    if (!isHeld) return undefined;
    held += 1;
    return () => {
      held -= 1;
    };
  }, [isHeld]);

  return {
    hold() {
      isReleased.current = false;
      setIsHeld(true);
    },
    /** To be called before the screen closes by itself, and after a failure. */
    release() {
      isReleased.current = true;
      setIsHeld(false);
    },
  };
}
