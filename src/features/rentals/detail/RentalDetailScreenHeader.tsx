import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type DetailHeaderScroll,
  useAnimatedDetailHeaderStyle,
} from '@/domain/listing/useAnimatedItemDetailHeader';
import { useDetailHeaderStyles } from '@/domain/listing/useDetailHeaderStyles';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { ChevronLeftOutlined } from '@/kit/core/icons/ChevronLeftOutlined';
import { ShareIcon } from '@/kit/core/icons/ShareIcon';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
import { RentalsScreenNames } from '../rentalsNames';
import { SaveButton } from '../save/SaveButton';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { useRentText } from '../useRentText';
import { detailMessages as messages } from './detail.messages';
import { useRentalDetailData } from './RentalDetailContext';
import { useShareRental } from './useShareRental';

const TEST_ID = 'RentalDetailScreenHeader';

/** Floats over the photos: at first only its buttons, then also which home the page is about. */
export function RentalDetailScreenHeader(scroll: DetailHeaderScroll) {
  const { formatMessage } = useIntl();
  const styles = useDetailHeaderStyles();
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { rental, searchSessionId } = useRentalDetailData();
  const { shareRental } = useShareRental({ rental });
  const { trackRentalShareButtonClick } = useRentalsAnalytics();
  const { animatedHeaderStyle, animatedHeaderTitleContainerStyle } = useAnimatedDetailHeaderStyle(scroll);
  const rent = useRentText(rental);
  const thumbnail = rental?.image?.thumbnail;
  const screenName = RentalsScreenNames.Details;

  function share() {
    if (!rental) return;
    trackRentalShareButtonClick({ rental, screenName, searchSessionId });
    shareRental().catch(() => undefined);
  }

  return (
    <Box cx={[styles.root, styles.floating, { paddingTop: top || spacing(2) }]} testId={TEST_ID}>
      <Animated.View style={[styles.background, animatedHeaderStyle]} />
      <IconButton
        leadsBack
        aria-label={formatMessage(messages.back)}
        hitSlop={4}
        cx={styles.button}
        onClick={() => navigation.goBack()}
        testId={`${TEST_ID}BackButton`}
      >
        <ChevronLeftOutlined />
      </IconButton>
      {/* The page says both again, with their meaning. */}
      <Animated.View aria-hidden style={[styles.title, animatedHeaderTitleContainerStyle]}>
        {thumbnail && <Image src={thumbnail} cx={styles.thumbnail} testId={`${TEST_ID}Thumbnail`} />}
        <Text variant="secondaryBody1" noWrap cx={styles.text} testId={`${TEST_ID}Rent`}>
          {rent}
        </Text>
      </Animated.View>
      <IconButton
        aria-label={formatMessage(messages.share)}
        hitSlop={4}
        cx={styles.button}
        onClick={share}
        testId={`${TEST_ID}ShareButton`}
      >
        <ShareIcon />
      </IconButton>
      {rental && (
        <SaveButton
          rental={rental}
          screenName={screenName}
          searchSessionId={searchSessionId}
          cx={styles.button}
          testId={`${TEST_ID}SaveButton`}
        />
      )}
    </Box>
  );
}
