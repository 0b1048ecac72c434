import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Button } from '@/kit/core/Button';
import { Notifications } from '@/kit/core/icons/Notifications';
import type { Cx } from '@/kit/core/theme/cx';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { useButtonVariants } from './useButtonVariants';

/** Chat button, which takes the place of "Ask" for sellers who take calls too. */
export function ChatButton({ cx }: { cx?: Cx }) {
  const { formatMessage } = useIntl();
  const variants = useButtonVariants();
  const { handleAsk } = useItemDetailActions();
  const { logChatShow, logChatClick } = useItemDetailAnalytics();

  useLogOnce(logChatShow);

  const ask = () => {
    logChatClick();
    handleAsk();
  };
  return (
    <Button size="large" variant={variants.secondary} startIcon={Notifications} onClick={ask} cx={cx}>
      {formatMessage(messages.chat)}
    </Button>
  );
}
