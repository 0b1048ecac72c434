import { useWindowDimensions } from 'react-native';
import { breakpoints, type MediaQuery } from '../theme/breakpoints';

export function useMediaQuery({ min, max }: MediaQuery) {
  const { width } = useWindowDimensions();
  return width >= min && width < max;
}

/** The narrow layout of a phone, not of a tablet. */
export const useIsMobile = () => useMediaQuery(breakpoints.down('sm'));

export const useIsDesktop = () => useMediaQuery(breakpoints.up('md'));
