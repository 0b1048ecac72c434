import { type ComponentType, useEffect, useState } from 'react';

/** Delay in milliseconds: by then the first screen is drawn, and its start has been measured. */
const SETTLING_TIME = 1500;

/** Loads and draws a component that the first screen doesn't need. `load` must stay the same function. */
export function DrawnLater({ load }: { load: () => Promise<ComponentType> }) {
  const [Component, setComponent] = useState<ComponentType>();

  useEffect(() => {
    const show = () =>
      load().then(
        (component) => setComponent(() => component),
        () => undefined,
      );
    const timer = setTimeout(show, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [load]);

  return Component ? <Component /> : null;
}
