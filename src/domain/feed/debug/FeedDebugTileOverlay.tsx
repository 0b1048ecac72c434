import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import {
  FEED_INDEX_ATTRIBUTE,
  selectAttributesToRender,
  selectFeedDebugTileOverlayEnabled,
  selectLoadedListingData,
  selectRenderableTileAttributes,
  selectSelectedUserId,
  selectShouldFetchFeedDebugInformation,
} from '@/state/slices/feedDebug';
import { useAppSelector } from '@/state/store';
import { tileOverlayMessages as messages } from './tileOverlay.messages';

export interface FeedDebugTileOverlayProps {
  /** The listing of the tile. */
  entityId?: string;
  feedIndex: number;
}

/** Ranking data of a listing, laid over its tile. */
export function FeedDebugTileOverlay({ entityId, feedIndex }: FeedDebugTileOverlayProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isEnabled = useAppSelector(selectFeedDebugTileOverlayEnabled);
  const isFetching = useAppSelector(selectShouldFetchFeedDebugInformation);
  const isOwnerSelected = useIsOwnerSelected(entityId);
  const { attributes, showItemIndex } = useFeedAttributesToRender(entityId);
  if (!isEnabled && !isOwnerSelected) return null;
  return (
    <Box cx={[styles.root, isOwnerSelected && styles.selected]} testId="FeedDebugTileOverlay">
      {attributes.length === 0 && (
        <Text variant="tertiaryBody2" align="center" cx={styles.text}>
          {formatMessage(isFetching ? messages.noAttributes : messages.pleaseLoadAttributes)}
        </Text>
      )}
      {attributes.map(({ name, value }) => (
        <Box key={name} cx={styles.row}>
          <Text variant="tertiaryBody2" noWrap cx={[styles.text, styles.name]}>
            {name}
          </Text>
          <Text variant="tertiaryBody2" cx={styles.text}>
            {value || formatMessage(messages.noValue)}
          </Text>
        </Box>
      ))}
      {showItemIndex && (
        <Text variant="tertiaryBody1" cx={[styles.text, styles.index]}>
          {feedIndex}
        </Text>
      )}
    </Box>
  );
}

function useIsOwnerSelected(listingId = ''): boolean {
  const selectedUserId = useAppSelector(selectSelectedUserId);
  const ownerId = useAppSelector((state) => selectLoadedListingData(state)[listingId]?.listing.ownerId);
  return Boolean(selectedUserId) && String(ownerId) === selectedUserId;
}

/** Ranking attributes that developers want to see of a listing. */
function useFeedAttributesToRender(listingId = '') {
  const attributesToRender = useAppSelector(selectAttributesToRender);
  const known = useAppSelector((state) => selectRenderableTileAttributes(state)[listingId]);
  return {
    attributes: Object.entries(known ?? {}).flatMap(([name, value]) =>
      attributesToRender[name] ? { name, value } : [],
    ),
    showItemIndex: attributesToRender[FEED_INDEX_ATTRIBUTE],
  };
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    padding: spacing(0.5),
    backgroundColor: '#000c',
    pointerEvents: 'none',
  },
  selected: { backgroundColor: '#050c' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(0.5) },
  name: { flexShrink: 1 },
  text: { color: palette.common.alwaysLight },
  index: { position: 'absolute', right: 4, bottom: 0 },
}));
