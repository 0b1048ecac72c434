import { Config } from '@/platform/bundle/buildConfig';
import { DrawnLater } from './DrawnLater';

const loadTools = () =>
  import('@/devtools/DevSettingsNavigator').then((module) => module.DevSettingsNavigator);

/** Only builds for developers load their tools, which show tokens and switch servers. */
export const DeveloperTools = () =>
  Config.SHOW_DEVELOPER_MENU === 'true' ? <DrawnLater load={loadTools} /> : null;
