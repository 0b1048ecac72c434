import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { AnalyticsOutlined } from '@/kit/core/icons/AnalyticsOutlined';
import { ClearOutlined } from '@/kit/core/icons/ClearOutlined';
import { CreditCardOutlined } from '@/kit/core/icons/CreditCardOutlined';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { ErrorOutlined } from '@/kit/core/icons/ErrorOutlined';
import { Experiments } from '@/kit/core/icons/Experiments';
import { Gyrant } from '@/kit/core/icons/Gyrant';
import { NotificationsOutlined } from '@/kit/core/icons/NotificationsOutlined';
import { Promote } from '@/kit/core/icons/Promote';
import { Config } from '@/platform/bundle/buildConfig';
import {
  Bug,
  Cache,
  Code,
  Identifiers,
  Network,
  Performance,
  ServerSettings,
  Storage,
  Store,
  Theme,
} from '../icons';
import {
  AdsRoute,
  AnalyticsRoute,
  AnimationExamplesRoute,
  DebugRoute,
  DevSettingsRoute,
  ExperimentationRoute,
  FeedDebugRoute,
  GraphqlRoute,
  InstrumentationRoute,
  NetworkRoute,
  NotificationsRoute,
  ReduxRoute,
  ThemeRoute,
} from '../routes';
import { DevSettingsMenuItem } from './DevSettingsMenuItem';

interface MenuEntry {
  label: string;
  Icon: SvgIconComponent;
  route: string;
  /** The build value that must be "true" for the entry to show. */
  gate?: keyof typeof Config;
}

const entries: readonly MenuEntry[] = [
  { label: 'Identifiers', Icon: Identifiers, route: DevSettingsRoute.Identifiers },
  { label: 'Ads settings', Icon: Promote, route: AdsRoute.DevSettingsAds },
  {
    label: 'Experiments',
    Icon: Experiments,
    route: ExperimentationRoute.DevSettings,
    gate: 'SHOW_EXPERIMENT_MENU',
  },
  { label: 'Performance', Icon: Performance, route: InstrumentationRoute.DevSettingsPerformance },
  { label: 'Network', Icon: Network, route: NetworkRoute.DevSettingsNetwork },
  { label: 'Analytics', Icon: AnalyticsOutlined, route: AnalyticsRoute.DevSettingsAnalytics },
  { label: 'Theme', Icon: Theme, route: ThemeRoute.DevSettingsTheme },
  {
    label: 'Server settings',
    Icon: ServerSettings,
    route: DevSettingsRoute.ServerSettings,
    gate: 'SHOW_SERVER_MENU',
  },
  { label: 'Apollo cache', Icon: Cache, route: GraphqlRoute.DevSettingsApolloCache },
  { label: 'Redux', Icon: Store, route: ReduxRoute.DevSettingsRedux },
  { label: 'Storage', Icon: Storage, route: DevSettingsRoute.Storage },
  {
    label: 'Feed debug',
    Icon: Bug,
    route: FeedDebugRoute.FeedDebug,
    gate: 'SHOW_FEED_DEBUG_MENU',
  },
  { label: 'Wallets', Icon: CreditCardOutlined, route: DevSettingsRoute.Wallets },
  { label: 'Errors', Icon: ErrorOutlined, route: InstrumentationRoute.DeveloperError },
  {
    label: 'Remove affinities/preferences',
    Icon: ClearOutlined,
    route: DevSettingsRoute.RemoveUserAffinities,
  },
  { label: 'Onboarding', Icon: Gyrant, route: DevSettingsRoute.OnboardingState },
  {
    label: 'Notifications',
    Icon: NotificationsOutlined,
    route: NotificationsRoute.NotificationsDevSettingsScreen,
  },
  { label: '<ScreenHeader /> examples', Icon: Code, route: DebugRoute.ScreenHeaderExamples },
  { label: 'Animated examples', Icon: Code, route: AnimationExamplesRoute.AnimationExamples },
  { label: 'Barklo examples', Icon: Code, route: DevSettingsRoute.BarkloExamples },
];

export function DevSettingsMenu() {
  const { navigate } = useNavigation<StackNavigationProp<ParamListBase>>();
  return entries
    .filter(({ gate }) => !gate || Config[gate] === 'true')
    .map(({ label, Icon, route }) => (
      <DevSettingsMenuItem key={route} label={label} Icon={Icon} onClick={() => navigate(route)} />
    ));
}
