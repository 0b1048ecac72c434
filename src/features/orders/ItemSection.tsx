import { ReceiptElementName } from '@/analytics/payments/checkoutNames';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import type { Receipt } from './Receipt';
import type { ReceiptAnalytics } from './receiptAnalytics';

interface ItemSectionProps {
  listing: NonNullable<Receipt['listing']>;
  analytics: ReceiptAnalytics;
}

export function ItemSection({ listing, analytics }: ItemSectionProps) {
  const { navigateToItemDetail } = useItemDetailNavigation();
  const open = () => {
    analytics.logClick(ReceiptElementName.ItemDetail);
    navigateToItemDetail({
      listingId: String(listing.listingId),
      prefillListing: { listingId: listing.listingId, title: listing.title },
      originScreenName: 'OrderReceiptScreen',
    });
  };
  return (
    <LDClickableOpacity baseTestID="order-receipt-screen.item" onClick={open}>
      <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={4}>
        <LDRemoteImage
          source={{ uri: listing.photos?.[0]?.list?.url }}
          height={60}
          aspectRatio={1}
          borderRadius={4}
          resizeMode="cover"
        />
        <LDText>{listing.title}</LDText>
      </LDStack>
    </LDClickableOpacity>
  );
}
