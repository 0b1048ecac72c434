import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { isCategoryANonShippableCategory } from '@/config/categories/categoryRules';
import { DeliveryMethodOption } from '@/config/searchParameters';
import { useSearchAnalytics } from '@/domain/feed/analytics/useSearchAnalytics';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { useShippingSupportedDeliveryMethodFilter } from '@/domain/feed/useShippingSupportedDeliveryMethodFilter';
import { getDeliveryFlagsKVP } from '@/domain/filters/getDeliveryFlagsKVP';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { Tab, TabList, Tabs } from '@/kit/core/tabs/Tabs';
import { useTabs } from '@/kit/core/tabs/TabsContext';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { deliveryFlagsMessages as messages } from './deliveryFlags.messages';

const options = [
  { option: DeliveryMethodOption.PickupShipping, label: messages.all },
  { option: DeliveryMethodOption.Pickup, label: messages.pickup },
  { option: DeliveryMethodOption.Shipping, label: messages.shipping },
];

/** How the results may come to the person, one tap each. Not where nothing is shipped. */
export function DeliveryFlagsSelector({ testId }: { testId: string }) {
  const styles = useStyles();
  const { screenName } = useScreen();
  const { trackDeliveryTabChange } = useSearchAnalytics(screenName);
  const { feedContentType, initialLoad, searchParams, updateSearchParams } = useProvideFeed();
  const { hasDeliveryMethodFilter, supportsShippingToLocation, selectedDeliveryMethodOption } =
    useShippingSupportedDeliveryMethodFilter();
  // The first answer says whether there is a choice, which is the rule: without the tabs the results would jump down.
  const isExpected = initialLoad && !isCategoryANonShippableCategory(searchParams.cid);
  const hasChoice = hasDeliveryMethodFilter || isExpected;
  if (!hasChoice || !supportsShippingToLocation || isJobsFeedContentType(feedContentType)) return null;

  const selectedIndex = options.findIndex(({ option }) => option === selectedDeliveryMethodOption);
  function choose(index: number) {
    const option = options[index]?.option;
    if (!option || option === selectedDeliveryMethodOption) return;
    trackDeliveryTabChange(option, selectedDeliveryMethodOption);
    updateSearchParams(getDeliveryFlagsKVP(option));
  }

  return (
    <Tabs
      id="delivery-method-tabs"
      defaultIndex={selectedIndex}
      onChange={choose}
      cx={styles.root}
      testId={testId}
    >
      <DeliveryFlagsSelectorInternal selectedIndex={selectedIndex} testId={testId} />
    </Tabs>
  );
}

/** The tabs follow the choice wherever it is made, also in the sheet of filters. */
function DeliveryFlagsSelectorInternal({ selectedIndex, testId }: { selectedIndex: number; testId: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { activeIndex, handleChange } = useTabs();
  const follow = useEffectEvent(() => {
    if (activeIndex !== selectedIndex) handleChange(undefined, selectedIndex);
  });
  useEffect(() => {
    if (selectedIndex >= 0) follow();
  }, [selectedIndex]);

  return (
    <TabList>
      {options.map(({ option, label }, index) => (
        <Tab
          key={option}
          testId={`${testId}-${option}`}
          label={
            <Text
              variant="primaryBody1"
              color={index === selectedIndex ? 'inherit' : 'secondary'}
              noWrap
              maxFontSizeMultiplier={BAR_TEXT_GROWTH}
              cx={index === selectedIndex && styles.selected}
            >
              {formatMessage(label)}
            </Text>
          }
        />
      ))}
    </TabList>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { paddingBottom: spacing(1), backgroundColor: palette.background.default },
  selected: { color: palette.text.link },
}));
