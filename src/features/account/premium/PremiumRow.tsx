import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { useGetPremiumLandingPageLabelByKey } from '@/domain/premium/premiumLabels';
import { usePremiumNavigation } from '@/domain/premium/usePremiumNavigation';
import type { User } from '@/domain/session/AuthUserProvider';
import { PremiumLandingPagePlacementKey } from '@/graphql/generated/schema';
import { LDNavigation } from '@/navigation/LDNavigation';
import { PremiumRoute } from '@/navigation/routes/premium';
import { AccountRow } from '../AccountRow';
import { accountPremiumMessages as messages } from './accountPremium.messages';
import { PremiumAccountMenuContent } from './PremiumAccountMenuContent';

/** Members come to their membership, others to the offer, if there is one for them. */
export function PremiumRow({ user }: { user: User }) {
  const { navigateToPremium } = usePremiumNavigation();
  const label = useGetPremiumLandingPageLabelByKey(PremiumLandingPagePlacementKey.AccountSettings)?.value;
  const isOff = useProviderFtue().getValue('premiumBannersOff');
  const isMember = user.account?.isPremium === true;
  if (isOff && !isMember) return null;
  const open = () => {
    if (isMember) LDNavigation.navigateToRoute(PremiumRoute.ManagePremium);
    else navigateToPremium({ sortKey: label?.sortKey, pageTitle: label?.landingPageTitle });
  };
  return <AccountRow label={messages.premium} action={<PremiumAccountMenuContent />} onClick={open} />;
}
