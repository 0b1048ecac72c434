import { CreditCardOutlined } from '@/kit/core/icons/CreditCardOutlined';
import { createLDIcon } from './createLDIcon';

export const LDPaymentsCreditCardLineIcon = createLDIcon(CreditCardOutlined);
