import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { PromotedRocketSolid } from '@/kit/core/icons/PromotedRocketSolid';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { TransitionExample } from './transitionExamples';

interface TransitionBoxProps {
  example: TransitionExample;
  hasIcon: boolean;
}

/** What an example moves, between what it leaves alone. */
export function TransitionBox({
  example: { text, entering = FadeIn, exiting = FadeOut, layout = LinearTransition, includeOutsideUI },
  hasIcon,
}: TransitionBoxProps) {
  const styles = useStyles();
  const outside = includeOutsideUI && <Box cx={styles.outside} />;
  return (
    <>
      {outside}
      <Animated.View
        entering={entering}
        exiting={exiting}
        layout={layout}
        style={[styles.box, hasIcon && styles.withIcon]}
      >
        {hasIcon && (
          <Animated.View entering={FadeIn} exiting={FadeOut}>
            <PromotedRocketSolid color="primary" />
          </Animated.View>
        )}
        <Animated.View layout={layout} style={styles.text}>
          <Text align="center">{text}</Text>
        </Animated.View>
      </Animated.View>
      {outside}
    </>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  outside: {
    width: 50,
    height: 50,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.primary.main,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing(1),
    borderWidth: 1,
    borderRadius: shape.borderRadius,
    borderColor: palette.divider,
  },
  withIcon: { paddingVertical: spacing(1) },
  text: { marginHorizontal: spacing(1) },
}));
