import { Box } from '@/kit/core/Box';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { ListItem, ListItemContent, ListItemText } from '@/kit/core/list/ListItem';
import { Pill } from '@/kit/core/Pill';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface DeveloperErrorListItemProps {
  primaryLabel: string;
  secondaryLabel: string;
  /** No longer for new screens. */
  deprecated?: boolean;
  onPress: () => void;
  testId: string;
}

export function DeveloperErrorListItem({
  primaryLabel,
  secondaryLabel,
  deprecated = false,
  onPress,
  testId,
}: DeveloperErrorListItemProps) {
  const styles = useStyles();
  return (
    <ListItem onClick={onPress} cx={styles.row} testId={`${testId}ErrorItem`}>
      <ListItemContent>
        <ListItemText primary={primaryLabel} secondary={secondaryLabel} />
        {deprecated && (
          <Box cx={styles.pills}>
            <Pill size="small" variant="destructive" label="DEPRECATED" />
          </Box>
        )}
      </ListItemContent>
      <ChevronRightOutlinedRight color="secondary" />
    </ListItem>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { paddingHorizontal: 0 },
  pills: { flexDirection: 'row', marginTop: spacing(0.5), marginBottom: spacing(1) },
}));
