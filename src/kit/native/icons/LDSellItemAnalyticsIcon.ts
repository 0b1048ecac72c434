import { BarChartOutlined } from '@/kit/core/icons/BarChartOutlined';
import { createLDIcon } from './createLDIcon';

export const LDSellItemAnalyticsIcon = createLDIcon(BarChartOutlined);
