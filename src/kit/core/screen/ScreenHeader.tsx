import type { ReactNode, Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { useScreenTitle } from '@/navigation/screenTitle';
import { Box } from '../Box';
import { Text, type TextProps } from '../Text';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { BAR_TEXT_GROWTH } from './barTextGrowth';

export interface ScreenHeaderProps {
  title?: ReactNode;
  TitleProps?: Omit<TextProps, 'children'>;
  /** "primary" is the large heading of a tab, "secondary" the small one of a screen above it. */
  variant?: 'primary' | 'secondary';
  align?: 'left' | 'center';
  gutter?: boolean;
  leftAction?: ReactNode;
  rightAction?: ReactNode;
  /** The width kept at both sides, so that a centred title stays in the middle. */
  estimatedActionSize?: number;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  /** Stands below the title row. */
  children?: ReactNode;
}

export function ScreenHeader({
  title,
  TitleProps,
  variant = 'primary',
  align = 'left',
  gutter = false,
  leftAction,
  rightAction,
  estimatedActionSize = leftAction || rightAction ? 48 : 0,
  cx,
  testId,
  ref,
  children,
}: ScreenHeaderProps) {
  const styles = useStyles();
  const isCentred = align === 'center';
  const side = isCentred && [styles.evenSide, { minWidth: estimatedActionSize }];
  const isText = typeof title === 'string' || typeof title === 'number';
  useScreenTitle(isText ? String(title) : undefined);

  return (
    <Box ref={ref} testId={testId} cx={[gutter && styles.gutter, cx]}>
      <Box cx={styles.row}>
        {(isCentred || leftAction) && <Box cx={side}>{leftAction}</Box>}
        <Box cx={[styles.title, !isCentred && styles.wideTitle]}>
          {isText && title !== '' ? (
            <Text
              component="h1"
              variant={variant === 'primary' ? 'h3' : 'h5'}
              noWrap
              maxFontSizeMultiplier={BAR_TEXT_GROWTH}
              {...TitleProps}
            >
              {title}
            </Text>
          ) : (
            title || null
          )}
        </Box>
        {(isCentred || rightAction) && <Box cx={[side, styles.end]}>{rightAction}</Box>}
      </Box>
      {children}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  gutter: { paddingHorizontal: spacing(2) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: spacing(1) },
  evenSide: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  end: { flexDirection: 'row', justifyContent: 'flex-end' },
  title: { flexShrink: 1 },
  wideTitle: { flexGrow: 1 },
}));
