import { RadioGroup, type RadioGroupProps } from '@/kit/core/form/RadioGroup';

/** Offers of which one is selected; each is a `ProductSelector` whose value is a text. */
export const ProductSelectorGroup = (props: RadioGroupProps) => <RadioGroup {...props} />;
