import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ProductSelector, type ProductSelectorProps } from '@/kit/features/promotion/ProductSelector';
import { planMessages as messages } from './plans.messages';

/** All prices are texts, ready to be shown. */
interface Prices {
  plainPrice?: string;
  dailyPrice?: string;
  monthlyPrice?: string;
  yearlyPrice?: string;
  /** Struck through: what a year would cost by the month. */
  originalYearly?: string;
}

export interface CardSelectorOptionProps<Value>
  extends Omit<ProductSelectorProps<Value>, 'children' | 'description' | 'ref'>,
    Prices {
  isFreeTrialAvailable?: boolean;
}

/** Least width of a monthly price. With large letters fewer plans fit beside each other. */
const LEAST_WIDTH = 80;

/** One plan of several, side by side. */
export function CardSelectorOption<Value>({
  plainPrice,
  dailyPrice,
  monthlyPrice,
  yearlyPrice,
  originalYearly,
  isFreeTrialAvailable,
  ...option
}: CardSelectorOptionProps<Value>) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { fontScale } = useWindowDimensions();
  const price = [
    plainPrice,
    dailyPrice && `${formatMessage(messages.from)} ${dailyPrice}`,
    monthlyPrice && `${monthlyPrice}${formatMessage(messages.perMonth)}`,
    yearlyPrice && `${yearlyPrice}${formatMessage(messages.perYear)}`,
  ]
    .filter(Boolean)
    .join(' ');
  return (
    <Box cx={[styles.root, { minWidth: fontScale * LEAST_WIDTH }]}>
      <ProductSelector {...option} description={price}>
        <Box cx={styles.price}>
          {originalYearly ? (
            <Text variant="secondaryBody2" color="secondary" cx={styles.original}>
              {originalYearly}
            </Text>
          ) : null}
          <Text variant="secondaryBody1" align="center">
            {price}
          </Text>
        </Box>
        {isFreeTrialAvailable && option.value !== 'oneDay' && (
          <Pill variant="attention" size="small" label={formatMessage(messages.freeTrial)} />
        )}
      </ProductSelector>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** The chosen plan is taller: the others stand at its middle. */
  root: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing(0.5),
    paddingVertical: spacing(2),
  },
  price: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: spacing(0.5),
  },
  original: { textDecorationLine: 'line-through' },
}));
