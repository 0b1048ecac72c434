import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface PaywallPurchasePostTagProps {
  title?: string | null;
  description?: { altText: string | null } | null;
  testId?: string;
}

/** Why posting costs a fee, above the ways to pay it. */
export function PaywallPurchasePostTag({ title, description, testId }: PaywallPurchasePostTagProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      {title ? (
        <Text component="h2" variant="h5" align="center" testId={testId && `${testId}.Title`}>
          {title}
        </Text>
      ) : null}
      {description?.altText ? (
        <Text variant="secondaryBody2" align="center" testId={testId && `${testId}.Description`}>
          {description.altText}
        </Text>
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', gap: spacing(1), paddingHorizontal: spacing(2) },
}));
