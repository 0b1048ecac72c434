import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ReportItemListingInfoProps {
  /** The address of the photo. */
  image?: string | null;
  title?: string | null;
  /** Who sells the item or offers the job. */
  subTitle?: string | null;
}

/** Which item or job is reported. */
export function ReportItemListingInfo({ image, title, subTitle }: ReportItemListingInfoProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Image src={image} ratio={1} cx={styles.picture} />
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" numberOfLines={2}>
          {title}
        </Text>
        <Text variant="secondaryBody2" color="secondary" noWrap>
          {subTitle}
        </Text>
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(2) },
  picture: { width: 64, borderRadius: shape.borderRadiusSmall },
  texts: { flex: 1, gap: spacing(0.5) },
}));
