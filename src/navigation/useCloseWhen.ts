import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useCloseScreen } from './useCloseScreen';

/** For screens that can turn out to have nothing to show: they close once, as soon as they are on top. */
export function useCloseWhen(
  isEmpty: boolean,
  options?: Parameters<typeof useCloseScreen>[0],
  onClosed?: () => void,
) {
  const closeScreen = useCloseScreen(options);
  const isFocused = useIsFocused();
  const close = useEffectEvent(() => closeScreen(onClosed));
  useEffect(() => {
    if (isEmpty && isFocused) close();
  }, [isEmpty, isFocused]);
}
