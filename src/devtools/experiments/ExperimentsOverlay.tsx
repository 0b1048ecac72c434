import { StyleSheet } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Covers the screen while changes are applied. */
export function ExperimentsOverlay({ waitingForStatSigRefetch }: { waitingForStatSigRefetch: boolean }) {
  const styles = useStyles();
  return (
    <Box cx={[StyleSheet.absoluteFill, styles.cover]}>
      <Spinner size={40} />
      <Text align="center" aria-live="polite">
        {waitingForStatSigRefetch ? 'Waiting for the new groups to take effect…' : 'Applying changes…'}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
    backgroundColor: palette.background.default,
    opacity: 0.95,
  },
}));
