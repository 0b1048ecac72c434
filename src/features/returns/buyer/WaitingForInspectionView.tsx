import { useIntl } from 'react-intl';
import {
  C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { sendOrAsk } from '@/data/sendOrAsk';
import { useAction } from '@/frame/useAction';
import { useBuyerCloseRefundMutation } from '@/graphql/generated/refunds';
import { ReturnViewState } from '@/graphql/generated/schema';
import { LDInspectItem } from '@/kit/native/icons/LDInspectItem';
import { LDButton } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ReturnView } from '@/navigation/routes/shipping';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { Illustration } from '../Illustration';
import { PageBody } from '../PageBody';
import { EXTRA_SMALL_MARGIN, SMALL_MARGIN } from '../sizes';
import { trackElements } from '../trackElements';
import { useFindBuyersReturn } from '../useFindReturn';
import { BuyerListingHeader } from './BuyerListingHeader';
import {
  daysMessage,
  eligibilityMessage,
  inspectByMessage,
  inspectionHelpMessage,
  inspectMessages as messages,
} from './inspect.messages';

const { RequestRefund, LooksGood } = SelfResolutionElementName;
const track = trackElements(
  C2CSelfResolutionScreenName.SelfResolutionInspect,
  SelfResolutionUserRoleType.Buyer,
);

/** The parcel has arrived: the buyer says whether it is as it should be. */
export function WaitingForInspectionView({ data }: { data: ReturnView }) {
  const { formatMessage } = useIntl();
  const { returnId = '', inspectionExpirationTime, inspectionWindowDays } = data.returnData ?? {};
  const [closeRefund] = useBuyerCloseRefundMutation();
  const findReturn = useFindBuyersReturn(returnId);
  const closeScreen = useCloseScreen({ wholeFlow: true });
  useLogOnce(() => track.show(RequestRefund, LooksGood));

  const { run: accept, loading } = useAction(async () => {
    track.click(LooksGood);
    await sendOrAsk(
      () => closeRefund({ variables: { returnId } }),
      () => findReturn(ReturnViewState.BuyerViewInspectionClosed),
    );
    closeScreen();
  });

  const requestRefund = () => {
    track.click(RequestRefund);
    LDNavigation.navigateToRoute(LDNavigableRoute.RequestRefund, { returnView: data });
  };

  const inspectByDate = LDDateFormatter.formatToDayOfWeekMonthAndDay(inspectionExpirationTime);
  const eligibilityDate = LDDateFormatter.formatToTimeDayOfWeekMonthAndDay(inspectionExpirationTime);
  const pluralizedWindow = formatMessage(daysMessage, { count: inspectionWindowDays ?? 0 });
  return (
    <PageBody
      footer={
        <LDStack direction="row" childSeparationStep={SMALL_MARGIN}>
          <LDFlex direction="column" grow={1} basis={0}>
            <LDButton
              title={formatMessage(messages.refundButton)}
              buttonType="secondary"
              disabled={loading}
              onClick={requestRefund}
            />
          </LDFlex>
          <LDFlex direction="column" grow={1} basis={0}>
            <LDButton
              title={formatMessage(messages.noRefundButton)}
              loading={loading}
              isFinal
              onClick={accept}
            />
          </LDFlex>
        </LDStack>
      }
    >
      <BuyerListingHeader data={data} />
      <LDStack direction="column" childSeparationStep={EXTRA_SMALL_MARGIN}>
        <LDText textType="headline3">{formatMessage(inspectByMessage, { inspectByDate })}</LDText>
        <LDText textType="secondaryBody1">{formatMessage(eligibilityMessage, { eligibilityDate })}</LDText>
      </LDStack>
      <Illustration icon={LDInspectItem} />
      <LDText textType="primaryBody1">{formatMessage(messages.helpTitle)}</LDText>
      <LDText>{formatMessage(inspectionHelpMessage, { pluralizedWindow })}</LDText>
    </PageBody>
  );
}
