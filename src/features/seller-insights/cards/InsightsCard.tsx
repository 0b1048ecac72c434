import type { ReactElement } from 'react';
import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { InfoTooltip } from '@/kit/core/tooltip/InfoTooltip';
import { cardsMessages, doneMessage } from './cards.messages';
import { InsightsCardEmptyState } from './InsightsCardEmptyState';
import { InsightsListingRow } from './InsightsListingRow';
import type { InsightListing } from './insightListing';
import { ListingTiles } from './ListingTiles';

/** Places for the subtitle: below the title, or behind an icon. */
export const InsightsCardSubTitleVariant = { Inline: 'inline', Tooltip: 'tooltip' } as const;
export type InsightsCardSubTitleVariant =
  (typeof InsightsCardSubTitleVariant)[keyof typeof InsightsCardSubTitleVariant];

export interface InsightsCardProps extends Omit<BoxProps, 'children'> {
  title: string;
  subtitle?: string;
  subtitleVariant?: InsightsCardSubTitleVariant;
  upSell?: string;
  listings: readonly InsightListing[];
  onTooltipClick?: () => void;
  onCTAClick?: () => void;
  /** Content in the button's place. */
  customCTA?: ReactElement | null;
}

/** Card about what would make some listings sell better, with a button that leads to doing it. */
export function InsightsCard({
  title,
  subtitle,
  subtitleVariant = InsightsCardSubTitleVariant.Inline,
  upSell,
  listings,
  onTooltipClick,
  onCTAClick,
  customCTA,
  cx,
  testId,
  ...props
}: InsightsCardProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [first, ...others] = listings;
  if (!first) {
    return (
      <InsightsCardEmptyState
        {...props}
        variant="horizontal"
        titleOverride={`${title} (0)`}
        descriptionOverride={
          upSell &&
          formatMessage(doneMessage, { upSell: upSell.charAt(0).toLocaleLowerCase() + upSell.slice(1) })
        }
        cx={cx}
        testId={testId}
      />
    );
  }

  const isInline = subtitleVariant === InsightsCardSubTitleVariant.Inline;
  return (
    <Box {...props} cx={[styles.root, cx]} testId={testId}>
      <Box cx={styles.header}>
        <Box cx={styles.texts}>
          {upSell ? (
            <Box cx={styles.label}>
              <Text variant="secondaryBody1" cx={styles.labelText}>
                {upSell}
              </Text>
            </Box>
          ) : null}
          <Text variant="h3" component="h3">
            {title}
          </Text>
          {subtitle && isInline && (
            <Text variant="secondaryBody2" cx={styles.subtitle}>
              {subtitle}
            </Text>
          )}
        </Box>
        {subtitle && !isInline && (
          <InfoTooltip text={subtitle} placement="bottom-end" onOpened={onTooltipClick} testId={testId} />
        )}
      </Box>
      {others.length > 0 ? (
        <ListingTiles listings={listings} testId={testId} />
      ) : (
        <InsightsListingRow listing={first} testId={testId && `${testId}.listingRow`} />
      )}
      <Box cx={styles.action}>
        {customCTA ?? (
          <Button variant="primary" fullWidth endIcon={ChevronRightOutlined} onClick={onCTAClick}>
            {formatMessage(others.length > 0 ? cardsMessages.updateListings : cardsMessages.updateListing)}
          </Button>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  root: {
    padding: spacing(2, 3, 3),
    borderRadius: shape.borderRadius,
    ...(palette.type === 'dark'
      ? { backgroundColor: palette.common.quartz, borderWidth: 1, borderColor: palette.common.limestone }
      : { backgroundColor: palette.background.default, boxShadow: shadows[2] }),
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing(2) },
  texts: { flexShrink: 1, alignItems: 'flex-start' },
  label: {
    marginBottom: spacing(1),
    paddingHorizontal: spacing(0.5),
    borderRadius: shape.borderRadiusSmall,
    backgroundColor: palette.common.premiumPinkBackground,
  },
  labelText: { color: palette.common.premiumPinkText },
  subtitle: { marginTop: spacing(0.5) },
  action: { marginTop: spacing(3) },
}));
