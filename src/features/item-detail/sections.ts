import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';

/** What follows the photos and the price, in this order, and which items have it. */
const sections = {
  Details: ({ listingCategory }) => Boolean(listingCategory?.categoryAttributeMap?.length),
  SellerProfile: ({ owner }) => Boolean(owner?.profile?.name),
  Description: ({ description }) => Boolean(description?.trim()),
} satisfies Record<string, (listing: ListingDetailFragment) => boolean>;

export type ItemDetailSection = keyof typeof sections;

const order = Object.keys(sections) as ItemDetailSection[];

export const getItemDetailSections = (listing: ListingDetailFragment) =>
  order.filter((section) => sections[section](listing));
