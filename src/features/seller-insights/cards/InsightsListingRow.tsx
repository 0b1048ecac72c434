import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { postedMessage } from './cards.messages';
import type { InsightListing } from './insightListing';

interface InsightsListingRowProps {
  listing: InsightListing;
  cx?: Cx;
  testId?: string;
}

/** A listing with its photo, price and age. */
export function InsightsListingRow({ listing, cx, testId }: InsightsListingRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { imageUrl, title, formattedPrice, postDate } = listing;
  return (
    <Box cx={[styles.root, cx]} testId={testId}>
      <Image src={imageUrl} variant="rounded" cx={styles.photo} />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1">{formattedPrice}</Text>
        <Text numberOfLines={2}>{title}</Text>
        {postDate && (
          <Text variant="tertiaryBody2" color="secondary">
            {formatMessage(postedMessage, { date: LDDateFormatter.formatToMonthAndDay(postDate) })}
          </Text>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  photo: { width: 72, height: 72 },
  texts: { flex: 1, minWidth: 0 },
}));
