import { useIntl } from 'react-intl';
import { formatMoney } from '@/config/format/money';
import { screenNames } from '@/domain/promotions/promotions.messages';
import { Box } from '@/kit/core/Box';
import { CardSelectorOption } from './plans/CardSelectorOption';

type Amount = string | null | undefined;

interface PromoteOption<Value> {
  title: string;
  value: Value;
  adornment?: string;
  fullWidth?: boolean;
  dailyPrice?: Amount;
  monthlyPrice?: Amount;
  yearlyPrice?: Amount;
  plainPrice?: Amount;
}

interface PromoteCardListProps<Value> {
  optionsList: readonly PromoteOption<Value>[];
  selection: Value;
  onClick: (value: Value) => void;
  isFreeTrialAvailable?: boolean;
  testId?: string;
}

/** The ways to promote, side by side. */
export function PromoteCardList<Value>({
  optionsList,
  selection,
  onClick,
  isFreeTrialAvailable,
  testId,
}: PromoteCardListProps<Value>) {
  const { formatMessage } = useIntl();
  return (
    <Box
      role="radiogroup"
      aria-label={formatMessage(screenNames.promote)}
      cx={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' }}
      testId={testId}
    >
      {optionsList.map(({ dailyPrice, monthlyPrice, yearlyPrice, plainPrice, ...option }) => (
        <CardSelectorOption
          key={option.title}
          {...option}
          selected={option.value === selection}
          onClick={onClick}
          isFreeTrialAvailable={isFreeTrialAvailable}
          dailyPrice={formatMoney(dailyPrice)}
          monthlyPrice={formatMoney(monthlyPrice)}
          yearlyPrice={formatMoney(yearlyPrice)}
          plainPrice={formatMoney(plainPrice)}
          testId={testId && `${testId}${option.title.replaceAll('\n', '')}`}
        />
      ))}
    </Box>
  );
}
