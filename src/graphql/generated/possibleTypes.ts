export const possibleTypes: Record<string, string[]> = {
  "TrackedAd": [
    "SellerAd",
    "BingAd",
    "GoogleDisplayAd",
    "LocalDisplayAd",
    "AdsPostXAd",
    "CustomNativeAd"
  ],
  "ExternalAd": [
    "AdsPostXAd",
    "GoogleDisplayAd"
  ],
  "ModularFeedTile": [
    "ModularFeedTileBingAd",
    "ModularFeedTileGoogleDisplayAd",
    "ModularFeedTileLocalDisplayAd",
    "ModularFeedTileAdsPostXAd",
    "ModularFeedTileCustomNativeAd",
    "ModularFeedTileListing",
    "ModularFeedTileSellerAd",
    "ModularFeedTileBanner",
    "ModularFeedTileEmptyState",
    "ModularFeedTileSearchAlert",
    "ModularFeedTileCommunityPost",
    "ModularFeedTileLocalEvent",
    "ModularFeedTileLocalNews",
    "ModularFeedTileJob",
    "ModularFeedTileCoupon",
    "ModularFeedTileRental",
    "ModularFeedTileThumbtackService",
    "ModularFeedTileInHouseService"
  ],
  "ModularFeedBaseFilter": [
    "ModularFeedNumericRangeFilter",
    "ModularFeedSelectionListFilter"
  ],
  "LoginResult": [
    "LoginSession",
    "MfaOptions"
  ],
  "ServiceListing": [
    "ModularFeedThumbtackService",
    "ModularFeedInHouseService"
  ]
};
