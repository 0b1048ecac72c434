import { sortCategoriesByPriority } from '@/config/categories/categoryAttributes';
import { translate } from '@/config/texts/translate';
import { getTextForCondition } from '@/domain/selling/getTextForCondition';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { isVehicle } from '../posting/reportPosting';
import { isTitleStatus, titleStatusNames } from '../vehicle/titleStatus';
import { isCondition } from './isCondition';
import { reviewMessages as messages } from './review.messages';

const MOST_LINES = 3;

const isText = (line: string | undefined): line is string => Boolean(line?.trim());

/** The title of a posted listing and what buyers will read first about it. */
export function describePostedListing(listing: PostedListing, trimName: string | undefined) {
  const { categoryV2, categoryAttributeMap } = listing.listingCategory ?? {};
  const attributes = categoryAttributeMap ?? [];
  const first = (name: string) =>
    attributes.find(({ attributeName }) => attributeName === name)?.attributeValue?.[0];

  const vehicleName = [first('year'), first('make'), first('model')];
  const hasName = isVehicle(listing) && vehicleName.every(isText);

  const describeVehicle = () => {
    const [miles, status] = [first('miles'), first('titleStatus')];
    return [
      trimName,
      miles && `${miles} ${translate(messages.miles)}`,
      isTitleStatus(status)
        ? `${translate(titleStatusNames[status])} ${translate(messages.titleSuffix)}`
        : undefined,
    ];
  };
  const describeThing = () =>
    sortCategoriesByPriority(attributes).map(({ attributeValue }) => attributeValue?.join(', '));

  const condition = isCondition(listing.conditionText)
    ? getTextForCondition(listing.conditionText, categoryV2?.id)
    : undefined;
  const lines = [...(isVehicle(listing) ? describeVehicle() : describeThing()), condition];
  return {
    title: hasName ? vehicleName.join(' ') : (listing.title ?? ''),
    lines: lines
      .filter(isText)
      .map((line) => line.trim())
      .slice(0, MOST_LINES),
  };
}
