import { type ReactNode, type Ref, useLayoutEffect, useState } from 'react';
import { Modal, ScrollView, StyleSheet, useWindowDimensions, type View } from 'react-native';
import { Box } from '../Box';
import { ButtonBase } from '../ButtonBase';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { placeDropdown, type Rectangle } from './placeDropdown';

export interface DropdownProps {
  open: boolean;
  /** The element that the popup hangs from. */
  anchorEl: View | null;
  /** The back key and a press beside the popup. */
  onClose: () => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<View>;
  children: ReactNode;
}

/** A popup at an element, over everything else; it scrolls where it finds too little room. */
export function Dropdown({ open, anchorEl, ...props }: DropdownProps) {
  const [anchor, setAnchor] = useState<Rectangle>();
  useLayoutEffect(() => {
    if (!open) setAnchor(undefined);
    else anchorEl?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  }, [open, anchorEl]);
  return open && anchor ? <Popup {...props} anchor={anchor} /> : null;
}

function Popup({
  anchor,
  onClose,
  cx,
  children,
  ...props
}: Omit<DropdownProps, 'open' | 'anchorEl'> & { anchor: Rectangle }) {
  const styles = useStyles();
  const screen = useWindowDimensions();
  const [width, setWidth] = useState<number>();
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      <ButtonBase
        accessible={false}
        tabIndex={-1}
        role={undefined}
        feedback={false}
        cx={StyleSheet.absoluteFill}
        onClick={onClose}
      />
      <Box
        {...props}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        cx={[
          styles.popup,
          { minWidth: anchor.width },
          placeDropdown(anchor, screen, width ?? anchor.width),
          // Its width decides on its place.
          width === undefined && styles.unplaced,
          cx,
        ]}
      >
        <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
      </Box>
    </Modal>
  );
}

const useStyles = makeStyles(({ palette, shape, shadows, spacing }) => ({
  popup: {
    position: 'absolute',
    maxWidth: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
    boxShadow: shadows[3],
    paddingVertical: spacing(0.5),
  },
  unplaced: { opacity: 0 },
}));
