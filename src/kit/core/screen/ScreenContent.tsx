import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { makeStyles } from '../theme/makeStyles';

export interface ScreenContentProps extends Omit<BoxProps, 'ref'> {
  /** The side margins. */
  gutter?: boolean;
  scrollable?: boolean;
  ScrollViewProps?: Omit<ScrollViewProps, 'ref'>;
  /** Reaches the scroll view of a scrollable content. */
  ref?: Ref<ScrollViewInstance>;
}

/** What stands between a screen's header and footer. */
export function ScreenContent({
  gutter = false,
  scrollable = false,
  ScrollViewProps: { contentContainerStyle, ...scrollViewProps } = {},
  ref,
  cx,
  children,
  ...props
}: ScreenContentProps) {
  const styles = useStyles();
  const margins = gutter && styles.gutter;
  return (
    <Box {...props} cx={[styles.root, !scrollable && margins, cx]}>
      {scrollable ? (
        <ScrollView
          ref={ref}
          keyboardShouldPersistTaps="handled"
          {...scrollViewProps}
          contentContainerStyle={[margins, contentContainerStyle]}
        >
          {children}
        </ScrollView>
      ) : (
        children
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flex: 1 },
  gutter: { paddingHorizontal: spacing(2) },
}));
