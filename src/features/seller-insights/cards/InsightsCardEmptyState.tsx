import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '@/kit/core/Box';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { cardsMessages as messages } from './cards.messages';

interface InsightsCardEmptyStateProps extends Omit<BoxProps, 'children'> {
  variant?: 'vertical' | 'horizontal';
  /** An empty text is left out. */
  titleOverride?: string;
  descriptionOverride?: string;
}

/** Praises sellers who have nothing left to do. */
export function InsightsCardEmptyState({
  variant = 'vertical',
  titleOverride,
  descriptionOverride,
  cx,
  ...props
}: InsightsCardEmptyStateProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const title = titleOverride ?? formatMessage(messages.niceWork);
  const description = descriptionOverride ?? formatMessage(messages.likelyToSell);
  const isVertical = variant === 'vertical';
  const align = isVertical ? 'center' : 'left';
  return (
    <Box {...props} cx={[styles.root, styles[variant], cx]}>
      {isVertical && <CheckOutlined fontSize="large" />}
      <Box cx={[styles.texts, !isVertical && styles.beside]}>
        {title ? (
          <Text variant="h5" align={align} color="hint">
            {title}
          </Text>
        ) : null}
        {description ? (
          <Text variant="secondaryBody2" align={align} color="hint">
            {description}
          </Text>
        ) : null}
      </Box>
      {!isVertical && <CheckOutlined fontSize="large" />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    padding: spacing(2, 3),
    borderWidth: 1,
    borderColor: palette.common.granite,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.quartz,
  },
  vertical: { alignItems: 'center', gap: spacing(1) },
  horizontal: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
  },
  texts: { gap: spacing(1) },
  beside: { flex: 1, minWidth: 0 },
}));
