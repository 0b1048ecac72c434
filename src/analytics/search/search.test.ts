/*
 * Checks the search and feed trackers against the exact events they send, with the three outgoing
 * services mocked. The tests drive the public trackers and read the recorded calls, so the
 * building of parameters is covered along with the choice of service. The last group renders
 * useTrackNoResults and counts its events.
 */
import { renderHook } from '@testing-library/react-native';
import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { logEvent } from '../logEvent';
import { LDAnalyticsBrowse } from './LDAnalyticsBrowse';
import { LDAnalyticsFeedTiles } from './LDAnalyticsFeedTiles';
import { LDAnalyticsKeywordSearch } from './LDAnalyticsKeywordSearch';
import { LDSearchLocationPickerEventHandlers } from './LDSearchLocationPickerEventHandlers';
import { useTrackNoResults } from './useTrackNoResults';

// Jest moves these mocks above the imports, so the trackers receive the mocked functions when they
// load.
jest.mock('../logEvent', () => ({ logEvent: jest.fn() }));
jest.mock('../appsflyer', () => ({ logAppsflyerEvent: jest.fn() }));
jest.mock('../braze', () => ({ logBrazeEvent: jest.fn() }));

/**
 * Typed by logEvent, yet also used for the other two services, whose calls likewise hold a name
 * and parameters.
 */
const sent = (log: typeof logEvent) => jest.mocked(log).mock.calls;

// Clears the recorded calls between tests; without it the exact call lists below would include
// those of earlier tests.
beforeEach(jest.clearAllMocks);

// The identifier '5.12.3' gives the levels '5' and '12', and its third part is not sent. The
// identifier '5' leaves the second level undefined.
test('a press in a feed tells the levels of its category that exist', () => {
  const press = { elementName: 'Filter', screenName: 'Search', searchSessionId: 's1' } as const;
  LDAnalyticsKeywordSearch.trackButtonClick({ ...press, categoryId: '5.12.3' });
  LDAnalyticsKeywordSearch.trackButtonClick({ ...press, categoryId: '5' });
  const params = {
    screen_name: 'Search',
    element_name: 'Filter',
    element_type: 'Button',
    action_type: 'Click',
  };
  expect(sent(logEvent)).toEqual([
    ['keyword_search_ui_event', { ...params, category_id_L1: '5', category_id_L2: '12', search_id: 's1' }],
    [
      'keyword_search_ui_event',
      { ...params, category_id_L1: '5', category_id_L2: undefined, search_id: 's1' },
    ],
  ]);
});

// The same module is sent through both trackers. Only the viewed event carries module_type, and
// the element name changes from the title 'New' to the pressed 'SeeAll'.
test('modules are known by their title while they are seen, and by what was pressed in them', () => {
  const module = { moduleId: 'm', moduleTitle: 'New', moduleRank: 2, searchId: 's', collection: 'c' };
  const common = {
    module_id: 'm',
    module_title: 'New',
    module_rank: 2,
    search_id: 's',
    module_collection: 'c',
    screen_name: 'Home',
  };
  LDAnalyticsBrowse.trackModuleViewed({ ...module, screenName: 'Home', moduleType: 'grid' });
  LDAnalyticsBrowse.trackModuleClicked({ ...module, screenName: 'Home', clickElementName: 'SeeAll' });
  expect(sent(logEvent)).toEqual([
    [
      'module_viewed_event',
      { ...common, module_type: 'grid', action_type: 'Show', element_type: 'Module', element_name: 'New' },
    ],
    [
      'module_clicked_event',
      { ...common, action_type: 'Click', element_type: 'Button', element_name: 'SeeAll' },
    ],
  ]);
});

test('the marketing service hears of pressed jobs only', () => {
  const press = { screenName: 'Jobs', ldAdId: 'ad', category: 'Food', jobSource: 'TALROO' };
  // Each of these presses meets one condition only: the first has a job id on another kind of
  // tile, the second is a job without an id.
  LDAnalyticsFeedTiles.trackTileClick({ ...press, tileType: 'LISTING', jobId: '7' });
  LDAnalyticsFeedTiles.trackTileClick({ ...press, tileType: 'JOB' });
  expect(sent(logBrazeEvent)).toEqual([]);

  LDAnalyticsFeedTiles.trackTileClick({ ...press, tileType: 'JOB', jobId: '7' });
  const params = {
    screen_name: 'Jobs',
    tile_type: 'JOB',
    job_id: '7',
    ad_id: 'ad',
    job_category: 'Food',
    job_source: 'talroo',
    action_type: 'Click',
    element_type: 'Tile',
  };
  expect(sent(logBrazeEvent)).toEqual([['tile_clicked_event', params]]);
  // All three presses reach the ordinary log, including the two that the marketing service did not
  // get.
  expect(sent(logEvent)).toHaveLength(3);
  expect(sent(logEvent).at(-1)).toEqual(['tile_clicked_event', params]);
});

// Three handlers give four events, because asking for the current location also reports the
// dialogue.
test('the location picker reports its steps; its buttons count for attribution', () => {
  const picker = new LDSearchLocationPickerEventHandlers(true);
  picker.onFocusZipCodeTextInput();
  picker.onGetMyLocationClick();
  picker.onSaveLocationClick(false);
  expect(
    sent(logEvent).map(([, params]) => [params?.action_type, params?.element_name, params?.success]),
  ).toEqual([
    ['Click', 'Delete', undefined],
    ['Click', 'GetMyLocation', undefined],
    ['Show', 'TurnOnLocationDialogue', undefined],
    ['Click', 'Save', false],
  ]);
  // The picker was made for a first search, so every event must carry that screen name.
  expect(sent(logEvent).every(([, params]) => params?.screen_name === 'SetZipCodeFTUE')).toBe(true);
  // Two of the four events are button presses and reach attribution; Save is among them although
  // its success is false.
  expect(sent(logAppsflyerEvent).map(([name, params]) => [name, params?.element_name])).toEqual([
    ['location_set_success', 'GetMyLocation'],
    ['location_set_success', 'Save'],
  ]);
});

describe('a list opened from an item', () => {
  // The item id is a number here and text in the lists below, so recognising the original item
  // must not depend on the type.
  const referrer = { screenName: 'ItemDetail', action: { type: 'SeeMore' }, metadata: { itemId: 7 } };
  const listed = { id: '8', listingId: 'a-8', state: 'LISTED' };
  const origin = { id: '7', listingId: 'a-7', state: 'LISTED' };
  const sold = { id: '9', state: 'SOLD' };

  // The last column is the number of events expected. The original item and sold items do not
  // count as results, so a list made only of these gives one event. An item without a state does
  // count, which is why the last row gives none.
  test.each([
    ['nothing', [], 1],
    ['the item alone', [origin], 1],
    ['only what is sold', [sold, { ...sold, id: '10' }], 1],
    ['another item', [listed], 0],
    ['another item beside it', [origin, listed], 0],
    ['an item whose state is unknown', [{ id: '8' }, sold], 0],
  ])('that shows %s', (_, items, events) => {
    renderHook(() => useTrackNoResults(referrer, items, false, 'Profile'));
    expect(logEvent).toHaveBeenCalledTimes(events);
  });

  // The list is empty while loading, then holds an item, then is empty again. Neither empty moment
  // may be reported: the first comes before loading ends and the second after the list was judged.
  test('is judged once, when it has loaded', () => {
    const { rerender } = renderHook(
      ({ items, loading }: { items: (typeof listed)[]; loading: boolean }) =>
        useTrackNoResults(referrer, items, loading, 'Profile'),
      { initialProps: { items: [], loading: true } },
    );
    rerender({ items: [listed], loading: false });
    rerender({ items: [], loading: false });
    expect(logEvent).not.toHaveBeenCalled();
  });
});
