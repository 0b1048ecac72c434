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
  "ModuleAd": [
    "GoogleDisplayAd",
    "BingAd",
    "CustomNativeAd"
  ],
  "InboxAd": [
    "BingAd",
    "GoogleDisplayAd"
  ],
  "ModularFeedTile": [
    "ModularFeedTileBingAd",
    "ModularFeedTileGoogleDisplayAd",
    "ModularFeedTileLocalDisplayAd",
    "ModularFeedTileAdsPostXAd",
    "ModularFeedTileCustomNativeAd",
    "ModularFeedTileCommunityPost",
    "ModularFeedTileCoupon",
    "ModularFeedTileLocalEvent",
    "ModularFeedTileListing",
    "ModularFeedTileSellerAd",
    "ModularFeedTileBanner",
    "ModularFeedTileEmptyState",
    "ModularFeedTileSearchAlert",
    "ModularFeedTileJob",
    "ModularFeedTileLocalNews",
    "ModularFeedTileRental",
    "ModularFeedTileThumbtackService",
    "ModularFeedTileInHouseService"
  ],
  "ModularFeedBaseFilter": [
    "ModularFeedNumericRangeFilter",
    "ModularFeedSelectionListFilter"
  ],
  "ServiceListing": [
    "ModularFeedThumbtackService",
    "ModularFeedInHouseService"
  ],
  "LoginResult": [
    "LoginSession",
    "MfaOptions"
  ]
};
