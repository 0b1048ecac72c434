import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Switch } from '@/kit/core/form/Switch';
import { AnalyticsOutlined } from '@/kit/core/icons/AnalyticsOutlined';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { type AdsDevSwitch, selectAdsDevSettings, setAdsDevSwitch } from '@/state/slices/adsDevSettings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DevSettingsMenuItem } from '../menu/DevSettingsMenuItem';
import { AdsRoute } from '../routes';
import { AdsDevSettingsNetworkBorderHint } from './AdsDevSettingsNetworkBorderHint';
import { AdsDevSettingsRadioGroup } from './AdsDevSettingsRadioGroup';
import { AdsDevSettingsRow } from './AdsDevSettingsRow';
import { TestAdUnits } from './TestAdUnits';

const switches: readonly { name: AdsDevSwitch; label: string; hint?: ReactElement }[] = [
  { name: 'enableAdEventTracking', label: 'Record ad events' },
  { name: 'logAdEventAnalyticsToConsole', label: 'Show ad events in the console' },
  {
    name: 'showAdNetworkBorder',
    label: 'Outline ads in their network’s color',
    hint: <AdsDevSettingsNetworkBorderHint />,
  },
  { name: 'showFloatingGoogleButton', label: 'Floating button for the ad inspector' },
  { name: 'enableAdDebugGesture', label: 'Hold an ad to see its ad unit' },
  { name: 'disableTestAds', label: 'No test ads' },
  { name: 'disableNimbus', label: 'No bids from Nimbus' },
  { name: 'disableAmazon', label: 'No bids from Amazon' },
  { name: 'metaOnly', label: 'Bids from Meta only' },
];

/** For those who work on advertising. */
export function DevSettingsAdsScreen() {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(selectAdsDevSettings);
  const { navigate } = useNavigation<StackNavigationProp<ParamListBase>>();
  return (
    <DevSettingsScreen title="Ads settings">
      <ScreenContent gutter scrollable>
        {/* The row has a gutter of its own. */}
        <Box cx={{ marginHorizontal: -16 }}>
          <DevSettingsMenuItem
            label="Ad event analytics"
            Icon={AnalyticsOutlined}
            onClick={() => navigate(AdsRoute.AdEventAnalytics)}
          />
        </Box>
        <Divider />
        {switches.map(({ name, label, hint }) => (
          <AdsDevSettingsRow
            key={name}
            label={label}
            hint={hint}
            action={
              <Switch
                aria-label={label}
                checked={settings[name]}
                onChange={() => dispatch(setAdsDevSwitch({ name, isOn: !settings[name] }))}
              />
            }
          />
        ))}
        <Divider />
        <Text component="h2" variant="h5">
          Video ads
        </Text>
        <AdsDevSettingsRadioGroup />
        <Divider />
        <Text component="h2" variant="h5">
          Other ad units
        </Text>
        <TestAdUnits />
      </ScreenContent>
    </DevSettingsScreen>
  );
}
