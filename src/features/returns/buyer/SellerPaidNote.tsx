import { useIntl } from 'react-intl';
import { useChatNavigation } from '@/domain/chat/useChatNavigation';
import { LDText } from '@/kit/native/LDText';
import type { ReturnView } from '@/navigation/routes/shipping';
import { inspectMessages as messages } from './inspect.messages';

/** After the last day the money is the seller's, and all that is left is a word with them. */
export function SellerPaidNote({ data: { returnData } }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { navigateToChat } = useChatNavigation();
  const listingId = returnData?.listingId;
  return (
    <LDText>
      {formatMessage(messages.expiredPassed)}
      {listingId && (
        <LDText color="link" onPress={() => navigateToChat({ listingId })}>
          {formatMessage(messages.writeToSeller)}
        </LDText>
      )}
    </LDText>
  );
}
