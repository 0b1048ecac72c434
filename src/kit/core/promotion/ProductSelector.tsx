import type { ReactNode, Ref } from 'react';
import { Dimensions, type View } from 'react-native';
import { LDAnimationCurve } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';
import { Box } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { ProductSelectorAdornment } from './ProductSelectorAdornment';

const SMALL_DEVICE = 390;
const ANIMATION = 300;

export interface ProductSelectorProps<Value> {
  selected: boolean;
  title: string;
  value: Value;
  onClick: (value: Value) => void;
  /** A short text on the edge. */
  adornment?: string;
  /** The adornment takes the whole edge. */
  fullWidth?: boolean;
  /** "radio" is a row, everything else a card. */
  variant?: 'card' | 'radio';
  /** Read out after the title: the price and the like. */
  description?: string;
  /** Shows the same below the title. */
  children?: ReactNode;
  testId?: string;
  ref?: Ref<View>;
}

/** One offer of several; stands in a box with the role "radiogroup". */
export function ProductSelector<Value>({
  selected,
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
}: ProductSelectorProps<Value>) {
  const styles = useStyles();
  const isRadio = variant === 'radio';
  const id = (suffix: string) => testId && `${testId}${suffix}`;
  const choose = () => {
    LDLayoutAnimation.configureNext(ANIMATION, LDAnimationCurve.Standard);
    onClick(value);
  };
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <ButtonBase
        role="radio"
        aria-checked={selected}
        aria-label={`${title} purchase selection`}
        aria-valuetext={description}
        onClick={choose}
        cx={[
          styles.option,
          selected && styles.selected,
          !isRadio && (selected ? styles.tallCard : styles.card),
        ]}
        testId={id(isRadio ? 'SelectRadio' : 'SelectCard')}
      >
        {adornment ? (
          <ProductSelectorAdornment
            adornment={adornment}
            isChecked={selected}
            isFullWidth={fullWidth}
            testId={id('Adornment')}
          />
        ) : null}
        <Box cx={[styles.body, isRadio && styles.row]}>
          <Text
            variant={Dimensions.get('screen').width < SMALL_DEVICE ? 'secondaryBody1' : 'primaryBody1'}
            align={isRadio ? 'left' : 'center'}
            testId={id('.Title')}
          >
            {title}
          </Text>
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
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: spacing(2) },
}));
