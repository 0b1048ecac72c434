import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { MyListing } from '../data/MyListingsDataContext';
import { useRowActions } from './useRowActions';

interface MyListingsListItemActionStackProps {
  listing: MyListing;
  archived: boolean;
  testId?: string;
}

/** What a seller can do with a listing, below it. */
export function MyListingsListItemActionStack({
  listing,
  archived,
  testId,
}: MyListingsListItemActionStackProps) {
  const styles = useStyles();
  const actions = useRowActions(listing, archived);
  return (
    <Box cx={styles.root} testId={testId}>
      {actions.map(({ type, title, press }) => (
        // Rows are recycled: a button that still works belongs to its listing.
        <RowButton key={`${listing.listingId} ${type}`} title={title} onPress={press} />
      ))}
    </Box>
  );
}

function RowButton({ title, onPress }: { title: string; onPress: () => Promise<void> }) {
  const styles = useStyles();
  const { run, loading } = useSingleAction(onPress);
  return (
    <Button variant="secondary" size="small" loading={loading} onClick={() => run()} cx={styles.button}>
      {title}
    </Button>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    paddingBottom: spacing(1.5),
  },
  button: { flexGrow: 1, flexBasis: '30%', maxWidth: '49%' },
}));
