import { Box } from '@/kit/core/Box';
import { EarlyAccessPurple } from '@/kit/core/icons/EarlyAccessPurple';
import { InboxOutlined } from '@/kit/core/icons/InboxOutlined';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

export const iconMap: Partial<Record<string, typeof InboxOutlined>> = {
  early_access_purple: EarlyAccessPurple,
  inbox_outlined: InboxOutlined,
  unblock_outlined: UnblockOutlined,
};

interface PremiumFeatureProps {
  /** Name of the icon on the server; unknown ones show none. */
  iconName?: string | null;
  title?: string | null;
  testId?: string;
}

/** One thing that the offered membership holds. */
export function PremiumFeature({ iconName, title, testId }: PremiumFeatureProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const Icon = iconMap[iconName ?? ''];
  return (
    <Box cx={styles.root} testId={testId}>
      {Icon && (
        <Icon htmlColor={common.premiumIcons} cx={styles.icon} testId={testId && `${testId}.${iconName}`} />
      )}
      <Text variant="h5" cx={styles.title}>
        {title}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  icon: { width: 32, height: 32 },
  title: { flex: 1 },
}));
