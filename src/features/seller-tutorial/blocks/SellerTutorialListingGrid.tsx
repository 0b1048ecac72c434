import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@/kit/core/icons/ChevronUpOutlined';
import { SkeletonBox } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { AnimationType, LDAnimationCurve } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';
import { sellerTutorialMessages as messages } from '../sellerTutorial.messages';
import type { NearYouTile } from '../useSellerTutorialDynamicContent';
import {
  COLUMNS,
  ListingGridTileLimit,
  truncateTileArrayToWholeColumns,
} from './truncateTileArrayToWholeColumns';

interface SellerTutorialListingGridProps {
  title: string;
  loading: boolean;
  tiles: readonly NearYouTile[];
  testId: string;
}

const placeholders = Array.from({ length: ListingGridTileLimit.Collapsed }, (_, index) => String(index));

/** Pictures of listings in rows of three; a few at first. */
export function SellerTutorialListingGrid({ title, loading, tiles, testId }: SellerTutorialListingGridProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { name: originScreenName } = useRoute();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const [expanded, setExpanded] = useState(false);
  const tile = useTileStyle();
  if (!loading && tiles.length < COLUMNS) return null;

  function toggle() {
    LDLayoutAnimation.configureNext(AnimationType.SmallElement, LDAnimationCurve.Standard);
    setExpanded(!expanded);
  }

  return (
    <Box cx={styles.root} testId={testId}>
      <Text component="h2" variant="h4">
        {title}
      </Text>
      <Box cx={styles.tiles}>
        {loading
          ? placeholders.map((place) => (
              <SkeletonBox key={place} {...tile} borderRadius={8} testId={`${testId}.loading.${place}`} />
            ))
          : truncateTileArrayToWholeColumns(tiles, expanded).map(({ tileId, listing }, index) => (
              <ButtonBase
                key={listing?.listingId ?? tileId}
                aria-label={listing?.title ?? ''}
                onClick={() =>
                  listing?.listingId &&
                  navigateToItemDetail({ listingId: listing.listingId, originScreenName })
                }
                testId={`${testId}.tile.${index}`}
              >
                <Image variant="rounded" src={listing?.image?.url} cx={tile} />
              </ButtonBase>
            ))}
      </Box>
      {(loading || tiles.length >= ListingGridTileLimit.Collapsed + COLUMNS) && (
        <Button
          variant="flat"
          // Unseen, it keeps its place while the pictures load: the page below stands still.
          aria-hidden={loading}
          disabled={loading}
          cx={loading && styles.unseen}
          endIcon={expanded ? ChevronUpOutlined : ChevronDownOutlined}
          aria-expanded={expanded}
          onClick={toggle}
        >
          {formatMessage(expanded ? messages.viewLess : messages.viewMore)}
        </Button>
      )}
    </Box>
  );
}

/** A third of the page between its margins. */
function useTileStyle() {
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const side = Math.floor((width - 2 * spacing(2) - (COLUMNS - 1) * spacing(0.5)) / COLUMNS);
  return { width: side, height: side };
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), marginHorizontal: spacing(2) },
  unseen: { opacity: 0 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(0.5) },
}));
