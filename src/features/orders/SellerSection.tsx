import { useIntl } from 'react-intl';
import { ReceiptElementName } from '@/analytics/payments/checkoutNames';
import { useRateUserNavigation } from '@/domain/inbox/useRateUserNavigation';
import { LDButton } from '@/kit/native/LDButton';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDUserProfile } from '@/kit/native/profile/LDUserProfile';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import type { Receipt } from './Receipt';
import { ReceiptSection } from './ReceiptSection';
import { receiptMessages as messages } from './receipt.messages';
import type { ReceiptAnalytics } from './receiptAnalytics';

interface SellerSectionProps extends Pick<Receipt, 'sellerProfile' | 'listing'> {
  analytics: ReceiptAnalytics;
}

export function SellerSection({ sellerProfile, listing, analytics }: SellerSectionProps) {
  const { formatMessage } = useIntl();
  const { navigateToRateUser } = useRateUserNavigation();
  const canOpenStore = useHasScreen(LDNavigableRoute.MerchantProfile);
  const { id, avatar, storeName, ratingSummary } = sellerProfile ?? {};

  const openStore = () => {
    analytics.logClick(ReceiptElementName.UserProfile);
    if (id) LDNavigation.navigateToRoute(LDNavigableRoute.MerchantProfile, { uuid: id });
  };
  const rate = () => {
    analytics.logClick(ReceiptElementName.RateSeller);
    navigateToRateUser({ listingId: listing?.listingId ?? undefined });
  };
  return (
    <ReceiptSection title={formatMessage(messages.seller)}>
      <LDUserProfile
        avatarSize={64}
        profile={{
          id: id ?? '',
          avatar: avatar?.small?.url ?? '',
          name: storeName ?? '',
          rating: { average: Number(ratingSummary?.average ?? 0), count: ratingSummary?.count ?? 0 },
          isMerchant: true,
          tagLine: formatMessage(messages.verifiedStore),
          joined: '',
        }}
        onClick={canOpenStore ? openStore : undefined}
      />
      <LDSeparator />
      <LDButton title={formatMessage(messages.rateSeller)} buttonType="flat" onClick={rate} />
    </ReceiptSection>
  );
}
