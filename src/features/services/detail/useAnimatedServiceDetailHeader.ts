import { useAnimatedItemDetailHeader } from '@/domain/listing/useAnimatedItemDetailHeader';

/** The name is out of sight by then. */
const SCROLL_HEIGHT = 96;

/** The header tells whose page it is once the page itself no longer does. */
export const useAnimatedServiceDetailHeader = () => ({
  ...useAnimatedItemDetailHeader(),
  scrollHeight: SCROLL_HEIGHT,
});
