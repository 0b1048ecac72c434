import { useState } from 'react';
import { useIntl } from 'react-intl';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { getAnalyticsElementNameForIndex } from '@/analytics/item-detail/getAnalyticsElementNameForIndex';
import { ItemDetailElementName } from '@/analytics/item-detail/itemDetailNames';
import { LDItemDetailAnalyticsController as controller } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute, type PhotoGalleryParams } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';
import { PhotoCountTextIndicator } from './PhotoCountTextIndicator';
import { PhotoGalleryActions } from './PhotoGalleryActions';
import { PhotoPager } from './PhotoPager';
import { PhotoStrip } from './PhotoStrip';
import { usePullDown } from './usePullDown';
import { useSideKeys } from './useSideKeys';

export function PhotoGalleryModal() {
  const params = useScreenParams(LDNavigableRoute.PhotoGalleryModal, 'photos', 'dismissedOnIndex');
  return params ? <PhotoGallery {...params} /> : null;
}

/** An item's photos on the whole screen, from the one that was tapped. */
function PhotoGallery(params: PhotoGalleryParams) {
  const { photos, startIndex, dismissedOnIndex, listingId, sellerType, originScreenName } = params;
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [selectedIndex, setSelectedIndex] = useState(startIndex);
  const [isZoomed, setIsZoomed] = useState(false);
  const close = useCloseScreen();
  const { gesture, pulled } = usePullDown(close, !isZoomed);
  const context = { listingId, sellerType, originScreenName };
  useLogOnce(() =>
    controller.trackImageGalleryUIEventShow(getAnalyticsElementNameForIndex(startIndex), context),
  );

  const select = (index: number) => {
    if (index === selectedIndex) return;
    setSelectedIndex(index);
    dismissedOnIndex(index);
    controller.trackImageGallerySwipe(getAnalyticsElementNameForIndex(index), context);
  };
  useSideKeys((by) => select(Math.min(Math.max(selectedIndex + by, 0), photos.length - 1)));

  const leave = (element: string, callback?: () => void) => {
    controller.trackImageGalleryUIEventClick(element, context);
    close();
    if (callback) LDNavigation.performWhenAvailable(callback);
  };

  return (
    <GestureDetector gesture={gesture} touchAction="pan-x">
      <Animated.View style={[{ flex: 1 }, pulled]}>
        <LDScreen screenName="PhotoGalleryModal" backgroundColor="alwaysDark" forceStatusBarTint="light">
          <Box cx={styles.root}>
            <Box cx={styles.header}>
              <PhotoCountTextIndicator selectedIndex={selectedIndex} photoCount={photos.length} />
              <BackButton
                align="center"
                icon="close"
                color="alwaysLight"
                aria-label={formatMessage(commonActions.close)}
                onClick={() => leave(ItemDetailElementName.Close)}
                cx={styles.close}
              />
            </Box>
            <PhotoPager
              photos={photos}
              selectedIndex={selectedIndex}
              onSelect={select}
              isZoomed={isZoomed}
              onZoomChange={setIsZoomed}
            />
            {photos.length > 1 && (
              <PhotoStrip photos={photos} selectedIndex={selectedIndex} onSelect={select} />
            )}
            <PhotoGalleryActions params={params} onAction={leave} />
          </Box>
        </LDScreen>
      </Animated.View>
    </GestureDetector>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  root: { flex: 1, gap: spacing(1.5), paddingBottom: spacing(1.5) },
  header: { height: touchTarget, justifyContent: 'center' },
  close: { position: 'absolute', left: spacing(1) },
}));
