import { useIntl } from 'react-intl';
import { transformMyOffersSellingQuery } from '@/data/transforms/sellingCards';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDRadioButtonSelected } from '@/kit/native/icons/LDRadioButtonSelected';
import { LDRadioButtonUnselected } from '@/kit/native/icons/LDRadioButtonUnselected';
import { LDSVG } from '@/kit/native/LDSVG';
import { congratulationsMessages as messages } from './congratulations.messages';

/** "3 views, 1 buyer"; empty while nobody has taken notice. */
function useEngagementLabel({ views, conversationCount }: ReturnType<typeof transformMyOffersSellingQuery>) {
  const { formatMessage } = useIntl();
  return [
    views ? formatMessage(messages.views, { count: views }) : '',
    conversationCount ? formatMessage(messages.buyers, { count: conversationCount }) : '',
  ]
    .filter(Boolean)
    .join(', ');
}

interface CongratulationsRowProps {
  listing: SellingListingFragment;
  isSelected: boolean;
  tapHandler: (listing: SellingListingFragment) => void;
}

/** One of the listings that can be promoted next. */
export function CongratulationsRow({ listing, isSelected, tapHandler }: CongratulationsRowProps) {
  const styles = useStyles();
  const card = transformMyOffersSellingQuery(listing);
  const engagement = useEngagementLabel(card);
  return (
    <ButtonBase role="radio" aria-checked={isSelected} onClick={() => tapHandler(listing)} cx={styles.root}>
      <Image src={card.image} cx={styles.picture} />
      <Box cx={styles.texts}>
        <Text numberOfLines={1}>{listing.originalTitle}</Text>
        <Text variant="primaryBody1">${listing.price}</Text>
        {engagement ? (
          <Text variant="secondaryBody1" color="secondary">
            {engagement}
          </Text>
        ) : null}
      </Box>
      <LDSVG localSVG={isSelected ? LDRadioButtonSelected : LDRadioButtonUnselected} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    marginHorizontal: spacing(2),
    paddingVertical: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  picture: { width: 64, height: 64, borderRadius: 4 },
  texts: { flex: 1 },
}));
