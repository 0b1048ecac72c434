import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { promotionTextForPurchasedPromos } from '@/data/promotions';
import { Box } from '@/kit/core/Box';
import { useClock } from '@/kit/core/hooks/useClock';
import { LDPill, type PillData } from '@/kit/native/LDPill';
import { LDText } from '@/kit/native/LDText';
import type { TextType } from '@/kit/native/theme/textTypes';
import { itemPerformanceMessages as messages, promoTimeLeftMessage } from './itemPerformance.messages';
import type { ItemPerformanceRecord } from './parseItemPerformanceDataForGraph';

interface LDItemPerformanceStatePillRowProps {
  itemperformanceInfo: Pick<ItemPerformanceRecord, 'performanceMetaData' | 'purchasedPromos'>;
  textType: TextType;
  /** Content below the pill, which shows only with one. */
  children?: ReactNode;
}

/** Item states, as the server counts them. */
export const ItemState = { Listed: 3, Sold: 4 } as const;

/** State pill of a listing: what has become of it, and how long its promotion still runs. */
export function LDItemPerformanceStatePillRow({
  itemperformanceInfo,
  textType,
  children,
}: LDItemPerformanceStatePillRowProps) {
  const { formatMessage } = useIntl();
  const pill = usePill(itemperformanceInfo);
  if (!pill) return null;
  const { promoTimeRemaining, ...look } = pill;
  return (
    <Box cx={{ flexShrink: 1 }}>
      <Box cx={{ flexDirection: 'row', alignItems: 'center' }}>
        <LDPill data={{ ...look, paddingStepVertical: 1, textType }} />
        {promoTimeRemaining ? (
          <LDText textType="tertiaryBody2" color="secondary">
            {formatMessage(promoTimeLeftMessage, { promoTimeRemaining })}
          </LDText>
        ) : null}
      </Box>
      {children}
    </Box>
  );
}

/** State pill: the first that applies. */
function usePill({
  performanceMetaData,
  purchasedPromos: promos,
}: LDItemPerformanceStatePillRowProps['itemperformanceInfo']):
  | (PillData & { promoTimeRemaining?: string })
  | undefined {
  const { formatMessage } = useIntl();
  const promoTimeRemaining = useClock(() => promotionTextForPurchasedPromos(promos));
  if (!performanceMetaData) return undefined;
  if (performanceMetaData.itemState === ItemState.Sold) {
    return { text: formatMessage(messages.sold), pillColor: 'glacialBlue', textColor: 'primaryAlt' };
  }
  if (promos?.hasActiveSubscription || promos?.isPromoted) {
    return {
      text: promos.activePromos?.labelName ?? '',
      pillColor: 'larchYellow',
      textColor: 'alwaysDark',
      promoTimeRemaining: promos.hasActiveSubscription ? undefined : promoTimeRemaining,
    };
  }
  if (!promos?.hasExpiredPromos) return undefined;
  return {
    text: formatMessage(messages.promotionExpired),
    pillColor: 'quartz',
    textColor: 'secondary',
    border: true,
  };
}
