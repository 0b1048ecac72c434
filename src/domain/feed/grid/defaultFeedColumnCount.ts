import { device } from '@/platform/device/device';

export const DEFAULT_FEED_ITEM_GRID_COLUMNS_PHONE = 3;
export const DEFAULT_FEED_ITEM_GRID_COLUMNS_TABLET = 5;

export const defaultFeedColumnCount = () =>
  device.isTablet ? DEFAULT_FEED_ITEM_GRID_COLUMNS_TABLET : DEFAULT_FEED_ITEM_GRID_COLUMNS_PHONE;
