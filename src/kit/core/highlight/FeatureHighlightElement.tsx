import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { Box } from '../Box';
import type { Highlight } from './FeatureHighlightOverlay';
import { useFeatureHighlight } from './FeatureHighlightScreenProvider';

export interface FeatureHighlightElementProps extends Omit<Highlight, 'measurement'> {
  /** The highlight shows once this becomes true, and goes when it becomes false again. */
  ready: boolean;
  children: ReactNode;
}

/** Points at its child the first time that somebody sees it. */
export function FeatureHighlightElement({ ready, children, ...look }: FeatureHighlightElementProps) {
  const anchor = useRef<View>(null);
  const { showFeatureHighlight, closeFeatureHighlight } = useFeatureHighlight();
  const show = useEffectEvent((x: number, y: number, width: number, height: number) =>
    showFeatureHighlight({ ...look, measurement: { x, y, width, height } }),
  );
  const close = useEffectEvent(closeFeatureHighlight);

  useEffect(() => {
    if (!ready) return undefined;
    anchor.current?.measureInWindow((...frame) => show(...frame));
    return () => close();
  }, [ready]);

  return (
    <Box ref={anchor} collapsable={false}>
      {children}
    </Box>
  );
}
