import { type PropsWithChildren, Suspense } from 'react';
import { Environment } from '@/config/environment';
import { lazyPart } from '@/kit/core/lazyPart';
import { Config } from '@/platform/bundle/buildConfig';
import type { InitialProps } from '../App';

const E2ERun = lazyPart(() => import('./E2ERun').then((module) => module.E2ERun));

type E2EProviderProps = PropsWithChildren<{ initialProps: InitialProps }>;

/** Automated runs launch the app with `source: 'e2e'` and what else they need. Builds for the public ignore it. */
export function E2EProvider({ initialProps, children }: E2EProviderProps) {
  const { BACKEND_SERVER_TYPE = Environment.Production } = Config;
  if (initialProps.source !== 'e2e' || BACKEND_SERVER_TYPE === Environment.Production) return children;
  return (
    <Suspense>
      <E2ERun initialProps={initialProps}>{children}</E2ERun>
    </Suspense>
  );
}
