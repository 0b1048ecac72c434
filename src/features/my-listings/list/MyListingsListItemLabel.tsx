import { format } from 'date-fns';
import { useIntl } from 'react-intl';
import { usePremiumEarlyAccessSellerMessaging } from '@/config/experiments/features';
import { readInstant } from '@/config/format/readDate';
import { EarlyAccessTimer } from '@/domain/early-access/EarlyAccessTimer';
import { usePremiumEarlyAccess } from '@/domain/early-access/usePremiumEarlyAccess';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { ListingState } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { MyListing } from '../data/MyListingsDataContext';
import { MyListingsListItemPillStack } from './MyListingsListItemPillStack';
import { postedDateMessage } from './row.messages';

/** The line above a listing's title: what has become of it, and since when it is there. */
export function MyListingsListItemLabel({ listing, testId }: { listing: MyListing; testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { user } = useCurrentUser();
  const { listingsMessage } = usePremiumEarlyAccessSellerMessaging();
  const isHeldBack =
    listing.state === ListingState.Listed &&
    !listing.purchasedItemPromos?.isPromoted &&
    !user?.account?.isPremium;
  const { showEarlyAccess, initialTime } = usePremiumEarlyAccess({
    isItForPremiumUsers: isHeldBack,
    postDate: listing.postDate,
  });
  const showsTimer = isHeldBack && showEarlyAccess && Boolean(listingsMessage);
  const posted = readInstant(listing.postDate);
  return (
    <Box cx={styles.root} testId={testId}>
      <MyListingsListItemPillStack listing={listing} showEarlyAccess={showsTimer} />
      {showsTimer ? (
        <EarlyAccessTimer variant="myListings" initialTime={initialTime} />
      ) : (
        posted && (
          <Text
            variant="tertiaryBody2"
            color="secondary"
            align="right"
            cx={styles.date}
            testId={`${testId}.postedDate`}
          >
            {formatMessage(postedDateMessage, { postedDate: format(posted, 'MM/dd/yy') })}
          </Text>
        )
      )}
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  /** Large letters need a line for each. */
  root: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  date: { flexGrow: 1, flexShrink: 0 },
}));
