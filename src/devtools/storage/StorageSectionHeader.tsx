import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Delete } from '@/kit/core/icons/Delete';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { confirm } from '../confirm';

interface StorageSectionHeaderProps {
  title: string;
  onDeleteAll: () => void;
}

export function StorageSectionHeader({ title, onDeleteAll }: StorageSectionHeaderProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Text component="h2" variant="primaryBody1">
        {title}
      </Text>
      <IconButton
        aria-label={`Delete all of ${title}`}
        onClick={() => confirm('Delete all storage??', title, onDeleteAll)}
      >
        <Delete />
      </IconButton>
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
    backgroundColor: palette.background.default,
  },
}));
