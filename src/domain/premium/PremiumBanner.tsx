import { Suspense, useEffect } from 'react';
import { useEarlyAccessItemsHomeAndSearch } from '@/config/experiments/features';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { Box } from '@/kit/core/Box';
import { lazyPart } from '@/kit/core/lazyPart';
import { useHasAuthTokens } from '@/state/session/session';
import { selectMembershipOffered, setMembershipOffered } from '@/state/slices/premium';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useAuthUserContext } from '../session/AuthUserProvider';
import { PREMIUM_BANNER_HEIGHT, type PremiumBannerProps } from './premiumBannerProps';

const Content = lazyPart(() =>
  import('./PremiumBannerContent').then((module) => module.PremiumBannerContent),
);

/** Room that the banner takes, for who must know it beforehand. */
export const usePremiumBannerHeight = (variant: PremiumBannerProps['variant']) =>
  useOffer(variant).isShown ? PREMIUM_BANNER_HEIGHT : 0;

/**
 * Offers the membership to everybody who hasn't got it. Its code and the person's record come after the screen around
 * it, so its room is kept: a feed that moves down is pressed in the wrong place.
 */
export function PremiumBanner(props: PremiumBannerProps) {
  const { isKnown, isShown, isLoaded, isOffered } = useOffer(props.variant);
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isLoaded) dispatch(setMembershipOffered(isOffered));
  }, [isLoaded, isOffered, dispatch]);

  if (!isShown) return null;
  return (
    <Box cx={{ minHeight: PREMIUM_BANNER_HEIGHT }}>
      {isKnown && (
        <Suspense>
          <Content {...props} />
        </Suspense>
      )}
    </Box>
  );
}

function useOffer(variant: PremiumBannerProps['variant']) {
  const { user } = useAuthUserContext();
  const isSignedIn = useHasAuthTokens();
  const wasOffered = useAppSelector(selectMembershipOffered);
  const areBannersOff = useProviderFtue().getValue('premiumBannersOff');
  const isPremium = user?.account?.isPremium === true;
  const hasEarlyAccess = useEarlyAccessItemsHomeAndSearch({
    isEligibleForEarlyAccess: isPremium && variant === 'EarlyAccess',
  });

  const isLoaded = user !== undefined;
  const isOffered = !areBannersOff && !isPremium;

  // Members are known once the user is loaded; until then, the banner is as at the last start.
  const isKnown = isLoaded || !isSignedIn;
  const isShown = isKnown ? isOffered || (hasEarlyAccess && !areBannersOff) : wasOffered;
  return { isKnown, isShown, isLoaded, isOffered };
}
