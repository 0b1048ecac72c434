import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { useIsKeyboardShown } from '@/kit/core/hooks/useIsKeyboardShown';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { checkoutBannerMessages as messages } from './checkoutBanner.messages';

/** How far one side has come. */
export interface CheckoutProgress {
  stepsCompleted: number;
  totalSteps: number;
}

const isDone = ({ stepsCompleted, totalSteps }: CheckoutProgress) => stepsCompleted === totalSteps;

/** What the banner says to this side, and the progress of both while somebody still has something to do. */
export function useVerifiedCheckoutBannerDisplayState({ isSeller }: { isSeller: boolean }) {
  const { formatMessage } = useIntl();
  const { autosVerifiedCheckoutTransaction: checkout } = useDiscussionData();
  const buyerCopy = useExperiment('autos_start_verified_checkout_copy_buyer').value;
  const isKeyboardShown = useIsKeyboardShown();

  if (!checkout) {
    const copy = isSeller ? undefined : buyerCopy;
    return {
      bannerText: {
        title: copy?.title || formatMessage(isSeller ? messages.startSeller : messages.startBuyer),
        cta: copy?.cta || formatMessage(messages.getStarted),
      },
    };
  }

  const buyer = {
    stepsCompleted: checkout.buyerTransactionStep ?? 0,
    totalSteps: checkout.buyerTransactionSteps ?? 0,
  };
  const seller = {
    stepsCompleted: checkout.sellerTransactionStep ?? 0,
    totalSteps: checkout.sellerTransactionSteps ?? 0,
  };
  const [myProgressBar, otherProgressBar] = isSeller ? [seller, buyer] : [buyer, seller];
  const say = (title: keyof typeof messages, cta: keyof typeof messages) => ({
    title: formatMessage(messages[title]),
    cta: formatMessage(messages[cta]),
  });

  if (isDone(buyer) && isDone(seller)) return { bannerText: say('checkoutComplete', 'continue') };
  return {
    bannerText: isDone(myProgressBar) ? say('stepsCompleted', 'view') : say('continueCheckout', 'continue'),
    progressBars: isKeyboardShown ? undefined : { myProgressBar, otherProgressBar },
  };
}
