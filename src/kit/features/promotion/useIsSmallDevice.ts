import { Dimensions } from 'react-native';

const SMALL_DEVICE = 390;

/** By the screen, not by the window: a phone doesn't become another one when its window is split. */
export const useIsSmallDevice = () => Dimensions.get('screen').width < SMALL_DEVICE;
