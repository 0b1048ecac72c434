import { PriceTag } from '../icons/PriceTag';
import { PromotedRocketSolid } from '../icons/PromotedRocketSolid';
import { UpArrow } from '../icons/UpArrow';

const icons = {
  arrow: { Icon: UpArrow, name: 'Arrow' },
  tag: { Icon: PriceTag, name: 'Tag' },
};

/** A rocket for all but the arrow and the tag. */
export const promotionIcon = (variant: string | undefined) =>
  variant === 'arrow' || variant === 'tag' ? icons[variant] : { Icon: PromotedRocketSolid, name: 'Rocket' };
