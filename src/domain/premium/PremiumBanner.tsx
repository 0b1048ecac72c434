import { lazy, Suspense } from 'react';
import { useEarlyAccessItemsHomeAndSearch } from '@/config/experiments/features';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { Box } from '@/kit/core/Box';
import { useHasAuthTokens } from '@/state/session/session';
import { useAuthUserContext } from '../session/AuthUserProvider';
import { PREMIUM_BANNER_HEIGHT, type PremiumBannerProps } from './premiumBannerProps';

const Content = lazy(() =>
  import('./PremiumBannerContent').then((module) => ({ default: module.PremiumBannerContent })),
);

/**
 * Offers the membership to everybody who hasn't got it. The code comes after the screen around it, so its room is kept:
 * a feed that moves down is pressed in the wrong place.
 */
export function PremiumBanner(props: PremiumBannerProps) {
  if (!useIsShown(props.variant)) return null;
  return (
    <Box cx={{ minHeight: PREMIUM_BANNER_HEIGHT }}>
      <Suspense>
        <Content {...props} />
      </Suspense>
    </Box>
  );
}

function useIsShown(variant: PremiumBannerProps['variant']): boolean {
  const isSignedIn = useHasAuthTokens();
  const { user } = useAuthUserContext();
  const areBannersOff = useProviderFtue().getValue('premiumBannersOff');
  const isPremium = user?.account?.isPremium === true;
  const hasEarlyAccess = useEarlyAccessItemsHomeAndSearch({
    isEligibleForEarlyAccess: isPremium && variant === 'EarlyAccess',
  });
  // Whoever is signed in may be a member.
  if (areBannersOff || (isSignedIn && !user)) return false;
  return !isPremium || hasEarlyAccess;
}
