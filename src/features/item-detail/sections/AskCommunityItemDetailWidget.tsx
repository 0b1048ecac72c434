import { useIntl } from 'react-intl';
import { useCommunityAnalytics } from '@/domain/community/useCommunityAnalytics';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { buildListingShareURL } from '@/domain/listing/useShareItem';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { askCommunityMessages as messages } from './askCommunity.messages';

const MARGIN = 12;
const HEIGHT = 48;

/** Height that the widget takes over the photos: what else lies there stands above it. */
export const ASK_COMMUNITY_ROOM = MARGIN + HEIGHT;

/** Lets somebody ask the neighbors about an item. */
export function AskCommunityItemDetailWidget({ listingId, testId }: { listingId: string; testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { trackItemDetailCommunityWidgetClick } = useCommunityAnalytics();
  const { navigateToCreatePost } = useCommunityNavigation();
  const ask = () => {
    trackItemDetailCommunityWidgetClick();
    navigateToCreatePost({ prefillLinkPreview: buildListingShareURL(listingId).desktopUrl });
  };
  return (
    <ButtonBase onClick={ask} cx={styles.root} testId={testId}>
      <Text
        variant="secondaryBody1"
        numberOfLines={2}
        maxFontSizeMultiplier={BAR_TEXT_GROWTH}
        cx={styles.title}
      >
        {formatMessage(messages.title)}
      </Text>
      <Box cx={styles.button}>
        <Text variant="tertiaryBody1" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.label}>
          {formatMessage(messages.button)}
        </Text>
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    position: 'absolute',
    bottom: MARGIN,
    left: spacing(1),
    right: spacing(1),
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingLeft: spacing(1.5),
    paddingRight: spacing(1),
    borderRadius: shape.borderRadius,
    backgroundColor: `${palette.background.default}e6`,
  },
  title: { flex: 1 },
  button: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing(1.5),
    borderRadius: shape.borderRadiusPill,
    backgroundColor: palette.common.black,
  },
  label: { color: palette.common.white },
}));
