import { Button, type ButtonProps } from '@/kit/core/Button';
import { promotionIcon } from './promotionIcon';

/** Leads to promoting an item. */
export const PromoteItemButton = ({ iconVariant, ...props }: ButtonProps & { iconVariant?: string }) => (
  <Button variant="secondary" startIcon={promotionIcon(iconVariant).Icon} {...props} />
);
