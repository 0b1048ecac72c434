import { Amex } from '@/kit/core/icons/Amex';
import { CreditCardOutlined } from '@/kit/core/icons/CreditCardOutlined';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { DinersClub } from '@/kit/core/icons/DinersClub';
import { Discover } from '@/kit/core/icons/Discover';
import { JCB } from '@/kit/core/icons/JCB';
import { MasterCard } from '@/kit/core/icons/MasterCard';
import { Visa } from '@/kit/core/icons/Visa';

/** Card icons, by the card processor's names for the brands. */
export const brandIcons: Record<string, SvgIconComponent | undefined> = {
  visa: Visa,
  mastercard: MasterCard,
  amex: Amex,
  discover: Discover,
  diners: DinersClub,
  jcb: JCB,
  unionpay: CreditCardOutlined,
  unknown: CreditCardOutlined,
};
