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
      {actions.map((action) => (
        // Rows are recycled: a button that still works belongs to its listing.
        <RowButton key={`${listing.listingId} ${action.type}`} {...action} />
      ))}
    </Box>
  );
}

type RowAction = ReturnType<typeof useRowActions>[number];

function RowButton({ title, press, variant, startIcon }: RowAction) {
  const styles = useStyles();
  const { run, loading } = useSingleAction(press);
  return (
    <Button
      variant={variant}
      size="small"
      startIcon={startIcon}
      loading={loading}
      onClick={() => run()}
      cx={styles.button}
    >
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
