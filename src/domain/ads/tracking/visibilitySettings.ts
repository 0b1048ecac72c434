import type { VisibilitySettings } from '@/kit/core/visibility/watchVisibility';

/** An ad counts as seen with its first pixel, and as viewable once half of it has been there for a second. */
export const AD_IMPRESSION_SETTINGS = {
  pixelImpression: { min: { threshold: 0 }, durationMS: 0 },
  viewableImpression: { min: { threshold: 0.5 }, durationMS: 1000 },
} satisfies VisibilitySettings;

export const DEFAULT_SETTINGS = {
  pixelImpression: { min: { threshold: 0.5 }, durationMS: 0 },
} satisfies VisibilitySettings;
