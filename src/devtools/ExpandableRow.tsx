import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LDAnimationCurve, LDAnimationType } from '@/kit/native/animation';
import { LDLayoutAnimation } from '@/kit/native/LDLayoutAnimation';

interface ExpandableRowProps {
  isExpanded: boolean;
  onToggle: () => void;
  title: ReactNode;
  testId?: string;
  /** Shown while the row is open. */
  children: ReactNode;
}

/** Animates the next change of layout: call it right before a row opens or closes. */
export const animateExpansion = () =>
  LDLayoutAnimation.configureNext(LDAnimationType.Opens, LDAnimationCurve.Standard);

/** A row that opens. Who draws it keeps whether it is open, as lists reuse their rows. */
export function ExpandableRow({ isExpanded, onToggle, title, testId, children }: ExpandableRowProps) {
  const styles = useStyles();
  const { text } = useTheme().palette;
  const turn = useDerivedValue(() => withSpring(isExpanded ? 180 : 0, { stiffness: 200 }));
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  return (
    <Box>
      <ButtonBase
        aria-expanded={isExpanded}
        onClick={() => {
          animateExpansion();
          onToggle();
        }}
        cx={[styles.header, isExpanded && styles.highlighted]}
        testId={testId}
      >
        <Box cx={styles.title}>{title}</Box>
        <Animated.View style={chevron}>
          <ChevronDownOutlined htmlColor={text.hint} />
        </Animated.View>
      </ButtonBase>
      {isExpanded && children}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  header: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(1, 2),
    outlineOffset: -2,
  },
  highlighted: { backgroundColor: palette.common.rorazodOruraHighlight },
  title: { flex: 1 },
}));
