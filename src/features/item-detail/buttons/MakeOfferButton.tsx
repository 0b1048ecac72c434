import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import type { Cx } from '@/kit/core/theme/cx';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { useButtonVariants } from './useButtonVariants';

export function MakeOfferButton({ cx }: { cx?: Cx }) {
  const { formatMessage } = useIntl();
  const variants = useButtonVariants();
  const { handleMakeOffer } = useItemDetailActions();
  const { logMakeOfferClick } = useItemDetailAnalytics();

  const makeOffer = () => {
    logMakeOfferClick();
    handleMakeOffer();
  };
  return (
    <Button size="large" variant={variants.primary} onClick={makeOffer} cx={cx}>
      {formatMessage(messages.makeOffer)}
    </Button>
  );
}
