import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { MerchantRefundRequestSubmittedScreenContent } from './MerchantRefundRequestSubmittedScreenContent';

export function MerchantRefundRequestSubmittedScreen() {
  const params = useScreenParams(LDNavigableRoute.MerchantRefundRequestSubmitted, 'claim', 'order');
  return params && <MerchantRefundRequestSubmittedScreenContent {...params} />;
}
