import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useItemDetailData } from '../ItemDetailDataContext';
import { getShownPhotos } from '../shownPhotos';
import { useCanBuyNow } from '../useCanBuyNow';
import { useClickToCallAction } from '../useClickToCallAction';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { useNextStep } from '../useNextStep';

/** Shows the photos on the whole screen, with the buttons that the page has; `onSelect` hears of each photo shown. */
export function useOpenPhotoGallery(onSelect: (index: number) => void) {
  const { loadedListing, screenParams } = useItemDetailData();
  const { logPhotoClick } = useItemDetailAnalytics();
  const { handleAsk, handleMakeOffer, handleBuyNow } = useItemDetailActions();
  const { handleClickToCall } = useClickToCallAction();
  const nextStep = useNextStep();
  const canBuyNow = useCanBuyNow();

  return (startIndex: number) => {
    logPhotoClick(startIndex);
    LDNavigation.navigateToRoute(LDNavigableRoute.PhotoGalleryModal, {
      photos: getShownPhotos(loadedListing?.photos),
      startIndex,
      listingId: loadedListing?.listingId,
      sellerType: loadedListing?.owner?.profile?.sellerType,
      originScreenName: screenParams.originScreenName,
      dismissedOnIndex: onSelect,
      ...(nextStep === 'ask' && { dismissedWithAsk: handleAsk }),
      ...(nextStep === 'offer' && { dismissedWithAsk: handleAsk, dismissedWithMakeOffer: handleMakeOffer }),
      ...(canBuyNow && { dismissedWithBuyNow: handleBuyNow }),
      ...(nextStep === 'call' && { dismissedWithChat: handleAsk, dismissedWithCall: handleClickToCall }),
    });
  };
}
