import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { interrupt, mayInterrupt } from '@/frame/interrupt';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useExposureTracker } from '@/state/exposure/useExposureTracker';
import { checkoutBannerMessages as messages } from './checkoutBanner.messages';

export const AutosFTUEKey = { VerifiedCheckoutFeatureHighlight: 'VerifiedCheckoutFeatureHighlight' } as const;

/** Points the checkout out to sellers, once. A chat in which the same person buys doesn't use that up. */
export function useVerifiedCheckoutFeatureHighlight({ isSeller }: { isSeller: boolean }) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const { active } = useExposureTracker({
    key: AutosFTUEKey.VerifiedCheckoutFeatureHighlight,
    maxExposures: 1,
    sessionBased: false,
    attemptExposureOnMount: true,
    skip: !isSeller || !mayInterrupt(),
  });
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (active)
      interrupt(() => {
        setIsShown(true);
        return true;
      });
  }, [active]);
  useOnFocus(undefined, () => setIsShown(false));

  return {
    featureHighlightProps: {
      ready: isShown && active && isSeller,
      animatedBorderProps: { borderRadius: spacing(3), borderWidth: spacing(0.5) },
      infoBoxProps: {
        content: formatMessage(messages.featureHighlight),
        alignment: 'right',
        position: 'bottom',
        // The text goes below the highlight's border, which stands off from the button.
        margin: spacing(2),
      },
      highlightPadding: spacing(1),
    } as const,
  };
}
