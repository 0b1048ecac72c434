import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PromotedValueProp } from '../plans/PromotedValueProp';

type Feature = { available: boolean | null; description: string | null };

const FEWEST = 3;

/** Advantages of a promotion for a few days. */
export function SellFasterFeatureList({ featureList }: { featureList?: readonly Feature[] | null }) {
  const styles = useStyles();
  if (!featureList || featureList.length < FEWEST) return null;
  return (
    <Box cx={styles.root}>
      {featureList.map(({ available, description }) => (
        <PromotedValueProp key={description} available={available === true} description={description ?? ''} />
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { marginHorizontal: spacing(3) } }));
