import { Divider } from '@/kit/core/Divider';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { Switch } from '@/kit/core/form/Switch';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import {
  disableNoConnection,
  enableNoConnection,
  type NetworkThrottle,
  selectNetworkThrottle,
  selectNoConnection,
  throttleNetwork,
} from '@/state/slices/network';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { SettingRow } from '../SettingRow';

interface Mode {
  value: NetworkThrottle;
  label: string;
  description: string;
  testId: string;
  disabled?: true;
}

const modes: readonly Mode[] = [
  { value: 'none', label: 'Off', description: 'No requests are throttled', testId: 'NetworkRow.Off' },
  {
    value: 'slow',
    label: 'Slow - Causes a crash',
    description: 'All requests to graphql will take 5 secs',
    testId: 'NetworkRow.Slow',
    disabled: true,
  },
  {
    value: 'error',
    label: 'Response Error',
    description: 'All requests will response with an error',
    testId: 'NetworkRow.Error',
  },
  {
    value: 'network-error',
    label: 'Network Error',
    description: 'All requests will response with an error',
    testId: 'NetworkRow.NetworkError',
  },
  {
    value: 'no-internet',
    label: 'No Internet Connection',
    description: 'All requests will be treated as if there is no internet connection',
    testId: 'NetworkRow.NoInternet',
  },
];

/** How the app behaves without a connection or with failing requests. The phone's own network stays as it is. */
export function DevSettingsNetworkScreen() {
  const dispatch = useAppDispatch();
  const hasNoConnection = useAppSelector(selectNoConnection);
  const throttle = useAppSelector(selectNetworkThrottle);
  const styles = useStyles();
  return (
    <DevSettingsScreen title="Network">
      <ScreenContent gutter scrollable>
        <SettingRow
          label="Simulate no connection"
          description="This will mimic airplane mode only for isConnected checks. This will not block any http calls"
          action={
            <Switch
              aria-label="Simulate no connection"
              checked={hasNoConnection}
              onChange={() => dispatch(hasNoConnection ? disableNoConnection() : enableNoConnection())}
              testId="NoConnectionSwitch"
            />
          }
        />
        <Divider />
        <Text component="h2" variant="h5" cx={styles.heading}>
          Network throttling
        </Text>
        <RadioGroup
          name="throttle"
          aria-label="Network throttling"
          value={throttle}
          onChange={(_, value) => {
            const mode = modes.find((candidate) => candidate.value === value);
            if (mode) dispatch(throttleNetwork(mode.value));
          }}
        >
          {modes.map(({ value, disabled, ...row }) => (
            <SettingRow
              key={value}
              {...row}
              disabled={disabled}
              action={<Radio aria-label={row.label} value={value} disabled={disabled} />}
            />
          ))}
        </RadioGroup>
      </ScreenContent>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ heading: { marginTop: spacing(3) } }));
