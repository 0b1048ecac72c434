import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDSelfResolutionEmail } from '@/kit/native/icons/LDSelfResolutionEmail';
import { LDSelfResolutionMoneyBag } from '@/kit/native/icons/LDSelfResolutionMoneyBag';
import { LDSelfResolutionReturnBox } from '@/kit/native/icons/LDSelfResolutionReturnBox';
import { LDSelfResolutionShippingBox } from '@/kit/native/icons/LDSelfResolutionShippingBox';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDText } from '@/kit/native/LDText';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useRouteParams } from '@/navigation/useRouteParams';
import { dismiss } from '../dismiss';
import { IconRow } from '../IconRow';
import { Illustration } from '../Illustration';
import { PageBody } from '../PageBody';
import { trackElements } from '../trackElements';
import { sellerAnswerMessages as messages, sentBackStepMessage } from './sellerAnswer.messages';

const screenName = C2CSelfResolutionScreenName.SelfResolutionSellerAcceptsRefund;
const { Close, GotIt } = SelfResolutionElementName;
const track = trackElements(screenName, SelfResolutionUserRoleType.Seller);

/** Tells a seller what comes next. The answer stands, so every way out leaves the whole flow. */
export function SellerAcceptedRefundScreen() {
  const { formatMessage } = useIntl();
  const { returnView } = useRouteParams<ParamsOf<typeof LDNavigableRoute.SellerAcceptedRefund>>();
  const sentBackUntil = returnView?.returnData?.sellerAcceptReturnExpirationTime;
  const shipDate = LDDateFormatter.formatToMonthAndDay(sentBackUntil);
  useLogOnce(() => track.show(Close, GotIt));

  const leave = () => {
    track.click(GotIt);
    dismiss();
  };
  return (
    <LDScreen
      screenName={screenName}
      onBackPressed={() => {
        dismiss();
        return true;
      }}
    >
      <LDNavigationBar
        title={formatMessage(messages.acceptedTitle)}
        leftItems={[getLDNavigationCloseButton(() => track.click(Close))]}
        baseTestID="seller-accepted-refund-screen"
      />
      <PageBody footer={<LDButton title={formatMessage(commonActions.gotIt)} onClick={leave} />}>
        <Illustration icon={LDSelfResolutionReturnBox} />
        <LDText textType="headline3" textAlign="center">
          {formatMessage(messages.acceptedSubtitle)}
        </LDText>
        <IconRow icon={LDSelfResolutionEmail} title={formatMessage(messages.labelStep)} />
        <IconRow
          icon={LDSelfResolutionShippingBox}
          title={formatMessage(sentBackStepMessage, { shipDate })}
        />
        <IconRow icon={LDSelfResolutionMoneyBag} title={formatMessage(messages.moneyStep)} />
      </PageBody>
    </LDScreen>
  );
}
