import { useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { refocusScreen } from '@/platform/screen/refocusScreen';
import type { OverlayWindowProps } from './OverlayWindow';

/**
 * Gives the focus back when it closes, also if something in it took the focus at once: modals then forget whose it was.
 * `Overlay` hears the back key by itself; the modal would close for it a second time.
 */
export function OverlayWindow({ onRequestClose: _, ...props }: OverlayWindowProps) {
  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      if (document.activeElement !== document.body) return;
      // Buttons can be gone that have sent something, and then asked for more.
      if (opener instanceof HTMLElement && opener.isConnected && opener !== document.body) opener.focus();
      else refocusScreen();
    },
    [opener],
  );
  return <Modal transparent {...props} />;
}
