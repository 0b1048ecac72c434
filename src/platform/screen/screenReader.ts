import { useEffect, useState } from 'react';
import { AccessibilityInfo, type ViewInstance } from 'react-native';

/** Whether the person hears the screen, and so can't make gestures on it. */
export function useScreenReader(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => undefined);
    return () => listener.remove();
  }, []);
  return isOn;
}

/** Has the screen reader go on from an element, or from the first one in it. */
export const moveCursorTo = (element: ViewInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
