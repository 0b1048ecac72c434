import { PriceTag } from '@/kit/core/icons/PriceTag';
import { PromotedRocketSolid } from '@/kit/core/icons/PromotedRocketSolid';
import { UpArrow } from '@/kit/core/icons/UpArrow';

const icons = {
  arrow: { Icon: UpArrow, name: 'Arrow' },
  tag: { Icon: PriceTag, name: 'Tag' },
};

/** A rocket for all but the arrow and the tag. */
export const promotionIcon = (variant: string | undefined) =>
  variant === 'arrow' || variant === 'tag' ? icons[variant] : { Icon: PromotedRocketSolid, name: 'Rocket' };
