import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ReactElement, useCallback, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { afterPaint } from '@/platform/screen/afterPaint';
import { focusScreen, hasNoFocus, markScreen } from '@/platform/screen/refocusScreen.web';
import { SkipLink } from './SkipLink.web';

/**
 * Moves the keyboard along with the screens: a new one gets the focus, a covered one can't be reached, and whoever
 * comes back finds the focus where they left it.
 */
export function ScreenFocus({ children }: { children: ReactElement }) {
  const screen = useRef<ViewInstance>(null);
  const keepReachable = useRef<() => void>(undefined);
  const navigation = useNavigation();

  useLayoutEffect(() => {
    const element = screen.current;
    if (!(element instanceof HTMLElement)) return;
    markScreen(element);
    // Screens that an address opens below another have never had the focus that they could lose.
    element.inert = !navigation.isFocused();
    // Clipped instead of hidden: browsers scroll what is hidden to the button that gets the focus.
    element.style.overflow = 'clip';
  }, [navigation]);

  // The effect must keep its identity, or it would run again at every render.
  const followFocus = useCallback(() => {
    const element = screen.current;
    if (!(element instanceof HTMLElement)) return undefined;
    keepReachable.current?.();
    element.inert = false;
    const takeFocus = () => {
      // On a page that nobody has touched yet, the first Tab is to begin where the browser begins.
      if (!hasNoFocus() || navigator.userActivation?.hasBeenActive === false) return;
      const { target, focusVisible } = leftAt.get(element) ?? {};
      // The element that had the focus may have gone while the screen was covered.
      if (target?.isConnected) target.focus({ preventScroll: true, focusVisible });
      else focusScreen(element);
    };
    // Focus is taken a moment later, when the screen that was left has let go of it.
    let timer: ReturnType<typeof setTimeout>;
    const cancel = afterPaint(() => {
      timer = setTimeout(takeFocus);
    });
    // A sheet that is a screen of its own takes the focus before this one is left.
    const remember = ({ target, relatedTarget }: FocusEvent) => {
      if (!(target instanceof HTMLElement && relatedTarget instanceof Node)) return;
      if (!element.contains(relatedTarget)) leftAt.set(element, { target });
    };
    element.addEventListener('focusout', remember);
    return () => {
      element.removeEventListener('focusout', remember);
      cancel();
      clearTimeout(timer);
      const { activeElement } = document;
      const left =
        activeElement instanceof HTMLElement && element.contains(activeElement) ? activeElement : undefined;
      // Focus ring: people who left by a tap see none when they come back, even if they have typed meanwhile.
      if (left) leftAt.set(element, { target: left, focusVisible: left.matches(':focus-visible') });
      // `inert` makes the browser restyle the whole screen: set it after the next screen has been painted.
      keepReachable.current = afterPaint(() => {
        left?.blur();
        element.inert = true;
      });
    };
  }, []);
  useFocusEffect(followFocus);

  return (
    <View ref={screen} role="group" tabIndex={-1} style={[FULL_SIZE, NO_RING]}>
      <SkipLink screen={screen} />
      {children}
    </View>
  );
}

/** The stack would let a long screen grow and the whole page scroll, with bars that belong to the lower edge. */
const FULL_SIZE = { position: 'absolute', inset: 0 } as const;

/** The browser's own ring has a width of its own unless the style is another than its default. */
const NO_RING = { outlineStyle: 'solid', outlineWidth: 0 } as const;

const leftAt = new WeakMap<HTMLElement, { target: HTMLElement; focusVisible?: boolean }>();
