import { Box, type BoxProps } from './Box';
import { makeStyles } from './theme/makeStyles';

export function Divider({ cx, ...props }: BoxProps) {
  const styles = useStyles();
  return <Box {...props} cx={[styles.root, cx]} />;
}

const useStyles = makeStyles(({ palette }) => ({
  root: { height: 1, alignSelf: 'stretch', backgroundColor: palette.divider },
}));
