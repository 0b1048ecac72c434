import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDText } from '@/kit/native/LDText';
import type { ReturnView } from '@/navigation/routes/shipping';
import { dismiss } from '../dismiss';
import { PageBody } from '../PageBody';
import { BuyerListingHeader } from './BuyerListingHeader';
import { inspectMessages as messages } from './inspect.messages';

/** Page for a buyer who waits for the marketplace to decide about their claim. */
export function BuyerProtectionClaimSubmittedView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  return (
    <PageBody footer={<LDButton title={formatMessage(commonActions.gotIt)} onClick={dismiss} />}>
      <BuyerListingHeader data={data} />
      <LDText textType="headline3">{formatMessage(messages.claimStatus)}</LDText>
      <LDText textType="secondaryBody2">{formatMessage(messages.claimEmail)}</LDText>
    </PageBody>
  );
}
