import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useRef } from 'react';
import { View } from 'react-native';

const hasNoFocus = () => document.activeElement === null || document.activeElement === document.body;

/**
 * Moves the keyboard along with the screens: a new one gets the focus, a covered one can't be reached, and whoever
 * comes back finds the focus where they left it.
 */
export function ScreenFocus({ children }: { children: ReactElement }) {
  const screen = useRef<View>(null);

  // The effect must keep its identity, or it would run again at every render.
  const followFocus = useCallback(() => {
    const element = screen.current;
    if (!(element instanceof HTMLElement)) return undefined;
    element.inert = false;
    // A moment later, when the screen that was left has let go of the focus.
    const timer = setTimeout(() => {
      if (!hasNoFocus()) return;
      // A screen reader says the name of what gets the focus.
      const title = element.querySelector('h1, [role=heading]')?.textContent;
      if (title) element.ariaLabel = title;
      const { target = element, focusVisible } = leftAt.get(element) ?? {};
      target.focus({ preventScroll: true, focusVisible });
    });
    return () => {
      clearTimeout(timer);
      const { activeElement } = document;
      if (activeElement instanceof HTMLElement && element.contains(activeElement)) {
        // Whoever left by a tap sees no ring when they come back, even if they have typed meanwhile.
        leftAt.set(element, { target: activeElement, focusVisible: activeElement.matches(':focus-visible') });
        activeElement.blur();
      }
      element.inert = true;
    };
  }, []);
  useFocusEffect(followFocus);

  return (
    <View ref={screen} role="group" tabIndex={-1} style={[FULL_SIZE, NO_RING]}>
      {children}
    </View>
  );
}

/** The stack would let a long screen grow and the whole page scroll, with bars that belong to the lower edge. */
const FULL_SIZE = { position: 'absolute', inset: 0 } as const;

/** The browser's own ring has a width of its own unless the style is another than its default. */
const NO_RING = { outlineStyle: 'solid', outlineWidth: 0 } as const;

const leftAt = new WeakMap<HTMLElement, { target: HTMLElement; focusVisible: boolean }>();
