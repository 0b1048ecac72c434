import { useIntl } from 'react-intl';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { phoenixPostFlowMessages as messages } from '../phoenixPostFlow.messages';
import { PhoenixFooterLegalText } from './PhoenixFooterLegalText';

export function PhoenixPostFlowFormFooter({ requiresPaywall }: { requiresPaywall: boolean }) {
  const { formatMessage } = useIntl();
  const { loadingItem } = usePhoenixPostFlow();
  const { evaluatingPurchasePost } = usePurchasePost();
  if (loadingItem) return null;
  const buttonText = formatMessage(requiresPaywall ? messages.nextPayment : messages.confirm);
  return (
    <ScreenFooter gutter topBorder bottomInset cx={{ gap: 8 }}>
      <SubmitButton fullWidth {...(evaluatingPurchasePost && { loading: true })}>
        {buttonText}
      </SubmitButton>
      {!requiresPaywall && !evaluatingPurchasePost && <PhoenixFooterLegalText buttonText={buttonText} />}
    </ScreenFooter>
  );
}
