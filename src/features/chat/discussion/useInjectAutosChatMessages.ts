import { useIntl } from 'react-intl';
import { getWebsiteUrl } from '@/config/environment';
import { useCheckAutosVerifiedCheckoutEligibility } from '@/config/experiments/features';
import { useExperiment, useFeatureGate } from '@/config/experiments/useExperiment';
import { sameId } from '@/data/ids';
import { MessageMetadataType } from '@/data/transforms/transformChatMessages';
import { AutosActionPath } from '@/navigation/routes/itemDetail';
import { Url } from '@/navigation/url/Url';
import { loadEnvironment } from '@/state/environment';
import { useAuthUserId } from '@/state/session/session';
import type { ChatDiscussion, Message, Messages } from './transformDiscussion';
import { buyerMessages, sellerMessages } from './verifiedCheckout.messages';

/** Picture of the marketplace's own notices, by which the message gets their look. */
const SYSTEM_SENDER_ICON = '/notifications/system_sender_profiles/300_by_300/Lindora.png';

interface Options {
  messages: Messages;
  discussionResponse: ChatDiscussion;
  hasMore: boolean;
}

/** Puts a notice about the verified checkout right after the first message about a car that can be bought so. */
export function useInjectAutosChatMessages() {
  const { value: isOffered } = useFeatureGate('autos_verified_checkout_initial_system_message');
  const { checkAutosVerifiedCheckoutEligibility } = useCheckAutosVerifiedCheckoutEligibility();
  const sellerCopy = useExperiment('autos_verified_checkout_initial_system_message_seller_copy').value;
  const { formatMessage } = useIntl();
  const userId = useAuthUserId();

  const describe = (isSeller: boolean) => {
    const texts = isSeller ? sellerMessages : buyerMessages;
    const copy = isSeller ? sellerCopy : undefined;
    return {
      titleText: copy?.titleText || formatMessage(texts.title),
      bodyText: copy?.bodyText || formatMessage(texts.body),
      actionText: copy?.actionText || formatMessage(texts.action),
    };
  };

  function injectAutosChatMessages({ messages, discussionResponse, hasMore }: Options): Messages {
    const { discussion, listing } = discussionResponse;
    const first = messages.at(-1);
    const isEligible = checkAutosVerifiedCheckoutEligibility({
      isAutosPost: listing?.isAutosPost ?? false,
      isSellerAutosDealer: listing?.owner?.profile?.isAutosDealer ?? false,
      zipcode: listing?.locationDetails?.zipcode,
    });
    if (!isOffered || !isEligible || !first || !userId || hasMore) return messages;
    if (!listing?.listingId || !discussion?.buyerId || !discussion.sellerId) return messages;

    const { sellerId, buyerId, id: discussionId } = discussion;
    const { actionText, ...texts } = describe(sameId(userId, sellerId));
    const actionPath = Url.reverse(AutosActionPath.AutosStartVerifiedCheckout, {
      listingId: listing.listingId,
      buyerId,
      sellerId,
      discussionId,
    });
    const notice: Message = {
      ...first,
      id: 'VerifiedCheckoutSystemMessage',
      text: null,
      reaction: null,
      linkPreviews: null,
      metadataType: MessageMetadataType.System,
      sendDateString: String(Number(first.sendDateString) + 1),
      metadata: {
        photos: null,
        place: null,
        systemMessageContext: {
          ...texts,
          iconUrl: getWebsiteUrl(loadEnvironment()) + SYSTEM_SENDER_ICON,
          actions: [{ actionText, actionPath, externalURL: null }],
        },
      },
    };
    return [...messages.slice(0, -1), notice, first];
  }

  return { injectAutosChatMessages };
}
