import { useScrollAwayContext } from './ScrollAwayProvider';

/** For the list under a scroll-away header: its rows begin below it, and its scrolling moves it. */
export function useScrollAwayListProps() {
  const { headerHeight, subHeaderHeight, onScroll } = useScrollAwayContext();
  const height = headerHeight + subHeaderHeight;
  return { contentContainerStyle: { paddingTop: height }, progressViewOffset: height, onScroll };
}
