import { type ComponentType, useEffect, useState } from 'react';
import { Config } from '@/platform/buildConfig';

/** They wait for the first screen, and measuring the start doesn't measure them. */
const SETTLING_TIME = 1500;

const loadTools = () =>
  import('@/devtools/DevSettingsNavigator').then((module) => module.DevSettingsNavigator);

/** Only builds for developers load their tools, which show tokens and switch servers. */
export function DeveloperTools() {
  const [Tools, setTools] = useState<ComponentType>();

  useEffect(() => {
    if (Config.SHOW_DEVELOPER_MENU !== 'true') return undefined;
    const show = () =>
      loadTools().then(
        (component) => setTools(() => component),
        () => undefined,
      );
    const timer = setTimeout(show, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, []);

  return Tools ? <Tools /> : null;
}
