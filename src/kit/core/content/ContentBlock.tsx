import { useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { Text, type TextProps } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { CollapsibleButton } from './CollapsibleButton';

export interface ContentBlockProps extends BoxProps {
  title?: string;
  headingComponent?: TextProps['component'];
  variant?: TextProps['variant'];
  /** Cuts the content at `maxHeight` until it is asked for whole. */
  collapsible?: boolean;
  maxHeight?: number;
  onSeeMoreClicked?: () => void;
  onSeeLessClicked?: () => void;
}

export function ContentBlock({
  title,
  headingComponent = 'h3',
  variant = 'h6',
  collapsible = false,
  maxHeight = 120,
  onSeeMoreClicked,
  onSeeLessClicked,
  cx,
  children,
  ...props
}: ContentBlockProps) {
  const styles = useStyles();
  const [expanded, setExpanded] = useState(false);
  const [height, setHeight] = useState(0);
  const isLong = collapsible && height > maxHeight;
  const toggle = () => {
    setExpanded(!expanded);
    if (expanded) onSeeLessClicked?.();
    else onSeeMoreClicked?.();
  };
  return (
    <Box {...props} cx={[styles.root, cx]}>
      {title ? (
        <Text component={headingComponent} variant={variant}>
          {title}
        </Text>
      ) : null}
      <Box cx={collapsible && !expanded && { maxHeight, overflow: 'hidden' }}>
        <Box cx={styles.content} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {children}
        </Box>
      </Box>
      {isLong && <CollapsibleButton expanded={expanded} onClick={toggle} />}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  /** Content keeps its full height, so that it can be compared with the room it has. */
  content: { flexShrink: 0 },
}));
