import { PaywallScreenNames } from '@/analytics/promotions/paywallNames';
import { PlansErrorState } from '@/domain/promotions/PlansErrorState';
import { PaywallButtonOptions } from '@/domain/purchase/PaywallButtonOptions';
import { PaywallOptionsComponent } from '@/domain/purchase/PaywallOptionsComponent';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useEvaluatePaywallCategoryQuery } from '@/graphql/generated/paid-posting';
import { Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PaywallRoute } from '@/navigation/routes/premium';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { PaywallFooter } from './PaywallFooter';
import { PaywallHeader } from './PaywallHeader';
import { usePaywallAnalytics } from './usePaywallAnalytics';
import { usePaywallScreenOptions } from './usePaywallScreenOptions';

const NAME = PaywallScreenNames.PaywallScreen;

/** The plans for posting in one category. */
export function PaywallScreen() {
  const params = useRequiredRouteParams<{ categoryId: string }>('categoryId');
  useScreenEvents(NAME);
  return params ? <Plans categoryId={params.categoryId} /> : null;
}

function Plans({ categoryId }: { categoryId: string }) {
  const styles = useStyles();
  const navigation = useStackNavigation();
  const { trackSeeMorePaywallClick } = usePaywallAnalytics(NAME);
  const { data, loading, error, refetch } = useEvaluatePaywallCategoryQuery({
    variables: { input: { categoryId } },
    fetchPolicy: 'network-only',
  });
  const { hasInfoToDisplay, overview, purchaseOptions } = data?.evaluatePaywallCategory ?? {};
  const hasFailed = Boolean(error) && !data && !loading;
  useCloseWhen(!loading && !hasInfoToDisplay && !hasFailed);
  const options = purchaseOptions ?? [];
  const { selectedOption, ...tiles } = usePaywallScreenOptions({
    displayFullOptions: false,
    purchaseOptions: options,
  });
  const seeMore = () => {
    trackSeeMorePaywallClick();
    navigation.navigate(PaywallRoute.PaywallFullOptions, { categoryId, purchaseOptions: options, refetch });
  };

  return (
    <Screen name={NAME} testId={NAME}>
      <PaywallHeader icon={overview?.icon} screenName={NAME} testId="PaywallHeader" />
      {hasInfoToDisplay && (
        <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
          <Text component="h1" variant="h4" align="center">
            {overview?.tag?.text}
          </Text>
          <Text align="center">{overview?.description?.text}</Text>
          <PaywallOptionsComponent
            verticalPurchaseTileOptions={tiles.verticalPurchaseTileOptions}
            selectedPurchaseOption={selectedOption}
            onSelectOption={tiles.handleSelectOption}
            testId="PaywallOptionsComponent"
          />
          <PaywallButtonOptions
            hideSeeMoreOptions={tiles.hideSeeMoreOptions}
            seeMoreOnClick={seeMore}
            testId="PaywallButtonOptions"
          />
        </ScreenContent>
      )}
      {hasFailed && <PlansErrorState error={error} refetch={refetch} testId={NAME} />}
      {!hasInfoToDisplay && !hasFailed && <Spinner cx={styles.spinner} testId="PaywallLoading" />}
      <PaywallFooter
        selectedOption={selectedOption}
        categoryId={categoryId}
        screenName={NAME}
        refetch={refetch}
      />
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingVertical: spacing(2) },
  spinner: { flex: 1 },
}));
