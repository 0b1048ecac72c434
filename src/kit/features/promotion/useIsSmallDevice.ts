import { Dimensions } from 'react-native';

const SMALL_DEVICE = 390;

/** Small phones, by the screen's width: the window's would change when people split it. */
export const useIsSmallDevice = () => Dimensions.get('screen').width < SMALL_DEVICE;
