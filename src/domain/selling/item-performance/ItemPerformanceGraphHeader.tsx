import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDText } from '@/kit/native/LDText';
import { LDItemPerformanceStatePillRow } from './LDItemPerformanceStatePillRow';
import type { ItemPerformanceRecord } from './parseItemPerformanceDataForGraph';

/** Graph header: which listing it is about. */
export function ItemPerformanceGraphHeader({ itemPerf }: { itemPerf: ItemPerformanceRecord }) {
  const styles = useStyles();
  const { image, title, subtitle } = itemPerf.performanceMetaData ?? {};
  return (
    <Box cx={styles.root}>
      <Image src={image?.url} cx={styles.photo} />
      <Box cx={styles.texts}>
        <LDItemPerformanceStatePillRow itemperformanceInfo={itemPerf} textType="tertiaryBody1" />
        <LDText numberOfLines={1}>{title}</LDText>
        <LDText textType="secondaryBody2" color="secondary">
          {subtitle}
        </LDText>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexDirection: 'row', gap: spacing(2), padding: spacing(2) },
  photo: { width: 64, height: 64, flexShrink: 0, borderRadius: shape.borderRadiusMedium },
  texts: { flex: 1, minWidth: 0, gap: spacing(0.5) },
}));
