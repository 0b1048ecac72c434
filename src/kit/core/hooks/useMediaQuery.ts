import { useWindowDimensions } from 'react-native';
import { breakpoints, type MediaQuery } from '../theme/breakpoints';

export function useMediaQuery({ min, max }: MediaQuery) {
  const { width } = useWindowDimensions();
  return width >= min && width < max;
}

/** True in the narrow layout of a phone, not in that of a tablet. */
export const useIsMobile = () => useMediaQuery(breakpoints.down('sm'));

export const useIsDesktop = () => useMediaQuery(breakpoints.up('md'));
