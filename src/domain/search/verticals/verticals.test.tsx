import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { experimentClient } from '@/config/experiments/experimentClient';
import { marketing } from '@/platform/services/marketing';
import { setStatsigUserReady } from '@/state/slices/experimentation';
import { store } from '@/state/store';
import { useHomeTabActiveState } from './useHomeTabActiveState';
import { useHomeTabScreens } from './useHomeTabScreens';
import { useHomeTabScreenTabs } from './useHomeTabScreenTabs';
import { registerVertical } from './verticals';

const Providers = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <IntlProvider locale="en">{children}</IntlProvider>
  </Provider>
);

const render = <Result,>(useHook: () => Result) => renderHook(useHook, { wrapper: Providers }).result.current;

const offered = () => render(useHomeTabScreenTabs).map(({ label }) => label);

const Screen = () => null;

const general = 'core_-_global_nav_bar_icon_ranking_test';
const regional = 'core_-_global_nav_bar_icon_ranking_test_-_dma';

/** Puts people into groups of some experiments. */
function assign(groups: Record<string, object>) {
  const { getExperiment } = experimentClient;
  jest.spyOn(experimentClient, 'getExperiment').mockImplementation((name) => {
    const experiment = getExperiment(name);
    const value = { ...experiment.value, ...groups[name] };
    return { value, get: (parameter) => value[parameter] };
  });
}

afterEach(() => jest.restoreAllMocks());

test('a vertical without screens is offered nowhere', () => {
  expect(offered()).toEqual(['For sale']);
  expect(render(useHomeTabScreens).map(({ name }) => name)).toEqual(['Items']);
});

describe('of all verticals', () => {
  beforeAll(() => {
    const names = ['Jobs', 'Services', 'Rentals', 'Coupons', 'LocalEventsOtherFeed', 'LocalNewsFeed'];
    for (const name of names) registerVertical(name, { HomeScreen: Screen, SearchSuggestionScreen: Screen });
  });

  const gatesOff = {
    'services_-_local_events_phase_2_sea': { has_local_events_phase2_Sea: false },
    'services_-_local_news_mvp': { is_enabled: false },
  };

  test.each([
    ['in the usual order', {}, 'For sale, Jobs, Services, Rentals, Coupons, Local events, Local news'],
    ['without those behind a gate', gatesOff, 'For sale, Jobs, Services, Rentals, Coupons'],
    [
      'in the experiment’s order',
      { ...gatesOff, [general]: { Jobs: 3, Services: 0 } },
      'For sale, Services, Rentals, Coupons, Jobs',
    ],
    [
      'in that of the region',
      { ...gatesOff, [general]: { Jobs: 3 }, [regional]: { enabled: true, Coupons: 0.5 } },
      'Coupons, For sale, Jobs, Services, Rentals',
    ],
  ])('people are offered them %s', (_, groups, expected) => {
    assign(groups);
    expect(offered().join(', ')).toBe(expected);
  });

  test('a strip shows the offered tabs of its navigator and marks the one on show', () => {
    assign({ ...gatesOff, [general]: { Jobs: 3 } });
    const routes = ['Jobs', 'Services', 'LocalNewsFeed', 'Rentals'].map((name) => ({ key: name, name }));
    const strip = render(() => useHomeTabActiveState({ index: 0, routes }));
    expect(strip.routes.map(({ name }) => name)).toEqual(['Services', 'Rentals', 'Jobs']);
    expect(strip.index).toBe(2);
  });

  test('each person’s are reported once', () => {
    assign(gatesOff);
    const log = jest.spyOn(marketing, 'logCustomEvent');
    const identify = (userID: string) => act(() => store.dispatch(setStatsigUserReady({ userID })));
    render(useHomeTabScreenTabs);
    expect(log).not.toHaveBeenCalled();
    identify('7');
    render(useHomeTabScreenTabs);
    expect(log.mock.calls).toEqual([
      [
        'verticals_enabled',
        { verticalsEnabled: { jobsV2: true, services: true, rentals: true, coupons: true } },
      ],
    ]);
    identify('8');
    expect(log).toHaveBeenCalledTimes(2);
  });
});
