import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { MyListing } from '../data/MyListingsDataContext';
import { MyListingsListItemEllipsisActionStack } from './MyListingsListItemEllipsisActionStack';
import type { RowActionType } from './rowActionTypes';
import { usePromoteSellingDashboardCtas } from './usePromoteSellingDashboardCtas';
import { type RowButton, useRowButtons } from './useRowButtons';

interface MyListingsListItemActionStackProps {
  listing: MyListing;
  archived: boolean;
  onAction: (type: RowActionType, listing: MyListing) => Promise<void>;
  testId?: string;
}

/** Buttons below a listing for what its seller can do with it. */
export function MyListingsListItemActionStack({
  listing,
  archived,
  onAction,
  testId,
}: MyListingsListItemActionStackProps) {
  const styles = useStyles();
  const buttons = useRowButtons(listing, archived);
  const { isSingleBtnAndEllipsis } = usePromoteSellingDashboardCtas();
  const shownCount = isSingleBtnAndEllipsis ? 1 : buttons.length;
  const hidden = buttons.slice(shownCount);
  return (
    <Box cx={styles.root} testId={testId}>
      {buttons.slice(0, shownCount).map((button) => (
        // Rows are recycled: a button that still works belongs to its listing.
        <ActionButton
          key={`${listing.listingId} ${button.type}`}
          {...button}
          cx={hidden.length > 0 ? styles.only : styles.button}
          onClick={() => onAction(button.type, listing)}
        />
      ))}
      {hidden.length > 0 && (
        <MyListingsListItemEllipsisActionStack
          actions={hidden.map(({ type, title }) => ({ title, onClick: () => void onAction(type, listing) }))}
          testId={testId && `${testId}.ellipsis`}
        />
      )}
    </Box>
  );
}

interface ActionButtonProps extends Omit<RowButton, 'type'> {
  onClick: () => Promise<void>;
  cx: Cx;
}

function ActionButton({ title, onClick, ...look }: ActionButtonProps) {
  const { run, loading } = useSingleAction(onClick);
  return (
    <Button {...look} size="small" loading={loading} onClick={() => run()}>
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
  /** A single button beside the ellipsis. */
  only: { flex: 1 },
}));
