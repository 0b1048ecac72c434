import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Button } from '@/kit/core/Button';
import { Phone } from '@/kit/core/icons/Phone';
import type { Cx } from '@/kit/core/theme/cx';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useClickToCallAction } from '../useClickToCallAction';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

export function ClickToCallButton({ cx }: { cx?: Cx }) {
  const { formatMessage } = useIntl();
  const { handleClickToCall, isCalling } = useClickToCallAction();
  const { logClickToCallShow, logClickToCallClick } = useItemDetailAnalytics();

  useLogOnce(logClickToCallShow);

  const call = () => {
    logClickToCallClick();
    handleClickToCall();
  };
  return (
    <Button size="large" variant="primary" startIcon={Phone} loading={isCalling} onClick={call} cx={cx}>
      {formatMessage(messages.callForInfo)}
    </Button>
  );
}
