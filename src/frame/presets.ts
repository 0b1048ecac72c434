import {
  CardStyleInterpolators,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { Easing } from 'react-native';
import { LDAnimationType } from '@/kit/native/animation';
import { useColorForBackgroundColor } from '@/kit/native/theme/backgroundColors';

const timing = (duration: number, easing: (value: number) => number) =>
  ({ animation: 'timing', config: { duration, easing } }) as const;

const easeOut = Easing.out(Easing.ease);

const transitionSpec = {
  open: timing(LDAnimationType.Opens, easeOut),
  close: timing(LDAnimationType.ExitsAndClosings, easeOut),
};

/** Transparent cards keep the screen below them drawn. */
const transparentCard: StackNavigationOptions = {
  cardStyle: { backgroundColor: 'transparent' },
  detachPreviousScreen: false,
};

/** No animation: the way a card moves also moves the screen below it. */
const still: StackNavigationOptions = {
  animation: 'none',
  cardStyleInterpolator: CardStyleInterpolators.forNoAnimation,
};

/** First screen of the app: without this the stack would slide it in over nothing. */
export const firstScreenOptions: StackNavigationOptions = { animation: 'none' };

/** Slides in from the right. */
export const PushPopStackAnimationOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  transitionSpec,
};

/** Slides in from the right, and can't be swiped back. */
export const OnboardingStepOptions: StackNavigationOptions = {
  ...PushPopStackAnimationOptions,
  gestureEnabled: false,
};

/** Slides in from the right; a swipe back begins near the edge, as the gallery of a listing is swiped too. */
export const ListingDetailPushPopStackAnimationOptions: StackNavigationOptions = {
  ...PushPopStackAnimationOptions,
  gestureEnabled: true,
  gestureDirection: 'horizontal',
  gestureResponseDistance: 60,
};

/** Fades in, for a screen that seems to replace the one below, such as a search opened from its field. */
export const FadeStackAnimationOptions: StackNavigationOptions = {
  cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
  transitionSpec: { open: timing(200, easeOut), close: timing(200, easeOut) },
};

/** Slides up from the bottom. */
export const FullScreenModalOptions: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  transitionSpec,
};

/** Slides up from the bottom and can't be swiped away. */
export const ForcedFullScreenModalOptions: StackNavigationOptions = {
  ...FullScreenModalOptions,
  gestureEnabled: false,
};

export const FullScreenModalNoAnimateOptions: StackNavigationOptions = still;

/** The gallery is pulled down by a gesture of its own, which leaves enlarged photos alone. */
export const GalleryModalPushPopStackAnimationOptions: StackNavigationOptions = {
  ...ForcedFullScreenModalOptions,
  cardStyle: { backgroundColor: 'transparent' },
  // The page below follows the photos, and shows when the gallery is pulled.
  detachPreviousScreen: false,
};

const fade = timing(350, Easing.inOut(Easing.poly(2)));

/** Fades in over the darkened screen below. */
export const ModalDialogOverlayOptions: StackNavigationOptions = {
  ...transparentCard,
  cardOverlayEnabled: true,
  cardStyleInterpolator: ({ current }) => ({ cardStyle: { opacity: current.progress } }),
  transitionSpec: { open: fade, close: fade },
};

export const ModalCardOverlayOption: StackNavigationOptions = {
  ...transparentCard,
  ...still,
  cardOverlayEnabled: true,
};

/** For screens that draw a bottom sheet, which brings its own motion and backdrop. */
export const BottomSheetModalOptions: StackNavigationOptions = {
  ...transparentCard,
  ...still,
  cardOverlayEnabled: false,
};

export const PushPopNativeStackAnimationOptions = PushPopStackAnimationOptions;
export const BottomSheetModalNativeStackOptions = BottomSheetModalOptions;

/** For flows of several steps: the first card slides up over the darkened screen below. */
export function useMultiStepCardNavigatorOptions(): {
  MultiStepModalCardNavigatorOptions: StackNavigationOptions;
} {
  const backgroundColor = useColorForBackgroundColor('overlay');
  return {
    MultiStepModalCardNavigatorOptions: {
      ...FullScreenModalOptions,
      ...transparentCard,
      cardOverlayEnabled: true,
      cardStyleInterpolator: ({ current: { progress }, layouts: { screen } }) => ({
        cardStyle: {
          transform: [
            { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [screen.height, 0] }) },
          ],
        },
        overlayStyle: { backgroundColor, opacity: progress },
      }),
    },
  };
}
