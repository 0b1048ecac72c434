import { FeedContentType } from '@/config/FeedContentType';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { ModularFeedModuleFormFactor, ModularFeedTileType } from '@/graphql/generated/schema';
import * as os from '@/platform/device/os';
import {
  createFeedModule as module,
  createTile as tile,
  createTiles as tiles,
} from '../../testing/createFeedModule';
import type { FeedModule, FeedTile } from '../tiles';
import { convertFeedItemsToGridItems } from './gridItems';
import type { GridOptions } from './tileGridItem';

const { Ad_1P, Ad_1PLocalDisplay, Ad_3PBing, Banner, EmptyState, Job, SearchAlert } = ModularFeedTileType;

const convert = (options: GridOptions) => convertFeedItemsToGridItems({ columns: 3, ...options });

/** The ids in order; the title of a module is in brackets. */
const order = (options: GridOptions) =>
  convert(options)
    .map(({ item }) =>
      'module' in item ? `[${item.tileType === 'moduleHeader' ? item.module.title : 'more'}]` : item.tileId,
    )
    .join('');

describe('the room of a tile', () => {
  const rest = tiles('abcdefghijkl');
  test.each<[string, GridOptions, object]>([
    ['a banner', { tiles: [tile('b', Banner)] }, { colSpan: 3, fullRowHeight: 48, noBackfill: true }],
    ['a job', { tiles: [tile('j', Job)] }, { colSpan: 3, fullRowHeight: 0 }],
    ['an empty state', { tiles: [tile('e', EmptyState)] }, { colSpan: 3, fullRowHeight: 0 }],
    ['an alert alone', { tiles: [tile('s', SearchAlert)] }, { fullRowHeight: 500 }],
    [
      'an alert among jobs',
      { tiles: [tile('s', SearchAlert)], feedType: FeedContentType.Jobs },
      { fullRowHeight: 0 },
    ],
    ['an early alert', { tiles: [...rest.slice(0, 9), tile('s', SearchAlert)] }, { fullRowHeight: 0.001 }],
    ['a later alert', { tiles: [...rest.slice(0, 10), tile('s', SearchAlert)] }, { fullRowHeight: 260 }],
    ['a product ad', { tiles: [tile('p', Ad_3PBing)] }, { colSpan: 1, rowSpan: 2 }],
    ['a product ad with details', { tiles: [tile('p', Ad_3PBing)], shouldShowDetails: true }, { rowSpan: 1 }],
  ])('%s', (_, options, room) => {
    expect(convert(options).at(-1)).toMatchObject(room);
  });

  test('every n-th promoted listing is large', () => {
    const promoted = [...'abcdef'].map((id) => tile(id, Ad_1P));
    const spans = convert({ tiles: promoted, largeSellerAdFrequency: 3 }).map(({ rowSpan }) => rowSpan);
    expect(spans).toEqual([1, 1, 2, 1, 1, 2]);
  });
});

test('a kind of tile that the app doesn’t know leaves the others alone', () => {
  const unknown: FeedTile = JSON.parse('{ "tileId": "?", "tileType": "HOLOGRAM" }');
  expect(order({ tiles: [...tiles('a'), unknown, ...tiles('b')] })).toBe('ab');
});

describe('a module', () => {
  const list = tiles('abcdefg');

  test.each<[string, Partial<FeedModule> & { ids?: string }, string]>([
    ['before the tile that it names, between whole rows', { title: 'T', feedIndex: 4 }, 'abcdef[T]XYZg'],
    ['after the rows that it names', { title: 'T', rowIndex: 1 }, 'abc[T]XYZdefg'],
    ['without a title', { rowIndex: 1 }, 'abcXYZdefg'],
    ['with a single row of its tiles', { title: 'T', rowIndex: 1, ids: 'RSTUVWX' }, 'abc[T]RSTdefg'],
  ])('stands %s', (_, more, expected) => {
    expect(order({ tiles: list, modules: [module(more)] })).toBe(expected);
  });

  test('waits for its row while pages follow, and stands at the end otherwise', () => {
    const options = { tiles: list, modules: [module({ title: 'T', rowIndex: 5 })] };
    expect(order(options)).toBe('abcdefg');
    expect(order({ ...options, isEndOfFeedReached: true })).toBe('abcdefg[T]XYZ');
  });

  test('leaves no gap above it where ads take more than a cell', () => {
    const high = tile('H', Ad_3PBing);
    const wide = tile('W', Ad_1PLocalDisplay);
    const modules = [module({ title: 'T', rowIndex: 1 })];
    expect(order({ tiles: [...tiles('ab'), high, ...tiles('cde')], modules })).toBe('abHcd[T]XYZe');
    expect(order({ tiles: [...tiles('a'), wide, ...tiles('bcd')], modules })).toBe('aWbc[T]XYZd');
    const begun = [...tiles('ab'), high, ...tiles('c')];
    expect(order({ tiles: begun, modules })).toBe('abHc');
    expect(order({ tiles: begun, modules, isEndOfFeedReached: true })).toBe('abHc[T]XYZ');
  });

  test('leads on to the rest where it has one', () => {
    const modules = [module({ rowIndex: 0, grid: { actionPath: 'itemfeed?cid=2', tiles: tiles('XYZ') } })];
    expect(order({ tiles: list, modules })).toBe('XYZabcdefg');
    expect(order({ tiles: list, modules, includeModuleSeeMoreFooter: true })).toBe('XYZ[more]abcdefg');
  });

  test('takes its listings out of the feed below', () => {
    expect(order({ tiles: tiles('abcXd'), modules: [module({ rowIndex: 1 })] })).toBe('abcXYZd');
  });

  test('that is swiped sideways is one entry, and none on Android, which can’t draw it', () => {
    const modules = [module({ formFactor: ModularFeedModuleFormFactor.Carousel, rowIndex: 1 })];
    const logError = jest.spyOn(LdAnalyticsDebug, 'logError').mockImplementation();
    expect(order({ tiles: list, modules })).toBe('abcdefg');
    expect(logError).toHaveBeenCalledTimes(1);
    const platform = jest.replaceProperty(os, 'OS', 'ios');
    const carousel = convert({ tiles: list, modules })[3];
    expect(carousel).toMatchObject({ colSpan: 3, item: { moduleId: 'm', tiles: [{}, {}, {}] } });
    platform.restore();
  });

  test('of an unknown form is left out', () => {
    expect(order({ tiles: list, modules: [module({ formFactor: null, rowIndex: 1 })] })).toBe('abcdefg');
  });
});
