import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import {
  Certalo,
  EmailVerification,
  Lindora,
  NewFollower,
  Payment,
  PriceDrop,
  Rate,
  RecommendedItem,
  Referral,
  SavedSearch,
  ShippingOrder,
  UpdateSetting,
  Warning,
} from './alertIcons';

const icons: Partial<Record<string, SvgIconComponent>> = {
  'seller-rates-buyer': Rate,
  lindora: Lindora,
  'saved-searches': SavedSearch,
  'search-alert': SavedSearch,
  'recommended-items': RecommendedItem,
  'item-recommendations-push-registered-single-keyword': RecommendedItem,
  payments: Payment,
  'b2c-self-resolution-created-buyer': Payment,
  'email-verification': EmailVerification,
  'price-drop': PriceDrop,
  certalo: Certalo,
  'update-settings': UpdateSetting,
  warning: Warning,
  referral: Referral,
  'new-follower': NewFollower,
  shipping: ShippingOrder,
};

/** Icon of a notification type. The server may add types: unknown ones get the marketplace's own icon. */
export const getAlertIcon = (type = '') => icons[type] ?? Lindora;
