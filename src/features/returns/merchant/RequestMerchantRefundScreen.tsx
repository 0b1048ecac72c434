import { useState } from 'react';
import { useIntl } from 'react-intl';
import {
  B2CSelfResolutionScreenName,
  LDSelfResolutionAnalyticsController,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { getLDNavigationCancelButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { RadioBox } from '@/kit/core/form/RadioBox';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDButton } from '@/kit/native/LDButton';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDText } from '@/kit/native/LDText';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ClaimedOrder, ClaimView } from '@/navigation/routes/shipping';
import { ListingHeader } from '../ListingHeader';
import { PageBody } from '../PageBody';
import { merchantMessages as messages } from './merchant.messages';

const screenName = B2CSelfResolutionScreenName.RequestRefundfromMerchant;

/** Reasons for a refund by a store, of which the buyer chooses one. */
export function RequestMerchantRefundScreen({ claim, listing, order }: ClaimedOrder & { claim: ClaimView }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [key, setKey] = useState<string>();
  const reasons = claim.claimReasons ?? [];
  const chosen = reasons.find((reason) => reason.key === key);

  const next = () => {
    if (!chosen?.key) return;
    const claimReasonDisplayString = chosen.displayText ?? '';
    LDSelfResolutionAnalyticsController.trackB2CReturnReasonChosenNextButtonClickEvent(
      claimReasonDisplayString,
    );
    LDNavigation.navigateToRoute(LDNavigableRoute.RequestMerchantRefundDescription, {
      claimReasonKey: chosen.key,
      claimReasonDisplayString,
      claimType: claim.claimEligibility?.nextEligibleClaimType ?? '',
      order,
      buyerDetails: claim.buyerDetails,
      listing,
    });
  };

  return (
    <LDScreen screenName={screenName}>
      <LDNavigationBar
        title={formatMessage(messages.reasonTitle)}
        rightItems={[getLDNavigationCancelButton(screenName)]}
        baseTestID="request-merchant-refund-screen"
      />
      <PageBody
        footer={
          <LDButton
            title={formatMessage(commonActions.next)}
            disabled={chosen === undefined}
            onClick={next}
          />
        }
      >
        <ListingHeader itemTitle={listing?.title} itemImageUrl={listing?.photos?.[0]?.list?.url} />
        <LDText textType="headline3">{formatMessage(messages.reasonPrompt)}</LDText>
        <RadioGroup
          aria-label={formatMessage(messages.reasonPrompt)}
          value={key}
          onChange={(_, value) => setKey(value)}
          cx={styles.reasons}
        >
          {reasons.map((reason) => (
            <RadioBox key={reason.key} value={reason.key ?? ''} label={reason.displayText ?? ''} />
          ))}
        </RadioGroup>
      </PageBody>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ reasons: { gap: spacing(1) } }));
