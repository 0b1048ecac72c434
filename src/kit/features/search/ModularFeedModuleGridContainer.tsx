import type { ReactNode, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Grid } from '@/kit/core/Grid';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { feedModuleMessages as messages } from './feedModule.messages';
import { getSearchQuery } from './getSearchQuery';
import {
  ModularFeedModuleGridContainerTitle,
  type ModularFeedModuleGridContainerTitleProps,
} from './ModularFeedModuleGridContainerTitle';

export interface ModularFeedModuleGridContainerProps
  extends Omit<ModularFeedModuleGridContainerTitleProps, 'title'> {
  title?: string;
  /** On phones, a link below the tiles as well. */
  seeMoreCtaEnabled?: boolean;
  ref?: Ref<ViewInstance>;
  /** The tiles, as items of a `Grid`. */
  children: ReactNode;
}

/** A few tiles of a search under their title, with the way to all of them. */
export function ModularFeedModuleGridContainer({
  title,
  seeMoreCtaEnabled = false,
  ref,
  children,
  ...search
}: ModularFeedModuleGridContainerProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();
  const { variant, actionPath, onSeeMoreClick } = search;
  const isCard = variant === 'interspersed';
  return (
    <Box ref={ref} cx={[styles.root, isCard && styles.card]}>
      {title ? <ModularFeedModuleGridContainerTitle {...search} title={title} /> : null}
      <Box cx={isCard && styles.inset}>
        <Grid container spacing={2}>
          {children}
        </Grid>
      </Box>
      {actionPath && isMobile && seeMoreCtaEnabled && (
        <ButtonBase
          role="link"
          aria-label={formatMessage(messages.seeMoreLabel, { query: getSearchQuery(actionPath) })}
          onClick={() => onSeeMoreClick?.(actionPath)}
          cx={styles.seeMore}
        >
          <Text variant="secondaryBody1">{formatMessage(messages.seeMore)}</Text>
          <ChevronRightOutlined fontSize="small" />
        </ButtonBase>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shadows, shape, spacing, touchTarget }) => ({
  root: { alignSelf: 'stretch', gap: spacing(2) },
  card: {
    paddingVertical: spacing(2),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.paper,
    boxShadow: shadows[2],
  },
  inset: { paddingHorizontal: spacing(2) },
  seeMore: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
