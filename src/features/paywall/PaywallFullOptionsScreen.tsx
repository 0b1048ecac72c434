import { useIntl } from 'react-intl';
import { PaywallScreenNames } from '@/analytics/promotions/paywallNames';
import { PaywallOptionsComponent } from '@/domain/purchase/PaywallOptionsComponent';
import type { PurchaseOption } from '@/domain/purchase/purchaseOptions';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { PaywallFooter } from './PaywallFooter';
import { paywallScreenMessages as messages } from './paywall.messages';
import { usePaywallScreenOptions } from './usePaywallScreenOptions';

interface FullOptionsParams {
  categoryId?: string;
  purchaseOptions: PurchaseOption[];
  refetch: () => Promise<unknown>;
}

const NAME = PaywallScreenNames.PaywallFullOptionsScreen;

/** All plans for posting in a category. */
export function PaywallFullOptionsScreen() {
  const params = useRequiredRouteParams<FullOptionsParams>('purchaseOptions', 'refetch');
  useScreenEvents(NAME);
  return params ? <AllPlans {...params} /> : null;
}

function AllPlans({ categoryId, purchaseOptions, refetch }: FullOptionsParams) {
  const { formatMessage } = useIntl();
  const { selectedOption, ...tiles } = usePaywallScreenOptions({ displayFullOptions: true, purchaseOptions });
  return (
    <Screen name={NAME} testId={NAME}>
      <TitledHeader
        title={formatMessage(messages.header)}
        BackButtonProps={{
          icon: 'close',
          'aria-label': formatMessage(commonActions.close),
          testId: 'PaywallClose',
        }}
      />
      <ScreenContent gutter scrollable>
        <PaywallOptionsComponent
          verticalPurchaseTileOptions={tiles.verticalPurchaseTileOptions}
          selectedPurchaseOption={selectedOption}
          onSelectOption={tiles.handleSelectOption}
          testId="PaywallOptionsComponent"
        />
      </ScreenContent>
      <PaywallFooter
        selectedOption={selectedOption}
        categoryId={categoryId}
        screenName={NAME}
        refetch={refetch}
      />
    </Screen>
  );
}
