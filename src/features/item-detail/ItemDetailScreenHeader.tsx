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
import { SaveItemHeartIcon } from '@/kit/core/icons/SaveItemHeartIcon';
import { ShareIcon } from '@/kit/core/icons/ShareIcon';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
import { OS } from '@/platform/device/os';
import { useItemDetailData } from './ItemDetailDataContext';
import { itemDetailMessages as messages } from './itemDetail.messages';
import { useItemDetailActions } from './useItemDetailActions';
import { useItemDetailAnalytics } from './useItemDetailAnalytics';
import { useItemDetailScreenState } from './useItemDetailScreenState';
import { useShouldShowSaveItemAnimation } from './useShouldShowSaveItemAnimation';

const TEST_ID = 'ItemDetailScreenHeader';

/** Space below the status bar: notches leave more room than Android's status bar does. */
const unitsBelowStatusBar = { android: 2, ios: 0 }[OS];

/** Floats over the photo: at first only the way back, then also what the page is about. */
export function ItemDetailScreenHeader(scroll: DetailHeaderScroll) {
  const { listing, loadedListing } = useItemDetailData();
  const { listingId, title, isRemoved, photos, saved } = listing;
  const { handleBackButtonClick } = useItemDetailScreenState();
  const { handleShareItem, handleSaveItem } = useItemDetailActions();
  const { logHeaderShareClick, logHeaderSaveClick } = useItemDetailAnalytics();
  const { shouldShowSaveItemAnimation, handleSaveItemInteracted } = useShouldShowSaveItemAnimation({
    itemDataLoading: !loadedListing,
    listingIsSaved: Boolean(saved),
  });
  const styles = useDetailHeaderStyles();
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const { animatedHeaderStyle, animatedHeaderTitleContainerStyle } = useAnimatedDetailHeaderStyle(scroll);
  const [cover] = (!isRemoved && photos) || [];
  const thumbnailSrc = cover?.detailSquare?.url ?? cover?.detailFull?.url;

  const share = () => {
    logHeaderShareClick();
    handleShareItem();
  };

  const save = () => {
    logHeaderSaveClick();
    handleSaveItem();
    handleSaveItemInteracted();
  };

  return (
    <Box
      testId={TEST_ID}
      cx={[styles.root, styles.floating, { paddingTop: top + spacing(unitsBelowStatusBar) }]}
    >
      <Animated.View style={[styles.background, animatedHeaderStyle]} />
      <IconButton
        leadsBack
        aria-label={formatMessage(messages.back)}
        hitSlop={4}
        cx={styles.button}
        onClick={handleBackButtonClick}
        testId={`${TEST_ID}BackButton`}
      >
        <ChevronLeftOutlined />
      </IconButton>
      {/* Photo and title are hidden from screen readers, as the page has both again. */}
      <Animated.View aria-hidden style={[styles.title, animatedHeaderTitleContainerStyle]}>
        {thumbnailSrc && <Image src={thumbnailSrc} cx={styles.thumbnail} />}
        <Text variant="secondaryBody1" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
          {title}
        </Text>
      </Animated.View>
      {listingId && title && !isRemoved && (
        <>
          <IconButton
            aria-label={formatMessage(messages.share)}
            hitSlop={4}
            cx={styles.button}
            onClick={share}
            testId={`${TEST_ID}ShareButton`}
          >
            <ShareIcon />
          </IconButton>
          <IconButton
            aria-label={formatMessage(messages.saveToFavorites)}
            aria-pressed={Boolean(saved)}
            hitSlop={4}
            cx={styles.button}
            onClick={save}
            testId={`${TEST_ID}${saved ? 'SavedButton' : 'SaveButton'}`}
          >
            <SaveItemHeartIcon
              saved={Boolean(saved)}
              shouldShowSaveItemAnimation={shouldShowSaveItemAnimation}
            />
          </IconButton>
        </>
      )}
    </Box>
  );
}
