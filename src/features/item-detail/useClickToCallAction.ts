import { useDoGetCarBuyerProfileAction } from '@/domain/car-buyer-profile/useDoGetCarBuyerProfileAction';
import { useProxiedNumber } from '@/domain/listing/useProxiedNumber';
import { useAction } from '@/frame/useAction';
import { useCallPhoneNumber } from '@/frame/useCallPhoneNumber';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useIsLoggedIn } from '@/state/session/session';
import { useItemDetailData } from './ItemDetailDataContext';

/** Calls the seller of the open item. */
export function useClickToCallAction() {
  const { listing } = useItemDetailData();
  const isLoggedIn = useIsLoggedIn();
  const { navigateToAuth } = useAuthNavigation();
  const { getProxiedNumber } = useProxiedNumber(listing.listingId ?? '');

  const { sendNudgeIfNoThreadAvailable } = useDoGetCarBuyerProfileAction(listing.listingId ?? '');
  const { showCallDialog } = useCallPhoneNumber({ onCall: sendNudgeIfNoThreadAvailable });

  const openOnTop = useOpenOnTop();

  const { run, loading } = useAction(async () => {
    if (!isLoggedIn) return navigateToAuth();
    const number = await getProxiedNumber(listing.ownerId ?? '');
    if (number) openOnTop(() => showCallDialog(number));
  });
  return { handleClickToCall: () => run(), isCalling: loading };
}
