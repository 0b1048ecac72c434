import { useIntl } from 'react-intl';
import { formatPhoneNumber } from '@/config/format/phone';
import { useDoGetCarBuyerProfileAction } from '@/domain/car-buyer-profile/useDoGetCarBuyerProfileAction';
import { useProxiedNumber } from '@/domain/listing/useProxiedNumber';
import { useAction } from '@/frame/useAction';
import { useActionSheet } from '@/frame/useActionSheet';
import { OpenURL } from '@/navigation/OpenURL';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { OS } from '@/platform/device/os';
import { useIsLoggedIn } from '@/state/session/session';
import { useItemDetailData } from './ItemDetailDataContext';
import { callMessage, itemDetailMessages as messages } from './itemDetail.messages';

/** Calls the seller of the open item. iPhones ask by themselves before they dial. */
export function useClickToCallAction() {
  const { listing } = useItemDetailData();
  const { formatMessage } = useIntl();
  const isLoggedIn = useIsLoggedIn();
  const { navigateToAuth } = useAuthNavigation();
  const { show } = useActionSheet();
  const { getProxiedNumber } = useProxiedNumber(listing.listingId ?? '');

  const { sendNudgeIfNoThreadAvailable } = useDoGetCarBuyerProfileAction(listing.listingId ?? '');

  const call = (number: string) => {
    sendNudgeIfNoThreadAvailable();
    return OpenURL.openDialerForNumer(number);
  };
  const ask = (number: string) => {
    const label = formatMessage(callMessage, { number: formatPhoneNumber(number) || number });
    const options = [label, formatMessage(messages.cancelCall)];
    show({ options, cancelButtonIndex: 1 }, (choice) => {
      if (choice === 0) call(number);
    });
  };
  const dial = { android: ask, ios: call }[OS];

  const { run, loading } = useAction(async () => {
    if (!isLoggedIn) return navigateToAuth();
    const number = await getProxiedNumber(listing.ownerId ?? '');
    if (number) await dial(number);
  });
  return { handleClickToCall: () => run(), isCalling: loading };
}
