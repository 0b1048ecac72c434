import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, type Ref, useContext, useImperativeHandle } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { commonActions } from '../dialog/commonActions.messages';
import { makeStyles } from '../theme/makeStyles';

export interface SheetParts {
  /** Header below the handle, outside of what scrolls. */
  header?: ReactNode;
  /** Footer over the end of the content: `BottomSheetModal` keeps room for it below what it scrolls. */
  footer?: ReactNode;
  disableHandle?: boolean;
}

/** Tells the sheet which field is typed into, by the field's tag. */
export interface SheetKeyboard {
  enterField: (tag: number) => void;
  leaveField: (tag: number) => void;
}

interface SheetContext extends SheetParts {
  restsAt: number;
  onLeave?: () => void;
  keyboard?: Ref<SheetKeyboard>;
}

/**
 * The sheet takes its parts as component types, and a new type would draw them anew at each render. So the types stay
 * and read here what they show.
 */
export const SheetPartsContext = createContext<SheetContext>({ restsAt: -1 });

/** Sheet layers without a role: by default each is a slider to screen readers. */
export const UNNAMED = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

export function SheetBackground({ style, pointerEvents }: BottomSheetBackgroundProps) {
  const { keyboard } = useContext(SheetPartsContext);
  const { animatedKeyboardState } = useBottomSheetInternal();
  // The sheet makes room for the keyboard only while it knows of a field of its own that is typed into.
  useImperativeHandle(keyboard, () => ({
    enterField: (target) => animatedKeyboardState.set((state) => ({ ...state, target })),
    leaveField: (tag) =>
      animatedKeyboardState.set(({ target, ...state }) => (target === tag ? state : { ...state, target })),
  }));
  return <View pointerEvents={pointerEvents} style={style} />;
}

export function SheetTop(props: BottomSheetHandleProps) {
  const { header, disableHandle } = useContext(SheetPartsContext);
  const styles = useStyles();
  return (
    <>
      {!disableHandle && <BottomSheetHandle {...props} {...UNNAMED} indicatorStyle={styles.handle} />}
      {header}
    </>
  );
}

export function SheetFooter(props: BottomSheetFooterProps) {
  const { footer } = useContext(SheetPartsContext);
  const styles = useStyles();
  return (
    <BottomSheetFooter {...props} style={styles.footer}>
      {footer}
    </BottomSheetFooter>
  );
}

export function SheetBackdrop(props: BottomSheetBackdropProps) {
  const { restsAt, onLeave } = useContext(SheetPartsContext);
  const { formatMessage } = useIntl();
  const pressBehavior = restsAt < 0 ? 'close' : 'collapse';
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={restsAt + 1}
      disappearsOnIndex={restsAt}
      pressBehavior={onLeave ? 'none' : pressBehavior}
      onPress={onLeave}
      opacity={0.6}
      accessibilityLabel={formatMessage(commonActions.close)}
      accessibilityHint=""
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  footer: { backgroundColor: palette.background.paper },
  handle: { backgroundColor: palette.common.limestonePressed, width: 40 },
}));
