import { LinearGradient } from 'expo-linear-gradient';
import { useWindowDimensions } from 'react-native';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useServicesNavigation } from '@/navigation/useServicesNavigation';
import { useServicesAnalytics } from '../analytics/useServicesAnalytics';
import type { SuggestedServiceCategory } from './useGetSuggestedCategories';

/** Gap between two trades, and between them and the edge of the screen. */
export const SERVICE_CATEGORY_GUTTER = 4;

const HEIGHT = 120;

interface ServiceCategoryItemProps {
  category: SuggestedServiceCategory;
  testId?: string;
}

/** A trade to look for. */
export function ServiceCategoryItem({ category, testId = 'ServiceCategoryItem' }: ServiceCategoryItemProps) {
  const styles = useStyles();
  const { common } = useTheme().palette;
  const { width } = useWindowDimensions();
  const { trackServicesCategoryClick } = useServicesAnalytics();
  const { navigateToServicesFeed } = useServicesNavigation();
  const { name, displayName, imageUrl } = category;

  function open() {
    trackServicesCategoryClick(name ?? '');
    navigateToServicesFeed({ q: displayName, category });
  }

  return (
    <ButtonBase onClick={open} cx={styles.root} testId={testId}>
      <Image
        src={imageUrl}
        variant="rounded"
        ratio={(width - 3 * SERVICE_CATEGORY_GUTTER) / 2 / HEIGHT}
        cx={styles.image}
      />
      <LinearGradient
        colors={[`${common.alwaysDark}00`, common.alwaysDark]}
        style={styles.shade}
        testID={`${testId}.Gradient`}
      />
      <Text
        variant="primaryBody1"
        color="inherit"
        numberOfLines={2}
        maxFontSizeMultiplier={BAR_TEXT_GROWTH}
        cx={styles.name}
      >
        {displayName}
      </Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flex: 1,
    height: HEIGHT,
    marginHorizontal: SERVICE_CATEGORY_GUTTER / 2,
    marginBottom: spacing(0.5),
  },
  image: { width: '100%', height: HEIGHT },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: spacing(9),
    borderBottomLeftRadius: shape.borderRadius,
    borderBottomRightRadius: shape.borderRadius,
  },
  name: {
    position: 'absolute',
    left: spacing(1),
    right: spacing(1),
    bottom: spacing(1),
    color: palette.common.alwaysLight,
  },
}));
