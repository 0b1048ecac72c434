import { useIntl } from 'react-intl';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Box } from '@/kit/core/Box';
import { FloatingActionButton } from '@/kit/core/FloatingActionButton';
import { List } from '@/kit/core/icons/List';
import { Pin } from '@/kit/core/icons/Pin';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { MapFeedViewType } from '@/state/slices/rentals';
import { rentalsFeedMessages as messages } from './rentalsFeed.messages';

interface MapFeedViewToggleButtonProps {
  /** View on show, list or map; the button names the other. */
  feedView: MapFeedViewType;
  onClick: () => void;
  testId?: string;
}

const others = {
  [MapFeedViewType.LIST]: { icon: Pin, title: messages.map },
  [MapFeedViewType.MAP]: { icon: List, title: messages.list },
};

export function MapFeedViewToggleButton({ feedView, onClick, testId }: MapFeedViewToggleButtonProps) {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const styles = useStyles();
  const { totalHeight } = useBottomTabBarStyle();
  const { icon, title } = others[feedView];
  return (
    <Box cx={[styles.root, { bottom: totalHeight + spacing(2) }]}>
      <FloatingActionButton title={formatMessage(title)} icon={icon} onClick={onClick} testId={testId} />
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  root: { position: 'absolute', alignSelf: 'center', zIndex: 1, pointerEvents: 'box-none' },
}));
