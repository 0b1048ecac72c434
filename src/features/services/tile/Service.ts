import type { InHouseServiceTileFragment, ThumbtackServiceTileFragment } from '@/graphql/generated/services';

type PartnerService = NonNullable<ThumbtackServiceTileFragment['thumbtackService']>;
type InHouseService = NonNullable<InHouseServiceTileFragment['inHouseService']>;

/** What a provider offers, with what only one of the sources knows. */
export type Service = Omit<PartnerService, '__typename' | 'iframeUrl'> & {
  __typename?: string;
  /** Address of the partner's page about the provider. */
  iframeUrl?: PartnerService['iframeUrl'];
  /** Id of the person to write to. */
  ownerId?: InHouseService['ownerId'];
  projectImages?: InHouseService['projectImages'];
};

export type ServiceReview = NonNullable<Service['serviceReviews']>[number];
