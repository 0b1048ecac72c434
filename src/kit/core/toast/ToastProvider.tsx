import { createContext, type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { announce } from '@/platform/screen/announce';
import { SMALL_ELEMENT_DURATION } from '../smallElementDuration';
import { makeStyles } from '../theme/makeStyles';
import { DISPLAY_TIME } from './displayTime';
import { type Toast, ToastBar } from './ToastBar';

export const TOAST_BOTTOM_MARGIN = 20;

type ToastContextValue = {
  /** Shows the toast for two seconds, in place of an earlier one. */
  showToast: (toast: Toast) => void;
};

const ToastContext = createContext<ToastContextValue>({ showToast: () => {} });

export const useProvideToast = () => use(ToastContext);

type ToastProviderProps = PropsWithChildren<{
  /** Distance of the toast from the bars at the screen's lower edge. */
  yPositionOverride?: number;
  /** Height of the bars at the screen's lower edge. */
  bottomInset?: number;
  testId?: string;
}>;

/** Shows the toasts of everything below it. A screen with a bar of its own mounts a provider of its own. */
export function ToastProvider({
  children,
  yPositionOverride = TOAST_BOTTOM_MARGIN,
  bottomInset = 0,
  testId,
}: ToastProviderProps) {
  const styles = useStyles();
  const [toast, setToast] = useState<Toast>();
  const current = useRef<Toast>(undefined);
  const hideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const surrounding = use(ToastContext);
  const isGone = useRef(false);

  const replace = (next: Toast | undefined) => {
    const previous = current.current;
    current.current = next;
    setToast(next);
    // Toasts with the same title change in place, so nothing has left.
    if (previous?.callback && previous.title !== next?.title) {
      setTimeout(previous.callback, SMALL_ELEMENT_DURATION);
    }
  };

  const showToast = (next: Toast) => {
    // What a screen began may end after the screen has closed.
    if (isGone.current) return surrounding.showToast(next);
    replace(next);
    announce(next.title);
    clearTimeout(hideTimer.current);
    hideTimer.current = setTimeout(() => replace(undefined), DISPLAY_TIME);
  };

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      clearTimeout(hideTimer.current);
    };
  }, []);

  return (
    <ToastContext value={{ showToast }}>
      {children}
      <View
        style={[styles.area, { bottom: yPositionOverride + bottomInset }]}
        pointerEvents="box-none"
        testID={testId}
      >
        {toast && <ToastBar key={toast.title} toast={toast} testId={testId} />}
      </View>
    </ToastContext>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  area: { position: 'absolute', left: spacing(2), right: spacing(2) },
}));
