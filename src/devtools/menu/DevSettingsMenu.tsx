import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { AnalyticsOutlined } from '@/kit/core/icons/AnalyticsOutlined';
import { CreditCardOutlined } from '@/kit/core/icons/CreditCardOutlined';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Experiments } from '@/kit/core/icons/Experiments';
import { Config } from '@/platform/buildConfig';
import { Network, ServerSettings, Storage } from '../icons';
import { AnalyticsRoute, DevSettingsRoute, ExperimentationRoute, NetworkRoute } from '../routes';
import { DevSettingsMenuItem } from './DevSettingsMenuItem';

interface MenuEntry {
  label: string;
  Icon: SvgIconComponent;
  route: string;
  /** The build value that must be "true". */
  gate?: keyof typeof Config;
}

const entries: readonly MenuEntry[] = [
  {
    label: 'Experiments',
    Icon: Experiments,
    route: ExperimentationRoute.DevSettings,
    gate: 'SHOW_EXPERIMENT_MENU',
  },
  { label: 'Network', Icon: Network, route: NetworkRoute.DevSettingsNetwork },
  { label: 'Analytics', Icon: AnalyticsOutlined, route: AnalyticsRoute.DevSettingsAnalytics },
  {
    label: 'Server settings',
    Icon: ServerSettings,
    route: DevSettingsRoute.ServerSettings,
    gate: 'SHOW_SERVER_MENU',
  },
  { label: 'Storage', Icon: Storage, route: DevSettingsRoute.Storage },
  { label: 'Wallets', Icon: CreditCardOutlined, route: DevSettingsRoute.Wallets },
];

export function DevSettingsMenu() {
  const { navigate } = useNavigation<StackNavigationProp<ParamListBase>>();
  return entries
    .filter(({ gate }) => !gate || Config[gate] === 'true')
    .map(({ label, Icon, route }) => (
      <DevSettingsMenuItem key={route} label={label} Icon={Icon} onClick={() => navigate(route)} />
    ));
}
