import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ContentCardProps } from './ContentCardProps';

const HEIGHT = 132;

export function GenericContentCard({ contentCard, onPress, testId }: ContentCardProps) {
  const styles = useStyles();
  const { title, domain, image } = contentCard;
  return (
    <ButtonBase onClick={onPress} cx={styles.root} testId={testId}>
      <Box cx={styles.texts}>
        <Text variant="h6" numberOfLines={2}>
          {title}
        </Text>
        {domain && <Pill variant="primary" size="medium" label={domain} />}
      </Box>
      {image && <Image src={image} resizeMode="contain" cx={styles.picture} />}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    minHeight: HEIGHT,
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
  texts: {
    flex: 1,
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: spacing(1),
    padding: spacing(2),
  },
  picture: { width: HEIGHT, height: HEIGHT },
}));
