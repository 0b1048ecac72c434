import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { ListingState } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { updateListingMessages as messages } from './updateListing.messages';
import { useUpdateListingAnalytics } from './useUpdateListingAnalytics';
import { type UnsoldListing, useUpdateListingCTAs } from './useUpdateListingCTAs';

interface UpdateListingScreenContentProps {
  listingId: string;
  listing: UnsoldListing;
  discussionCount: number;
  testId: string;
}

/** The listing, and what its seller can say about it. */
export function UpdateListingScreenContent({ testId, ...props }: UpdateListingScreenContentProps) {
  const { listing, listingId } = props;
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { trackScreenShown } = useUpdateListingAnalytics(listingId, listing.state);
  useLogOnce(trackScreenShown, `${listingId} ${listing.state}`);
  const picture = listing.photos?.[0]?.detailSquare?.url;

  return (
    <Box cx={styles.root} testId={testId}>
      {picture && (
        <Image src={picture} alt={formatMessage(messages.image)} variant="rounded" cx={styles.image} />
      )}
      <Text variant="tertiaryBody2" cx={styles.date}>
        {formatMessage(messages.posted)} {LDDateFormatter.formatToMonthDayAndYear(listing.postDate)}
      </Text>
      <Text variant="h4" testId={`${testId}Price`}>{`$${listing.price}`}</Text>
      <Text variant="h6" align="center" testId={`${testId}Title`}>
        {listing.title}
      </Text>
      <Divider cx={styles.divider} />
      <Text variant="h4" component="h2" align="center" cx={styles.question}>
        {formatMessage(questionAbout(listing.state))}
      </Text>
      {listing.state === ListingState.Listed && <Answers {...props} />}
    </Box>
  );
}

function questionAbout(state: ListingState | null) {
  if (state === ListingState.Sold) return messages.isSold;
  return state === ListingState.Unlisted ? messages.isArchived : messages.isForSale;
}

function Answers(props: Omit<UpdateListingScreenContentProps, 'testId'>) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const cta = useUpdateListingCTAs(props);
  const isAnswering = cta.markingAvailable || cta.archiving || cta.markingSold;
  const answers = [
    { label: messages.markAvailable, loading: cta.markingAvailable, onClick: cta.handleMarkAvailable },
    { label: messages.archive, loading: cta.archiving, onClick: cta.handleArchive },
    { label: messages.markSold, loading: cta.markingSold, onClick: cta.handleMarkSold },
  ];
  return (
    <Box cx={styles.answers}>
      {answers.map(({ label, loading, onClick }) => (
        <Button
          key={label.id}
          variant="secondary"
          fullWidth
          loading={loading}
          disabled={isAnswering && !loading}
          onClick={onClick}
        >
          {formatMessage(label)}
        </Button>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', paddingVertical: spacing(2) },
  image: { width: 128, height: 128 },
  date: { marginVertical: spacing(0.5) },
  divider: { marginTop: spacing(4), marginBottom: spacing(3) },
  question: { marginBottom: spacing(3) },
  answers: { alignSelf: 'stretch', gap: spacing(2), padding: spacing(2) },
}));
