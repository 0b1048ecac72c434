import type { ExposureConfig } from '@/state/exposure/useExposureTracker';

export const WELCOME_BANNER_EXPOSURE_CONFIG: ExposureConfig = {
  key: 'WELCOME_BANNER_FTUE_KEY',
  maxExposures: 1,
  sessionBased: true,
  attemptExposureOnMount: true,
};

export const ANSWERS_NEEDED_BANNER_EXPOSURE_CONFIG: ExposureConfig = {
  key: 'ANSWERS_NEEDED_BANNER_FTUE_KEY',
  maxExposures: 2,
  sessionBased: false,
  attemptExposureOnMount: true,
};
