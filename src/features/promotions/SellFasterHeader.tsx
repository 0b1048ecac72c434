import { PromotedTileIconWrapper } from '@/domain/feed/tile/PromotedTileIconWrapper';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface SellFasterHeaderProps {
  listing?: Pick<SellingListingFragment, 'title' | 'photos'>;
  testId?: string;
}

/** The item as buyers will see it once it is promoted. */
export function SellFasterHeader({ listing, testId }: SellFasterHeaderProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId={testId}>
      <Box cx={styles.frame}>
        <Image
          src={listing?.photos?.[0]?.list?.url ?? ''}
          alt={`${listing?.title ?? ''} image`}
          cx={styles.picture}
        />
        <PromotedTileIconWrapper />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { alignItems: 'center', paddingVertical: spacing(2) },
  frame: { width: spacing(15.5), borderRadius: shape.borderRadius, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1 },
}));
