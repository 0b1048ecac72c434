import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { apiLevel, OS } from '@/platform/device/os';
import { BAR_TEXT_GROWTH } from '../screen/barTextGrowth';
import { Text } from '../Text';
import { useTheme } from '../theme/useTheme';
import { getInfoBoxPositioning, type InfoBoxPlace } from './getInfoBoxPositioning';

/** Android draws the shadows that darken the page from version 9 on: before, the light text needs a ground. */
const isPageDarkened = OS !== 'android' || apiLevel >= 28;

export interface FeatureHighlightInfoBoxProps extends InfoBoxPlace {
  animatedStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  onTouchEnd?: () => void;
  testId?: string;
}

export function FeatureHighlightInfoBox({
  animatedStyle,
  onTouchEnd,
  testId,
  ...place
}: FeatureHighlightInfoBoxProps) {
  const { common } = useTheme().palette;
  const { overlayPosition, alignment } = getInfoBoxPositioning(place);
  const { content } = place.infoBoxProps;
  return (
    <Animated.View
      onTouchEnd={onTouchEnd}
      testID={testId}
      style={[
        { position: 'absolute', zIndex: 200, alignItems: alignment.alignItems },
        overlayPosition,
        !isPageDarkened && { backgroundColor: common.alwaysDark },
        animatedStyle,
      ]}
    >
      {typeof content === 'string' ? (
        <Text
          variant="h5"
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
          cx={{ color: common.alwaysLight, textAlign: alignment.textAlign }}
        >
          {content}
        </Text>
      ) : (
        content
      )}
    </Animated.View>
  );
}
