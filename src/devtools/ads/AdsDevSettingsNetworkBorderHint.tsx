import { adNetworkColors } from '@/domain/ads/product/productAd';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Which colour stands for which network. */
export function AdsDevSettingsNetworkBorderHint() {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      {Object.entries(adNetworkColors).map(([network, borderColor]) => (
        <Box key={network} cx={styles.entry}>
          <Box cx={[styles.square, { borderColor }]} />
          <Text variant="tertiaryBody2" color="hint">
            {capitalise(network)}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  square: { width: 12, height: 12, borderWidth: 2 },
}));
