import { useIntl } from 'react-intl';
import { useProxiedNumber } from '@/domain/listing/useProxiedNumber';
import { useAction } from '@/frame/useAction';
import { useCallPhoneNumber } from '@/frame/useCallPhoneNumber';
import { Button } from '@/kit/core/Button';
import { Phone } from '@/kit/core/icons/Phone';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useChatAnalytics } from '../header/useChatAnalytics';
import { buyerFastResponseMessages as messages } from './buyerFastResponse.messages';

interface ClickToCallButtonProps {
  listingId: string;
  sellerId: string | number;
  testId?: string;
}

/** Calls a seller at a number that forwards to theirs. */
export function ClickToCallButton({ listingId, sellerId, testId }: ClickToCallButtonProps) {
  const { formatMessage } = useIntl();
  const { seller } = useDiscussionData();
  const { getProxiedNumber } = useProxiedNumber(listingId);
  const { showCallDialog } = useCallPhoneNumber();
  const { logClickCallForQuickAnswerCallOnFirstMessageToAutosDealer } = useChatAnalytics();
  const openOnTop = useOpenOnTop();

  const call = useAction(async () => {
    if (seller?.isAutosDealer) logClickCallForQuickAnswerCallOnFirstMessageToAutosDealer();
    const number = await getProxiedNumber(sellerId);
    if (number) openOnTop(() => showCallDialog(number));
  });

  return (
    <Button variant="flat" startIcon={Phone} loading={call.loading} onClick={call.run} testId={testId}>
      {formatMessage(messages.call)}
    </Button>
  );
}
