import { Box } from '@/kit/core/Box';
import { MeterOutlined } from '@/kit/core/icons/MeterOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDText } from '@/kit/native/LDText';

export interface LDFeedItemContentProps {
  title?: string | null;
  price?: string | null;
  meta?: string;
  locationName?: string | null;
  baseTestID?: string;
  /** Enhanced details: the place stands where the price would, and the meta text has a line of its own. */
  showEnhancedFeedDetails?: boolean;
  showVehicleDetails?: boolean;
  shouldHidePrice?: boolean;
}

/** The lines under the photo of a tile. */
export function LDFeedItemContent({
  title,
  price,
  meta,
  locationName,
  baseTestID = 'ld.feed-item-grid',
  showEnhancedFeedDetails = false,
  showVehicleDetails = false,
  shouldHidePrice = false,
}: LDFeedItemContentProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <LDText textType="primaryBody1" numberOfLines={1} baseTestID={`${baseTestID}-title`}>
        {title}
      </LDText>
      {showEnhancedFeedDetails ? (
        <>
          {locationName && (
            <LDText textType="secondaryBody2" numberOfLines={1} baseTestID={`${baseTestID}-location`}>
              {locationName}
            </LDText>
          )}
          {meta && (
            <Box cx={styles.meta}>
              {showVehicleDetails && <MeterOutlined cx={styles.meter} />}
              <LDText textType="secondaryBody2" numberOfLines={1} baseTestID={`${baseTestID}-meta`}>
                {meta}
              </LDText>
            </Box>
          )}
        </>
      ) : (
        <Box cx={styles.facts}>
          {!shouldHidePrice && <LDText baseTestID={`${baseTestID}-price`}>{price}</LDText>}
          {meta && (
            <Box cx={styles.end}>
              <LDText textAlign="right" numberOfLines={1} baseTestID={`${baseTestID}-meta`}>
                {meta}
              </LDText>
            </Box>
          )}
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { padding: spacing(1), gap: spacing(0.5) },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(1) },
  end: { flex: 1, minWidth: 0 },
  meta: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  meter: { width: 16, height: 16 },
}));
