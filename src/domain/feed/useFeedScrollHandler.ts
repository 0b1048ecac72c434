import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** Scroll handler for the list of a feed: moves the header over it, then tells the caller. */
export function useFeedScrollHandler({ onScroll }: { onScroll?: ScrollHandler }): ScrollHandler {
  const { onScroll: moveHeader } = useScrollAwayContext();
  return (event) => {
    moveHeader(event);
    onScroll?.(event);
  };
}
