import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useState } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../Box';
import { ScreenProvider } from '../screen/ScreenContext';
import { ScreenHeader, type ScreenHeaderProps } from '../screen/ScreenHeader';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { BottomSheet, type BottomSheetHandle, type BottomSheetProps } from './BottomSheet';

export interface BottomSheetModalProps {
  /** Screen name of the sheet for the components within. */
  name: string;
  children: ReactNode;
  portal?: boolean;
  BottomSheetProps?: Omit<BottomSheetProps, 'portal' | 'header' | 'children' | 'ref'> & {
    ScrollViewProps?: Omit<ScrollViewProps, 'ref' | 'onScroll'>;
  };
  ScreenHeaderProps?: ScreenHeaderProps;
  ScreenContentProps?: { gutter?: boolean; cx?: Cx };
  /** Without "bottom" the content reaches down to the phone's edge. */
  ScreenProps?: { edges?: readonly Edge[] };
  /** For content that scrolls by itself: see `BottomSheetScrollView` and `BottomSheetFlatList`. */
  disableWrapper?: boolean;
  testId?: string;
  ref?: Ref<BottomSheetHandle>;
}

const everyEdge: readonly Edge[] = ['left', 'right', 'bottom'];

/**
 * A sheet with a header, shown as long as it is mounted and as high as its content unless it has `snapPoints`.
 * `onClose` of its `BottomSheetProps` tells that it is gone, whatever closed it.
 */
export function BottomSheetModal({
  name,
  portal,
  BottomSheetProps: { ScrollViewProps: scrollViewProps, footer, ...sheetProps } = {},
  ScreenHeaderProps: headerProps,
  ScreenContentProps: { gutter = true, cx } = {},
  ScreenProps: { edges = everyEdge } = {},
  disableWrapper = false,
  testId,
  ref,
  children,
}: BottomSheetModalProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(0);
  const label = typeof headerProps?.title === 'string' ? headerProps.title : undefined;
  return (
    <BottomSheet
      ref={ref}
      portal={portal}
      testId={testId}
      aria-label={label}
      enableDynamicSizing={!sheetProps.snapPoints}
      {...sheetProps}
      footer={
        footer && (
          <Box onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>{footer}</Box>
        )
      }
      header={headerProps && <ScreenHeader gutter variant="secondary" align="center" {...headerProps} />}
    >
      <ScreenProvider name={name}>
        {disableWrapper ? (
          children
        ) : (
          <BottomSheetScrollView
            keyboardShouldPersistTaps="handled"
            {...scrollViewProps}
            contentContainerStyle={StyleSheet.flatten([
              gutter && styles.gutter,
              edges.includes('bottom') && { paddingBottom: bottom + 16 },
              cx,
              scrollViewProps?.contentContainerStyle,
            ])}
          >
            {children}
            {/* Footer's room as content: in browsers the sheet doesn't grow for more padding. */}
            {footer ? <Box cx={{ height: footerHeight }} /> : null}
          </BottomSheetScrollView>
        )}
      </ScreenProvider>
    </BottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** Top padding for the focus frame of a field at the top, which reaches beyond the field. */
  gutter: { paddingHorizontal: spacing(2), paddingTop: 1 },
}));
