import { useState } from 'react';
import { useTheme } from '@/kit/core/theme/useTheme';

/** Banners show a press by their own colour: a faded one would let the page through. */
export function usePremiumBannerPressFeedback() {
  const { common } = useTheme().palette;
  const [isPressed, setIsPressed] = useState(false);
  const style = isPressed && { backgroundColor: common.premiumBannerPressed };
  return [style, () => setIsPressed(true), () => setIsPressed(false)] as const;
}
