import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type DetailHeaderScroll,
  useAnimatedDetailHeaderStyle,
} from '@/domain/listing/useAnimatedItemDetailHeader';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { ChevronLeftOutlined } from '@/kit/core/icons/ChevronLeftOutlined';
import { ShareIcon } from '@/kit/core/icons/ShareIcon';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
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
  const styles = useStyles();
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
    <Box cx={[styles.root, { paddingTop: top || spacing(2) }]} testId={TEST_ID}>
      <Animated.View style={[styles.background, animatedHeaderStyle]} />
      <IconButton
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

const useStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  root: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // Comes first for keyboards and screen readers, and yet lies on the photos.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingBottom: spacing(1),
    paddingHorizontal: spacing(2),
    pointerEvents: 'box-none',
  },
  background: {
    position: 'absolute',
    inset: 0,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
    pointerEvents: 'none',
  },
  button: { width: 40, height: 40, backgroundColor: palette.background.default, boxShadow: shadows[0] },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1), pointerEvents: 'none' },
  thumbnail: { width: 40, height: 40, borderRadius: shape.borderRadiusSmall },
  text: { flexShrink: 1 },
}));
