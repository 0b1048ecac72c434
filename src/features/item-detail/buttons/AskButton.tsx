import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { useIsPremiumMember } from './useIsPremiumMember';

export function AskButton() {
  const { formatMessage } = useIntl();
  const isPremium = useIsPremiumMember();
  const { handleAsk } = useItemDetailActions();
  const { logAskClick } = useItemDetailAnalytics();

  const ask = () => {
    logAskClick();
    handleAsk();
  };
  return (
    <Button size="large" variant={isPremium ? 'premiumPrimary' : 'primary'} onClick={ask}>
      {formatMessage(messages.ask)}
    </Button>
  );
}
