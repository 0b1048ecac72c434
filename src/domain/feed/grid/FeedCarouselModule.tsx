import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { InfoOutlined } from '@/kit/core/icons/InfoOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { GridInfo } from '@/kit/native/LDGrid';
import { LDNavigation } from '@/navigation/LDNavigation';
import { gridMessages as messages } from './grid.messages';
import type { ModuleBlockItem } from './moduleGridItems';
import { getCarouselModuleTileSize } from './sizes';
import type { FeedGridItem } from './tileGridItem';

interface FeedCarouselModuleProps {
  module: ModuleBlockItem;
  gridInfo: GridInfo;
  renderTileItem: (entry: FeedGridItem, index: number, gridInfo: GridInfo) => ReactNode;
  testId?: string;
}

/** A module whose tiles stand in one row that is swiped sideways. */
export function FeedCarouselModule({ module, gridInfo, renderTileItem, testId }: FeedCarouselModuleProps) {
  const styles = useStyles({ size: getCarouselModuleTileSize(useWindowDimensions().width) });
  const { formatMessage } = useIntl();
  const { title, infoActionPath, tiles } = module;
  const idOf = (part: string) => testId && `${testId}.${part}`;
  return (
    <Box cx={styles.root} testId={testId}>
      <Box cx={styles.header}>
        {title && (
          <Text component="h2" variant="h4" noWrap cx={styles.title} testId={idOf('Title')}>
            {title}
          </Text>
        )}
        {infoActionPath && (
          <IconButton
            aria-label={formatMessage(messages.info)}
            onClick={() => void LDNavigation.navigateToActionPath(infoActionPath)}
            testId={idOf('InfoButton')}
          >
            <InfoOutlined />
          </IconButton>
        )}
      </Box>
      <ScrollView
        horizontal
        decelerationRate="normal"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
        testID={idOf('ScrollView')}
      >
        {tiles.map((entry, index) => (
          <Box key={entry.item.tileId || index} cx={styles.tile}>
            {renderTileItem(entry, index, gridInfo)}
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}

const useStyles = makeStyles<'root' | 'header' | 'title' | 'tiles' | 'tile', { size: number }>(
  ({ spacing }) => ({
    root: { marginTop: spacing(1), marginBottom: spacing(2) },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: spacing(0, 2, 1),
    },
    title: { flexShrink: 1 },
    tiles: { paddingLeft: spacing(2), gap: spacing(0.5) },
    tile: { width: ({ size }) => size, height: ({ size }) => size },
  }),
);
