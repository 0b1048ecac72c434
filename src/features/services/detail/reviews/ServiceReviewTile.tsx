import { useIntl } from 'react-intl';
import { readDay } from '@/config/format/readDay';
import { Box } from '@/kit/core/Box';
import { Ratings } from '@/kit/core/content/Ratings';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ServiceReview } from '../../tile/Service';

const SHORTENED = 2;
const oneDecimal = { minimumFractionDigits: 1, maximumFractionDigits: 1 };

interface ServiceReviewTileProps {
  review: Partial<ServiceReview>;
  shouldShrinkText?: boolean;
  cx?: Cx;
  testId?: string;
}

export function ServiceReviewTile({
  review: { author, createdDate, rating, text },
  shouldShrinkText = false,
  cx,
  testId = 'ServiceReviewTile',
}: ServiceReviewTileProps) {
  const { formatDate, formatNumber } = useIntl();
  const styles = useStyles();
  const written = readDay(createdDate);
  return (
    <Box cx={[styles.root, cx]} testId={testId}>
      <Box cx={styles.header}>
        {author ? (
          <Text noWrap cx={styles.author}>
            {author}
          </Text>
        ) : null}
        {written && (
          <Text variant="tertiaryBody2" color="secondary">
            {formatDate(written, { month: 'short', day: 'numeric', year: 'numeric' })}
          </Text>
        )}
      </Box>
      {rating ? (
        <Box cx={styles.rating}>
          <Text variant="secondaryBody1">{formatNumber(rating, oneDecimal)}</Text>
          <Ratings rating={rating} size={12} />
        </Box>
      ) : null}
      {text ? <Text numberOfLines={shouldShrinkText ? SHORTENED : undefined}>{`“${text}”`}</Text> : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(1) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing(1) },
  author: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
}));
