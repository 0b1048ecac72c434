import { type PropsWithChildren, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { setShouldLogSampledEvents } from '@/analytics/logEvent';
import { useGetAppStateQuery } from '@/graphql/generated/app';
import { useOnReconnect } from '@/kit/core/hooks/useOnReconnect';
import { getDeviceClass, getVersion } from '@/platform/device/device';
import { OS } from '@/platform/device/os';
import { useHasAuthTokens } from '@/state/session/session';

const LONGEST_WAIT = 1000;
const REST = 500;

/** Size of the window once it rests: browsers change it many times while its edge is dragged or an address bar slides in. */
function useViewportSize() {
  const { width, height } = useWindowDimensions();
  const [size, setSize] = useState({ width, height });
  useEffect(() => {
    if (size.width === width && size.height === height) return undefined;
    const timer = setTimeout(() => setSize({ width, height }), REST);
    return () => clearTimeout(timer);
  }, [size, width, height]);
  return size;
}

/** Asks for all that the start needs at once. Weak phones draw the screens only when it is there. */
export function AppStateProvider({ children }: PropsWithChildren) {
  const shouldBlockRender = OS === 'android' && getDeviceClass() === 'low';
  const [isWaiting, setIsWaiting] = useState(shouldBlockRender);

  const { data, refetch } = useGetAppStateQuery({
    variables: {
      hasAuthTokens: useHasAuthTokens(),
      appVersion: getVersion(),
      categoryTaxonomyInput: {},
      shouldBlockRender,
      userContextInput: { viewportSize: useViewportSize() },
    },
    context: { httpOptions: { maxConnectionRetries: 3, shouldRetryGraphqlErrors: true } },
  });
  // Who needs a part of this answer reads it from the cache, and never asks for it.
  useOnReconnect(() => {
    if (!data) refetch().catch(() => undefined);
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
