import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import type { GetListingItemAndOwnerForFeedDebugMenuQuery } from '@/graphql/generated/feed-debug';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { ShippingBox } from '@/kit/core/icons/ShippingBox';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { iconForProps } from '@/kit/native/account/AccountProfileAvatarBadges';
import { LDSVG } from '@/kit/native/LDSVG';
import { navigationRef } from '@/navigation/navigationRef';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { useDevSettingsNavigation } from '../../useDevSettingsNavigation';
import { lastViewedMessages as messages } from './lastViewed.messages';

type Listing = NonNullable<GetListingItemAndOwnerForFeedDebugMenuQuery['listing']>;
type Owner = NonNullable<NonNullable<Listing['owner']>['profile']>;
type Maybe<Value> = Value | null | undefined;

interface LastViewedItemRowProps {
  listing: Listing;
  /** Shows who sells the item instead of what it is. */
  renderOwnerData: boolean;
}

/** Opens the listing in the app, under the sheet. */
export function LastViewedItemRow({ listing, renderOwnerData }: LastViewedItemRowProps) {
  const styles = useStyles();
  const { closeDevSettings } = useDevSettingsNavigation();
  const owner = listing.owner?.profile;

  function open() {
    closeDevSettings();
    const params = { listingId: listing.listingId, originScreenName: 'FeedDebugMenu' };
    navigationRef.navigate(ItemDetailRoute.ItemDetail, params);
  }

  return (
    <ButtonBase aria-label={listing.title ?? undefined} onClick={open} cx={styles.row}>
      <Photo listing={listing} />
      <Box cx={styles.texts}>
        {renderOwnerData && owner ? <OwnerLines owner={owner} /> : <ListingLines listing={listing} />}
      </Box>
      <ChevronRightOutlinedRight />
    </ButtonBase>
  );
}

function Photo({ listing: { photos, title, price, fulfillmentDetails, owner } }: { listing: Listing }) {
  const styles = useStyles();
  const url = photos?.[0]?.list?.url;
  if (!url) return null;
  const { isSubPrimeDealer, isAutosDealer } = owner?.profile ?? {};
  const badge = iconForProps({
    isSubPrimeAutosDealer: Boolean(isSubPrimeDealer),
    isAutosDealer: Boolean(isAutosDealer),
  });
  return (
    <Box>
      <Image src={url} alt={title ?? undefined} cx={styles.photo} />
      {badge && (
        <Box cx={styles.badge}>
          <LDSVG localSVG={badge} />
        </Box>
      )}
      <Box cx={styles.facts}>
        {fulfillmentDetails?.shippingEnabled && <ShippingBox fontSize="small" cx={styles.light} />}
        {price ? (
          <Text variant="tertiaryBody1" cx={[styles.light, styles.price]}>
            {formatMoney(price, MoneyTrimType.NoDecimals)}
          </Text>
        ) : null}
      </Box>
    </Box>
  );
}

function OwnerLines({ owner }: { owner: Owner }) {
  const { formatMessage } = useIntl();
  const { itemsPurchased, itemsSold, ratingSummary } = owner;
  return (
    <>
      <Text noWrap>
        {`${owner.name ?? ''} `}
        <ComboText
          a={addSuffixIfDefined(itemsPurchased, formatMessage(messages.bought))}
          b={addSuffixIfDefined(itemsSold, formatMessage(messages.sold))}
        />
      </Text>
      <ComboText a={formatDate(owner.dateJoined)} b={owner.publicLocationName} />
      <ComboText
        a={owner.lastActive || formatMessage(messages.noActiveDate)}
        b={owner.responseTime || formatMessage(messages.noResponseTime)}
      />
      <ComboText
        a={addSuffixIfDefined(ratingSummary?.average, formatMessage(messages.stars))}
        b={addSuffixIfDefined(ratingSummary?.count, formatMessage(messages.reviews))}
      />
    </>
  );
}

function ListingLines({ listing }: { listing: Listing }) {
  const category = listing.listingCategory?.categoryV2;
  return (
    <>
      <Text noWrap>{listing.title}</Text>
      <ComboText a={formatDate(listing.postDate)} b={listing.locationDetails?.locationName} />
      <ComboText a={category?.name} b={category?.id} />
      <ComboText a={listing.conditionText} />
    </>
  );
}

const formatDate = (date: Maybe<string>) => date && LDDateFormatter.formatToMonthDayAndYear(date);

const addSuffixIfDefined = (value: Maybe<number | string>, suffix: string) =>
  Number(value) ? `${value} ${suffix}` : undefined;

/** Either text alone, or both with a dash between them. */
function ComboText({ a, b }: { a?: Maybe<string>; b?: Maybe<string> }) {
  const text = [a, b].filter(Boolean).join(' - ');
  return text ? (
    <Text variant="tertiaryBody2" noWrap>
      {text}
    </Text>
  ) : null;
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), paddingVertical: spacing(1) },
  texts: { flex: 1 },
  photo: { width: spacing(10), height: spacing(10) },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    padding: spacing(0.25),
    borderBottomRightRadius: shape.borderRadius,
    backgroundColor: palette.background.disabled,
  },
  facts: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: palette.background.overlay,
  },
  light: { color: palette.common.crystal },
  price: { marginLeft: 'auto' },
}));
