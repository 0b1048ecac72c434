import { RadioGroup, type RadioGroupProps } from './RadioGroup';

/** One choice of several offers, each a `VerticalPurchaseTile`. */
export const VerticalPurchaseList = (props: RadioGroupProps) => <RadioGroup {...props} />;
