import { type Ref, type RefObject, useImperativeHandle, useRef } from 'react';

/** One reference to an element for the component itself and for the caller who handed theirs in. */
export function useForwardRef<T>(forwarded: Ref<T> | undefined): RefObject<T | null> {
  const own = useRef<T>(null);
  useImperativeHandle<T | null, T | null>(forwarded, () => own.current);
  return own;
}
