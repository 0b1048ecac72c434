import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../Box';
import { Text, type TextProps } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export interface DialogTitleProps extends BoxProps {
  /** The dialog names itself by it: `aria-labelledby` is this id with "-dialog-title" behind it. */
  id?: string;
  /** Icon before the title. */
  icon?: ReactNode;
  TextProps?: Omit<TextProps, 'children' | 'id'>;
}

const SUFFIX = '-dialog-title';

export function DialogTitle({ id, icon, TextProps, cx, children, ...props }: DialogTitleProps) {
  const styles = useStyles();
  return (
    <Box {...props} cx={[styles.root, cx]}>
      {icon}
      <Text
        component="h2"
        variant="h5"
        {...TextProps}
        id={id && (id.endsWith(SUFFIX) ? id : id + SUFFIX)}
        cx={[styles.text, TextProps?.cx]}
      >
        {children}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  text: { flexShrink: 1 },
}));
