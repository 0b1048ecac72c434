import { type PropsWithChildren, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { setShouldLogSampledEvents } from '@/analytics/logEvent';
import { useGetAppStateQuery } from '@/graphql/generated/app';
import { getDeviceClass, getVersion } from '@/platform/device/device';
import { OS } from '@/platform/device/os';
import { useHasAuthTokens } from '@/state/session/session';

const LONGEST_WAIT = 1000;

/** Asks for all that the start needs at once. Weak phones draw the screens only when it is there. */
export function AppStateProvider({ children }: PropsWithChildren) {
  const { width, height } = useWindowDimensions();
  const shouldBlockRender = OS === 'android' && getDeviceClass() === 'low';
  const [isWaiting, setIsWaiting] = useState(shouldBlockRender);

  const { data } = useGetAppStateQuery({
    variables: {
      hasAuthTokens: useHasAuthTokens(),
      appVersion: getVersion(),
      categoryTaxonomyInput: {},
      shouldBlockRender,
      userContextInput: { viewportSize: { width, height } },
    },
  });

  const shouldLogSampledEvents = data?.configs?.analytics?.shouldLogSampledEvents === true;
  useEffect(() => {
    setShouldLogSampledEvents(shouldLogSampledEvents);
  }, [shouldLogSampledEvents]);

  const isAnswered = data !== undefined;
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), isAnswered ? 0 : LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isAnswered]);

  return isWaiting ? null : children;
}
