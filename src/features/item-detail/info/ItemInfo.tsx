import type { ReactNode, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { useClock } from '@/kit/core/hooks/useClock';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { ShippingTruckLegacy } from '@/kit/core/icons/ShippingTruckLegacy';
import { Text, type TextProps } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { GoodDealBadge } from './GoodDealBadge';
import {
  categoriesMessage,
  conditionMessage,
  editedMessage,
  locationMessage,
  itemInfoMessages as messages,
  postedDateMessage,
  postedLocationMessage,
} from './itemInfo.messages';
import { getAge, getCategories, getShipping, type ItemCategory } from './itemInfoTexts';
import { PostedLine } from './PostedLine';

export interface ItemFacts {
  title: string;
  /** Price as a ready text. */
  price?: string | null;
  /** True if the dealer names the price on the phone only. */
  callForPrice?: boolean;
  originalPrice?: string | null;
  goodDealBadge?: boolean;
  onGoodDealBadgePress?: () => void;
  shippingAvailable?: boolean;
  freeShipping?: boolean;
  /** Price of shipping in dollars. */
  shippingRate?: number | null;
  postedAt?: string | null;
  lastEdited?: string | null;
  location?: string | null;
  condition?: string | null;
  /** Categories of the item, the outermost first. */
  categories?: readonly ItemCategory[];
}

export interface ItemInfoProps {
  item: ItemFacts;
  headingComponent?: TextProps['component'];
  /** Stand below the prices, such as the miles of a car. */
  details?: ReactNode;
  /** Stands beside the price. */
  promotedCTA?: ReactNode;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** The main facts of an item, to be seen at first sight. */
export function ItemInfo({
  item,
  headingComponent = 'h3',
  details,
  promotedCTA,
  cx,
  testId,
  ref,
}: ItemInfoProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const categories = getCategories(item.categories ?? [], useIsMobile() ? 2 : 3) || undefined;
  const posted = usePostedTexts(item);

  return (
    <Box ref={ref} testId={testId} cx={[styles.root, cx]}>
      <Text selectable variant="primaryBody1" component={headingComponent}>
        {item.title}
      </Text>
      <Box cx={styles.prices}>
        <Text selectable variant="h4">
          {item.callForPrice ? formatMessage(messages.callForDetails) : item.price}
        </Text>
        {promotedCTA}
        {item.goodDealBadge && (
          <GoodDealBadge testId={testId} onGoodDealBadgePress={item.onGoodDealBadgePress} />
        )}
      </Box>
      {item.originalPrice && (
        <Text selectable variant="primaryBody1" color="hint" cx={styles.original}>
          {item.originalPrice}
        </Text>
      )}
      {details}
      {item.shippingAvailable && (
        <Box cx={styles.shipping}>
          <ShippingTruckLegacy color="info" />
          <Text selectable>
            {getShipping(
              Boolean(item.freeShipping),
              item.shippingRate,
              formatMessage(messages.freeShipping),
              formatMessage(messages.shipsFor),
            )}
          </Text>
        </Box>
      )}
      {posted && <PostedLine {...posted} showClock={false} testId={testId && `${testId}.PostedLine`} />}
      {item.condition && (
        <Text selectable color="secondary">
          {formatMessage(conditionMessage, { condition: item.condition })}
        </Text>
      )}
      {categories && (
        <Text selectable color="secondary" aria-label={formatMessage(categoriesMessage, { categories })}>
          {categories}
        </Text>
      )}
    </Box>
  );
}

/** The last change says more than the day of posting, so only one of the two is told. */
function usePostedTexts({ postedAt, lastEdited, location }: ItemFacts) {
  const { formatMessage } = useIntl();
  const edited = useClock(() => getAge(lastEdited));
  const posted = useClock(() => getAge(postedAt));
  if (!edited && !posted) {
    return location ? { locationText: formatMessage(postedLocationMessage, { location }) } : undefined;
  }
  return {
    postedText: edited
      ? formatMessage(editedMessage, { lastEdited: edited })
      : formatMessage(postedDateMessage, { postedDate: posted ?? '' }),
    locationText: location && formatMessage(locationMessage, { location }),
  };
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(0.5) },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing(1.5) },
  original: { textDecorationLine: 'line-through' },
  shipping: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
