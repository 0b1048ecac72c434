import { render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Dimensions, Text } from 'react-native';
import { logEvent } from '@/analytics/logEvent';
import { forceExperiments } from '@/config/experiments/experimentClient';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { LDScreenProvider } from '@/kit/native/LDScreenProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { device } from '@/platform/device/device';
import { createFeedModule, createTile, createTiles } from '../../testing/createFeedModule';
import type { FeedModule } from '../tiles';
import { LDModularFeedModuleGrid } from './LDModularFeedModuleGrid';
import { useModularFeedModuleGridDimension } from './useModularFeedModuleGridDimension';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn(), logSampledEvent: jest.fn() }));
const openPath = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();

const several = { formFactor: null };
const linked = (ids: string) => ({ grid: { actionPath: 'itemfeed?cid=2', tiles: createTiles(ids) } });
const only = (type: ModularFeedTileType) => ({ grid: { actionPath: null, tiles: [createTile('a', type)] } });

const withoutSeeMore = (gap = 0) =>
  forceExperiments({
    disc_fully_modular_home_feed: { seeMoreCta: false, moduleTitleSpaceStepForNoTitle: gap },
  });

afterEach(() => {
  forceExperiments({});
  jest.clearAllMocks();
});

describe('the room of a module', () => {
  const rowWidth = Dimensions.get('window').width - 8;
  const cell = rowWidth / 3;
  const heightOf = (more: Parameters<typeof createFeedModule>[0]) => {
    const { result } = renderHook(() => useModularFeedModuleGridDimension());
    const room = result.current.calculateDimension(createFeedModule(more));
    expect(room).toMatchObject({ gridRowWidth: rowWidth, colSpan: 3, rowSpan: 1 });
    return room.gridRowHeight;
  };

  it.each<[string, Parameters<typeof createFeedModule>[0], number]>([
    ['whole rows of its tiles', { ...several, title: 'T', ids: 'abcdefg' }, 32 + 56 + 2 * cell],
    ['a row that isn’t full', { ...several, ids: 'ab' }, 32 + cell],
    ['no tiles', { ...several, ids: '' }, 32],
    ['a subtitle and a way on', { title: 'T', subTitle: 'S', ...linked('abc') }, 32 + 64 + cell + 44],
    ['product ads', only(ModularFeedTileType.Ad_3PBing), 32 + 2 * cell],
    ['a banner', only(ModularFeedTileType.Banner), 32 + 48],
  ])('has a place for %s', (_, more, height) => {
    expect(heightOf(more)).toBeCloseTo(height);
  });

  it('has no margins and no way on where the feed has no “See more”', () => {
    withoutSeeMore(6);
    expect(heightOf({ title: 'T', ...linked('abc') })).toBeCloseTo(56 + cell);
    expect(heightOf({ rank: 0 })).toBeCloseTo(cell);
    expect(heightOf({ rank: 1 })).toBeCloseTo(24 + cell);
  });

  it('is one row of five on a tablet', () => {
    const tablet = jest.replaceProperty(device, 'isTablet', true);
    const { result } = renderHook(() => useModularFeedModuleGridDimension());
    const room = result.current.calculateDimension(createFeedModule({ ...several, ids: 'abcdefghijkl' }));
    expect(room).toMatchObject({ colSpan: 5, gridRowHeight: 32 + rowWidth / 5 });
    tablet.restore();
  });
});

describe('a module in a feed', () => {
  const show = (module: FeedModule) =>
    render(
      <IntlProvider locale="en">
        <LDScreenProvider screenName="Browse">
          <LDModularFeedModuleGrid
            module={module}
            tileItemRenderer={({ item }) => <Text>{`tile ${item.tileId}`}</Text>}
          />
        </LDScreenProvider>
      </IntlProvider>,
    );

  it.each([
    ['Bikes', 'name_of_module'],
    ['See more', 'See more'],
  ])('opens all of its tiles from “%s”', async (name, element) => {
    show(createFeedModule({ ...several, title: 'Bikes', rank: 2, searchId: 's', ...linked('abcdefg') }));
    expect(screen.getAllByText(/^tile/)).toHaveLength(6);
    await userEvent.press(screen.getByRole('button', { name }));
    expect(openPath).toHaveBeenCalledWith('itemfeed?cid=2');
    expect(logEvent).toHaveBeenCalledWith(
      'module_clicked_event',
      expect.objectContaining({
        element_name: element,
        screen_name: 'Browse',
        module_id: 'm',
        module_title: 'Bikes',
        module_rank: 2,
        search_id: 's',
        impression_id: 's_m',
      }),
    );
  });

  it('can’t be opened where it shows all that there is', () => {
    show(createFeedModule({ title: 'Bikes' }));
    expect(screen.getByText('Bikes')).toBeOnTheScreen();
    expect(screen.queryByRole('button')).not.toBeOnTheScreen();
  });
});
