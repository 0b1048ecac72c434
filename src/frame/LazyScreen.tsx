import type { ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { type ComponentType, Suspense, use } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/kit/core/error/ErrorBoundary';
import { Spinner } from '@/kit/core/Spinner';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ScreenFailure } from './ScreenFailure';

type ScreenProps = StackScreenProps<ParamListBase>;
type ScreenComponent = ComponentType<ScreenProps>;

/** Fetches a screen's code: `() => import('...').then((module) => module.SomeScreen)`. */
export type ScreenLoader = () => Promise<ScreenComponent>;

const screens = new Map<ScreenLoader, Promise<ScreenComponent>>();

/** Fetched once; after a failure the next try asks anew. */
export function loadScreen(load: ScreenLoader): Promise<ScreenComponent> {
  const known = screens.get(load);
  if (known) return known;
  const screen = load();
  screens.set(load, screen);
  screen.catch(() => screens.delete(load));
  return screen;
}

export const LazyScreen = ({ load, ...props }: ScreenProps & { load: ScreenLoader }) => (
  <ErrorBoundary FallbackComponent={ScreenFailure}>
    <Suspense fallback={<LoadingScreen />}>
      <LoadedScreen load={load} {...props} />
    </Suspense>
  </ErrorBoundary>
);

function LoadedScreen({ load, ...props }: ScreenProps & { load: ScreenLoader }) {
  const Screen = use(loadScreen(load));
  return <Screen {...props} />;
}

const LoadingScreen = () => (
  <SafeAreaView style={{ flex: 1 }}>
    <ScreenHeader gutter leftAction={<BackButton onClick={() => LDNavigation.goBack()} />} />
    <Spinner cx={{ flex: 1 }} />
  </SafeAreaView>
);
