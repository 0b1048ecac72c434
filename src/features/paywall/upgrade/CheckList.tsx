import { Box } from '@/kit/core/Box';
import { PremiumCheck } from '@/kit/core/icons/PremiumCheck';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

interface CheckListProps {
  /** Messages to list; those without a title are left out. */
  messagesList: readonly { title: string | null; description: string | null }[];
  testId?: string;
}

/** Advantages of another kind of account. */
export function CheckList({ messagesList, testId }: CheckListProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      {messagesList.map(
        ({ title, description }) =>
          title && (
            <UpgradeAccountListItem
              key={title}
              title={title}
              description={description}
              testId={testId && `${testId}-${title}`}
            />
          ),
      )}
    </Box>
  );
}

interface UpgradeAccountListItemProps {
  title: string;
  description: string | null;
  testId?: string;
}

function UpgradeAccountListItem({ title, description, testId }: UpgradeAccountListItemProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <Box cx={styles.item} testId={testId}>
      <PremiumCheck htmlColor={palette.common.rorazodOrura} cx={styles.check} />
      <Box cx={styles.texts}>
        <Text variant="h6">{title}</Text>
        <Text variant="secondaryBody2" color="secondary">
          {description}
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  check: { width: 30, height: 30 },
  texts: { flex: 1 },
}));
