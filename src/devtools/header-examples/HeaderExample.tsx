import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ScreenHeader, type ScreenHeaderProps } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface HeaderExampleProps extends ScreenHeaderProps {
  name: string;
  leftAction?: ReactElement;
  rightAction?: ReactElement;
  /** Shows what room the actions take. */
  showBounds: boolean;
}

/** One header between lines that show where it begins and ends. */
export function HeaderExample({
  name,
  leftAction,
  rightAction,
  showBounds,
  gutter,
  ...header
}: HeaderExampleProps) {
  const styles = useStyles();
  const withBounds = (action?: ReactElement) =>
    action && showBounds ? (
      <Box>
        {action}
        <Box cx={styles.bounds} />
      </Box>
    ) : (
      action
    );
  return (
    <Box cx={styles.root}>
      <Text variant="primaryBody1">{`${name}:`}</Text>
      <Box cx={styles.guide} />
      <Box>
        {gutter && <Box cx={styles.gutters} />}
        <ScreenHeader
          {...header}
          gutter={gutter}
          leftAction={withBounds(leftAction)}
          rightAction={withBounds(rightAction)}
        />
      </Box>
      <Box cx={styles.guide} />
    </Box>
  );
}

const hairline = StyleSheet.hairlineWidth;

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { marginBottom: spacing(2) },
  guide: { height: hairline, marginBottom: 1 - hairline, backgroundColor: palette.error.main },
  gutters: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: spacing(2) - hairline,
    right: spacing(2) - hairline,
    borderLeftWidth: hairline,
    borderRightWidth: hairline,
    borderColor: palette.error.main,
  },
  bounds: {
    ...StyleSheet.absoluteFill,
    borderWidth: hairline,
    borderStyle: 'dashed',
    borderColor: palette.primary.main,
    pointerEvents: 'none',
  },
}));
