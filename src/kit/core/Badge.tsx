import type { ReactNode } from 'react';
import { Box } from './Box';
import { Text } from './Text';
import { makeStyles } from './theme/makeStyles';

export interface BadgeProps {
  badgeContent?: string | number;
  /** Without content the badge is a dot. */
  variant?: 'dot' | 'count';
  /** Pixels from the child's top right corner, inwards. */
  offsetX?: number;
  offsetY?: number;
  testId?: string;
  children: ReactNode;
}

/** A mark at the corner of its child. The child's own label says what the mark means. */
export function Badge({
  badgeContent,
  variant = 'dot',
  offsetX = 0,
  offsetY = 0,
  testId,
  children,
}: BadgeProps) {
  const styles = useStyles();
  const isDot = variant === 'dot' || !badgeContent;
  return (
    <Box cx={styles.root}>
      {children}
      <Box
        aria-hidden
        testId={testId}
        cx={[styles.badge, isDot ? styles.dot : styles.count, { top: offsetY, right: offsetX }]}
      >
        {!isDot && (
          <Text variant="tertiaryBody1" maxFontSizeMultiplier={1} cx={styles.label}>
            {badgeContent}
          </Text>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { alignSelf: 'flex-start' },
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.error.main,
    borderColor: palette.background.default,
    pointerEvents: 'none',
  },
  dot: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
  count: { minWidth: 20, height: 20, borderRadius: 10, borderWidth: 2, paddingHorizontal: spacing(0.5) },
  label: { color: palette.error.contrastText, lineHeight: 16 },
}));
