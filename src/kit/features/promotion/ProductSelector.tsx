import { type ReactNode, type Ref, use } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { RadioMark } from '@/kit/core/form/Choice';
import { RadioGroupContext } from '@/kit/core/form/RadioGroupContext';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { labelOfOffer } from './labelOfOffer';
import { ProductSelectorAdornment } from './ProductSelectorAdornment';
import { useIsSmallDevice } from './useIsSmallDevice';
import { useProductSelectorAnimation } from './useProductSelectorAnimation';

export interface ProductSelectorProps<Value> {
  /** Inside a `ProductSelectorGroup` the offer whose value is the group's is selected. */
  selected?: boolean;
  title: string;
  value: Value;
  onClick?: (value: Value) => void;
  /** Short text on the edge of the offer. */
  adornment?: string;
  /** The adornment takes the whole edge. */
  fullWidth?: boolean;
  /** "radio" is a row, everything else a card. */
  variant?: 'card' | 'radio';
  /** Read out after the title: the price and the like. */
  description?: string;
  /** Price and the like, shown below the title. */
  children?: ReactNode;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** One offer of several; stands in a `ProductSelectorGroup` or in a box with the role "radiogroup". */
export function ProductSelector<Value>({
  title,
  value,
  onClick,
  adornment,
  fullWidth,
  variant = 'card',
  description,
  children,
  testId,
  ref,
  ...props
}: ProductSelectorProps<Value>) {
  const styles = useStyles();
  const group = use(RadioGroupContext);
  const { selected = group?.value === value } = props;
  const isSmallDevice = useIsSmallDevice();
  const { handleAnimation } = useProductSelectorAnimation();
  const isRadio = variant === 'radio';
  const id = (suffix: string) => testId && `${testId}${suffix}`;
  const choose = () => {
    handleAnimation();
    onClick?.(value);
    if (typeof value === 'string') group?.choose(value);
  };
  const heading = (
    <Text
      variant={isSmallDevice ? 'secondaryBody1' : 'primaryBody1'}
      align={isRadio ? 'left' : 'center'}
      cx={isRadio && styles.besideMark}
      testId={id('.Title')}
    >
      {title}
    </Text>
  );
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <ButtonBase
        role="radio"
        aria-checked={selected}
        {...labelOfOffer(`${title} purchase selection`, description)}
        onClick={choose}
        cx={[
          styles.option,
          selected && styles.selected,
          isRadio ? !selected && styles.shortRow : selected ? styles.tallCard : styles.card,
        ]}
        testId={id(isRadio ? 'SelectRadio' : 'SelectCard')}
      >
        {adornment ? (
          <ProductSelectorAdornment
            adornment={adornment}
            isRadio={isRadio}
            isChecked={selected}
            isFullWidth={fullWidth}
            testId={id('Adornment')}
          />
        ) : null}
        <Box cx={[styles.body, isRadio && styles.rowBody]}>
          {isRadio ? (
            <Box cx={styles.row}>
              {heading}
              <RadioMark checked={selected} testId={id('Radio')} />
            </Box>
          ) : (
            heading
          )}
          {children}
        </Box>
      </ButtonBase>
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing }) => ({
  root: { alignSelf: 'stretch', justifyContent: 'center', marginBottom: spacing(2) },
  option: {
    alignSelf: 'stretch',
    borderWidth: 1,
    borderColor: common.limestone,
    borderRadius: spacing(2.5),
    overflow: 'hidden',
  },
  selected: { borderWidth: 2, borderColor: common.rorazodOrura },
  card: { minHeight: spacing(19) },
  tallCard: { minHeight: spacing(22) },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(1), padding: spacing(1) },
  shortRow: { width: '90%' },
  rowBody: { alignItems: 'stretch', padding: spacing(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  besideMark: { flex: 1 },
}));
