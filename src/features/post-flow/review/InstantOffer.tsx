import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { PostFlowScreenName } from '@/analytics/post-flow/postFlowNames';
import { LDSellingAnalyticsController } from '@/analytics/selling/LDSellingAnalyticsController';
import { SellingElementName } from '@/analytics/selling/sellingNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { AcknowledgeDialog } from '@/kit/core/dialog/AcknowledgeDialog';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { openLink } from '@/navigation/openLink';
import { reviewMessages as messages } from './review.messages';
import { useGetAutosInstantOffer } from './useGetAutosInstantOffer';

const { Button, Dialogue } = AnalyticsElementType;
const { LDInstantOfferButton, LDInstantOfferModal } = SellingElementName;
const log = (action: AnalyticsActionType, name: string, type: AnalyticsElementType) =>
  LDSellingAnalyticsController.trackInstantOfferEvent(
    action,
    name,
    type,
    PostFlowScreenName.PostItem5_AfterPost,
  );

/** Tells of a dealer who would buy the vehicle that was posted just now. */
export function InstantOffer({ listing }: { listing: PostedListing }) {
  const { formatMessage } = useIntl();
  const { getInstantOfferForListing, showModal, setShowModal, url } = useGetAutosInstantOffer();

  const ask = useEffectEvent(() => void getInstantOfferForListing(listing));
  useEffect(() => ask(), []);
  useEffect(() => {
    if (showModal) log(AnalyticsActionType.Show, LDInstantOfferModal, Dialogue);
  }, [showModal]);

  const open = () => {
    log(AnalyticsActionType.Click, LDInstantOfferButton, Button);
    openLink(url);
  };
  return (
    <AcknowledgeDialog
      question={
        showModal
          ? {
              title: formatMessage(messages.instantOfferTitle),
              description: formatMessage(messages.instantOfferBody),
              action: url
                ? { label: formatMessage(messages.seeInstantOffer), onPress: open }
                : { label: formatMessage(commonActions.done) },
              cancelAction: url ? { label: formatMessage(messages.notNow) } : undefined,
            }
          : undefined
      }
      onClose={() => setShowModal(false)}
    />
  );
}
