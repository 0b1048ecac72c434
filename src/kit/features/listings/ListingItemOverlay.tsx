import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { ShippingTruck } from '@/kit/core/icons/ShippingTruck';
import { Pill } from '@/kit/core/Pill';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { overlayMessages } from './listingItem.messages';

export type ListingItemOverlayVariant = keyof typeof overlayMessages;

export interface ListingItemOverlayProps {
  variant: ListingItemOverlayVariant;
  onClick?: () => void;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A small mark on the photo of an item. */
export function ListingItemOverlay({ variant, cx, ...props }: ListingItemOverlayProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const text = formatMessage(overlayMessages[variant]);
  const isShipped = variant === 'shipping' || variant === 'free-shipping';
  return (
    <Pill
      {...props}
      variant="info"
      size="small"
      icon={isShipped ? ShippingTruck : undefined}
      label={variant === 'shipping' ? undefined : text}
      titleAccess={text}
      cx={[styles.root, !isShipped && styles.dark, cx]}
    />
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { minHeight: 16, paddingHorizontal: spacing(0.5), opacity: 0.8 },
  dark: { backgroundColor: palette.common.alwaysDark },
}));
