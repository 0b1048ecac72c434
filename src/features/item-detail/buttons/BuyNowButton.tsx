import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import type { Cx } from '@/kit/core/theme/cx';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

export function BuyNowButton({ cx }: { cx?: Cx }) {
  const { formatMessage } = useIntl();
  const { handleBuyNow } = useItemDetailActions();
  const { logBuyNowClick } = useItemDetailAnalytics();

  const buyNow = () => {
    logBuyNowClick();
    handleBuyNow();
  };
  return (
    <Button size="large" variant="attention" onClick={buyNow} cx={cx}>
      {formatMessage(messages.buyNow)}
    </Button>
  );
}
