import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { rateUserMessages } from './rateUser.messages';

interface ListingHeaderProps {
  title?: string | null;
  imageUrl?: string | null;
  /** Only a buyer can say that there was no sale. */
  onDidNotBuyItem?: () => void;
}

/** Item that has been sold. */
export function ListingHeader({ title, imageUrl, onDidNotBuyItem }: ListingHeaderProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root}>
      {imageUrl && <Image src={imageUrl} cx={styles.picture} />}
      <Box cx={styles.texts}>
        <Text numberOfLines={2}>{title}</Text>
        {onDidNotBuyItem && (
          <ButtonBase hitSlop={8} onClick={onDidNotBuyItem}>
            <Text variant="secondaryBody2" color="link">
              {formatMessage(rateUserMessages.didNotBuy)}
            </Text>
          </ButtonBase>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(1, 2, 2),
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  picture: { width: 64, height: 64, borderRadius: shape.borderRadius },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing(0.5) },
}));
