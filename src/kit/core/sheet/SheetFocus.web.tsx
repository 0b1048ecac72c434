import { useEffect, useRef } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';
import { Box } from '../Box';
import type { SheetFocusProps } from './SheetFocus';

/** Dialogs above the sheet keep the focus themselves. */
const isInDialog = (element: Element) => element.closest('dialog, [aria-modal="true"]') !== null;

/** Covers the page while the sheet is open, holds the keyboard in it, and gives the focus back afterwards. */
export function SheetFocus({ isOpen, isInSight, label, testId, children }: SheetFocusProps) {
  const ref = useRef<ViewInstance>(null);

  useEffect(() => {
    const sheet = ref.current;
    if (!isOpen || !(sheet instanceof HTMLElement)) return undefined;
    const before = document.activeElement;
    if (!sheet.contains(before)) sheet.focus({ preventScroll: true });

    const keep = ({ target }: FocusEvent) => {
      if (target instanceof Element && !sheet.contains(target) && !isInDialog(target)) sheet.focus();
    };
    document.addEventListener('focusin', keep);
    return () => {
      document.removeEventListener('focusin', keep);
      const { activeElement } = document;
      // Focus left in a sheet that rests below would return to it after a dialog, and scroll it into view.
      if (activeElement instanceof HTMLElement && sheet.contains(activeElement)) activeElement.blur();
      if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
    };
  }, [isOpen]);

  useEffect(() => {
    const sheet = ref.current;
    if (!(sheet instanceof HTMLElement)) return undefined;
    // Browsers scroll to what gets the focus, even where people can't scroll: a low sheet would rise, and stay there.
    const stay = ({ target }: Event) => {
      if (target instanceof Element && target.parentElement === sheet) target.scrollTop = 0;
    };
    sheet.addEventListener('scroll', stay, { capture: true });
    return () => sheet.removeEventListener('scroll', stay, { capture: true });
  }, []);

  return (
    <Box
      ref={ref}
      role="dialog"
      aria-modal={isOpen}
      aria-hidden={!isInSight}
      aria-label={label}
      tabIndex={-1}
      pointerEvents={isOpen ? 'auto' : 'box-none'}
      cx={[StyleSheet.absoluteFill, { outlineWidth: 0 }]}
      testId={testId}
    >
      {children}
    </Box>
  );
}
