import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import type { Cx } from '@/kit/core/theme/cx';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { useButtonVariants } from './useButtonVariants';

interface AskButtonProps {
  /** True beside a button that leads further. */
  isSecondary?: boolean;
  cx?: Cx;
}

export function AskButton({ isSecondary = false, cx }: AskButtonProps) {
  const { formatMessage } = useIntl();
  const variants = useButtonVariants();
  const { handleAsk } = useItemDetailActions();
  const { logAskClick } = useItemDetailAnalytics();

  const ask = () => {
    logAskClick();
    handleAsk();
  };
  return (
    <Button size="large" variant={variants[isSecondary ? 'secondary' : 'primary']} onClick={ask} cx={cx}>
      {formatMessage(messages.ask)}
    </Button>
  );
}
