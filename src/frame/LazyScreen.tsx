import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { type ComponentType, type ReactNode, Suspense, use, useEffect, useState } from 'react';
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
const loadedScreens = new Map<ScreenLoader, ScreenComponent>();

/** Screen code is fetched once; after a failure the next call fetches it again. */
export function loadScreen(load: ScreenLoader): Promise<ScreenComponent> {
  const known = screens.get(load);
  if (known) return known;
  const screen = load();
  screens.set(load, screen);
  screen.then(
    (component) => loadedScreens.set(load, component),
    () => screens.delete(load),
  );
  return screen;
}

type LazyScreenProps = ScreenProps & {
  load: ScreenLoader;
  /** Shown while the code comes; without it a header with a way back. */
  fallback?: ReactNode;
};

export const LazyScreen = (props: LazyScreenProps) => (
  <ErrorBoundary FallbackComponent={ScreenFailure}>
    <LoadingOrLoadedScreen {...props} />
  </ErrorBoundary>
);

function LoadingOrLoadedScreen({ load, fallback = <LoadingScreen />, ...props }: LazyScreenProps) {
  // Loaded screens are drawn without `use`: even a settled promise would show the spinner for a moment.
  const [LoadedScreen] = useState(() => loadedScreens.get(load));
  // One promise per mount: if each render made a new one, a failing fetch would be repeated without end.
  const [screen] = useState(() => loadScreen(load));
  if (LoadedScreen) return <LoadedScreen {...props} />;
  return (
    <Suspense fallback={fallback}>
      <AwaitedScreen screen={screen} {...props} />
    </Suspense>
  );
}

function AwaitedScreen({ screen, ...props }: ScreenProps & { screen: Promise<ScreenComponent> }) {
  const Screen = use(screen);
  return <Screen {...props} />;
}

/** Most screens are there sooner: a way back that shows for a moment would hop to its place in their own header. */
const LONG_WAIT = 700;

/** Spinner with a way back if there is one, for screens that must load something before they can be drawn. */
export function LoadingScreen() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_WAIT);
    return () => clearTimeout(timer);
  }, []);
  const canGoBack = useNavigation().canGoBack() && isLong;
  return (
    <SafeAreaView style={{ flex: 1 }}>
      <ScreenHeader gutter leftAction={canGoBack && <BackButton onClick={() => LDNavigation.goBack()} />} />
      <Spinner cx={{ flex: 1 }} />
    </SafeAreaView>
  );
}
