import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import { type Frame, measureOnScreen } from '../hooks/measureOnScreen';
import type { Highlight } from './FeatureHighlightOverlay';
import { useFeatureHighlight } from './FeatureHighlightScreenProvider';

export interface FeatureHighlightElementProps extends Omit<Highlight, 'element' | 'measurement'> {
  /** The highlight shows once this becomes true, and goes when it becomes false again. */
  ready: boolean;
  children: ReactNode;
}

/** Points at its child the first time that somebody sees it. */
export function FeatureHighlightElement({ ready, children, ...look }: FeatureHighlightElementProps) {
  const anchor = useRef<ViewInstance>(null);
  const { showFeatureHighlight, closeFeatureHighlight } = useFeatureHighlight();
  const show = useEffectEvent((element: ViewInstance, measurement: Frame) =>
    showFeatureHighlight({ ...look, element, measurement }),
  );
  const close = useEffectEvent(closeFeatureHighlight);

  useEffect(() => {
    if (!ready) return undefined;
    let isWanted = true;
    const element = anchor.current;
    if (element) measureOnScreen(element, (frame) => isWanted && show(element, frame));
    return () => {
      isWanted = false;
      close();
    };
  }, [ready]);

  return (
    <Box ref={anchor} collapsable={false}>
      {children}
    </Box>
  );
}
