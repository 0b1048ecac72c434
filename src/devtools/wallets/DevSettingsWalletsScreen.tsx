import { useEffect, useState } from 'react';
import { Switch } from '@/kit/core/form/Switch';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { OS } from '@/platform/device/os';
import { wallets } from '@/platform/services/wallets';
import { DevSettingsScreen } from '../DevSettingsScreen';

/** The states that each wallet reports: that it can't pay, and that it can. */
const choices = {
  android: [
    { label: 'Google Pay', wallet: wallets.googlePay, off: 2, on: 3 },
    { label: 'Samsung Pay', wallet: wallets.samsungPay, off: 2, on: 5 },
  ],
  ios: [{ label: 'Apple Pay', wallet: wallets.applePay, off: 1, on: 3 }],
};

/** Which wallets this phone pays with, as no real ones are connected. */
export const DevSettingsWalletsScreen = () => (
  <DevSettingsScreen title="Wallets">
    <ScreenContent gutter scrollable>
      {choices[OS].map((choice) => (
        <WalletSwitch key={choice.label} {...choice} />
      ))}
    </ScreenContent>
  </DevSettingsScreen>
);

function WalletSwitch({ label, wallet, off, on }: (typeof choices)['android'][number]) {
  const [state, setState] = useState<number>();
  useEffect(() => {
    wallet.getState().then(setState, () => undefined);
    return wallet.onState(setState);
  }, [wallet]);
  const canPay = state === on;
  return (
    <Switch checked={canPay} onChange={() => wallet.setState(canPay ? off : on)}>
      <Text>{label}</Text>
    </Switch>
  );
}
