import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { balanceMessage, paymentAccountMessages as messages } from './paymentAccount.messages';

interface BalanceProps {
  balance: string | null | undefined;
  /** There is something to pay the seller to. */
  canBePaid: boolean;
}

/** Money that a seller has earned and not been paid yet. */
export function Balance({ balance, canBePaid }: BalanceProps) {
  const { formatMessage } = useIntl();
  const amount = formatMoney(balance, MoneyTrimType.TwoDecimals);
  if (!amount) return null;
  return (
    <LDMargin marginStep={4}>
      <LDStack direction="column" childSeparationStep={1}>
        <LDText textType="primaryBody1" baseTestID="payment-account-details.balance">
          {formatMessage(balanceMessage, { amount })}
        </LDText>
        {Number(balance) > 0 && (
          <LDText textType="secondaryBody2" color="secondary">
            {formatMessage(canBePaid ? messages.depositPending : messages.depositMissing)}
          </LDText>
        )}
      </LDStack>
    </LDMargin>
  );
}
