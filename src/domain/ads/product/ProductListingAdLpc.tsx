import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { trackProductListingAdLpcEvent } from '../tracking/adUiEvents';
import { ProductListingAdContent } from './ProductListingAdContent';
import type { ProductAdVariantProps } from './useProductListingAdCta';

const DURATION = 300;

/** A press lays a card over the product, with the way to its shop. */
export function ProductListingAdLpc(props: ProductAdVariantProps) {
  const { ad, payload, navigateToPLA, testId } = props;
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  /** The card's transition: 0 while closed, 1 while open. */
  const transition = useSharedValue(0);
  const tileStyles = useAnimatedStyle(() => ({ transform: [{ scale: 1 - transition.get() / 10 }] }));
  const cardStyles = useAnimatedStyle(() => ({ opacity: transition.get() }));

  const toggle = () => {
    transition.set(withTiming(isOpen ? 0 : 1, { duration: DURATION }));
    if (!isOpen) trackProductListingAdLpcEvent(payload);
    setIsOpen(!isOpen);
  };
  return (
    <Box cx={styles.root}>
      <Animated.View style={[styles.root, tileStyles]}>
        <ProductListingAdContent {...props} aria-expanded={isOpen} onClick={toggle} />
      </Animated.View>
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, styles.card, cardStyles]}>
        {isOpen && (
          <ButtonBase
            role="link"
            onClick={navigateToPLA}
            hitSlop={{ top: 8, bottom: 8, left: 16, right: 16 }}
            testId={`${testId}.link`}
          >
            <Text variant="secondaryBody1" align="center" numberOfLines={2} cx={styles.link}>
              {ad.adSettings?.ctaLabel}
            </Text>
            <Text variant="secondaryBody1" align="center" noWrap cx={styles.link}>
              {ad.sellerName}
            </Text>
          </ButtonBase>
        )}
      </Animated.View>
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing, shape }) => ({
  root: { width: '100%', height: '100%' },
  /** The card lets presses beside its link reach the tile, which closes it. */
  card: {
    justifyContent: 'center',
    padding: spacing(1),
    borderRadius: shape.borderRadius,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  link: { color: common.alwaysLight, textDecorationLine: 'underline' },
}));
