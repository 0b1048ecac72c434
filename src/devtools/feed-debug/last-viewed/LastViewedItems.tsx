import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { GetListingItemAndOwnerForFeedDebugMenuDocument } from '@/graphql/generated/feed-debug';
import { Box } from '@/kit/core/Box';
import { Switch } from '@/kit/core/form/Switch';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { selectLastViewedListingIds } from '@/state/slices/feedDebug';
import { useAppSelector } from '@/state/store';
import { useFetchListingsFromIds } from '../useFetchListingsFromIds';
import { LastViewedItemRow } from './LastViewedItemRow';
import { lastViewedMessages as messages } from './lastViewed.messages';

/** What somebody has looked at lately, as far as the ranking goes by it. */
export function LastViewedItems() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [renderOwnerData, setRenderOwnerData] = useState(false);
  const listingIds = useAppSelector(selectLastViewedListingIds);
  const { listings, loading, loadNext } = useFetchListingsFromIds({
    listingIds,
    document: GetListingItemAndOwnerForFeedDebugMenuDocument,
  });
  const load = useEffectEvent(() => void loadNext());
  useEffect(() => {
    if (listingIds.length > 0) load();
  }, [listingIds]);

  return (
    <>
      <Text variant="tertiaryBody2">
        <Text variant="tertiaryBody1">{formatMessage(messages.note)}</Text>
        {formatMessage(messages.warning)}
      </Text>
      <Box cx={styles.choice}>
        <Text>{formatMessage(messages.listing)}</Text>
        <Switch
          aria-label={formatMessage(messages.owner)}
          checked={renderOwnerData}
          onChange={() => setRenderOwnerData(!renderOwnerData)}
        />
        <Text>{formatMessage(messages.owner)}</Text>
      </Box>
      {loading && <Spinner size={34} />}
      {listingIds.map((id) => {
        const listing = listings[id];
        return listing && <LastViewedItemRow key={id} listing={listing} renderOwnerData={renderOwnerData} />;
      })}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingVertical: spacing(1),
  },
}));
