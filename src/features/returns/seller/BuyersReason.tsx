import { useIntl } from 'react-intl';
import { LDAvatar } from '@/kit/native/LDAvatar';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import type { ReturnView } from '@/navigation/routes/shipping';
import { SMALL_MARGIN } from '../sizes';
import { sellerReturnMessages as messages, reasonMessage } from './sellerReturn.messages';

/** Reason that the buyer has written for the return. */
export function BuyersReason({ data: { returnData } }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const returnReasonDescription = returnData?.returnReasonDescription ?? '';
  return (
    <LDStack direction="column" childSeparationStep={SMALL_MARGIN}>
      <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={SMALL_MARGIN}>
        <LDAvatar source={{ uri: returnData?.buyerImageUrl }} size={24} />
        <LDText textType="primaryBody1">{formatMessage(messages.reason)}</LDText>
      </LDStack>
      <LDText>{formatMessage(reasonMessage, { returnReasonDescription })}</LDText>
    </LDStack>
  );
}
