import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDButton } from '@/kit/native/LDButton';
import { LDText } from '@/kit/native/LDText';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import type { ReturnView } from '@/navigation/routes/shipping';
import { PageBody } from '../PageBody';
import { returnMessages } from '../returns.messages';
import { BuyerListingHeader } from './BuyerListingHeader';
import { askForHelpMessage, inspectMessages as messages } from './inspect.messages';

/** The seller has said no, or nothing in time: the marketplace can decide. */
export function RefundNotAgreedView({ data: { returnView, returnData } }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { BuyerProtectionForm } = useSettingsWebViewLinks();
  const isDeclined = returnView === ReturnViewState.SellerViewSellerDeclinedReturn;
  const expirationDate = LDDateFormatter.formatToTimeMonthAndDay(
    returnData?.buyerProtectionClaimExpirationTime,
  );
  const getHelp = () => LDCommonNavs.presentWebView(BuyerProtectionForm(returnData?.returnId ?? ''));
  return (
    <PageBody footer={<LDButton title={formatMessage(returnMessages.getHelp)} onClick={getHelp} />}>
      <BuyerListingHeader data={{ returnView, returnData }} />
      <LDText textType="headline3">
        {formatMessage(isDeclined ? messages.declinedStatus : messages.unansweredStatus)}
      </LDText>
      <LDText>{formatMessage(askForHelpMessage, { expirationDate })}</LDText>
    </PageBody>
  );
}
