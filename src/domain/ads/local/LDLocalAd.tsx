import { memo } from 'react';
import { useIntl } from 'react-intl';
import type { LocalDisplayAdTileFragment } from '@/graphql/generated/ad-tiles';
import { AdCallToActionType, AdTileType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { PhoneOutlined } from '@/kit/core/icons/PhoneOutlined';
import { ReportFlagOutlined } from '@/kit/core/icons/ReportFlagOutlined';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { adMessages as messages } from '../ad.messages';
import { AdBox } from '../tracking/AdBox';
import { useAdImpressionHandlers } from '../tracking/useAdImpressionHandlers';
import { useAdAction } from '../useAdAction';

/** The record of a feed, or that of an item's page, which names the picture by itself and the place, too. */
type LocalDisplayAd = NonNullable<LocalDisplayAdTileFragment['localDisplayAd']> & {
  imageUrl?: string | null;
  locationText?: string | null;
};

const icons: Partial<Record<AdCallToActionType, SvgIconComponent>> = {
  [AdCallToActionType.CallNow]: PhoneOutlined,
  [AdCallToActionType.ViewSite]: OpenNewTabOutlined,
};

interface LDLocalAdProps {
  localDisplayAd: LocalDisplayAd;
  feedIndex?: number;
  /** On an item's page the words line up with those above and below. */
  isListingDetail?: boolean;
}

/** The wide ad of a business of the neighbourhood: its picture above, and one thing to do below. */
export const LDLocalAd = memo(function LDLocalAd({
  localDisplayAd,
  feedIndex,
  isListingDetail = false,
}: LDLocalAdProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const { handleAdClickTracking } = useAdImpressionHandlers();
  const runAction = useAdAction();
  const { ldAdId, businessName, headline, image, imageUrl, locationText } = localDisplayAd;
  const { callToAction, callToActionType, contentUrl } = localDisplayAd;
  const payload = {
    trackableAd: { ...localDisplayAd, tileType: AdTileType.LocalDisplayAd },
    screenName,
    feedIndex,
  };

  const press = () => {
    handleAdClickTracking(payload);
    void runAction({ type: callToActionType, target: contentUrl, businessName });
  };
  return (
    <AdBox payload={payload} cx={styles.root} testId="LDLocalAd">
      <ButtonBase
        aria-label={[headline, businessName].filter(Boolean).join(', ')}
        onClick={press}
        cx={styles.photo}
      >
        <Image src={imageUrl ?? image?.url} cx={styles.fill} />
      </ButtonBase>
      <Box cx={styles.marks}>
        <Pill label={formatMessage(messages.sponsored)} variant="tertiary" size="small" />
        {ldAdId && (
          <IconButton
            aria-label={formatMessage(messages.report)}
            onClick={() => LDNavigation.navigateToRoute(LDNavigableRoute.ReportAd, { adId: ldAdId })}
            cx={styles.report}
          >
            <ReportFlagOutlined fontSize="small" />
          </IconButton>
        )}
      </Box>
      <Box cx={[styles.band, isListingDetail && styles.withoutMargins]}>
        {/* Screen readers and the keyboard skip this area: the picture does the same. */}
        <ButtonBase role="none" accessible={false} tabIndex={-1} onClick={press} cx={styles.texts}>
          <Text variant="tertiaryBody1" noWrap>
            {headline}
          </Text>
          <Text variant="tertiaryBody2" color="secondary" noWrap>
            {[businessName, locationText].filter(Boolean).join(' · ')}
          </Text>
        </ButtonBase>
        {callToAction && (
          <Button
            variant="tertiary"
            size="small"
            startIcon={callToActionType ? icons[callToActionType] : undefined}
            onClick={press}
          >
            {callToAction}
          </Button>
        )}
      </Box>
    </AdBox>
  );
});

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { width: '100%', height: '100%' },
  photo: { flex: 1, borderRadius: shape.borderRadius, overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  marks: {
    position: 'absolute',
    top: spacing(1),
    left: spacing(1),
    right: spacing(1),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  report: { backgroundColor: palette.background.default, borderRadius: shape.borderRadiusPill },
  band: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1),
  },
  withoutMargins: { paddingHorizontal: 0 },
  texts: { flex: 1 },
}));
