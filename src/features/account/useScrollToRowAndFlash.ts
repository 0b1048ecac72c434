import { useRef, useState } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { LDRunner } from '@/state/runner/LDRunner';

/** Points between the top of the page and the row that is pointed out. */
const ROW_TOP = 200;

/** Points a row out to people, once on each phone: scrolls to it and lets it flash. */
export function useScrollToRowAndFlash(runnerKey: string, shouldRun: boolean) {
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const settingsRowRef = useRef<ViewInstance>(null);
  const [flash, setFlash] = useState(false);

  function scrollToSettingsRow() {
    if (!shouldRun) return;
    const showRow = () => {
      settingsRowRef.current?.measure((_x, _y, _width, _height, _pageX, pageY) =>
        scrollViewRef.current?.scrollTo({ y: Math.max(0, pageY - ROW_TOP), animated: true }),
      );
      setFlash(true);
    };
    LDRunner(runnerKey)
      .runOnce(showRow)
      .catch(() => undefined);
  }

  return { scrollViewRef, settingsRowRef, scrollToSettingsRow, flash };
}
