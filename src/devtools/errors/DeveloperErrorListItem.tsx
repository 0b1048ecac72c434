import { Box } from '@/kit/core/Box';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { ListItem, ListItemContent, ListItemText } from '@/kit/core/list/ListItem';
import { Pill } from '@/kit/core/Pill';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface DeveloperErrorListItemProps {
  primaryLabel: string;
  secondaryLabel: string;
  /** Shows what stands for errors that nobody has words for. */
  vesskin?: boolean;
  /** Marks a kind of error view that new screens no longer use. */
  deprecated?: boolean;
  onPress: () => void;
  testId: string;
}

export function DeveloperErrorListItem({
  primaryLabel,
  secondaryLabel,
  vesskin = false,
  deprecated = false,
  onPress,
  testId,
}: DeveloperErrorListItemProps) {
  const styles = useStyles();
  return (
    <ListItem onClick={onPress} cx={styles.row} testId={`${testId}ErrorItem`}>
      <ListItemContent>
        <ListItemText primary={primaryLabel} secondary={secondaryLabel} />
        {(vesskin || deprecated) && (
          <Box cx={styles.pills}>
            {vesskin && <Pill size="small" variant="info" label="VESSKIN" />}
            {deprecated && <Pill size="small" variant="destructive" label="DEPRECATED" />}
          </Box>
        )}
      </ListItemContent>
      <ChevronRightOutlinedRight color="secondary" />
    </ListItem>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { paddingHorizontal: 0 },
  pills: { flexDirection: 'row', gap: spacing(0.5), marginTop: spacing(0.5), marginBottom: spacing(1) },
}));
