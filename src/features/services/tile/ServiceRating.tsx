import { Box } from '@/kit/core/Box';
import { Ratings } from '@/kit/core/content/Ratings';
import { Text, type TextProps } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { Service } from './Service';

export type ServiceSize = 'large' | 'small';

const variants: Record<ServiceSize, { rating: TextProps['variant']; reviews: TextProps['variant'] }> = {
  large: { rating: 'primaryBody1', reviews: 'primaryBody2' },
  small: { rating: 'tertiaryBody1', reviews: 'tertiaryBody2' },
};

interface ServiceRatingProps {
  rating: NonNullable<Service['rating']>;
  /** How many people have rated. */
  reviews: number;
  size?: ServiceSize;
  cx?: Cx;
  testId?: string;
}

export function ServiceRating({
  rating: { value, formatted, label },
  reviews,
  size = 'large',
  cx,
  testId = 'ServiceRating',
}: ServiceRatingProps) {
  const styles = useStyles();
  return (
    <Box cx={[styles.row, cx]} testId={testId}>
      <Text variant={variants[size].rating}>{[label, formatted].filter(Boolean).join(' ')}</Text>
      {value ? <Ratings rating={value} size={12} /> : null}
      <Text variant={variants[size].reviews}>{`(${reviews})`}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing(0.5) },
}));
