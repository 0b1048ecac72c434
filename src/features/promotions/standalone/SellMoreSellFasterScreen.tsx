import { useIntl } from 'react-intl';
import { PlansErrorState } from '@/domain/promotions/PlansErrorState';
import { screenNames } from '@/domain/promotions/promotions.messages';
import { PurchaseTerms } from '@/domain/purchase/PurchaseTerms';
import { Screen } from '@/frame/Screen';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { PromotedProductsRoute } from '@/navigation/routes/selling';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { PromotedValueProp } from '../plans/PromotedValueProp';
import { sellFasterMessages } from '../sell-faster/sellFaster.messages';
import { PromoteVerticalTileOption } from './PromoteVerticalTileOption';
import { standaloneMessages as messages } from './standalone.messages';
import { useSellMoreSellFasterScreen } from './useSellMoreSellFasterScreen';

interface SellMoreSellFasterParams {
  listingId: string;
  fetchUponSuccess?: () => unknown;
}

const NAME = PromotedProductsRoute.SellMoreSellFaster;
const TEST_ID = 'SellMoreSellFasterScreen';

/** Offers the subscription to promotions for one listing. */
export function SellMoreSellFasterScreen() {
  const params = useRequiredRouteParams<SellMoreSellFasterParams>('listingId');
  return params ? <Offer {...params} /> : null;
}

function Offer(params: SellMoreSellFasterParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { hasOffer, error, offer, options, selectedOption, buy, ...screen } =
    useSellMoreSellFasterScreen(params);
  return (
    <Screen name={NAME} testId={hasOffer ? TEST_ID : `${TEST_ID}LoadingScreen`}>
      <ScreenHeader
        gutter
        align="center"
        title={
          offer?.freeTrialAvailable && (
            <Text variant="tertiaryBody1" cx={styles.pill}>
              {formatMessage(messages.freeTrialPill)}
            </Text>
          )
        }
        rightAction={
          <BackButton
            align="close"
            aria-label={formatMessage(sellFasterMessages.close)}
            onClick={() => LDNavigation.goBack()}
            testId={`${TEST_ID}.Close`}
          />
        }
      />
      {!hasOffer && error && <PlansErrorState error={error} refetch={screen.refetch} testId={TEST_ID} />}
      {!hasOffer && !error && <Spinner size={SPINNER_SIZE_LARGE} cx={{ flex: 1 }} />}
      {hasOffer && (
        <>
          <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
            <Text component="h1" variant="h3" align="center">
              {offer?.headerSubscriptionFaster?.headerTitle}
            </Text>
            <Box>
              {offer?.featureList?.map(({ available, description }) => (
                <PromotedValueProp
                  key={description}
                  bold
                  available={available === true}
                  description={description ?? ''}
                />
              ))}
            </Box>
            <PromoteVerticalTileOption
              verticalPurchaseTileOptions={options}
              selectedPurchaseOption={selectedOption}
              onSelectOption={screen.handleSelectPromoOption}
              testId={`${TEST_ID}.Plans`}
            />
          </ScreenContent>
          <ScreenFooter gutter cx={styles.footer}>
            <Button variant="primary" fullWidth onClick={buy} testId={`${TEST_ID}.PurchaseButton`}>
              {offer?.buttonTextToDisplay || formatMessage(screenNames.vantaro)}
            </Button>
            <PurchaseTerms
              message={messages.terms}
              onTermsPressed={screen.onTermsPressed}
              onPrivacyPolicyPressed={screen.onPrivacyPressed}
              onRestorePressed={screen.onRestorePressed}
              testIds={{ terms: `${TEST_ID}.Terms`, privacy: `${TEST_ID}.Privacy` }}
            />
          </ScreenFooter>
        </>
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing }) => ({
  content: { gap: spacing(3), paddingBottom: spacing(2) },
  footer: { gap: spacing(1) },
  pill: {
    paddingHorizontal: spacing(1.5),
    paddingVertical: spacing(0.5),
    borderRadius: spacing(2),
    overflow: 'hidden',
    color: common.premiumPinkText,
    backgroundColor: common.premiumPinkBackground,
  },
}));
