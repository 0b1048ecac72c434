import { Amex } from '../icons/Amex';
import { CreditCardOutlined } from '../icons/CreditCardOutlined';
import type { SvgIconComponent } from '../icons/createSvgIcon';
import { DinersClub } from '../icons/DinersClub';
import { Discover } from '../icons/Discover';
import { JCB } from '../icons/JCB';
import { MasterCard } from '../icons/MasterCard';
import { Visa } from '../icons/Visa';

/** By the card processor's names. */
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
