import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { LDStack } from '@/kit/native/LDStack';
import type { PurchaseSummary } from '@/platform/services/wallets';
import { InfoRow } from './InfoRow';

/** What will be paid, as the server adds it up. */
export function Amounts({ offerPrice, adjustments, totalAmount }: PurchaseSummary) {
  const lines = [offerPrice, ...(adjustments ?? [])].filter((line) => line != null);
  const format = (value: string | null | undefined) => formatMoney(value, MoneyTrimType.TwoDecimals);
  return (
    <LDStack direction="column" childSeparationStep={2}>
      {lines.map(({ name, value }) => (
        <InfoRow key={name} leftText={name ?? ''} rightText={format(value)} />
      ))}
      {totalAmount && (
        <InfoRow bold leftText={totalAmount.name ?? ''} rightText={format(totalAmount.value)} />
      )}
    </LDStack>
  );
}
