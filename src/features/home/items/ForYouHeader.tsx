import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDBrowseElementName, LDSearchScreenName } from '@/analytics/search/searchNames';
import { DeliveryMethodOption } from '@/config/searchParameters';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useDistanceAndDeliveryMethodDisplayText } from '@/domain/filters/useDistanceAndDeliveryMethodDisplayText';
import { useFilterNavigation } from '@/domain/filters/useFilterNavigation';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Pin } from '@/kit/core/icons/Pin';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { forYouHeaderMessages as messages } from './forYouHeader.messages';

interface ForYouHeaderProps extends AccessibilityProps {
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Tells where the home feed looks and how things may come to the person. A press changes both. */
export function ForYouHeader({ cx, testId, ...props }: ForYouHeaderProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { feedContentType, updateSearchParams } = useProvideFeed();
  const { navigateToFiltersLocation } = useFilterNavigation();
  const { locationName, distanceDisplayText, shippingSuffix, selectedDeliveryFlagsValue } =
    useDistanceAndDeliveryMethodDisplayText({
      includeShippingTextSuffix: true,
      includeState: true,
      contentType: feedContentType,
    });
  const distance = distanceDisplayText?.replace(' miles', 'mi');
  const isNationwide = selectedDeliveryFlagsValue === DeliveryMethodOption.Shipping;
  const idOf = (part: string) => testId && `${testId}${part}`;

  function open() {
    LDAnalyticsBrowse.trackButtonClick({
      elementName: LDBrowseElementName.LocationShippingFilter,
      screenName: LDSearchScreenName.Browse,
    });
    navigateToFiltersLocation(updateSearchParams);
  }

  return (
    <Box {...props} cx={[cx, styles.root]} testId={testId}>
      <ButtonBase onClick={open} cx={styles.row} testId={idOf('Button')}>
        <Pin />
        <Text variant="primaryBody1" noWrap testId={idOf('ForYouText')}>
          {formatMessage(messages.forYou)}
        </Text>
        <Text noWrap cx={styles.location} testId={idOf('LocationText')}>
          {locationName}
        </Text>
        {distance && <Text noWrap testId={idOf('DistanceText')}>{`(${distance})`}</Text>}
        <Text noWrap testId={idOf('ShippingText')}>
          {isNationwide && formatMessage(messages.nationwide)}
          {shippingSuffix}
        </Text>
      </ButtonBase>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: spacing(0.5),
    paddingHorizontal: spacing(2),
    paddingBottom: spacing(2),
  },
  location: { flexShrink: 1 },
}));
