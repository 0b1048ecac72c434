import { renderHook } from '@testing-library/react-native';
import { logEvent, logSampledEvent } from '@/analytics/logEvent';
import { FeedContentType } from '@/config/FeedContentType';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { ModularFeedModuleTileTypes } from '../grid/moduleGridItems';
import type { FeedGridItem } from '../grid/tileGridItem';
import type { FeedModule } from '../tiles';
import { FeedEventNames } from './feedEvents';
import { useFeedInteractedAnalytics } from './useFeedInteractedAnalytics';
import { useFeedItemGridImpressionTracking } from './useFeedItemGridImpressionTracking';
import { useFeedPositionTracking } from './useFeedPositionTracking';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn(), logSampledEvent: jest.fn() }));
beforeEach(jest.clearAllMocks);

const scrollTo = (y: number) => ({ contentOffset: { y } });

test('a search reports the first thing that somebody does with its results, without the photo', () => {
  const { result, rerender } = renderHook(
    (searchSessionId: string) =>
      useFeedInteractedAnalytics({
        eventName: FeedEventNames.SearchInteracted,
        searchSessionId,
        feedParams: { q: 'bike', IMAGE_BINARY_BASE64: 'photo' },
      }),
    { initialProps: 's1' },
  );
  result.current.trackFeedScrollInteracted({ nativeEvent: scrollTo(0) });
  expect(logEvent).not.toHaveBeenCalled();
  result.current.trackFeedTileInteracted(4, 't');
  result.current.trackFeedScrollInteracted(scrollTo(10));
  rerender('s2');
  result.current.trackFeedPullToRefreshInteracted();
  const params = { q: 'bike', IMAGE_BINARY_BASE64: undefined };
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['search_interacted', { ...params, search_id: 's1', type: 'Tap', index: 4, tileId: 't' }],
    ['search_interacted', { ...params, search_id: 's2', type: 'Pull' }],
  ]);
});

describe('the position in a feed', () => {
  const track = (feedType = FeedContentType.Default) => {
    const { current } = renderHook(() => useFeedPositionTracking({ searchId: 's', feedType })).result;
    const show = (isVisible: boolean, rowNumber: number) =>
      current.onVisibilityChangeFeedPositionHandler(
        isVisible,
        { cells: [0, 1, 2].map((col) => ({ index: rowNumber * 3 + col })) },
        rowNumber,
      );
    return {
      show: (...rows: number[]) => rows.map((row) => show(true, row)),
      hide: (row: number) => show(false, row),
      scroll: (...offsets: number[]) => offsets.map((y) => current.onScrollFeedPositionHandler(scrollTo(y))),
      leave: current.onBlurFeedPositionHandler,
    };
  };

  /** State, directions before and after, first and last tile. */
  const reports = () =>
    jest
      .mocked(logSampledEvent)
      .mock.calls.map(([, params]) => [
        params?.state,
        params?.scroll_direction_before_change,
        params?.scroll_direction_after_change,
        params?.top_left_index,
        params?.bottom_right_index,
      ]);

  test('is told when somebody starts, turns round and leaves', () => {
    const { show, hide, scroll, leave } = track();
    leave();
    show(3, 4);
    scroll(-20, 50, 50, 90, 40);
    show(2, 3);
    hide(4);
    scroll(0, 30);
    leave();
    expect(reports()).toEqual([
      ['transition_off_feed', 'none', undefined, -1, -1],
      ['start', 'none', 'down', 9, 14],
      ['scroll_direction_change', 'down', 'up', 9, 14],
      ['start', 'none', 'down', 6, 11],
      ['transition_off_feed', 'down', undefined, 6, 11],
    ]);
  });

  test('leaves the turns out among jobs', () => {
    track(FeedContentType.Jobs).scroll(50, 90, 40);
    expect(reports().map(([state]) => state)).toEqual(['start']);
  });
});

test('a module is reported once, whether it has a title above its tiles or draws them itself', () => {
  const { current } = renderHook(useFeedItemGridImpressionTracking).result;
  const module = (moduleId: string) => ({ moduleId, title: 'Near you' }) as FeedModule;
  const item = { tileId: 't', moduleId: 'tile' };
  const cells = [
    { ...item, tileType: ModularFeedModuleTileTypes.ModularFeedModuleHeader, module: module('titled') },
    { ...item, tileType: ModularFeedModuleTileTypes.ModularFeedModuleShelf, ...module('shelf'), tiles: [] },
    { ...item, tileType: ModularFeedTileType.Listing },
  ].map((entry) => ({ item: { item: entry as FeedGridItem['item'], rowSpan: 1, colSpan: 1 } }));
  current.onVisibilityChangeModuleImpressionHandler(true, { cells });
  current.onVisibilityChangeModuleImpressionHandler(true, { cells });
  const reported = jest.mocked(logEvent).mock.calls.map(([name, params]) => [name, params?.module_id]);
  expect(reported).toEqual([
    ['module_viewed_event', 'titled'],
    ['module_viewed_event', 'shelf'],
  ]);
});
