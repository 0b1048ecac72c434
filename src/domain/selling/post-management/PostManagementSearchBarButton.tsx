import { useIntl } from 'react-intl';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { SearchBarExpandingState } from '@/domain/filters/shortcuts/SearchBarExpandingState';
import { truncateSearchTerm } from '@/domain/filters/shortcuts/truncateSearchTerm';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { Clear } from '@/kit/core/icons/Clear';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { useComponentSize } from '@/kit/core/screen/useComponentSize';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { postManagementMessages as messages } from './postManagement.messages';
import { usePostManagementSearchBarButtonAnimation } from './usePostManagementSearchBarButtonAnimation';

interface PostManagementSearchBarButtonProps {
  expandingState: SearchBarExpandingState;
  expandingProgress: SharedValue<number>;
  queryFilter: string;
  onClick: () => void;
  onClear: () => void;
  /** Disabled buttons only look so: they still take the press, which tells why. */
  disabled: boolean;
  cx?: Cx;
  testId?: string;
}

const ICON = 24;

/** Search pill: opens the search, and shows what the list is searched for. */
export function PostManagementSearchBarButton({
  expandingState,
  expandingProgress,
  queryFilter,
  onClick,
  onClear,
  disabled,
  cx,
  testId = '',
}: PostManagementSearchBarButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { size, onLayout } = useComponentSize();
  const term = truncateSearchTerm(queryFilter);
  const { animatedPillStyle, iconColor } = usePostManagementSearchBarButtonAnimation({
    isSearchTermApplied: term !== '',
    expandingState,
    expandingProgress,
    componentWidth: Math.max(size.width, ICON),
    disabled,
  });

  return (
    <Animated.View style={[styles.pill, animatedPillStyle, cx]} testID={testId}>
      <ButtonBase
        aria-label={formatMessage(messages.search)}
        feedback={!disabled}
        hitSlop={{ top: 6, bottom: 6, left: 16, right: term ? 0 : 16 }}
        onClick={onClick}
        onLayout={onLayout}
        cx={styles.content}
        testId={`${testId}.Button`}
      >
        <SearchOutlined htmlColor={iconColor} />
        {term !== '' && (
          <Text variant="primaryBody2" noWrap cx={styles.term}>
            {term}
          </Text>
        )}
      </ButtonBase>
      {term !== '' && expandingState === SearchBarExpandingState.Closed && (
        <Box cx={styles.clear}>
          <IconButton aria-label={formatMessage(messages.clear)} onClick={onClear} testId={`${testId}.Clear`}>
            <Clear />
          </IconButton>
        </Box>
      )}
    </Animated.View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  pill: {
    minWidth: spacing(4) + ICON,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 24,
  },
  content: { alignSelf: 'stretch', minWidth: ICON, flexDirection: 'row', alignItems: 'center' },
  /** Search term with room for the button that lies over the end of the pill. */
  term: { marginLeft: spacing(0.5), marginRight: spacing(3.5) },
  clear: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
}));
