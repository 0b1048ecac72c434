import { type RefObject, useEffect, useState } from 'react';
import { Dimensions, type ViewInstance } from 'react-native';
import { observeShare } from '@/kit/core/visibility/observeShare';

/**
 * Whether an ad may take its room. One that is announced late waits until its place lies below what people look at:
 * they would read, or press, something else all of a sudden.
 */
export function useRoomForAd(place: RefObject<ViewInstance | null>, hasAd: boolean) {
  const [hasRoom, setHasRoom] = useState(hasAd);
  useEffect(() => {
    const view = place.current;
    if (!hasAd || hasRoom || !view) return;
    return observeShare(view, () =>
      view.measureInWindow((_x, y) => {
        if (y >= Dimensions.get('window').height) setHasRoom(true);
      }),
    );
  }, [place, hasAd, hasRoom]);
  return hasAd && hasRoom;
}
