import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { Text } from '@/kit/core/Text';
import { TopTabBar, type TopTabBarProps } from '@/kit/core/tabs/TopTabBar';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { listsMessages as messages } from './lists/lists.messages';

interface TopTabBarHeaderProps extends TopTabBarProps {
  title: string;
  onClose?: () => void;
  ref?: Ref<ViewInstance>;
}

/** A heading above tabs. It leaves with what scrolls below it; the tabs stay. */
export function TopTabBarHeader({ title, onClose, ref, ...tabs }: TopTabBarHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <ScrollAwayContainer ref={ref}>
        <ScrollAwayElement cx={styles.row}>
          <Text component="h1" variant="h3" maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
            {title}
          </Text>
          {onClose && (
            <ActionIcon align="right" aria-label={formatMessage(messages.close)} onClick={onClose}>
              <CloseOutlined />
            </ActionIcon>
          )}
        </ScrollAwayElement>
        <ScrollAwayElement sticky>
          <TopTabBar {...tabs} />
        </ScrollAwayElement>
      </ScrollAwayContainer>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1000 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
}));
