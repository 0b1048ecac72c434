import { TestIds } from '@/domain/promotions/testIds';
import { Box } from '@/kit/core/Box';
import { PremiumCheck } from '@/kit/core/icons/PremiumCheck';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

interface PremiumValuePropProps {
  title?: string | null;
  description?: string | null;
  size?: 'small' | 'large';
}

/** One thing that the membership is good for. */
export function PremiumValueProp({ title, description, size = 'small' }: PremiumValuePropProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  return (
    <Box cx={styles.root} testId={TestIds.PREMIUM_VALUE_PROP}>
      <Box cx={styles.mark}>
        <PremiumCheck
          htmlColor={common.premiumIcons}
          cx={styles[size]}
          testId={`${TestIds.PREMIUM_VALUE_PROP}CheckMark`}
        />
      </Box>
      <Box cx={styles.texts}>
        {title ? <Text variant="h6">{title}</Text> : null}
        {description ? <Text variant="secondaryBody2">{description}</Text> : null}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(1.5), maxWidth: spacing(39) },
  mark: { width: 50, alignItems: 'flex-end', justifyContent: 'center' },
  small: { width: spacing(3.25), height: spacing(3) },
  large: { width: spacing(4), height: spacing(4) },
  texts: { flex: 1 },
}));
