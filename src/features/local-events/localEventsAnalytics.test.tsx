import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { experimentClient } from '@/config/experiments/experimentClient';
import { useLocalEventsV2Experiment } from '@/domain/local-events/useLocalEventsV2Experiment';
import type { LocalEventDetailsFragment } from '@/graphql/generated/events';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { marketing } from '@/platform/services/marketing';
import { store } from '@/state/store';
import { useLocalEventsAnalytics } from './useLocalEventsAnalytics';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const log = jest.spyOn(firebaseAnalytics, 'logEvent');
const tellMarketing = jest.spyOn(marketing, 'logCustomEvent');
beforeEach(() => jest.clearAllMocks());

test('the first time that a device offers events is reported, once', () => {
  const getExperiment = jest.spyOn(experimentClient, 'getExperiment');
  const off = { value: {}, get: () => false } as unknown as ReturnType<typeof experimentClient.getExperiment>;
  getExperiment.mockReturnValueOnce(off);
  const open = () => renderHook(useLocalEventsV2Experiment, { wrapper }).result.current;
  expect(open()).toEqual({ isLocalEventsV2Enabled: false });
  expect(tellMarketing).not.toHaveBeenCalled();
  expect([open(), open()]).toEqual([{ isLocalEventsV2Enabled: true }, { isLocalEventsV2Enabled: true }]);
  const event = [
    'user_has_local_events_feed',
    expect.objectContaining({ element_name: 'local_events_v2_feed' }),
  ];
  expect(log.mock.calls.filter(([name]) => name === event[0])).toEqual([event]);
  expect(tellMarketing.mock.calls).toEqual([event]);
});

test('events tell what is known of an event, and of a search only if there was one', () => {
  const { result } = renderHook(useLocalEventsAnalytics, { wrapper });
  const event = { id: '7', title: 'Fair', minimumAge: null, price: '$5' } as LocalEventDetailsFragment;
  result.current.logEventDetail('LocalEventsDetails', event);
  expect(log.mock.calls[0]?.[1]).toMatchObject({ id: '7', event_cost: '$5', element_type: 'Screen' });
  expect(log.mock.calls[0]?.[1]).not.toHaveProperty('event_age');
  result.current.logKeywordSearch('');
  expect(log).toHaveBeenCalledTimes(1);
  result.current.logKeywordSearch('fair');
  expect(log.mock.calls[1]).toEqual([
    'search_performed',
    expect.objectContaining({ query: 'fair', screen_name: 'LocalEventsSearchFeed' }),
  ]);
});
