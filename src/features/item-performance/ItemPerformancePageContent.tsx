import { useIntl } from 'react-intl';
import { ItemPerformanceGraph } from '@/domain/selling/item-performance/ItemPerformanceGraph';
import { ItemPerformanceGraphHeader } from '@/domain/selling/item-performance/ItemPerformanceGraphHeader';
import { useItemPerformanceQuery } from '@/graphql/generated/selling';
import { Divider } from '@/kit/core/Divider';
import { Spinner } from '@/kit/core/Spinner';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { itemPerformanceMessages as messages } from './itemPerformance.messages';
import { SellFasterOffer } from './SellFasterOffer';
import { useListingWorthPromoting } from './useListingWorthPromoting';

const TEST_ID = 'item-performance-screen';

export function ItemPerformancePageContent({ itemId }: { itemId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { data, error, refetch } = useItemPerformanceQuery({
    variables: { itemId },
    fetchPolicy: 'network-only',
  });
  const performance = data?.itemPerformance;
  const { listingToPromote, loading } = useListingWorthPromoting(itemId, performance);

  if (error) {
    return (
      <LDCommonErrorState error={error} buttonHandler={() => refetch()} baseTestID={`${TEST_ID}.error`} />
    );
  }
  if (!data || loading) return <Spinner cx={styles.spinner} />;
  return (
    <ScreenContent scrollable ScrollViewProps={{ alwaysBounceVertical: false }}>
      {performance && (
        <>
          <ItemPerformanceGraphHeader itemPerf={performance} />
          <ItemPerformanceGraph itemPerf={performance} />
        </>
      )}
      {listingToPromote && performance?.performanceMetaData?.chartSummary ? (
        <Text variant="primaryBody1" align="center" cx={styles.summary}>
          {performance.performanceMetaData.chartSummary}
        </Text>
      ) : null}
      <Divider cx={styles.divider} />
      {listingToPromote && (
        <SellFasterOffer listing={listingToPromote} itemId={itemId} onPromoted={() => refetch()} />
      )}
      <Text color="secondary" align="center" cx={styles.closing}>
        {formatMessage(messages.ownVisits)}
      </Text>
    </ScreenContent>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  spinner: { flex: 1 },
  summary: { paddingHorizontal: spacing(2) },
  divider: { margin: spacing(2) },
  closing: { padding: spacing(0, 2, 2) },
}));
