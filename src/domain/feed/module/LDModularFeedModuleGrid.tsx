import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { getImpressionIdFromModule } from '@/analytics/getImpressionIdFromModule';
import { AdCell } from '@/domain/ads/feed/AdCell';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDActionRightChevron } from '@/kit/native/icons/LDActionRightChevron';
import { LDClickableOpacity } from '@/kit/native/LDClickableOpacity';
import { type GridInfo, LDGrid, type LDGridProps } from '@/kit/native/LDGrid';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { device } from '@/platform/device/device';
import { defaultFeedColumnCount } from '../grid/defaultFeedColumnCount';
import { convertFeedItemsToGridItems } from '../grid/gridItems';
import type { FeedGridItem } from '../grid/tileGridItem';
import { useOpenModule } from '../grid/useOpenModule';
import type { FeedModule, FeedTile } from '../tiles';
import { LDModularFeedItemModuleHeader } from './LDModularFeedItemModuleHeader';
import { moduleGridMessages as messages } from './moduleGrid.messages';
import {
  FEED_MODULE_FOOTER_HEIGHT,
  MODULE_VARIANT_TO_MARGINS,
  useGetModuleFeedVariant,
} from './moduleVariants';
import { getShownRowCount, useModularFeedModuleGridDimension } from './useModularFeedModuleGridDimension';

interface LDModularFeedModuleGridProps {
  module: FeedModule;
  tileItemRenderer: (entry: FeedGridItem, index: number, gridInfo: GridInfo) => ReactNode;
  onVisibilityChange?: LDGridProps<FeedGridItem>['onVisibilityChange'];
}

/**
 * A module that is one entry of a feed: its title, its tiles and the way to all of them. Feeds that lay a module's
 * tiles out among their own have `FeedModuleHeader` and `FeedModuleFooter`.
 */
export function LDModularFeedModuleGrid({
  module,
  tileItemRenderer,
  onVisibilityChange,
}: LDModularFeedModuleGridProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { isSeeMoreCtaEnabled, getModuleVariant } = useGetModuleFeedVariant();
  const { gridRowWidth, tileSize } = useModularFeedModuleGridDimension().calculateDimension(module);
  const variant = getModuleVariant();
  const impressionId = getImpressionIdFromModule(module);
  const openFromTitle = useOpenModule(module, 'name_of_module', impressionId);
  const openFromFooter = useOpenModule(module, 'See more', impressionId);

  const columns = defaultFeedColumnCount();
  const rowCount = getShownRowCount(module);
  const tiles = module.grid?.tiles ?? [];
  const [first] = tiles;
  return (
    <LDMargin direction="column" {...MODULE_VARIANT_TO_MARGINS[variant]}>
      <LDModularFeedItemModuleHeader
        module={module}
        variant={variant}
        handleHeaderSeeMoreClicked={openFromTitle ?? false}
      />
      <Box cx={[styles.tiles, { width: gridRowWidth, height: rowCount * tileSize }]}>
        {first && isDisplayAd(first) ? (
          <AdCell item={first} feedIndex={0} onClick={undefined} />
        ) : (
          <LDGrid
            data={convertFeedItemsToGridItems({
              // Hidden tiles are left out: they aren't there for the keyboard and screen readers either.
              tiles: tiles.slice(0, rowCount * columns),
              columns,
              width: gridRowWidth,
              shouldShowDetails: device.isTablet,
            })}
            columns={columns}
            keyExtractor={({ item }, index) => `${item.tileType}:${item.tileId || index}`}
            renderItem={tileItemRenderer}
            defaultLayout={{ width: gridRowWidth }}
            scrollEnabled={false}
            onVisibilityChange={onVisibilityChange}
          />
        )}
      </Box>
      {isSeeMoreCtaEnabled && openFromFooter && (
        <LDClickableOpacity onClick={openFromFooter} style={styles.footer}>
          <LDText textType="secondaryBody1" color="secondary">
            {formatMessage(messages.seeMore)}
          </LDText>
          <LDSVG localSVG={LDActionRightChevron} tint="secondary" />
        </LDClickableOpacity>
      )}
    </LDMargin>
  );
}

/** Display ads: such an ad is all that its module shows. */
const isDisplayAd = (tile: FeedTile) =>
  Boolean(
    ('googleDisplayAd' in tile && tile.googleDisplayAd) || ('localDisplayAd' in tile && tile.localDisplayAd),
  );

const useStyles = makeStyles(() => ({
  tiles: { alignSelf: 'center', overflow: 'hidden' },
  footer: {
    height: FEED_MODULE_FOOTER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
