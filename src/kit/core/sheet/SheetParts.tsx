import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { type ComponentProps, createContext, type ReactNode, useContext } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { commonActions } from '../dialog/commonActions.messages';
import { makeStyles } from '../theme/makeStyles';

export interface SheetParts {
  /** Stands below the handle, outside of what scrolls. */
  header?: ReactNode;
  /** Stands at the bottom of the sheet, above what scrolls: its scroll view needs `enableFooterMarginAdjustment`. */
  footer?: ReactNode;
  disableHandle?: boolean;
  BackdropProps?: Pick<ComponentProps<typeof BottomSheetBackdrop>, 'pressBehavior' | 'onPress'>;
}

/**
 * The sheet takes its parts as component types, and a new type would draw them anew at each render. So the types stay
 * and read here what they show.
 */
export const SheetPartsContext = createContext<SheetParts & { restsAt: number }>({ restsAt: -1 });

/** By default each layer of a sheet is a slider to screen readers. */
export const UNNAMED = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

export const SheetBackground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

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
  const { restsAt, BackdropProps } = useContext(SheetPartsContext);
  const { formatMessage } = useIntl();
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={restsAt + 1}
      disappearsOnIndex={restsAt}
      pressBehavior={restsAt < 0 ? 'close' : 'collapse'}
      opacity={0.6}
      accessibilityLabel={formatMessage(commonActions.close)}
      accessibilityHint=""
      {...BackdropProps}
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  footer: { backgroundColor: palette.background.paper },
  handle: { backgroundColor: palette.common.limestonePressed, width: 40 },
}));
