import { type Ref, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import {
  CardElement,
  type CardFieldChange,
  type CardFieldKind,
  type ProcessorError,
} from '@/platform/services/cardElements';
import { brandIcons } from './brandIcons';

export interface StripeInputProps {
  type: CardFieldKind;
  'aria-label': string;
  /** Called with whether the field holds a whole and valid value. */
  onComplete: (complete: boolean) => void;
  /** Called when the value is invalid; it isn't complete then either. */
  onError: (error: ProcessorError) => void;
  id?: string;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const placeholders: Record<CardFieldKind, string> = {
  cardNumber: '####-####-####-####',
  cardExpiry: 'MM/YY',
  cardCvc: '',
};

/** A field of the card processor in the frame of our own. */
export function StripeInput({ type, onComplete, onError, id, testId, ref, ...props }: StripeInputProps) {
  const styles = useStyles();
  const { palette, typography } = useTheme();
  const [hasError, setHasError] = useState(false);
  const [brand, setBrand] = useState('unknown');
  const BrandIcon = brandIcons[brand];

  function change({ error, complete, brand: nextBrand = 'unknown' }: CardFieldChange) {
    setHasError(Boolean(error));
    if (error) return onError(error);
    setBrand(nextBrand);
    onComplete(complete);
  }

  return (
    <Box ref={ref} id={id} cx={[styles.frame, hasError && styles.error]}>
      {type === 'cardNumber' && BrandIcon && <BrandIcon />}
      <CardElement
        kind={type}
        label={props['aria-label']}
        placeholder={placeholders[type]}
        options={{
          base: {
            ...typography.body1,
            flex: 1,
            minWidth: 0,
            color: palette.common.obsidian,
            outlineWidth: 0,
          },
          placeholderColor: palette.common.granite,
        }}
        onChange={change}
        testId={testId}
      />
    </Box>
  );
}

type CardInputProps = Omit<StripeInputProps, 'type'>;

export const CardNumberInput = (props: CardInputProps) => <StripeInput {...props} type="cardNumber" />;
export const CardExpiryInput = (props: CardInputProps) => <StripeInput {...props} type="cardExpiry" />;
export const CardCvcInput = (props: CardInputProps) => <StripeInput {...props} type="cardCvc" />;

const useStyles = makeStyles(({ palette, spacing, shape, touchTarget }) => ({
  frame: {
    minHeight: touchTarget,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.common.granite,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
  },
  error: { borderColor: palette.text.error },
}));
