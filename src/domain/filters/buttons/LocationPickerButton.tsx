import type { Ref } from 'react';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDAnalyticsKeywordSearch } from '@/analytics/search/LDAnalyticsKeywordSearch';
import { LDBrowseElementName } from '@/analytics/search/searchNames';
import { DeliveryMethodOption } from '@/config/searchParameters';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Pin } from '@/kit/core/icons/Pin';
import { ShippingTruck } from '@/kit/core/icons/ShippingTruck';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useDistanceAndDeliveryMethodDisplayText } from '../useDistanceAndDeliveryMethodDisplayText';
import { useFilterNavigation } from '../useFilterNavigation';

interface LocationPickerButtonProps extends AccessibilityProps {
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Place and delivery of the feed, in a button that lets people change both. */
export function LocationPickerButton({ cx, ...props }: LocationPickerButtonProps) {
  const styles = useStyles();
  const { screenName } = useScreen();
  const { query, searchParams, categoryInfo, feedContentType, updateSearchParams } = useProvideFeed();
  const { navigateToFiltersLocation } = useFilterNavigation();
  const { locationAndDistanceDisplayText, selectedDeliveryFlagsValue: delivery } =
    useDistanceAndDeliveryMethodDisplayText({ contentType: feedContentType });

  function open() {
    const analytics = query ? LDAnalyticsKeywordSearch : LDAnalyticsBrowse;
    analytics.trackButtonClick({
      elementName: LDBrowseElementName.LocationShippingFilter,
      screenName,
      categoryId: searchParams.cid || categoryInfo?.categoryId,
    });
    navigateToFiltersLocation(updateSearchParams);
  }

  return (
    <ButtonBase {...props} onClick={open} cx={[styles.root, cx]}>
      {delivery !== DeliveryMethodOption.Shipping && <Pin color="primary" fontSize="small" />}
      <Text variant="secondaryBody1" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.text}>
        {locationAndDistanceDisplayText}
      </Text>
      {(delivery === DeliveryMethodOption.Shipping || delivery === DeliveryMethodOption.PickupShipping) && (
        <ShippingTruck color="primary" fontSize="small" />
      )}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  root: {
    flexShrink: 1,
    height: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.5),
  },
  text: { flexShrink: 1 },
}));
