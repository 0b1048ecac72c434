import { OS } from '@/platform/device/os';

/** A step that is only passed over on the way to a later one draws nothing, which is what takes time on Android. */
export const useShouldRenderChildren = (isFocused: boolean, isDeepLink: boolean) =>
  OS === 'ios' || !isDeepLink || isFocused;
