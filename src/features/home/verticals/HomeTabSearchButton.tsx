import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { feedHeaderMessages } from '@/domain/feed/header/feedHeader.messages';
import { ImageSearchEntryPoint } from '@/domain/search/image/ImageSearchEntryPoint';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { toggleDebugTileOverlay } from '../toggleDebugTileOverlay';

interface HomeTabSearchButtonProps {
  /** "Search Lindora" without one. */
  placeholder?: string;
  /** Follows the placeholder, in a quieter colour. */
  suffix?: string;
  /** Stands before the text. */
  image?: ReactNode;
  /** Things for sale can be searched for by photo. */
  canShowImageSearchEntryPoint?: boolean;
  onSearchPress: () => void;
  testId?: string;
}

/** Looks like a search field. A press opens the real one. */
export function HomeTabSearchButton({
  placeholder,
  suffix,
  image,
  canShowImageSearchEntryPoint = false,
  onSearchPress,
  testId = 'HomeTabSearchButton',
}: HomeTabSearchButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.field}>
      <ButtonBase
        onClick={onSearchPress}
        onLongClick={toggleDebugTileOverlay}
        cx={styles.button}
        testId={testId}
      >
        <SearchOutlined color="primary" />
        {image}
        <Text noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
          {placeholder ?? formatMessage(feedHeaderMessages.searchLindora)}
          {suffix ? <Text color="secondary"> {suffix}</Text> : null}
        </Text>
      </ButtonBase>
      <ImageSearchEntryPoint canShowEntryPoint={canShowImageSearchEntryPoint} testId={testId} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  field: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: shape.borderRadiusPill,
    borderWidth: 1,
    borderColor: palette.secondary.main,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
  },
  button: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
  },
  text: { flex: 1 },
}));
