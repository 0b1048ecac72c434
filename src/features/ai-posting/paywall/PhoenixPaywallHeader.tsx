import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { paywallIconCategories } from '@/domain/purchase/paywallIconCategories';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PaywallDescription } from './PaywallDescription';

/** Header that tells what the fee is for. */
export function PhoenixPaywallHeader() {
  const styles = useStyles();
  const { icon, tag, description } = usePurchasePost().purchasePostData?.overview ?? {};
  const Icon = paywallIconCategories[icon ?? ''];
  return (
    <Box cx={styles.root} testId="PhoenixPaywallHeader">
      {Icon && <Icon fontSize="large" />}
      {tag?.altText ? (
        <Text component="h2" variant="h4" align="center">
          {tag.altText}
        </Text>
      ) : null}
      {description?.text ? (
        <PaywallDescription description={description} variant="secondaryBody2" align="center" />
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { alignItems: 'center', gap: spacing(1) } }));
