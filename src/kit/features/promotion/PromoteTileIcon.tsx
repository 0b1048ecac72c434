import type { SvgIconProps } from '@/kit/core/icons/SvgIcon';
import { promotionIcon } from './promotionIcon';

/** Marks a promoted item on its tile. */
export function PromoteTileIcon({ variant, testId, ...props }: SvgIconProps & { variant?: string }) {
  const { Icon, name } = promotionIcon(variant);
  return <Icon fontSize="small" {...props} testId={testId && `${testId}${name}`} />;
}
