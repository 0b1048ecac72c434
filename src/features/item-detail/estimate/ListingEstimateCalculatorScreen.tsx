import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { ItemDetailElementName } from '@/analytics/item-detail/itemDetailNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { unformatNumber } from '@/config/format/numbers';
import { Screen } from '@/frame/Screen';
import { Box } from '@/kit/core/Box';
import { useChangeAnnouncement } from '@/kit/core/hooks/useChangeAnnouncement';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { NavigationBar } from '@/kit/core/screen/NavigationBar';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MotorsRoute } from '@/navigation/routes/itemDetail';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import type { LoanTerms } from './calculateMonthlyEstimate';
import { EstimateField } from './EstimateField';
import { estimateMessages as messages } from './estimate.messages';
import { LoanTermChoice } from './LoanTermChoice';
import { saveLoan } from './loanChoices';
import {
  MotorsCalculatorElementName,
  useEstPaymentCalculatorAnalytics,
} from './useEstPaymentCalculatorAnalytics';
import { useMonthlyEstimate } from './useMonthlyEstimate';

const NAME = ItemDetailElementName.FinanceCalculator;

/** Whole amounts have seven digits at most. */
const LONGEST_AMOUNT = 7;

const { VehiclePriceInput, CashDownInput, InterestRateInput, LoanTermInput } = MotorsCalculatorElementName;

/** Shows what a car would cost a month, and how price, cash and loan change that. */
export function ListingEstimateCalculatorScreen() {
  const params = useScreenParams(MotorsRoute.EstimatePaymentCalculator, 'listingId');
  return params ? <Calculator {...params} /> : null;
}

function Calculator({
  listingId,
  formattedPrice = '',
}: ParamsOf<typeof MotorsRoute.EstimatePaymentCalculator>) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const analytics = useEstPaymentCalculatorAnalytics();
  const { monthEstConf, setMonthEstConfig, monthlyPaymentEstimate } = useMonthlyEstimate(
    formattedPrice,
    listingId,
  );
  useLogOnce(analytics.trackMontlyCalculatorScreenImpression);
  useChangeAnnouncement(`${monthlyPaymentEstimate}${formatMessage(messages.perMonth)}`);

  function change(changed: Partial<LoanTerms>) {
    setMonthEstConfig((loan) => ({ ...loan, ...changed }));
    saveLoan(listingId, changed);
  }

  const changeAmount = (name: 'price' | 'downPayment') => (text: string) => {
    const amount = unformatNumber(text);
    if (amount.length <= LONGEST_AMOUNT) change({ [name]: Number(amount) || 0 });
  };

  function changeRate(text: string) {
    const rate = Number(text);
    if (rate >= 0 && rate < 100) change({ intRate: text });
  }

  function changeTerm(loanTerm: number) {
    change({ loanTerm });
    analytics.trackCalculatorInputsClick(LoanTermInput);
  }

  return (
    <Screen name={NAME} edges={['top', 'left', 'right', 'bottom']} testId={NAME}>
      <NavigationBar>
        <Text component="h1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} variant="h5" noWrap>
          {formatMessage(messages.title)}
        </Text>
      </NavigationBar>
      <Text variant="h2" align="center">
        {monthlyPaymentEstimate}
        <Text variant="h4">{formatMessage(messages.perMonth)}</Text>
      </Text>
      <Box cx={styles.gutter}>
        <EstimateField
          label={formatMessage(messages.price)}
          hint={formatMessage(messages.priceHint)}
          value={formatMoney(monthEstConf.price, MoneyTrimType.NoDecimals)}
          onChange={changeAmount('price')}
          onFocus={() => analytics.trackCalculatorInputsClick(VehiclePriceInput)}
        />
      </Box>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Box cx={styles.columns}>
          <EstimateField
            label={formatMessage(messages.down)}
            hint={formatMessage(messages.downHint)}
            value={formatMoney(monthEstConf.downPayment, MoneyTrimType.NoDecimals)}
            onChange={changeAmount('downPayment')}
            onFocus={() => analytics.trackCalculatorInputsClick(CashDownInput)}
          />
          <EstimateField
            label={formatMessage(messages.rate)}
            hint={formatMessage(messages.rateHint)}
            value={monthEstConf.intRate}
            onChange={changeRate}
            onFocus={() => analytics.trackCalculatorInputsClick(InterestRateInput)}
          />
        </Box>
        <LoanTermChoice value={monthEstConf.loanTerm} onChange={changeTerm} />
        <Text variant="secondaryBody1">{formatMessage(messages.about)}</Text>
        <Text variant="tertiaryBody2" align="justify">
          {formatMessage(messages.disclaimer)}
        </Text>
      </ScrollView>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  gutter: { padding: spacing(2) },
  content: { paddingHorizontal: spacing(2), paddingBottom: spacing(3), rowGap: spacing(2) },
  columns: { flexDirection: 'row', columnGap: spacing(2) },
}));
