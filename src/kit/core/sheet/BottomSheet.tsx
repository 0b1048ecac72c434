import GorhomSheet, { type BottomSheetProps as GorhomSheetProps } from '@gorhom/bottom-sheet';
import { Portal } from '@gorhom/portal';
import { NavigationContext } from '@react-navigation/native';
import { type Ref, use, useImperativeHandle, useRef, useState } from 'react';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseOnBackKey } from '../hooks/useCloseOnBackKey';
import { makeStyles } from '../theme/makeStyles';
import { useCoverScreen } from './ScreenBelowSheets';
import { SheetFocus } from './SheetFocus';
import {
  SheetBackdrop,
  SheetBackground,
  SheetFooter,
  type SheetKeyboard,
  type SheetParts,
  SheetPartsContext,
  SheetTop,
  UNNAMED,
} from './SheetParts';

export interface BottomSheetHandle {
  expand: () => void;
  /** `onClose` follows once the sheet is out of sight. */
  close: () => void;
}

export interface BottomSheetProps
  extends Omit<GorhomSheetProps, 'backdropComponent' | 'footerComponent'>,
    SheetParts {
  /** False draws the sheet in place, true above all screens: its content then sees only the app-wide providers. */
  portal?: boolean;
  backdrop?: boolean;
  /**
   * The index of a low position, in which the page behind stays in use. From the others the back key and a press
   * beside the sheet lead down to it.
   */
  restsAt?: number;
  /** Called instead of closing the sheet, by the back key and a press beside it: for what would be lost. */
  onLeave?: () => void;
  'aria-label'?: string;
  testId?: string;
  ref?: Ref<BottomSheetHandle>;
}

const CLOSED = -1;

/** Slide that ends: by default a closed sheet goes on falling, and takes presses meant for the page. */
const slide = { duration: 250, easing: Easing.out(Easing.exp) };

/** A sheet that slides up from the bottom. With `index` -1 it starts closed; its content stays mounted. */
export function BottomSheet({
  portal = true,
  backdrop = true,
  header,
  footer,
  disableHandle,
  restsAt = CLOSED,
  onLeave,
  index = 0,
  onChange,
  'aria-label': label,
  testId,
  ref,
  children,
  ...props
}: BottomSheetProps) {
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  const sheet = useRef<GorhomSheet>(null);
  const keyboard = useRef<SheetKeyboard>(null);
  const [position, setPosition] = useState(index);
  const isOpen = position > restsAt;
  useImperativeHandle(ref, () => ({
    expand: () => sheet.current?.expand(),
    close: () => sheet.current?.close(),
  }));
  const screen = use(NavigationContext);
  const leave = () => {
    if (onLeave) onLeave();
    else if (restsAt === CLOSED) sheet.current?.close();
    else sheet.current?.snapToIndex(restsAt);
  };
  useCloseOnBackKey(isOpen, leave, () => !portal && screen?.isFocused() === false);
  useCoverScreen(isOpen && portal);

  const content = (
    <SheetFocus
      isOpen={isOpen}
      isInSight={position > CLOSED}
      keyboard={keyboard}
      label={label}
      testId={testId}
    >
      <SheetPartsContext value={{ header, footer, disableHandle, restsAt, onLeave, keyboard }}>
        <GorhomSheet
          ref={sheet}
          index={index}
          {...UNNAMED}
          enablePanDownToClose={!onLeave}
          animationConfigs={slide}
          keyboardBlurBehavior="restore"
          topInset={top + 48}
          backgroundStyle={styles.background}
          handleComponent={SheetTop}
          backgroundComponent={SheetBackground}
          footerComponent={footer ? SheetFooter : undefined}
          {...props}
          backdropComponent={backdrop ? SheetBackdrop : undefined}
          onChange={(next, ...position) => {
            setPosition(next);
            onChange?.(next, ...position);
          }}
        >
          {children}
        </GorhomSheet>
      </SheetPartsContext>
    </SheetFocus>
  );
  return portal ? <Portal>{content}</Portal> : content;
}

const useStyles = makeStyles(({ palette }) => ({
  background: { backgroundColor: palette.background.paper, borderRadius: 16 },
}));
