import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { LDAlertInfoLine } from '@/kit/native/icons/LDAlertInfoLine';
import { LDFlexibleRow } from '@/kit/native/row/LDFlexibleRow';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { sellFasterMessages as messages } from './sellFaster.messages';

/** Text for sellers who have the subscription to promotions already. */
export function PurchasedSubscriptionDescription({ placeCount }: { placeCount: number }) {
  const { formatMessage } = useIntl();
  return (
    <Box>
      <LDFlexibleRow
        mainContent={formatMessage(messages.purchased, { placeCount })}
        leftIcon={LDAlertInfoLine}
        leftAlignIconTop
        rightArrowHidden
        doNotApplyHorizontalPadding
      />
      <Button variant="flat" onClick={() => LDNavigation.navigateToRoute(LDNavigableRoute.ManagePromotions)}>
        {formatMessage(messages.switchPlans)}
      </Button>
    </Box>
  );
}
