import type { Cx } from '@/kit/core/theme/cx';

export const PREMIUM_BANNER_HEIGHT = 44;

export interface PremiumBannerProps {
  variant: 'Browse' | 'BrowseRotatingBanner' | 'EarlyAccess' | 'Inbox';
  /** Informative banners say something and lead nowhere. */
  isInformative?: boolean;
  cx?: Cx;
  testId?: string;
}
