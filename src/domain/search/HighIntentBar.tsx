import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { HorizontalScrollList } from '@/kit/core/list/HorizontalScrollList';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type HighIntentItem, useHighIntentBarAnalytics } from './analytics/useHighIntentBarAnalytics';

interface Shortcut extends HighIntentItem {
  label: string;
}

export interface HighIntentBarProps {
  items: readonly Shortcut[];
  /** Keeps the row's place while the searches are on their way: what follows would slide down under a finger. */
  loading?: boolean;
  analyticsElementName: string;
  onSelectionPressed: (item: HighIntentItem, index: number) => void;
  cx?: Cx;
  testId?: string;
}

/** Popular searches in a row. */
export function HighIntentBar({
  items,
  loading = false,
  analyticsElementName,
  onSelectionPressed,
  cx,
  testId,
}: HighIntentBarProps) {
  const styles = useStyles();
  const { trackHighIntentItemPressed } = useHighIntentBarAnalytics({
    elementName: analyticsElementName,
    items,
  });
  if (items.length === 0) return loading && <Box cx={[styles.room, cx]} />;
  return (
    <HorizontalScrollList cx={[styles.root, cx]} testId={testId}>
      {items.map((item, index) => (
        <Button
          key={item.id}
          size="small"
          onClick={() => {
            trackHighIntentItemPressed(item, index);
            onSelectionPressed(item, index);
          }}
        >
          {item.label}
        </Button>
      ))}
    </HorizontalScrollList>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { padding: spacing(1, 2) },
  room: { height: 32 + 2 * spacing(1) },
}));
