import type { HeaderMap } from '@/config/headers/getLdApiHeaders';

/** The later map wins, also over names that are written in another case: to the server they are the same. */
export function overlayHeaders(base: HeaderMap = {}, top: HeaderMap = {}): HeaderMap {
  const overlaid = new Set(Object.keys(top).map((name) => name.toLowerCase()));
  const kept = Object.entries(base).filter(([name]) => !overlaid.has(name.toLowerCase()));
  return { ...Object.fromEntries(kept), ...top };
}
