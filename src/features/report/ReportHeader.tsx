import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ReportHeaderProps {
  imageUrl?: string | null;
  title?: string | null;
  /** Who sells the item or offers the job. */
  subtitle?: string | null;
}

/** Which item or job is reported. */
export function ReportHeader({ imageUrl, title, subtitle }: ReportHeaderProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Image src={imageUrl} ratio={1} cx={styles.picture} />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" numberOfLines={2}>
          {title}
        </Text>
        <Text variant="secondaryBody2" color="secondary" noWrap>
          {subtitle}
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(2) },
  picture: { width: 56, borderRadius: shape.borderRadiusSmall },
  texts: { flex: 1, gap: spacing(0.5) },
}));
