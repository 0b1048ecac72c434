import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { LDClickableOpacity } from './LDClickableOpacity';
import { LDText } from './LDText';
import type { TextType } from './theme/textTypes';

export interface LDExpandingTextSectionProps {
  text: string;
  /** The number of lines shown at first. */
  truncateThreshold: number;
  textType?: TextType;
  expandButtonTitle: string;
  collapseButtonTitle: string;
  onTextExpand?: () => void;
  onTextCollapse?: () => void;
}

/** A long text that is cut until it is asked for whole. */
export function LDExpandingTextSection({
  text,
  truncateThreshold,
  textType,
  expandButtonTitle,
  collapseButtonTitle,
  onTextExpand,
  onTextCollapse,
}: LDExpandingTextSectionProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [cutHeight, setCutHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  const isLong = wholeHeight > cutHeight;

  function toggle() {
    setIsExpanded(!isExpanded);
    if (isExpanded) onTextCollapse?.();
    else onTextExpand?.();
  }

  return (
    <Box>
      <Box onLayout={({ nativeEvent }) => !isExpanded && setCutHeight(nativeEvent.layout.height)}>
        <LDText selectable textType={textType} numberOfLines={isExpanded ? undefined : truncateThreshold}>
          {text}
        </LDText>
      </Box>
      {/* Browsers don't tell how many lines a text has; its height says whether something is missing. */}
      <Box
        aria-hidden
        cx={{ position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' }}
        onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
      >
        <LDText textType={textType}>{text}</LDText>
      </Box>
      {isLong && (
        <LDClickableOpacity
          aria-expanded={isExpanded}
          onClick={toggle}
          style={{ alignSelf: 'flex-start', paddingVertical: 12 }}
        >
          <LDText textType="secondaryBody1" color="link">
            {isExpanded ? collapseButtonTitle : expandButtonTitle}
          </LDText>
        </LDClickableOpacity>
      )}
    </Box>
  );
}
