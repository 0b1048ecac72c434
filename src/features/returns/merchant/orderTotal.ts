import { formatMoney, MoneyTrimType } from '@/config/format/money';
import type { ClaimedOrder } from '@/navigation/routes/shipping';

export const orderTotal = ({ buyerOrderDetails }: ClaimedOrder['order']) =>
  formatMoney(buyerOrderDetails?.orderTotal?.value, MoneyTrimType.TwoDecimals);
