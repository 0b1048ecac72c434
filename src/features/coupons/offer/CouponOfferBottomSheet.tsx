import { type ReactNode, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { useExperiment } from '@/config/experiments/useExperiment';
import { Box } from '@/kit/core/Box';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { useCloseOnBackKey } from '@/kit/core/hooks/useCloseOnBackKey';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { useTheme } from '@/kit/core/theme/useTheme';
import {
  selectSelectedLocation,
  selectTmpLocation,
  setSelectedLocation,
  setTmpLocation,
} from '@/state/slices/coupons';
import { useCouponsFeed } from '../feed/CouponsFeedContext';
import { useCouponsAnalytics } from '../useCouponsAnalytics';
import { CouponLocations } from './CouponLocations';
import { CouponOffer, type CouponViewProps } from './CouponOffer';
import { CouponOfferDetails } from './CouponOfferDetails';
import { sheetMessages as messages } from './offer.messages';

type CouponOfferSheetView = 'CouponOffer' | 'CouponOfferDetails' | 'CouponLocations';

interface ViewParts {
  content: ReactNode;
  button: Pick<ButtonProps, 'children' | 'onClick' | 'cx' | 'labelProps'>;
  title?: string;
  /** Minimum height of the sheet's content. */
  minHeight?: number;
}

const fadeIn = FadeIn.duration(200);
const fadeOut = FadeOut.duration(200);

/** The chosen coupon, if there is one: its offer, the page for the shop, and the company's other shops. */
export function CouponOfferBottomSheet() {
  const { selectedCoupon, selectedCouponOffer, setSelectedCouponData } = useCouponsFeed();
  if (!selectedCoupon || !selectedCouponOffer) return null;
  return (
    <OfferSheet
      coupon={selectedCoupon}
      couponOffer={selectedCouponOffer}
      onClose={() => setSelectedCouponData(null)}
    />
  );
}

function OfferSheet({
  coupon,
  couponOffer,
  onClose,
}: Omit<CouponViewProps, 'location'> & { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { common } = useTheme().palette;
  const sheet = useRef<BottomSheetHandle>(null);
  const [view, setView] = useState<CouponOfferSheetView>('CouponOffer');
  const dispatch = useDispatch();
  const selected = useSelector(selectSelectedLocation);
  const pending = useSelector(selectTmpLocation);
  // The selected shop may still be that of a coupon whose page was left with the sheet open.
  const location = coupon.locations?.find(({ id }) => id === selected?.id) ?? coupon.locations?.[0];
  const [isLeaving, setIsLeaving] = useState(false);
  const couponCtaCopy = useExperiment('gext-coupons-cta').get('couponCtaCopy');
  const { trackSaveLocationClick, trackUseCouponClick } = useCouponsAnalytics();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();

  const close = () => {
    dispatch(setSelectedLocation());
    onClose();
  };
  const showOffer = () => setView('CouponOffer');
  useCloseOnBackKey(view !== 'CouponOffer', showOffer);

  function showInShop() {
    setView('CouponOfferDetails');
    trackUseCouponClick(coupon.id, couponOffer.id);
  }
  function chooseLocation() {
    dispatch(setTmpLocation(location));
    setView('CouponLocations');
  }
  function saveLocation() {
    if (pending && pending.id !== location?.id) {
      dispatch(setSelectedLocation(pending));
      trackSaveLocationClick(coupon.id, pending.id);
    }
    showOffer();
  }

  const offer = { coupon, couponOffer, location };
  const views: Record<CouponOfferSheetView, ViewParts> = {
    CouponOffer: {
      content: <CouponOffer {...offer} onLocationClick={chooseLocation} />,
      button: { children: couponCtaCopy, onClick: showInShop },
    },
    CouponOfferDetails: {
      content: <CouponOfferDetails {...offer} />,
      button: {
        children: formatMessage(messages.close),
        onClick: () => sheet.current?.close(),
        cx: { backgroundColor: common.black, borderColor: common.black },
        labelProps: { cx: { color: common.white } },
      },
      title: '',
      minHeight: 0.8 * (height - (top || 32)),
    },
    CouponLocations: {
      content: (
        <CouponLocations
          coupon={coupon}
          location={pending}
          onChange={(ticked) => dispatch(setTmpLocation(ticked))}
        />
      ),
      button: { children: formatMessage(messages.save), onClick: saveLocation },
      title: formatMessage(messages.locationTitle),
      minHeight: height / 2 - top,
    },
  };
  const { content, button, title, minHeight } = views[view];

  return (
    <BottomSheetModal
      ref={sheet}
      name=""
      BottomSheetProps={{
        'aria-label': title || (coupon.businessName ?? undefined),
        onClose: close,
        onAnimate: (_from, to) => setIsLeaving(to < 0),
      }}
      ScreenHeaderProps={
        title === undefined
          ? undefined
          : {
              title,
              TitleProps: { variant: 'h6' },
              leftAction: <BackButton color="inherit" onClick={showOffer} testId={`${view}.Back`} />,
            }
      }
      ScreenContentProps={{ gutter: false }}
      ScreenProps={{ edges: ['left', 'right'] }}
      testId="CouponOfferBottomSheet"
    >
      <Animated.View
        key={view}
        entering={fadeIn}
        // Fading content would stand over the list after its sheet is gone.
        exiting={isLeaving ? undefined : fadeOut}
        style={{ minHeight }}
      >
        <Box cx={{ flexGrow: 1 }}>{content}</Box>
        <ScreenFooter gutter bottomInset>
          <Button variant="primary" size="large" fullWidth {...button} testId="CouponOfferFooter.Button" />
        </ScreenFooter>
      </Animated.View>
    </BottomSheetModal>
  );
}
