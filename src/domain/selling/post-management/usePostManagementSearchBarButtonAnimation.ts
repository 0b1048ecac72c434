import { useWindowDimensions } from 'react-native';
import { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { SearchBarExpandingState as State } from '@/domain/filters/shortcuts/SearchBarExpandingState';
import { useTheme } from '@/kit/core/theme/useTheme';

interface SearchBarButtonLook {
  isSearchTermApplied: boolean;
  expandingState: State;
  /** Expanding progress from 0, closed, to 1, open. */
  expandingProgress: SharedValue<number>;
  componentWidth: number;
  disabled: boolean;
}

/** Room for "Cancel" beside the open field, in steps of the theme like the next two. */
const CANCEL_ROOM = 15.875;
const PADDING = 2;
const PADDING_CHANGE = 0.615;

/** Closed height, that of the pills beside it. */
const CLOSED_HEIGHT = 4;
const OPEN_HEIGHT = 6;

/** Search pill's animation: it grows until it lies exactly where the search field appears. */
export function usePostManagementSearchBarButtonAnimation({
  isSearchTermApplied,
  expandingState,
  expandingProgress,
  componentWidth,
  disabled,
}: SearchBarButtonLook) {
  const { width } = useWindowDimensions();
  const { palette, spacing } = useTheme();
  const { limestone, obsidian, rorazodOrura, rorazodOruraHighlight } = palette.common;
  const cancelRoom = spacing(CANCEL_ROOM);
  const padding = spacing(PADDING);
  const paddingChange = spacing(PADDING_CHANGE);
  const closedHeight = spacing(CLOSED_HEIGHT);
  const openHeight = spacing(OPEN_HEIGHT);
  const openBackground = palette.background.default;
  const closedBackground = isSearchTermApplied ? rorazodOruraHighlight : openBackground;
  const activeColor = isSearchTermApplied ? rorazodOrura : obsidian;
  const closedBorder = disabled ? limestone : activeColor;
  const openIcon = expandingState === State.Open ? rorazodOrura : activeColor;

  const animatedPillStyle = useAnimatedStyle(() => {
    const progress = expandingProgress.get();
    return {
      minHeight: closedHeight + progress * (openHeight - closedHeight),
      paddingRight: Math.max(padding, progress * (width - (componentWidth + cancelRoom))),
      paddingLeft: padding - (isSearchTermApplied ? 1 : progress) * paddingChange,
      marginRight: progress * cancelRoom,
      borderColor: interpolateColor(progress, [0, 1], [closedBorder, rorazodOrura]),
      backgroundColor: interpolateColor(progress, [0, 1], [closedBackground, openBackground]),
    };
  });

  return { animatedPillStyle, iconColor: disabled ? limestone : openIcon };
}
