import { useState } from 'react';
import { AppTimingMark, markAppTiming } from '@/analytics/performance/appTiming';
import { launchProperties } from '@/platform/bundle/launchProperties';
import { linking } from '@/platform/other-apps/linking';
import { InternalAppProvider } from './InternalAppProvider';
import { ReduxProvider } from './providers/ReduxProvider';

export type InitialProps = { isColdStart: boolean; source?: string; [property: string]: unknown };

let isColdStart = true;

/** The first root of a process is a cold start; one that is drawn again while the process lives isn't. */
const takeColdStart = (link: unknown) => {
  const isFirst = isColdStart;
  isColdStart = false;
  if (!isFirst) linking.noteReopening(link);
  return isFirst;
};

const AppProvider = ({ initialProps }: { initialProps: InitialProps }) => {
  if (initialProps.isColdStart) markAppTiming(AppTimingMark.JSAppStartTime);
  return (
    <ReduxProvider>
      <InternalAppProvider initialProps={initialProps} />
    </ReduxProvider>
  );
};

export const App = (props: Record<string, unknown>) => {
  const [isFirst] = useState(() => takeColdStart(props.link));
  return <AppProvider initialProps={{ ...launchProperties, ...props, isColdStart: isFirst }} />;
};
