import { useIntl } from 'react-intl';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { getItemDetails } from '../itemFacts';

export interface ItemDetailDetailsProps {
  listing: Pick<ListingDetailFragment, 'listingCategory'>;
}

/** What the category asks sellers to tell, such as brand and size. */
export function ItemDetailDetails({ listing }: ItemDetailDetailsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root}>
      <Text variant="h6" component="h2">
        {formatMessage(messages.details)}
      </Text>
      {getItemDetails(listing).map(({ attributeName, attributeUILabel, attributeValue }) => (
        <Box key={attributeName} cx={styles.row}>
          <Text color="secondary" cx={styles.name}>
            {attributeUILabel}
          </Text>
          <Text selectable cx={styles.value}>
            {attributeValue?.join(', ')}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  row: { flexDirection: 'row', gap: spacing(2) },
  name: { flex: 2 },
  value: { flex: 3 },
}));
