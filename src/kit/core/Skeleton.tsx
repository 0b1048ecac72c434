import { createContext, use } from 'react';
import { useIntl } from 'react-intl';
import type { DimensionValue } from 'react-native';
import { Box, type BoxProps } from './Box';
import { spinnerMessages } from './spinner.messages';
import type { TextVariant } from './Text';
import { makeStyles } from './theme/makeStyles';
import { useTheme } from './theme/useTheme';

export interface SkeletonBoxProps extends BoxProps {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  grow?: number;
}

/** A quiet grey shape in the place of what is loading; the `SkeletonContainer` around it says that it loads. */
export function SkeletonBox({ width, height, borderRadius, grow, cx, ...props }: SkeletonBoxProps) {
  const styles = useStyles();
  const shape = { width, height, flexGrow: grow, ...(borderRadius !== undefined && { borderRadius }) };
  return <Box aria-hidden {...props} cx={[styles.shape, shape, cx]} />;
}

export interface SkeletonContainerProps extends BoxProps {
  direction?: 'row' | 'column';
  /** Gap in pixels. */
  gap?: number;
  grow?: number;
}

/** Skeleton containers can be nested: only the outermost tells screen readers that it loads. */
const InnerContext = createContext(false);

export function SkeletonContainer({ direction = 'column', gap, grow, cx, ...props }: SkeletonContainerProps) {
  const { formatMessage } = useIntl();
  const isInner = use(InnerContext);
  const loading = {
    accessible: true,
    role: 'progressbar',
    'aria-label': formatMessage(spinnerMessages.loading),
  } as const;
  return (
    <InnerContext value>
      <Box
        {...(isInner ? { 'aria-hidden': true } : loading)}
        {...props}
        cx={[{ flexDirection: direction, gap, flexGrow: grow }, cx]}
      />
    </InnerContext>
  );
}

export interface SkeletonTextProps {
  variant?: TextVariant;
  width?: DimensionValue;
  numberOfLines?: number;
  grow?: number;
}

/** Placeholder exactly as high as the text: nothing moves when it arrives. */
export function SkeletonText({
  variant = 'primaryBody2',
  width = '100%',
  numberOfLines = 1,
  grow,
}: SkeletonTextProps) {
  const { fontSize, lineHeight } = useTheme().typography[variant];
  const lines = Array.from({ length: numberOfLines }, (_, line) => line);
  return (
    <Box aria-hidden cx={{ width, flexGrow: grow }}>
      {lines.map((line) => (
        <SkeletonBox
          key={line}
          height={fontSize}
          width={numberOfLines > 1 && line === numberOfLines - 1 ? '60%' : '100%'}
          borderRadius={4}
          cx={{ marginVertical: (lineHeight - fontSize) / 2 }}
        />
      ))}
    </Box>
  );
}

const imageRadii = { rounded: 8, rectangular: 0, circle: 1000 };

export interface SkeletonImageProps extends Omit<SkeletonBoxProps, 'borderRadius'> {
  variant?: keyof typeof imageRadii;
}

export const SkeletonImage = ({ variant = 'rounded', ...props }: SkeletonImageProps) => (
  <SkeletonBox {...props} borderRadius={imageRadii[variant]} />
);

export const SkeletonAvatar = ({ size }: { size: number }) => (
  <SkeletonBox width={size} height={size} borderRadius={size / 2} />
);

export interface SkeletonWrapperProps extends BoxProps {
  isLoading: boolean;
  SkeletonProps?: Pick<BoxProps, 'cx'>;
}

/** Skeleton over its children while they load: the shape keeps their size. */
export function SkeletonWrapper({ isLoading, SkeletonProps, children, ...props }: SkeletonWrapperProps) {
  const styles = useStyles();
  if (!isLoading) return children;
  return (
    <Box {...props} aria-hidden>
      <Box cx={{ opacity: 0 }}>{children}</Box>
      <SkeletonBox cx={[styles.cover, SkeletonProps?.cx]} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  shape: { backgroundColor: palette.common.crystalPressed, borderRadius: shape.borderRadius },
  cover: { position: 'absolute', inset: 0 },
}));
