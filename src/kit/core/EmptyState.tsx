import { Children, type ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { Text, type TextProps } from './Text';
import { makeStyles } from './theme/makeStyles';

export interface EmptyStateProps extends Omit<BoxProps, 'children'> {
  icon?: ReactNode;
  title?: ReactNode;
  headingComponent?: TextProps['component'];
  description?: ReactNode;
  /** What the person can do about it, one below the other. */
  actions?: ReactNode;
}

/** Stands where content would: nothing is here yet, nothing was found, something went wrong. */
export function EmptyState({
  icon,
  title,
  headingComponent = 'h2',
  description,
  actions,
  cx,
  ...props
}: EmptyStateProps) {
  const styles = useStyles();
  return (
    <Box {...props} cx={[styles.root, cx]}>
      {icon && <Box cx={styles.icon}>{icon}</Box>}
      {(title || description) && (
        <Box cx={styles.texts}>
          {title && (
            <Text component={headingComponent} variant="h4" align="center">
              {title}
            </Text>
          )}
          {description && (
            <Text color="secondary" align="center">
              {description}
            </Text>
          )}
        </Box>
      )}
      {Children.toArray(actions).length > 0 && <Box cx={styles.actions}>{actions}</Box>}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', gap: spacing(3), padding: spacing(3) },
  icon: { alignItems: 'center' },
  /** Short lines: a centred text is hard to read across a whole screen. */
  texts: { alignItems: 'center', gap: spacing(1), width: '100%', maxWidth: 320, alignSelf: 'center' },
  actions: { gap: spacing(1.5), width: '100%', maxWidth: 320, alignSelf: 'center' },
}));
