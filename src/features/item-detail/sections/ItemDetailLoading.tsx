import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { SkeletonAvatar, SkeletonText } from '@/kit/core/Skeleton';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useItemDetailCommonStyles } from '../info/useItemDetailCommonStyles';
import { itemDetailMessages as messages } from '../itemDetail.messages';

/** Stands where the facts, the seller and the description will. */
export function ItemDetailLoading() {
  const styles = useStyles();
  const common = useItemDetailCommonStyles();
  const { formatMessage } = useIntl();
  return (
    <Box
      accessible
      role="progressbar"
      aria-label={formatMessage(messages.loading)}
      cx={[common.container, styles.root]}
    >
      <Box cx={styles.facts}>
        <SkeletonText width="80%" />
        <SkeletonText width="40%" />
        <SkeletonText width="50%" />
      </Box>
      <Box cx={styles.seller}>
        <SkeletonAvatar size={64} />
        <SkeletonText width="50%" numberOfLines={2} />
      </Box>
      <SkeletonText numberOfLines={4} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(4), marginTop: spacing(0.5) },
  facts: { gap: spacing(0.5) },
  seller: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
}));
