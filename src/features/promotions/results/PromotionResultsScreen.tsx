import { useIntl } from 'react-intl';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { ItemPerformanceGraph } from '@/domain/selling/item-performance/ItemPerformanceGraph';
import { ItemPerformanceGraphHeader } from '@/domain/selling/item-performance/ItemPerformanceGraphHeader';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { usePromotionResultsQuery } from '@/graphql/generated/selling';
import { Box } from '@/kit/core/Box';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDList } from '@/kit/native/LDList';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { promotionResultsMessages as messages } from './promotionResults.messages';

const { Click, Show } = AnalyticsActionType;
const { Back } = PromotionScreenElement;
const { logPromotionResultsButtonEvent } = LDAnalyticsPromotions;

/** How the seller's promoted listings have done, each with its graph. */
export function PromotionResultsScreen() {
  const { formatMessage } = useIntl();
  useLogOnce(() => logPromotionResultsButtonEvent(Show, Back));
  return (
    <LDScreen screenName="PromotionResultsScreen" safeAreaMode="top">
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton(() => logPromotionResultsButtonEvent(Click, Back))]}
        baseTestID="promotion-results-screen"
      />
      <Results />
    </LDScreen>
  );
}

function Results() {
  const { formatMessage } = useIntl();
  const { data, error, loading, refetch, fetchMore } = usePromotionResultsQuery({
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
  });
  const { results, pageCursor } = data?.promotionResults ?? {};

  if (error && !data) return <LDCommonErrorState error={error} buttonHandler={() => refetch()} />;
  if (loading && !data) return <Spinner size={SPINNER_SIZE_LARGE} cx={{ flex: 1 }} />;
  if (!results?.length) {
    return (
      <Box cx={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Text align="center">{formatMessage(messages.none)}</Text>
      </Box>
    );
  }
  return (
    <LDList
      data={results}
      keyExtractor={({ performanceMetaData }, index) => performanceMetaData?.itemId ?? String(index)}
      renderItem={(result) => (
        <Box>
          <ItemPerformanceGraphHeader itemPerf={result} />
          <ItemPerformanceGraph itemPerf={result} />
          <LDSeparator />
        </Box>
      )}
      onEndReached={async () => pageCursor && fetchMore({ variables: { pageCursor } })}
      hasMoreItems={Boolean(pageCursor)}
      showsVerticalScrollIndicator
      baseTestID="promotion-results-list"
    />
  );
}
