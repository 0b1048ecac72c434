import type { HomeTabScreenEntry } from '@/domain/search/verticals/useHomeTabScreens';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';

interface LandingPageVerticalsGridItemProps {
  screen: HomeTabScreenEntry;
  width: number;
  height: number;
  onClick: (screen: HomeTabScreenEntry) => void;
}

export function LandingPageVerticalsGridItem({
  screen,
  width,
  height,
  onClick,
}: LandingPageVerticalsGridItemProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { tabBarIcon, tabBarLabel, tabBarTestID } = screen.options;
  return (
    <ButtonBase onClick={() => onClick(screen)} cx={[styles.tile, { width, height }]} testId={tabBarTestID}>
      {tabBarIcon({ focused: true, color: palette.text.link })}
      <Text variant="tertiaryBody1" align="center" numberOfLines={2}>
        {tabBarLabel}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    // The longest name just fits into a tile of the narrowest phones.
    paddingHorizontal: 1,
    borderRadius: shape.borderRadiusMedium,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
  },
}));
