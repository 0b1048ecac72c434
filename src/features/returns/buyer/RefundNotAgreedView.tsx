import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readInstant } from '@/config/format/readDate';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { ReturnViewState } from '@/graphql/generated/schema';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDText } from '@/kit/native/LDText';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import type { ReturnView } from '@/navigation/routes/shipping';
import { dismiss } from '../dismiss';
import { PageBody } from '../PageBody';
import { returnMessages } from '../returns.messages';
import { BuyerListingHeader } from './BuyerListingHeader';
import { askForHelpMessage, inspectMessages as messages } from './inspect.messages';
import { SellerPaidNote } from './SellerPaidNote';

const { SellerViewSellerDeclinedReturn, SellerViewSellerAcceptedReturnExpired } = ReturnViewState;

function headlineOf({ returnView }: ReturnView) {
  if (returnView === SellerViewSellerAcceptedReturnExpired) return messages.notSentBackStatus;
  return returnView === SellerViewSellerDeclinedReturn ? messages.declinedStatus : messages.unansweredStatus;
}

/** Refund that was declined: the seller keeps the money, unless the marketplace is asked in time. */
export function RefundNotAgreedView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { BuyerProtectionForm } = useSettingsWebViewLinks();
  const { returnId = '', buyerProtectionClaimExpirationTime: deadline } = data.returnData ?? {};
  const canGetHelp =
    data.returnView !== SellerViewSellerAcceptedReturnExpired &&
    Number(readInstant(deadline) ?? 0) > Date.now();
  const expirationDate = LDDateFormatter.formatToTimeMonthAndDay(deadline);
  const getHelp = () => LDCommonNavs.presentWebView(BuyerProtectionForm(returnId));
  return (
    <PageBody
      footer={
        canGetHelp ? (
          <LDButton title={formatMessage(returnMessages.getHelp)} onClick={getHelp} />
        ) : (
          <LDButton title={formatMessage(commonActions.gotIt)} onClick={dismiss} />
        )
      }
    >
      <BuyerListingHeader data={data} />
      <LDText textType="headline3">{formatMessage(headlineOf(data))}</LDText>
      {canGetHelp ? (
        <LDText>{formatMessage(askForHelpMessage, { expirationDate })}</LDText>
      ) : (
        <SellerPaidNote data={data} />
      )}
    </PageBody>
  );
}
