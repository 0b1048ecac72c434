import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { transformMerchantOrderResponse } from '@/data/transforms/transformOrders';
import type { ClaimedOrder } from '@/navigation/routes/shipping';

export const orderTotal = (order: ClaimedOrder['order']) =>
  formatMoney(transformMerchantOrderResponse({ order }).orderSummary.total.value, MoneyTrimType.TwoDecimals);
