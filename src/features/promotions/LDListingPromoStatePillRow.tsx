import { type RefObject, useEffect } from 'react';
import { useIntl } from 'react-intl';
import { usePremiumEarlyAccessSellerMessaging } from '@/config/experiments/features';
import { promotionTextForPurchasedPromos } from '@/data/promotions';
import { getPromoState, type PromoState, type PromotedListing } from '@/domain/selling/getPromoState';
import { promoTimeLeftMessage } from '@/domain/selling/item-performance/itemPerformance.messages';
import { Box } from '@/kit/core/Box';
import { useClock } from '@/kit/core/hooks/useClock';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { NamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDPill } from '@/kit/native/LDPill';
import { LDSpacerFlex } from '@/kit/native/LDSpacer';
import { LDText } from '@/kit/native/LDText';
import type { TextColor } from '@/kit/native/theme/textColors';
import type { TextType } from '@/kit/native/theme/textTypes';
import { promoStateMessages as messages } from './promoState.messages';

type Shown = RefObject<boolean>;

interface LDListingPromoStatePillRowProps {
  listing?: PromotedListing;
  textType?: TextType;
  /** Vertical padding of the pill, in base margins. */
  paddingStepVertical?: number;
  /** Says that premium members see the listing first, unless there is more to say. */
  showEarlyAccess?: boolean;
  /** Shows a dot before the text in place of the pill. */
  nonPillVariant?: boolean;
  /** Refs that become true once their kind of pill has been shown. */
  soldPillRef?: Shown;
  vantaroPillRef?: Shown;
  promoPillRef?: Shown;
  promoExpiredPillRef?: Shown;
}

type Look = { pillColor: NamedColor; textColor: TextColor; dotColor: NamedColor };

const sold: Look = { pillColor: 'glacialBlue', textColor: 'primaryAlt', dotColor: 'glacialBlue' };
const promoted: Look = { pillColor: 'larchYellow', textColor: 'alwaysDark', dotColor: 'larchYellow' };

const looks: Record<PromoState, Look> = {
  sold,
  promotionSold: sold,
  subscription: promoted,
  promoted,
  expired: { pillColor: 'quartz', textColor: 'secondary', dotColor: 'limestone' },
  earlyAccess: { pillColor: 'lupine', textColor: 'alwaysLight', dotColor: 'premiumButton' },
};

/** State of one of the seller's own listings, and how long its promotion still runs. */
export function LDListingPromoStatePillRow({
  listing = {},
  textType,
  paddingStepVertical = 1,
  showEarlyAccess = false,
  nonPillVariant = false,
  soldPillRef,
  vantaroPillRef,
  promoPillRef,
  promoExpiredPillRef,
}: LDListingPromoStatePillRowProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const { formatMessage } = useIntl();
  const { listingsMessage } = usePremiumEarlyAccessSellerMessaging();
  const state = getPromoState(listing, showEarlyAccess);
  const promos = listing.purchasedItemPromos;
  const promoTimeRemaining = useClock(() => promotionTextForPurchasedPromos(promos));

  useEffect(() => {
    const shown: Partial<Record<PromoState, Shown>> = {
      sold: soldPillRef,
      promotionSold: soldPillRef,
      subscription: vantaroPillRef,
      promoted: promoPillRef,
      expired: promoExpiredPillRef,
    };
    const pill = state && shown[state];
    if (pill) pill.current = true;
  }, [state, soldPillRef, vantaroPillRef, promoPillRef, promoExpiredPillRef]);

  if (!state) return <LDSpacerFlex />;
  const label = promos?.activePromos?.labelName ?? '';
  const text = {
    sold: formatMessage(messages.sold),
    promotionSold: formatMessage(messages.promotionSold),
    subscription: label,
    promoted: label,
    expired: formatMessage(messages.expired),
    earlyAccess: listingsMessage,
  }[state];
  const { pillColor, textColor, dotColor } = looks[state];
  const timeLeft =
    state === 'promoted' && promoTimeRemaining && formatMessage(promoTimeLeftMessage, { promoTimeRemaining });

  return (
    <Box cx={styles.root}>
      {nonPillVariant ? (
        <>
          <Box cx={[styles.dot, { backgroundColor: common[dotColor] }]} />
          <Text variant="tertiaryBody1" noWrap cx={styles.text}>
            {text}
          </Text>
        </>
      ) : (
        <LDPill data={{ text, textColor, pillColor, paddingStepVertical, textType, numberOfLines: 1 }} />
      )}
      {timeLeft && (
        <LDText
          textType={nonPillVariant ? 'tertiaryBody1' : 'tertiaryBody2'}
          color={nonPillVariant ? 'primary' : 'secondary'}
        >
          {nonPillVariant && ' - '}
          {timeLeft}
        </LDText>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: spacing(1), height: spacing(1), marginRight: spacing(0.5), borderRadius: spacing(0.5) },
  text: { flexShrink: 1 },
}));
