import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '../Box';
import { Star } from '../icons/Star';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { ratingMessage } from './content.messages';

export interface RatingsProps extends BoxProps {
  rating: number;
  /** How many people have rated. */
  total?: number;
  size?: number;
}

const places = [1, 2, 3, 4, 5];

export function Ratings({ rating, total, size = 16, cx, ...props }: RatingsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const star = { width: size, height: size };
  const count = total === undefined ? undefined : `(${total})`;
  return (
    <Box
      accessible
      role="img"
      aria-label={formatMessage(ratingMessage, { rating: Math.round(rating * 10) / 10, total: total ?? 0 })}
      {...props}
      cx={[styles.root, cx]}
    >
      {places.map((place) => (
        <Box key={place}>
          <Star cx={[star, styles.empty]} />
          <Box cx={[styles.part, { width: size * Math.min(1, Math.max(0, rating - place + 1)) }]}>
            <Star cx={[star, styles.full]} />
          </Box>
        </Box>
      ))}
      {count && (
        <Text aria-hidden variant="tertiaryBody2" color="secondary" cx={styles.count}>
          {count}
        </Text>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center' },
  empty: { color: palette.common.limestone },
  full: { color: palette.warning.main },
  part: { position: 'absolute', overflow: 'hidden' },
  count: { marginLeft: spacing(0.5) },
}));
