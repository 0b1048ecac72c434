import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { cardsMessages, overflowMessage } from './cards.messages';
import type { InsightListing } from './insightListing';

interface ListingTilesProps {
  listings: readonly InsightListing[];
  testId?: string;
}

const ROOM = 3;

/** The photos of several listings, one half over the other. */
export function ListingTiles({ listings, testId }: ListingTilesProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const shown = listings.length > ROOM ? listings.slice(0, ROOM - 1) : listings;
  const hiddenCount = listings.length - shown.length;
  return (
    <Box cx={styles.row}>
      {shown.map(({ listingId, imageUrl }, index) => (
        <Image
          key={listingId}
          src={imageUrl}
          alt={formatMessage(cardsMessages.listing)}
          cx={[styles.tile, index > 0 && styles.overlap]}
          testId={testId && `${testId}.listing.${index}`}
        />
      ))}
      {hiddenCount > 0 && (
        <Box cx={[styles.tile, styles.overlap, styles.rest]} testId={testId && `${testId}.overflow`}>
          <Text variant="secondaryBody1" align="center">
            {formatMessage(overflowMessage, { count: hiddenCount })}
          </Text>
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  row: { flexDirection: 'row' },
  tile: {
    width: 96,
    height: 96,
    borderWidth: spacing(0.5),
    borderRadius: shape.borderRadius,
    borderColor: palette.type === 'dark' ? palette.common.quartz : palette.background.default,
    backgroundColor: palette.background.disabled,
  },
  overlap: { marginLeft: -spacing(3) },
  rest: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.common.limestone },
}));
