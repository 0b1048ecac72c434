import { useIntl } from 'react-intl';
import { ItemDashboardElementName as Element } from '@/analytics/selling/sellingNames';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDActionRightChevron } from '@/kit/native/icons/LDActionRightChevron';
import { LDSellItemAnalyticsIcon } from '@/kit/native/icons/LDSellItemAnalyticsIcon';
import { LDFlexibleRow } from '@/kit/native/row/LDFlexibleRow';
import { LDFlexibleRowContainer } from '@/kit/native/row/LDFlexibleRowContainer';
import { dashboardMessages as messages } from './dashboard.messages';

interface ItemPerformanceRowProps {
  trackShowEvent: (element: Element) => void;
  trackClickEvent: (element: Element) => void;
  goToItemPerformance: () => void;
}

/** Row that leads to how the listing has done. */
export function ItemPerformanceRow({
  trackShowEvent,
  trackClickEvent,
  goToItemPerformance,
}: ItemPerformanceRowProps) {
  const { formatMessage } = useIntl();
  useLogOnce(() => trackShowEvent(Element.ItemPerformance));
  return (
    <LDFlexibleRowContainer extendMargin>
      <LDFlexibleRow
        height={48}
        leftIcon={LDSellItemAnalyticsIcon}
        mainContent={formatMessage(messages.itemPerformance)}
        mainContentTint="primary"
        iconTint="primary"
        rightArrowHidden
        rightIcon={LDActionRightChevron}
        clickAction={() => {
          trackClickEvent(Element.ItemPerformance);
          goToItemPerformance();
        }}
        baseTestID="item-dashboard-screen.item-performance"
      />
    </LDFlexibleRowContainer>
  );
}
