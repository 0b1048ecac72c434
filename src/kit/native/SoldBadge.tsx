import { useIntl } from 'react-intl';
import { LDBackground } from './LDBackground';
import { LDFlex } from './LDFlex';
import { LDMargin } from './LDMargin';
import { LDText } from './LDText';
import { LDTouchable } from './LDTouchable';
import { soldBadgeMessages as messages } from './soldBadge.messages';
import { baseMargin } from './theme/useMargin';

/** Marks one of the seller's own listings as sold, and says whether they had promoted it. */
export function SoldBadge({ soldWithPromotion = false }: { soldWithPromotion?: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <LDFlex grow={0}>
      <LDTouchable style={{ borderRadius: 3 * baseMargin, overflow: 'hidden' }}>
        <LDBackground type="trust" />
        <LDMargin marginStep={1} marginLeftStep={2} marginRightStep={2}>
          <LDText textType="tertiaryBody1" color="primaryAlt">
            {formatMessage(soldWithPromotion ? messages.promotionSold : messages.sold)}
          </LDText>
        </LDMargin>
      </LDTouchable>
    </LDFlex>
  );
}
