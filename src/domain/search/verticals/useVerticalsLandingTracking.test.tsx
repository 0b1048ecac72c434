import { openScreen } from '@/domain/testing/openScreen';
import { recordedCalls } from '@/platform/services/recorder';
import { useVerticalsLandingTracking } from './useVerticalsLandingTracking';

function JobsPage() {
  useVerticalsLandingTracking('/jobs-feed', 'jobsV2');
  return null;
}

it('reports a vertical once in a run, without what isn’t known', async () => {
  await openScreen(JobsPage, { route: 'Jobs' });
  await openScreen(JobsPage, { route: 'Jobs' });
  const events = recordedCalls('marketing').flatMap(({ details }) => {
    const { name, properties, params } = details as Record<string, unknown>;
    return name === 'feed_viewed' ? [properties ?? params] : [];
  });
  expect(events).toEqual([
    expect.objectContaining({
      feed_name: 'jobsV2',
      screen_name: '/jobs-feed',
      screen_route: 'Jobs',
      action_type: 'Show',
      is_deep_link: 'false',
    }),
  ]);
  expect(Object.values(events[0] ?? {})).not.toContain(undefined);
});
