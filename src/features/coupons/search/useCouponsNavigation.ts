import { openInHomeTab } from '@/navigation/openInHomeTab';
import { CouponsRoute } from '@/navigation/routes/coupons';

const navigateToCouponsSearchFeed = (params: object) => openInHomeTab(CouponsRoute.CouponsSearchFeed, params);

export const useCouponsNavigation = () => ({ navigateToCouponsSearchFeed });
