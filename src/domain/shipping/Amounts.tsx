import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { LDStack } from '@/kit/native/LDStack';
import type { PurchaseSummary } from '@/platform/services/wallets';
import { InfoRow } from './InfoRow';

/** Amounts to pay, as the server adds them up. */
export function Amounts({ subTotal, fees = [], total }: PurchaseSummary) {
  const lines = [subTotal, ...fees].filter((line) => line?.value != null);
  const format = (value: string | null | undefined) => formatMoney(value, MoneyTrimType.TwoDecimals);
  return (
    <LDStack direction="column" childSeparationStep={2}>
      {lines.map((line) => (
        <InfoRow key={line?.name} leftText={line?.name ?? ''} rightText={format(line?.value)} />
      ))}
      {total.value && <InfoRow bold leftText={total.name ?? ''} rightText={format(total.value)} />}
    </LDStack>
  );
}
