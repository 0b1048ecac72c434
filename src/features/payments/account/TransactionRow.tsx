import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { LDActionRightChevron } from '@/kit/native/icons/LDActionRightChevron';
import { LDClickableHighlight } from '@/kit/native/LDClickableHighlight';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { openTransaction, type Transaction } from './openTransaction';
import { transactionsMessages as messages } from './transactions.messages';

interface TransactionRowProps {
  transaction: Transaction;
  isSeller: boolean;
}

const IMAGE_SIZE = 64;

/** One purchase or sale. */
export function TransactionRow({ transaction, isSeller }: TransactionRowProps) {
  const { formatMessage } = useIntl();
  const { itemImageUrl, itemTitle, purchaseDate, payoutAmount, purchaseAmount } = transaction;
  const label = transaction.isPaymentPending ? messages.pending : isSeller ? messages.sold : messages.bought;
  const amount = formatMoney(isSeller ? payoutAmount : purchaseAmount, MoneyTrimType.NoTrim);
  return (
    <>
      <LDClickableHighlight
        underlayColor="crystalPressed"
        onClick={() => openTransaction(transaction, isSeller)}
      >
        <LDMargin marginStep={4}>
          <LDStack direction="row" grow={1} childSeparationStep={4} crossAxisDistribution="center">
            <LDRemoteImage
              source={{ uri: itemImageUrl }}
              width={IMAGE_SIZE}
              height={IMAGE_SIZE}
              borderRadius={4}
              resizeMode="cover"
            />
            <LDStack direction="column" grow={1} basis={0} childSeparationStep={2}>
              <LDText numberOfLines={2}>
                {formatMessage(label)}
                <LDText textType="primaryBody1">{itemTitle}</LDText>
              </LDText>
              <LDStack
                direction="row"
                axisDistribution="space-between"
                childSeparationStep={2}
                style={{ flexWrap: 'wrap' }}
              >
                <LDText color="secondary">
                  {LDDateFormatter.formatToDayOfWeekMonthAndDay(purchaseDate)}
                </LDText>
                <LDText textType="primaryBody1" color={isSeller ? 'link' : 'error'}>
                  {amount && `${isSeller ? '+' : '-'} ${amount}`}
                </LDText>
              </LDStack>
            </LDStack>
            <LDSVG localSVG={LDActionRightChevron} tint="secondary" />
          </LDStack>
        </LDMargin>
      </LDClickableHighlight>
      <LDMargin direction="column" marginLeftStep={4}>
        <LDSeparator />
      </LDMargin>
    </>
  );
}
