import { type ReactNode, type Ref, useState } from 'react';
import { ScrollView, type ViewInstance } from 'react-native';
import { useMakeWay } from '@/navigation/useMakeWay';
import { Box } from '../Box';
import type { Frame } from '../hooks/measureOnScreen';
import { useWindowFrame } from '../hooks/useWindowFrame';
import { Overlay } from '../Overlay';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { placeDropdown } from './placeDropdown';

export interface DropdownProps {
  open: boolean;
  /** The element that the popup hangs from. */
  anchorEl: ViewInstance | null;
  /** Called by the back key and a press beside the popup. */
  onClose: () => void;
  /** Makes the popup as wide as its anchor. Otherwise it grows with its content. */
  fitsAnchor?: boolean;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  children: ReactNode;
}

/** A popup at an element, over everything else; it scrolls where it finds too little room. */
export function Dropdown({ open, anchorEl, ...props }: DropdownProps) {
  const anchor = useWindowFrame(anchorEl, open);
  return anchor ? <Popup {...props} anchor={anchor} /> : null;
}

function Popup({
  anchor,
  onClose,
  fitsAnchor = false,
  cx,
  children,
  ...props
}: Omit<DropdownProps, 'open' | 'anchorEl'> & { anchor: Frame }) {
  const styles = useStyles();
  const [width, setWidth] = useState<number>();
  useMakeWay(onClose);
  return (
    <Overlay onLeave={onClose}>
      {(room) => (
        <Box
          {...props}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          cx={[
            styles.popup,
            fitsAnchor ? { width: anchor.width } : { minWidth: anchor.width },
            placeDropdown(anchor, room, width ?? anchor.width),
            // Hidden until measured: the popup's width decides on its place.
            width === undefined && styles.unplaced,
            cx,
          ]}
        >
          <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
        </Box>
      )}
    </Overlay>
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
