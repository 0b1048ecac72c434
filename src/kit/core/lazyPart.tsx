import { type ComponentType, lazy, type ReactNode, useEffect, useState } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';

/** Pauses before a part's code is asked for again. */
const PAUSES_MS = [1000, 3000];

async function loadPatiently<Result>(load: () => Promise<Result>): Promise<Result> {
  for (const pause of PAUSES_MS) {
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return load();
}

type LostPart<Props> = (props: Props & { error: unknown }) => ReactNode;

function withError<Props extends object>(Lost: LostPart<Props>, error: unknown, onDrawn: () => void) {
  return function DrawnLostPart(props: Props) {
    useEffect(() => onDrawn(), []);
    return <Lost {...props} error={error} />;
  };
}

/**
 * A part of a screen whose code is fetched when it is first drawn, inside a `Suspense`. Code that stays lost leaves out
 * the part and not the screen around it, or draws `Lost` in its place; the next one to be drawn asks for it again.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Lost: LostPart<Props> = () => null,
) {
  let fetched: ComponentType<Props> | undefined;

  const forget = () => {
    fetched = undefined;
  };
  const replace = (error: unknown) => {
    LdAnalyticsDebug.logError(error, 'The code of a part of the screen is lost');
    return withError(Lost, error, forget);
  };
  const fetchPart = () => {
    fetched ??= lazy(async () => ({ default: await loadPatiently(load).catch(replace) }));
    return fetched;
  };

  return function LazyPart(props: Props) {
    // Kept while mounted: a part that was left out doesn't come back under somebody's finger.
    const [Part] = useState(fetchPart);
    return <Part {...props} />;
  };
}
