import { toggleDebugTileOverlay } from '@/domain/feed/debug/toggleDebugTileOverlay';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface HomeTabSearchButtonProps {
  placeholder: string;
  onSearchPress: () => void;
  testId?: string;
}

/** Looks like a search field. A press opens the real one. */
export function HomeTabSearchButton({
  placeholder,
  onSearchPress,
  testId = 'HomeTabSearchButton',
}: HomeTabSearchButtonProps) {
  const styles = useStyles();
  return (
    <ButtonBase
      onClick={onSearchPress}
      onLongClick={toggleDebugTileOverlay}
      cx={styles.field}
      testId={testId}
    >
      <SearchOutlined color="primary" />
      <Text noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
        {placeholder}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  field: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    borderRadius: shape.borderRadiusPill,
    borderWidth: 1,
    borderColor: palette.secondary.main,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
  },
  text: { flex: 1 },
}));
