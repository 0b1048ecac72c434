import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../Box';
import { ButtonBase, type ButtonBaseProps } from '../ButtonBase';
import { Text, type TextVariant } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export interface ListItemProps extends Omit<ButtonBaseProps, 'feedback'> {
  /** A line under the row. */
  divider?: boolean;
}

/** A row of a list; with `onClick` the whole row can be pressed. */
export function ListItem({ divider = false, onClick, cx, ...props }: ListItemProps) {
  const styles = useStyles();
  const look = [styles.row, divider && styles.divider, cx];
  if (onClick) return <ButtonBase {...props} onClick={onClick} cx={look} />;
  const { children, testId, id, 'aria-label': label } = props;
  return (
    <Box id={id} aria-label={label} testId={testId} cx={look}>
      {children}
    </Box>
  );
}

export interface ListItemTextProps {
  primary: ReactNode;
  secondary?: ReactNode;
  variant?: TextVariant;
}

export function ListItemText({ primary, secondary, variant }: ListItemTextProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.texts}>
      <Text variant={variant}>{primary}</Text>
      {secondary ? (
        <Text variant="secondaryBody2" color="secondary">
          {secondary}
        </Text>
      ) : null}
    </Box>
  );
}

/** The main part of a row, which takes the room that the others leave. */
export function ListItemContent({ cx, ...props }: BoxProps) {
  const styles = useStyles();
  return <Box {...props} cx={[styles.texts, cx]} />;
}

/** What stands before a row's text, such as a check box. */
export function ListItemAdornment({ cx, ...props }: BoxProps) {
  const styles = useStyles();
  return <Box {...props} cx={[styles.side, cx]} />;
}

/** What can be done at the end of a row. Keep it out of rows that can be pressed as a whole. */
export function ListItemSecondaryAction({ cx, ...props }: BoxProps) {
  const styles = useStyles();
  return <Box {...props} cx={[styles.side, cx]} />;
}

/** A heading between groups of rows. */
export function ListSubHeader({ cx, children, ...props }: BoxProps) {
  const styles = useStyles();
  return (
    <Box {...props} cx={[styles.subHeader, cx]}>
      <Text component="h3" variant="secondaryBody1" color="secondary">
        {children}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  row: {
    minHeight: touchTarget + 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(1, 2),
    // Focus ring inside the row: around it, whatever the row lies in would cut it off.
    outlineOffset: -2,
  },
  divider: { borderBottomWidth: 1, borderBottomColor: palette.divider },
  texts: { flex: 1, minWidth: 0 },
  side: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  subHeader: { padding: spacing(2, 2, 1) },
}));
