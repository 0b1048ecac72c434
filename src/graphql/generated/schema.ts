export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** Data that a client hands back unchanged and never reads. */
  JSON: { input: unknown; output: unknown; }
};

/** The other files add their fields with `extend type Query`. */
export type Query = {
  __typename?: 'Query';
  /** The ads of a page: those that are there at once, and the places that are filled once somebody reads on. */
  getAdModules?: Maybe<AdModules>;
  adsByQuantityv2?: Maybe<AdsByQuantityv2>;
  adPlacementsv2?: Maybe<AdPlacementsv2>;
  adPlacements?: Maybe<AdPlacements>;
  adsByQuantity?: Maybe<AdsByQuantity>;
  getExternalAds?: Maybe<ExternalAds>;
  getOfferWallSettings?: Maybe<OfferWallSettings>;
  privacyStateDetails?: Maybe<PrivacyStateDetails>;
  userFlagDoNotSellMyData?: Maybe<UserFlagResponse>;
  userFlagDoNotUsePPID?: Maybe<UserFlagResponse>;
  configs?: Maybe<ConfigList>;
  featureFlags?: Maybe<FeatureFlags>;
  ftueDictionary?: Maybe<FeatureSettings>;
  getTaxonomy?: Maybe<CategoryTaxonomy>;
  systemMessages?: Maybe<SystemMessageResponse>;
  termsOfService?: Maybe<TermsOfService>;
  updateApp?: Maybe<AppUpdate>;
  userContext?: Maybe<UserContextResponse>;
  /** Lets the caller connect to the own realtime channel. */
  channel?: Maybe<RealtimeTokenRequest>;
  /**
   * The discussion with this id, or the caller's own about a listing or with other people, which may not have
   * begun yet.
   */
  chatDiscussion?: Maybe<ChatDiscussion>;
  inboxAlerts?: Maybe<InboxAlerts>;
  /** Previews of the links in a text, as far as they lead into the marketplace. */
  linkPreviews?: Maybe<Array<LinkPreview>>;
  getMeetupStatus?: Maybe<MeetupStatus>;
  meetupSpots?: Maybe<Array<MeetupSpot>>;
  quickReplies?: Maybe<Array<QuickReply>>;
  sellerDiscussionsPaged?: Maybe<SellerDiscussionsPage>;
  /** The people whom the caller may want to write to. */
  suggestedContacts?: Maybe<SuggestedContacts>;
  unreadNotificationCount?: Maybe<UnreadNotificationCount>;
  userNotificationPreferences?: Maybe<Array<NotificationPreferenceGroup>>;
  communityPostDetails?: Maybe<CommunityPostDetails>;
  /** Questions of the neighbors, the latest first. */
  communityFeed?: Maybe<ModularFeed>;
  communitySearch?: Maybe<ModularFeed>;
  /** The caller's own questions. */
  myCommunityPosts?: Maybe<ModularFeed>;
  /** Others' open questions that the caller could answer. */
  myAnswersNeeded?: Maybe<ModularFeed>;
  mySavedCommunityPosts?: Maybe<ModularFeed>;
  couponsFeed?: Maybe<ModularFeed>;
  statsigExperimentationList?: Maybe<StatsigExperimentationList>;
  preferencesAndAffinities?: Maybe<PreferencesAndAffinities>;
  /** Events around `lat` and `lon` that haven't ended, the soonest first. */
  localEventFeed?: Maybe<ModularFeed>;
  localEventsSearch?: Maybe<ModularFeed>;
  localEventDetails?: Maybe<LocalEventDetails>;
  localEventFormData?: Maybe<LocalEventFormData>;
  localEventPostOptions?: Maybe<LocalEventPostOptions>;
  myLocalEventFeed?: Maybe<MyLocalEventFeed>;
  /** The listings of the sellers whom the caller follows. */
  followedSellerListings?: Maybe<SearchFeed>;
  modularFeed?: Maybe<ModularFeed>;
  search?: Maybe<SearchFeed>;
  /** Null for one that has expired or never existed. */
  job?: Maybe<Job>;
  jobProperties?: Maybe<JobProperties>;
  /** What the caller has posted. */
  myJobs?: Maybe<Array<Job>>;
  /** A place for one logo of the caller's. */
  employerImageUrl?: Maybe<EmployerImageUrl>;
  /** What posting a job costs that has passed the check. */
  evaluateJobPost?: Maybe<JobPostEvaluation>;
  /** Whether a partner would buy this car at once. */
  getAutosInstantOffer?: Maybe<AutosInstantOffer>;
  /** One of the two ids is enough; `listingId` wins. The place decides what ships to the caller. */
  listing?: Maybe<Listing>;
  itemDetailMoreItems?: Maybe<ItemDetailMoreItemsResponse>;
  recentlySavedNearYou?: Maybe<ListingTilesResponse>;
  recentlySearchedNearYou?: Maybe<SearchTermsResponse>;
  recentlySoldNearYou?: Maybe<ListingTilesResponse>;
  relatedSearches?: Maybe<RelatedSearches>;
  suggestedMessageForItem?: Maybe<SuggestedMessages>;
  searchAlerts?: Maybe<SearchAlerts>;
  suggestions?: Maybe<SearchSuggestions>;
  /** The caller's own listings, newest first. */
  myListingsData?: Maybe<MyListingsData>;
  /** Articles about the area around `lat` and `lon`, the latest first. */
  localNewsFeed?: Maybe<ModularFeed>;
  bestShippingOption?: Maybe<ShippingOption>;
  claimEligibility?: Maybe<ClaimEligibilityResponse>;
  fetchPaymentMethods?: Maybe<Array<PaymentMethod>>;
  getReturnBuyerView?: Maybe<ReturnView>;
  getReturnSellerView?: Maybe<ReturnView>;
  getShippingTransaction?: Maybe<ShippingTransaction>;
  getSummaryShippingTransaction?: Maybe<ShippingSummary>;
  orderReceipt?: Maybe<OrderReceipt>;
  paymentAccount?: Maybe<PaymentAccount>;
  /** For the seller only. */
  paymentDetail?: Maybe<PaymentDetail>;
  paymentHistory?: Maybe<Array<PaymentHistoryEntry>>;
  /** Null for most titles. */
  autoCategorizeListing?: Maybe<AutoCategorization>;
  fetchShippingPostingInfo?: Maybe<ShippingPostingInfo>;
  getCategoryAttributes?: Maybe<CategoryAttributes>;
  productListingPriceRecommendation?: Maybe<PriceRecommendation>;
  productListingTitleAndDescriptionRecommendation?: Maybe<TitleAndDescriptionRecommendation>;
  shippability?: Maybe<Shippability>;
  vehicleFeatures?: Maybe<VehicleFeatures>;
  vehicleStyles?: Maybe<VehicleStyles>;
  /** Every vehicle on sale, unless nothing has changed since the given token. */
  vehicles?: Maybe<VehicleCatalogue>;
  /** For the two sides of a sale. Takes the ids of listings, items and orders. */
  rateTransaction?: Maybe<RateTransaction>;
  rental?: Maybe<RentalUnit>;
  /** Homes near `latitude` and `longitude`; elsewhere there are none. */
  rentals?: Maybe<ModularFeed>;
  savedRentals?: Maybe<SavedRentals>;
  /** Those for one kind of thing. */
  getReportReasons?: Maybe<Array<ReportReason>>;
  savedListItems?: Maybe<SavedListItems>;
  savedLists?: Maybe<Array<SavedList>>;
  savedListsWithListingIdStatus?: Maybe<Array<SavedListStatus>>;
  similarListingAlert?: Maybe<SimilarListingAlert>;
  /** What it costs to post in a category, and what the seller can choose from. */
  evaluatePurchasePost?: Maybe<PurchaseEvaluation>;
  /** The plans for posting in a category, outside of a post. */
  evaluatePaywallCategory?: Maybe<PaywallEvaluation>;
  availablePromosForListing?: Maybe<AvailablePromos>;
  /** All listings of the caller, with the promotions that they can get. */
  fetchMyOfferSellingData?: Maybe<MyOfferSellingData>;
  /** The caller's own listing, by its item id. */
  fetchListingDashboardData?: Maybe<ListingDashboardData>;
  getPremiumLandingPageLabels?: Maybe<PremiumLandingPageLabels>;
  itemPerformance?: Maybe<ItemPerformance>;
  /** The caller's own listing. */
  listingDashboardData?: Maybe<ListingDashboardData>;
  promotionCategoriesForBusinessAccount?: Maybe<PromotionCategories>;
  /** The membership that is offered to the caller; `source` names the place that led to it. */
  premiumSubscription?: Maybe<PremiumSubscriptionOffer>;
  promotionResults?: Maybe<PromotionResults>;
  /** What would make the caller's listings sell better. */
  sellerInsights?: Maybe<SellerInsightsResponse>;
  sellerPerformanceDashboard?: Maybe<SellerPerformanceDashboard>;
  sellerPerformanceSummary?: Maybe<SellerPerformanceSummary>;
  myServices?: Maybe<MyServices>;
  /** Providers of both kinds: those who post here and those of the partner. */
  serviceListings?: Maybe<ModularFeed>;
  servicePostPurchaseReview?: Maybe<ServicePostPurchaseReview>;
  servicesAutocompleteSuggestions?: Maybe<SearchSuggestions>;
  servicesFormData?: Maybe<ServicesFormData>;
  suggestedServiceSearchTerms?: Maybe<SuggestedServiceSearchTerms>;
  federatedLoginInfo?: Maybe<FederatedLoginInfo>;
  autoBuyerProfile?: Maybe<AutoBuyerProfile>;
  /** Begins a check of the caller's identity, and lets the phone take the photos for it. */
  certaloApplication?: Maybe<CertaloApplication>;
  fetchBlockedUsers?: Maybe<BlockedUsersResponse>;
  me?: Maybe<User>;
  possibleUserInterests?: Maybe<PossibleUserInterests>;
  merchantItems?: Maybe<MerchantItemsResponse>;
  merchantVanityUrls?: Maybe<Array<MerchantVanityUrl>>;
  publicMerchantProfile?: Maybe<MerchantProfile>;
  publicProfile?: Maybe<UserProfile>;
  /** Null without a link of the user's own choice. */
  vanityUrl?: Maybe<VanityUrl>;
  vanityUrlCheck?: Maybe<VanityUrlCheck>;
  userApproximateLocation?: Maybe<ApproximateLocation>;
  userFollowersPaged?: Maybe<PagedFollowingResponse>;
  userFollowingsPaged?: Maybe<PagedFollowingResponse>;
  userItems?: Maybe<Array<Listing>>;
  userListings?: Maybe<UserListingsResponse>;
  userLocationWithId?: Maybe<ApproximateLocation>;
  userRelationship?: Maybe<UserRelationship>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetAdModulesArgs = {
  input: AdModulesInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryAdsByQuantityv2Args = {
  input: AdsByQuantityv2Input;
};


/** The other files add their fields with `extend type Query`. */
export type QueryAdPlacementsv2Args = {
  input: AdPlacementsv2Input;
};


/** The other files add their fields with `extend type Query`. */
export type QueryAdPlacementsArgs = {
  input: AdPlacementsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryAdsByQuantityArgs = {
  input: AdsByQuantityInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetExternalAdsArgs = {
  input: ExternalAdsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetTaxonomyArgs = {
  input?: InputMaybe<GetTaxonomyInput>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryUpdateAppArgs = {
  appVersion: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryUserContextArgs = {
  input?: InputMaybe<UserContextInput>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryChatDiscussionArgs = {
  input: ChatDiscussionInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryInboxAlertsArgs = {
  input: InboxAlertsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryLinkPreviewsArgs = {
  text: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetMeetupStatusArgs = {
  buyerId: Scalars['String']['input'];
  itemId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryMeetupSpotsArgs = {
  location: CoordinatesInput;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySellerDiscussionsPagedArgs = {
  data: SellerDiscussionsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySuggestedContactsArgs = {
  input: SuggestedContactsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryCommunityPostDetailsArgs = {
  input: CommunityPostDetailsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryCommunityFeedArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryCommunitySearchArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryMyCommunityPostsArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryMyAnswersNeededArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryMySavedCommunityPostsArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryCouponsFeedArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryPreferencesAndAffinitiesArgs = {
  version: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryLocalEventFeedArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryLocalEventsSearchArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryLocalEventDetailsArgs = {
  input: LocalEventDetailsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryLocalEventFormDataArgs = {
  input: LocalEventFormDataInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryMyLocalEventFeedArgs = {
  params?: InputMaybe<Array<SearchParam>>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryFollowedSellerListingsArgs = {
  includeBanner?: InputMaybe<Scalars['Boolean']['input']>;
  pageCursor?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryModularFeedArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySearchArgs = {
  params?: InputMaybe<Array<SearchParam>>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryJobArgs = {
  input: GetJobInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryEvaluateJobPostArgs = {
  jobId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetAutosInstantOfferArgs = {
  zip?: InputMaybe<Scalars['String']['input']>;
  listingId: Scalars['ID']['input'];
  miles?: InputMaybe<Scalars['Int']['input']>;
  year?: InputMaybe<Scalars['Int']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryListingArgs = {
  listingId?: InputMaybe<Scalars['ID']['input']>;
  itemId?: InputMaybe<Scalars['Int']['input']>;
  deviceLocation?: InputMaybe<DeviceLocationInput>;
  vehicleHistoryExperiment?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryItemDetailMoreItemsArgs = {
  input: ItemDetailMoreItemsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryRecentlySavedNearYouArgs = {
  input: RecentlySavedNearYouInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryRecentlySearchedNearYouArgs = {
  input: RecentlySearchedNearYouInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryRecentlySoldNearYouArgs = {
  input: RecentlySoldNearYouInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryRelatedSearchesArgs = {
  categoryId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QuerySuggestedMessageForItemArgs = {
  itemId?: InputMaybe<Scalars['ID']['input']>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySuggestionsArgs = {
  prefix: Scalars['String']['input'];
  deliveryParam?: InputMaybe<Scalars['String']['input']>;
  vertical?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryMyListingsDataArgs = {
  filters?: InputMaybe<Array<SearchParam>>;
  nextPageCursor?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryLocalNewsFeedArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryBestShippingOptionArgs = {
  data: BestShippingOptionInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryClaimEligibilityArgs = {
  data: ClaimEligibilityInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetReturnBuyerViewArgs = {
  returnId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetReturnSellerViewArgs = {
  returnId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetShippingTransactionArgs = {
  data: ShippingTransactionInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetSummaryShippingTransactionArgs = {
  data: ShippingTransactionInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryOrderReceiptArgs = {
  data: OrderReceiptInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryPaymentDetailArgs = {
  paymentId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryAutoCategorizeListingArgs = {
  title: Scalars['String']['input'];
  postSessionId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetCategoryAttributesArgs = {
  id: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryProductListingPriceRecommendationArgs = {
  input: ProductListingPriceRecommendationInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryProductListingTitleAndDescriptionRecommendationArgs = {
  input: ProductListingTitleAndDescriptionRecommendationInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryShippabilityArgs = {
  title: Scalars['String']['input'];
  categoryId: Scalars['ID']['input'];
  description?: InputMaybe<Scalars['String']['input']>;
  latitude: Scalars['String']['input'];
  longitude: Scalars['String']['input'];
  zipcode?: InputMaybe<Scalars['String']['input']>;
  postSessionId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryVehicleFeaturesArgs = {
  id: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryVehicleStylesArgs = {
  year: Scalars['String']['input'];
  make: Scalars['String']['input'];
  model: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryVehiclesArgs = {
  syncToken?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryRateTransactionArgs = {
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryRentalArgs = {
  input: RentalInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryRentalsArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySavedRentalsArgs = {
  input?: InputMaybe<SavedRentalsInput>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryGetReportReasonsArgs = {
  type: ReportReasonType;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySavedListItemsArgs = {
  savedListId: Scalars['String']['input'];
  page: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QuerySavedListsWithListingIdStatusArgs = {
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QuerySimilarListingAlertArgs = {
  listingId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryEvaluatePurchasePostArgs = {
  categoryId: Scalars['ID']['input'];
  listingId?: InputMaybe<Scalars['ID']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
  summary?: InputMaybe<Scalars['Boolean']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryEvaluatePaywallCategoryArgs = {
  input: EvaluatePaywallCategoryInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryAvailablePromosForListingArgs = {
  data: AvailablePromosInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryFetchListingDashboardDataArgs = {
  listingId: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryItemPerformanceArgs = {
  itemId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryListingDashboardDataArgs = {
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryPromotionCategoriesForBusinessAccountArgs = {
  input: PromotionCategoriesForBusinessAccountInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryPremiumSubscriptionArgs = {
  input: PremiumSubscriptionInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryPromotionResultsArgs = {
  pageCursor?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySellerPerformanceDashboardArgs = {
  input?: InputMaybe<SellerPerformanceDashboardInput>;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySellerPerformanceSummaryArgs = {
  input?: InputMaybe<SellerPerformanceSummaryInput>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryServiceListingsArgs = {
  input: ModularFeedInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryServicePostPurchaseReviewArgs = {
  input: ServicePostPurchaseReviewInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryServicesAutocompleteSuggestionsArgs = {
  input: ServicesAutocompleteSuggestionsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QuerySuggestedServiceSearchTermsArgs = {
  input: SuggestedServiceSearchTermsInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryFederatedLoginInfoArgs = {
  data: FederatedLoginInfoInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryFetchBlockedUsersArgs = {
  input?: InputMaybe<FetchBlockedUsersInput>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryMerchantItemsArgs = {
  uuid: Scalars['ID']['input'];
  pageSize?: InputMaybe<Scalars['Int']['input']>;
  continuationToken?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryMerchantVanityUrlsArgs = {
  uuid: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryPublicMerchantProfileArgs = {
  uuid?: InputMaybe<Scalars['ID']['input']>;
  vanityMerchantId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryPublicProfileArgs = {
  userId?: InputMaybe<Scalars['Int']['input']>;
  vanityUserId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryVanityUrlArgs = {
  userId: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryVanityUrlCheckArgs = {
  url: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Query`. */
export type QueryUserFollowersPagedArgs = {
  userId: Scalars['ID']['input'];
  nextPageCursor?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryUserFollowingsPagedArgs = {
  userId: Scalars['ID']['input'];
  nextPageCursor?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryUserItemsArgs = {
  userId: Scalars['Int']['input'];
  page?: InputMaybe<Scalars['Int']['input']>;
  pageSize?: InputMaybe<Scalars['Int']['input']>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryUserListingsArgs = {
  userId: Scalars['String']['input'];
  pageCursor?: InputMaybe<Scalars['String']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  filters?: InputMaybe<Array<SearchParam>>;
};


/** The other files add their fields with `extend type Query`. */
export type QueryUserLocationWithIdArgs = {
  input: UserLocationWithIdInput;
};


/** The other files add their fields with `extend type Query`. */
export type QueryUserRelationshipArgs = {
  userId?: InputMaybe<Scalars['Int']['input']>;
};

/** The other files add their fields with `extend type Mutation`. */
export type Mutation = {
  __typename?: 'Mutation';
  /** Saves whether the caller's data may be sold. */
  setUserFlagDoNotSellMyData?: Maybe<UserFlagResponse>;
  setUserFlagDoNotUsePPID?: Maybe<UserFlagResponse>;
  trackAdImpression?: Maybe<Scalars['Boolean']['output']>;
  acceptTermsOfService?: Maybe<Scalars['Boolean']['output']>;
  acknowledgeTakeover?: Maybe<Scalars['Boolean']['output']>;
  /** Reserves one upload slot per photo, in the order of the photos. */
  generateS3PhotoUuids?: Maybe<Array<PhotoUploadSlot>>;
  archiveChats?: Maybe<Scalars['Boolean']['output']>;
  bulkMarkAlertsRead?: Maybe<Scalars['Boolean']['output']>;
  bulkMarkAlertsUnread?: Maybe<Scalars['Boolean']['output']>;
  /** The caller has looked at the list of conversations. */
  clearUnseenChatCount?: Maybe<Scalars['Boolean']['output']>;
  clearUnseenNotificationsCount?: Maybe<Scalars['Boolean']['output']>;
  createQuickReply?: Maybe<QuickReply>;
  deleteQuickReply?: Maybe<QuickReply>;
  editQuickReply?: Maybe<QuickReply>;
  markNotificationRead?: Maybe<Scalars['Boolean']['output']>;
  postFirstMessage?: Maybe<PostFirstMessageResponse>;
  postMessage?: Maybe<Scalars['Boolean']['output']>;
  /** A push token belongs to the user who has registered it last. */
  registerPushToken?: Maybe<Scalars['Boolean']['output']>;
  /** Null takes the caller's reaction away. */
  setMessageReaction?: Maybe<Message>;
  suggestMeetupSpot?: Maybe<MeetupSuggestion>;
  updateAlertPinning?: Maybe<SuccessResponse>;
  updateNotificationPreferenceChannel?: Maybe<Scalars['Boolean']['output']>;
  /** Answers a message request. */
  updateP2PRequestStatus?: Maybe<SuccessResponse>;
  updateReadDate?: Maybe<Scalars['Boolean']['output']>;
  createCommunityPost?: Maybe<CommunityPostReference>;
  replyToCommunityPost?: Maybe<CommunityPostReference>;
  removeCommunityPost?: Maybe<SuccessResponse>;
  reportCommunityPost?: Maybe<SuccessResponse>;
  reportCommunityUser?: Maybe<SuccessResponse>;
  saveCommunityPost?: Maybe<SuccessResponse>;
  voteOnCommunityPost?: Maybe<SuccessResponse>;
  /** Development builds put a device or person into one group of an experiment. */
  forceBucketForStatsigExperiment?: Maybe<Scalars['Boolean']['output']>;
  removeForcedBucketForStatsigExperiment?: Maybe<Scalars['Boolean']['output']>;
  deleteUserAffinities?: Maybe<Scalars['Boolean']['output']>;
  deleteUserPreferences?: Maybe<Scalars['Boolean']['output']>;
  /** Makes a person new again to what the app explains once. */
  resetClassifiers?: Maybe<Scalars['Boolean']['output']>;
  createOrUpdateLocalEventPost?: Maybe<LocalEventPostResponse>;
  deleteLocalEventPost?: Maybe<SuccessResponse>;
  selectUserJobInterests?: Maybe<SuccessResponse>;
  /** Checks and keeps what an employer has written. Nothing is posted yet. */
  processJobPostSection?: Maybe<JobPostErrors>;
  /** Posts a job that is free or paid for. Asked twice, the first answer comes again. */
  purchaseJobPost?: Maybe<SuccessResponse>;
  /** Answers the id of the new alert. */
  createSearchAlert?: Maybe<Scalars['ID']['output']>;
  deleteSearchAlert?: Maybe<Scalars['ID']['output']>;
  createProxyNumber?: Maybe<ProxyNumber>;
  itemViewed?: Maybe<Scalars['Boolean']['output']>;
  /** Offers a price for an item that the buyer picks up. */
  makeOffer?: Maybe<Scalars['Boolean']['output']>;
  startAutosVerifiedCheckout?: Maybe<AutosVerifiedCheckout>;
  /** Takes a listing off the market until it is unarchived. */
  archiveListing?: Maybe<Scalars['Boolean']['output']>;
  unarchiveListing?: Maybe<Scalars['Boolean']['output']>;
  /** All of them or, if one can't be, none. */
  bulkArchiveListing?: Maybe<Scalars['Boolean']['output']>;
  bulkUnarchiveListing?: Maybe<Scalars['Boolean']['output']>;
  markListingSold?: Maybe<Scalars['Boolean']['output']>;
  /** Says that a listing is still there, and puts it back on the market if it has left it. */
  updateListingAvailable?: Maybe<Scalars['Boolean']['output']>;
  /** Takes away the notice below a listing of the caller. */
  dismissShippingPopdown?: Maybe<Scalars['Boolean']['output']>;
  addDepositMethod?: Maybe<AddDepositMethodResponse>;
  addPaymentMethod?: Maybe<PaymentMethod>;
  addVirtualWallet?: Maybe<PaymentMethod>;
  confirmOrder?: Maybe<Scalars['Boolean']['output']>;
  createClaim?: Maybe<ClaimResponse>;
  createOrder?: Maybe<Order>;
  createShippingTransaction?: Maybe<ShippingTransaction>;
  instantPayout?: Maybe<InstantPayout>;
  /** Takes the tokenised identity data and answers the steps that are still open. */
  kyc?: Maybe<Array<InfoNeeded>>;
  removePaymentMethod?: Maybe<Scalars['Boolean']['output']>;
  returnBuyerClose?: Maybe<Scalars['Boolean']['output']>;
  returnBuyerRequest?: Maybe<Scalars['Boolean']['output']>;
  returnSellerAccept?: Maybe<ReturnView>;
  returnSellerDecline?: Maybe<Scalars['Boolean']['output']>;
  sellerAcceptShippingOffer?: Maybe<Scalars['Boolean']['output']>;
  sellerDeclineShippingOffer?: Maybe<Scalars['Boolean']['output']>;
  setDefaultPaymentMethod?: Maybe<Scalars['Boolean']['output']>;
  updateOrderAddress?: Maybe<Order>;
  updateOrderPaymentMethod?: Maybe<Order>;
  updateShippingTransactionBuyerAddress?: Maybe<ShippingTransaction>;
  updateShippingTransactionBuyerCancelOffer?: Maybe<ShippingTransaction>;
  updateShippingTransactionBuyerMakeOffer?: Maybe<ShippingTransaction>;
  updateShippingTransactionOfferPrice?: Maybe<ShippingTransaction>;
  updateShippingTransactionPaymentMethod?: Maybe<ShippingTransaction>;
  updateShippingTransactionSellerAddress?: Maybe<ShippingTransaction>;
  createOrUpdateListingV2?: Maybe<Listing>;
  /** Says how the order for something that the platform's store sells stands, and opens it if there is none. Refused for what would be worth nothing. */
  startPurchase?: Maybe<PurchaseOrder>;
  /**
   * Books an order, once, for the proof that the store has given for it, and hands out what was bought. Without a proof
   * somebody else has to approve the payment first.
   */
  completePurchase?: Maybe<PurchaseState>;
  /**
   * Says which subscriptions the caller has, after booking what the store's own account of the phone holds. Whoever has
   * bought a thing keeps it, also if somebody else hands in its proof.
   */
  restorePurchases?: Maybe<RestoredPurchases>;
  /** Once by each side. */
  rateTransaction?: Maybe<Scalars['Boolean']['output']>;
  removeSavedRental?: Maybe<SuccessResponse>;
  requestRentalAvailability?: Maybe<SuccessResponse>;
  saveRental?: Maybe<SuccessResponse>;
  reportJob?: Maybe<Scalars['Boolean']['output']>;
  /** Takes the ids of listings, items and ads. */
  reportListing?: Maybe<Scalars['Boolean']['output']>;
  /** As `reportUser`, but without a form on the website. */
  reportUserForReason?: Maybe<Scalars['Boolean']['output']>;
  addItemToSavedList?: Maybe<Scalars['Boolean']['output']>;
  addListingToSavedList?: Maybe<Scalars['Boolean']['output']>;
  createSavedList?: Maybe<Scalars['Boolean']['output']>;
  deleteListingFromSavedList?: Maybe<Scalars['Boolean']['output']>;
  deleteSavedList?: Maybe<Scalars['Boolean']['output']>;
  renameSavedList?: Maybe<Scalars['Boolean']['output']>;
  /** Moves a place of the caller's subscription to another of their listings. */
  useInventoryItemPromo?: Maybe<Scalars['Boolean']['output']>;
  createServiceListing?: Maybe<ServicePostResponse>;
  repostServiceListing?: Maybe<ServicePostResponse>;
  updateServiceListing?: Maybe<ServicePostResponse>;
  validateServiceListing?: Maybe<ServicePostResponse>;
  /** Sends a mail to the address, which counts once it is confirmed. */
  changeEmail?: Maybe<Scalars['Boolean']['output']>;
  changeLocation?: Maybe<Scalars['Boolean']['output']>;
  changePassword?: Maybe<Scalars['Boolean']['output']>;
  /** Sends a code to the new number. */
  changePhoneNumber?: Maybe<PhoneNumberChange>;
  changePhoneNumberConfirm?: Maybe<Scalars['Boolean']['output']>;
  connectFacebookAccount?: Maybe<Scalars['Boolean']['output']>;
  /** Takes the proof that the provider has given: one of the tokens, or a code. */
  federatedLogin?: Maybe<LoginSession>;
  /** The same by e-mail, for people who know the phone number of the account. */
  generateEmailMultifactorChallenge?: Maybe<MultifactorChallenge>;
  /** Sends a code to the user's phone, for a change that was refused with OTP_CHALLENGE. */
  generateMultifactorChallenge?: Maybe<MultifactorChallenge>;
  /** Each pair of tokens can be exchanged once. */
  jwtTokenRefresh?: Maybe<RefreshedTokens>;
  loginWithEmail?: Maybe<LoginResult>;
  logout?: Maybe<Scalars['Boolean']['output']>;
  multifactorLogin?: Maybe<LoginSession>;
  requestAuthenticatedOTP?: Maybe<OneTimeCode>;
  requestLoginOTP?: Maybe<OneTimeCode>;
  requestMultifactorCode?: Maybe<MultifactorCode>;
  /** The answer doesn't tell whether anybody has this address. */
  resetPassword?: Maybe<Scalars['Boolean']['output']>;
  resetPasswordConfirm?: Maybe<Scalars['Boolean']['output']>;
  signUpWithEmail?: Maybe<LoginSession>;
  validateCaptcha?: Maybe<CaptchaValidation>;
  verifyAuthenticatedOTP?: Maybe<SuccessResponse>;
  verifyCurrentEmail?: Maybe<Scalars['Boolean']['output']>;
  verifyCurrentEmailAuthenticated?: Maybe<Scalars['Boolean']['output']>;
  /** Confirms the place that the profile shows. */
  verifyLocation?: Maybe<SuccessResponse>;
  blockUser?: Maybe<Scalars['Boolean']['output']>;
  followUser?: Maybe<Scalars['Boolean']['output']>;
  /** Asks the dealer's side to remind a buyer who sends no profile. */
  nudgeForCarBuyerProfile?: Maybe<Scalars['Boolean']['output']>;
  registerVanityUrl?: Maybe<Scalars['Boolean']['output']>;
  reportUser?: Maybe<ReportUserForm>;
  saveAndSendCarBuyerProfile?: Maybe<Scalars['Boolean']['output']>;
  saveCarBuyerProfile?: Maybe<Scalars['Boolean']['output']>;
  sendExistingCarBuyerProfile?: Maybe<Scalars['Boolean']['output']>;
  /** Hands in the photos that were taken for this applicant. */
  submitCertaloVerification?: Maybe<Scalars['Boolean']['output']>;
  selectUserInterests?: Maybe<Scalars['Boolean']['output']>;
  /** Until the next log-in. The notes say why. */
  selfDeactivate?: Maybe<Scalars['Boolean']['output']>;
  selfDelete?: Maybe<Scalars['Boolean']['output']>;
  setProfilePhoto?: Maybe<Scalars['Boolean']['output']>;
  updateName?: Maybe<Scalars['Boolean']['output']>;
  unblockUser?: Maybe<Scalars['Boolean']['output']>;
  unfollowUser?: Maybe<Scalars['Boolean']['output']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSetUserFlagDoNotSellMyDataArgs = {
  input: UserFlagInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSetUserFlagDoNotUsePpidArgs = {
  input: UserFlagInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationTrackAdImpressionArgs = {
  impressionUrl: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationAcknowledgeTakeoverArgs = {
  uuid: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationGenerateS3PhotoUuidsArgs = {
  numberOfPhotos: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationArchiveChatsArgs = {
  ids: Array<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationBulkMarkAlertsReadArgs = {
  alertIds: Array<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationBulkMarkAlertsUnreadArgs = {
  alertIds: Array<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateQuickReplyArgs = {
  input: CreateQuickReplyInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationDeleteQuickReplyArgs = {
  input: DeleteQuickReplyInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationEditQuickReplyArgs = {
  input: EditQuickReplyInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationMarkNotificationReadArgs = {
  notificationData: MarkNotificationReadInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationPostFirstMessageArgs = {
  data: PostFirstMessageInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationPostMessageArgs = {
  data: PostMessageInput;
  photoUuids?: InputMaybe<Array<Scalars['String']['input']>>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRegisterPushTokenArgs = {
  pushToken: Scalars['String']['input'];
  sandboxApns?: InputMaybe<Scalars['Boolean']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSetMessageReactionArgs = {
  messageId: Scalars['ID']['input'];
  reaction?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSuggestMeetupSpotArgs = {
  args: SuggestMeetupSpotInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateAlertPinningArgs = {
  input: UpdateAlertPinningInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateNotificationPreferenceChannelArgs = {
  preferenceId: Scalars['ID']['input'];
  channelType: Scalars['String']['input'];
  enabled: Scalars['Boolean']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateP2PRequestStatusArgs = {
  input: UpdateP2PRequestStatusInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateReadDateArgs = {
  data: UpdateReadDateInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateCommunityPostArgs = {
  input: CreateCommunityPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReplyToCommunityPostArgs = {
  input: ReplyToCommunityPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRemoveCommunityPostArgs = {
  input: RemoveCommunityPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReportCommunityPostArgs = {
  input: ReportCommunityPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReportCommunityUserArgs = {
  input: ReportCommunityUserInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSaveCommunityPostArgs = {
  input: SaveCommunityPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationVoteOnCommunityPostArgs = {
  input: VoteOnCommunityPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationForceBucketForStatsigExperimentArgs = {
  input: ForcedBucketInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRemoveForcedBucketForStatsigExperimentArgs = {
  input: ForcedBucketInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationDeleteUserAffinitiesArgs = {
  version: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationResetClassifiersArgs = {
  input: ResetClassifiersInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateOrUpdateLocalEventPostArgs = {
  input: LocalEventPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationDeleteLocalEventPostArgs = {
  input: DeleteLocalEventPostInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSelectUserJobInterestsArgs = {
  input: SelectUserJobInterestsInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationProcessJobPostSectionArgs = {
  input: ProcessJobPostSectionInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationPurchaseJobPostArgs = {
  jobId: Scalars['ID']['input'];
  analyticsId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateSearchAlertArgs = {
  searchParams: Array<SearchParam>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationDeleteSearchAlertArgs = {
  id: Scalars['ID']['input'];
  source?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateProxyNumberArgs = {
  data: ProxyNumberInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationItemViewedArgs = {
  data: ItemViewedInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationMakeOfferArgs = {
  data: MakeOfferInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationStartAutosVerifiedCheckoutArgs = {
  input: StartAutosVerifiedCheckoutInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationArchiveListingArgs = {
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUnarchiveListingArgs = {
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationBulkArchiveListingArgs = {
  listingIds: Array<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationBulkUnarchiveListingArgs = {
  listingIds: Array<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationMarkListingSoldArgs = {
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateListingAvailableArgs = {
  input: UpdateListingAvailableInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationDismissShippingPopdownArgs = {
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationAddDepositMethodArgs = {
  data: AddDepositMethodInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationAddPaymentMethodArgs = {
  token: Scalars['String']['input'];
  multifactorHeaderInfo?: InputMaybe<MultifactorHeaderInfo>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationAddVirtualWalletArgs = {
  walletType: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationConfirmOrderArgs = {
  data: ConfirmOrderInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateClaimArgs = {
  data: CreateClaimInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateOrderArgs = {
  data: CreateOrderInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateShippingTransactionArgs = {
  data: ShippingTransactionInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationInstantPayoutArgs = {
  enabled: Scalars['Boolean']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationKycArgs = {
  token: Scalars['String']['input'];
  kycType?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRemovePaymentMethodArgs = {
  paymentMethodUUID: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReturnBuyerCloseArgs = {
  returnId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReturnBuyerRequestArgs = {
  data: ReturnRequestInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReturnSellerAcceptArgs = {
  returnId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReturnSellerDeclineArgs = {
  data: ReturnDeclineInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSellerAcceptShippingOfferArgs = {
  data: AcceptShippingOfferInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSellerDeclineShippingOfferArgs = {
  transactionId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSetDefaultPaymentMethodArgs = {
  paymentMethodUUID: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateOrderAddressArgs = {
  data: UpdateOrderAddressInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateOrderPaymentMethodArgs = {
  data: UpdateOrderPaymentMethodInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateShippingTransactionBuyerAddressArgs = {
  data: ShippingTransactionAddressInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateShippingTransactionBuyerCancelOfferArgs = {
  transactionId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateShippingTransactionBuyerMakeOfferArgs = {
  data: MakeShippingOfferInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateShippingTransactionOfferPriceArgs = {
  transactionId: Scalars['String']['input'];
  offerPrice: Scalars['Float']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateShippingTransactionPaymentMethodArgs = {
  transactionId: Scalars['String']['input'];
  paymentMethodUUID: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateShippingTransactionSellerAddressArgs = {
  data: ShippingTransactionAddressInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateOrUpdateListingV2Args = {
  listingInput: ListingInputV2;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationStartPurchaseArgs = {
  input: StartPurchaseInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCompletePurchaseArgs = {
  orderId: Scalars['ID']['input'];
  proof?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRestorePurchasesArgs = {
  proofs: Array<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRateTransactionArgs = {
  data: RateTransactionInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRemoveSavedRentalArgs = {
  input: RemoveSavedRentalInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRequestRentalAvailabilityArgs = {
  input: RequestRentalAvailabilityInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSaveRentalArgs = {
  input: SaveRentalInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReportJobArgs = {
  input: ReportJobInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReportListingArgs = {
  listingId: Scalars['ID']['input'];
  reasonId: Scalars['ID']['input'];
  notes?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReportUserForReasonArgs = {
  data: ReportUserInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationAddItemToSavedListArgs = {
  savedListId: Scalars['String']['input'];
  listingId: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationAddListingToSavedListArgs = {
  savedListId: Scalars['String']['input'];
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateSavedListArgs = {
  data: CreateSavedListInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationDeleteListingFromSavedListArgs = {
  savedListId: Scalars['String']['input'];
  listingId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationDeleteSavedListArgs = {
  savedListId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRenameSavedListArgs = {
  savedListId: Scalars['String']['input'];
  newName: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUseInventoryItemPromoArgs = {
  data: UseInventoryItemPromoInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationCreateServiceListingArgs = {
  input: CreateServiceListingInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRepostServiceListingArgs = {
  input: RepostServiceListingInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateServiceListingArgs = {
  input: UpdateServiceListingInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationValidateServiceListingArgs = {
  input: ValidateServiceListingInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationChangeEmailArgs = {
  userId: Scalars['ID']['input'];
  email: Scalars['String']['input'];
  multifactorHeaderInfo?: InputMaybe<MultifactorHeaderInfo>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationChangeLocationArgs = {
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
  source: LocationSource;
  updateBySystem?: InputMaybe<Scalars['Boolean']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationChangePasswordArgs = {
  userId: Scalars['ID']['input'];
  oldPassword: Scalars['String']['input'];
  newPassword: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationChangePhoneNumberArgs = {
  phoneNumber: Scalars['String']['input'];
  countryCode: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationChangePhoneNumberConfirmArgs = {
  phoneNumber: Scalars['String']['input'];
  countryCode: Scalars['Int']['input'];
  otp: Scalars['String']['input'];
  referenceId: Scalars['String']['input'];
  challengeId?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationConnectFacebookAccountArgs = {
  data: ConnectFacebookAccountInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationFederatedLoginArgs = {
  redirectUri?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  accessToken?: InputMaybe<Scalars['String']['input']>;
  oidcToken?: InputMaybe<Scalars['String']['input']>;
  code?: InputMaybe<Scalars['String']['input']>;
  user?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationGenerateEmailMultifactorChallengeArgs = {
  userId: Scalars['ID']['input'];
  countryCode: Scalars['String']['input'];
  phoneNumber: Scalars['String']['input'];
  type: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationJwtTokenRefreshArgs = {
  jwtToken: Scalars['String']['input'];
  refreshToken: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationLoginWithEmailArgs = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
  mfaCode?: InputMaybe<Scalars['String']['input']>;
  mfaReferenceId?: InputMaybe<Scalars['String']['input']>;
  challengeId?: InputMaybe<Scalars['String']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationMultifactorLoginArgs = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
  code: Scalars['String']['input'];
  referenceId: Scalars['String']['input'];
  type: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRequestAuthenticatedOtpArgs = {
  mfaType: MfaType;
  challengeId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRequestLoginOtpArgs = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
  mfaType: MfaType;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRequestMultifactorCodeArgs = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationResetPasswordArgs = {
  email: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationResetPasswordConfirmArgs = {
  password: Scalars['String']['input'];
  confirmationToken: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSignUpWithEmailArgs = {
  name: Scalars['String']['input'];
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationValidateCaptchaArgs = {
  captchaToken: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationVerifyAuthenticatedOtpArgs = {
  otp: Scalars['String']['input'];
  mfaReferenceId: Scalars['String']['input'];
  mfaType: MfaType;
  challengeId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationVerifyCurrentEmailArgs = {
  email: Scalars['String']['input'];
  password: Scalars['String']['input'];
  challengeId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationVerifyCurrentEmailAuthenticatedArgs = {
  challengeId: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationBlockUserArgs = {
  userId: Scalars['ID']['input'];
  source?: InputMaybe<BlockUserSource>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationFollowUserArgs = {
  userId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationNudgeForCarBuyerProfileArgs = {
  itemId?: InputMaybe<ItemIdInput>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationRegisterVanityUrlArgs = {
  url: Scalars['String']['input'];
  linkType: VanityLinkType;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationReportUserArgs = {
  userId: Scalars['Int']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSaveAndSendCarBuyerProfileArgs = {
  buyerProfile: BuyerProfileInput;
  itemId?: InputMaybe<ItemIdInput>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSaveCarBuyerProfileArgs = {
  buyerProfile: BuyerProfileInput;
  itemId?: InputMaybe<ItemIdInput>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSendExistingCarBuyerProfileArgs = {
  itemId?: InputMaybe<ItemIdInput>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSubmitCertaloVerificationArgs = {
  token: Scalars['ID']['input'];
  scanService: Scalars['String']['input'];
  userAcceptedToS: Scalars['Boolean']['input'];
  challengeId?: InputMaybe<Scalars['ID']['input']>;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSelectUserInterestsArgs = {
  input: SelectUserInterestsInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSelfDeactivateArgs = {
  data: CloseAccountInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSelfDeleteArgs = {
  input: CloseAccountInput;
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationSetProfilePhotoArgs = {
  userId: Scalars['String']['input'];
  photoUuid: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUpdateNameArgs = {
  name: Scalars['String']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUnblockUserArgs = {
  userId: Scalars['ID']['input'];
};


/** The other files add their fields with `extend type Mutation`. */
export type MutationUnfollowUserArgs = {
  userId: Scalars['ID']['input'];
};

/** How an ad is told apart and reported. */
export type TrackedAd = {
  ldAdId?: Maybe<Scalars['ID']['output']>;
  adNetwork?: Maybe<Scalars['String']['output']>;
  adRequestId?: Maybe<Scalars['ID']['output']>;
  adExperimentId?: Maybe<Scalars['ID']['output']>;
  adTileType?: Maybe<AdTileType>;
  experimentDataHash?: Maybe<Scalars['String']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  impressionFeedbackUrl?: Maybe<Scalars['String']['output']>;
  clickFeedbackUrl?: Maybe<Scalars['String']['output']>;
};

export type SellerAd = TrackedAd & {
  __typename?: 'SellerAd';
  ldAdId?: Maybe<Scalars['ID']['output']>;
  adNetwork?: Maybe<Scalars['String']['output']>;
  adRequestId?: Maybe<Scalars['ID']['output']>;
  adExperimentId?: Maybe<Scalars['ID']['output']>;
  adTileType?: Maybe<AdTileType>;
  experimentDataHash?: Maybe<Scalars['String']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  impressionFeedbackUrl?: Maybe<Scalars['String']['output']>;
  clickFeedbackUrl?: Maybe<Scalars['String']['output']>;
  adId?: Maybe<Scalars['ID']['output']>;
  impressionUrls?: Maybe<Array<Scalars['String']['output']>>;
};

export type ModularFeedTileBingAd = ModularFeedTile & {
  __typename?: 'ModularFeedTileBingAd';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  bingAd?: Maybe<BingAd>;
};

/** A product ad. */
export type BingAd = TrackedAd & {
  __typename?: 'BingAd';
  ldAdId?: Maybe<Scalars['ID']['output']>;
  adNetwork?: Maybe<Scalars['String']['output']>;
  adRequestId?: Maybe<Scalars['ID']['output']>;
  adExperimentId?: Maybe<Scalars['ID']['output']>;
  adTileType?: Maybe<AdTileType>;
  experimentDataHash?: Maybe<Scalars['String']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  impressionFeedbackUrl?: Maybe<Scalars['String']['output']>;
  clickFeedbackUrl?: Maybe<Scalars['String']['output']>;
  adSettings?: Maybe<AdSettings>;
  bingClientId?: Maybe<Scalars['String']['output']>;
  clickReturnUrl?: Maybe<Scalars['String']['output']>;
  contentUrl?: Maybe<Scalars['String']['output']>;
  /** Opens through the system, so that the shop's app can take over. */
  deepLinkEnabled?: Maybe<Scalars['Boolean']['output']>;
  /** In feeds. Other places get the three fields that follow. */
  image?: Maybe<Image>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  imageWidth?: Maybe<Scalars['Int']['output']>;
  imageHeight?: Maybe<Scalars['Int']['output']>;
  impressionUrls?: Maybe<Array<Scalars['String']['output']>>;
  viewableImpressionUrls?: Maybe<Array<Scalars['String']['output']>>;
  installmentInfo?: Maybe<InstallmentInfo>;
  itemName?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Scalars['String']['output']>;
  lowPrice?: Maybe<Scalars['String']['output']>;
  sellerName?: Maybe<Scalars['String']['output']>;
  templateFields?: Maybe<Array<KeyValue>>;
};

export type InstallmentInfo = {
  __typename?: 'InstallmentInfo';
  amount?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  downPayment?: Maybe<Scalars['String']['output']>;
};

export type AdSettings = {
  __typename?: 'AdSettings';
  /** Further clicks within this time aren't counted. */
  repeatClickRefractoryPeriodMillis?: Maybe<Scalars['Int']['output']>;
  timeout?: Maybe<Scalars['Int']['output']>;
  collapsible?: Maybe<Scalars['Boolean']['output']>;
  ctaLabel?: Maybe<Scalars['String']['output']>;
  ctaType?: Maybe<AdSettingsCtaType>;
  loadStrategy?: Maybe<AdLoadStrategySetting>;
  reloadCount?: Maybe<Scalars['Int']['output']>;
  reloadEnabled?: Maybe<Scalars['Boolean']['output']>;
};

export type ModularFeedTileGoogleDisplayAd = ModularFeedTile & {
  __typename?: 'ModularFeedTileGoogleDisplayAd';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  googleDisplayAd?: Maybe<GoogleDisplayAd>;
};

/** What the device needs to ask the ad network for a display ad. */
export type GoogleDisplayAd = TrackedAd & {
  __typename?: 'GoogleDisplayAd';
  ldAdId?: Maybe<Scalars['ID']['output']>;
  adNetwork?: Maybe<Scalars['String']['output']>;
  adRequestId?: Maybe<Scalars['ID']['output']>;
  adExperimentId?: Maybe<Scalars['ID']['output']>;
  adTileType?: Maybe<AdTileType>;
  experimentDataHash?: Maybe<Scalars['String']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  impressionFeedbackUrl?: Maybe<Scalars['String']['output']>;
  clickFeedbackUrl?: Maybe<Scalars['String']['output']>;
  adSettings?: Maybe<AdSettings>;
  /** The ad unit. */
  clientId?: Maybe<Scalars['String']['output']>;
  displayAdType?: Maybe<Scalars['String']['output']>;
  adWidth?: Maybe<Scalars['Int']['output']>;
  adHeight?: Maybe<Scalars['Int']['output']>;
  additionalSizes?: Maybe<Array<Scalars['String']['output']>>;
  adaptive?: Maybe<Scalars['Boolean']['output']>;
  adPage?: Maybe<Scalars['Int']['output']>;
  channel?: Maybe<Scalars['String']['output']>;
  searchQuery?: Maybe<Scalars['String']['output']>;
  templateId?: Maybe<Scalars['String']['output']>;
  formatIds?: Maybe<Array<Scalars['String']['output']>>;
  contentUrl?: Maybe<Scalars['String']['output']>;
  neighboringContentUrls?: Maybe<Array<Scalars['String']['output']>>;
  customTargeting?: Maybe<Array<KeyValues>>;
  personalizationProperties?: Maybe<Array<KeyValues>>;
  prebidConfigs?: Maybe<Array<PrebidConfig>>;
  renderLocation?: Maybe<Scalars['String']['output']>;
  /** Shown where the network has no ad. */
  errorDrawable?: Maybe<AdErrorDrawable>;
};

export type PrebidConfig = {
  __typename?: 'PrebidConfig';
  key?: Maybe<Scalars['String']['output']>;
  values?: Maybe<PrebidConfigValues>;
};

export type PrebidConfigValues = {
  __typename?: 'PrebidConfigValues';
  timeout?: Maybe<Scalars['Int']['output']>;
  tamSlotUUID?: Maybe<Scalars['String']['output']>;
  liftoffPlacementIDs?: Maybe<Array<Scalars['String']['output']>>;
  nimbusPriceMapping?: Maybe<Array<Maybe<Array<Maybe<Scalars['Float']['output']>>>>>;
  adPosition?: Maybe<Scalars['String']['output']>;
};

export type AdErrorDrawable = {
  __typename?: 'AdErrorDrawable';
  actionPath?: Maybe<Scalars['String']['output']>;
  listImage?: Maybe<Image>;
};

export type ModularFeedTileLocalDisplayAd = ModularFeedTile & {
  __typename?: 'ModularFeedTileLocalDisplayAd';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  localDisplayAd?: Maybe<LocalDisplayAd>;
};

/** The ad of a local business. */
export type LocalDisplayAd = TrackedAd & {
  __typename?: 'LocalDisplayAd';
  ldAdId?: Maybe<Scalars['ID']['output']>;
  adNetwork?: Maybe<Scalars['String']['output']>;
  adRequestId?: Maybe<Scalars['ID']['output']>;
  adExperimentId?: Maybe<Scalars['ID']['output']>;
  adTileType?: Maybe<AdTileType>;
  experimentDataHash?: Maybe<Scalars['String']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  impressionFeedbackUrl?: Maybe<Scalars['String']['output']>;
  clickFeedbackUrl?: Maybe<Scalars['String']['output']>;
  advertiserId?: Maybe<Scalars['ID']['output']>;
  businessName?: Maybe<Scalars['String']['output']>;
  headline?: Maybe<Scalars['String']['output']>;
  image?: Maybe<Image>;
  callToAction?: Maybe<Scalars['String']['output']>;
  callToActionType?: Maybe<AdCallToActionType>;
  /** A phone number, where the call to action is to call. */
  contentUrl?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedTileAdsPostXAd = ModularFeedTile & {
  __typename?: 'ModularFeedTileAdsPostXAd';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  adsPostXAd?: Maybe<AdsPostXAd>;
};

export type AdsPostXAd = TrackedAd & {
  __typename?: 'AdsPostXAd';
  ldAdId?: Maybe<Scalars['ID']['output']>;
  adNetwork?: Maybe<Scalars['String']['output']>;
  adRequestId?: Maybe<Scalars['ID']['output']>;
  adExperimentId?: Maybe<Scalars['ID']['output']>;
  adTileType?: Maybe<AdTileType>;
  experimentDataHash?: Maybe<Scalars['String']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  impressionFeedbackUrl?: Maybe<Scalars['String']['output']>;
  clickFeedbackUrl?: Maybe<Scalars['String']['output']>;
  offer?: Maybe<AdsPostXOffer>;
};

export type AdsPostXOffer = {
  __typename?: 'AdsPostXOffer';
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  image?: Maybe<Scalars['String']['output']>;
  pixel?: Maybe<Scalars['String']['output']>;
  clickUrl?: Maybe<Scalars['String']['output']>;
  ctaYes?: Maybe<Scalars['String']['output']>;
  ctaNo?: Maybe<Scalars['String']['output']>;
  beacons?: Maybe<AdsPostXBeacons>;
  perkswallLabel?: Maybe<Scalars['String']['output']>;
  perkswallUrl?: Maybe<Scalars['String']['output']>;
};

export type AdsPostXBeacons = {
  __typename?: 'AdsPostXBeacons';
  close?: Maybe<Scalars['String']['output']>;
  noThanksClick?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedTileCustomNativeAd = ModularFeedTile & {
  __typename?: 'ModularFeedTileCustomNativeAd';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  customNativeAd?: Maybe<CustomNativeAd>;
};

/** An ad that the app draws from a template. */
export type CustomNativeAd = TrackedAd & {
  __typename?: 'CustomNativeAd';
  ldAdId?: Maybe<Scalars['ID']['output']>;
  adNetwork?: Maybe<Scalars['String']['output']>;
  adRequestId?: Maybe<Scalars['ID']['output']>;
  adExperimentId?: Maybe<Scalars['ID']['output']>;
  adTileType?: Maybe<AdTileType>;
  experimentDataHash?: Maybe<Scalars['String']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  impressionFeedbackUrl?: Maybe<Scalars['String']['output']>;
  clickFeedbackUrl?: Maybe<Scalars['String']['output']>;
  adSettings?: Maybe<AdSettings>;
  templateId?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  tileType?: Maybe<Scalars['String']['output']>;
  clickThroughUrl?: Maybe<Scalars['String']['output']>;
  eventUrls?: Maybe<Array<AdEventUrls>>;
  metadata?: Maybe<Array<KeyValue>>;
  templateData?: Maybe<Array<KeyValue>>;
  templateFields?: Maybe<Array<KeyValue>>;
};

export type AdEventUrls = {
  __typename?: 'AdEventUrls';
  eventType?: Maybe<EventUrlType>;
  urls?: Maybe<Array<Scalars['String']['output']>>;
};

export type ExternalAdsInput = {
  componentId: Scalars['String']['input'];
  moduleType?: InputMaybe<Scalars['String']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
  categoryId?: InputMaybe<Scalars['String']['input']>;
  externalAdPageCursor?: InputMaybe<Scalars['String']['input']>;
  premiumUser?: InputMaybe<Scalars['Boolean']['input']>;
  metadata?: InputMaybe<Array<SearchParam>>;
};

export type ExternalAds = {
  __typename?: 'ExternalAds';
  ads?: Maybe<Array<ExternalAd>>;
};

export type ExternalAd = AdsPostXAd | GoogleDisplayAd;

export type AdPlacementsInput = {
  componentId: AdModuleComponentId;
  categoryId?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
};

export type AdPlacements = {
  __typename?: 'AdPlacements';
  experimentId?: Maybe<Scalars['ID']['output']>;
  adPlacements?: Maybe<Array<AdPlacement>>;
};

/** A place for ads of one kind. */
export type AdPlacement = {
  __typename?: 'AdPlacement';
  /** LOCAL_DISPLAY: an ad of a neighbor, which is fetched elsewhere. */
  adType?: Maybe<Scalars['String']['output']>;
  quantity?: Maybe<Scalars['Int']['output']>;
  adTileConfigs?: Maybe<Array<Maybe<AdTileConfig>>>;
};

export type AdsByQuantityInput = {
  adSearchGroups: Array<AdSearchGroupInput>;
  componentId: AdModuleComponentId;
  categoryId?: InputMaybe<Scalars['String']['input']>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
  experimentId?: InputMaybe<Scalars['ID']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
};

export type AdSearchGroupInput = {
  adType?: InputMaybe<Scalars['String']['input']>;
  quantity?: InputMaybe<Scalars['Int']['input']>;
  adTileConfigs: Array<AdTileConfigInput>;
};

export type AdsByQuantity = {
  __typename?: 'AdsByQuantity';
  adTiles?: Maybe<Array<AdModuleEntry>>;
};

export type AdPlacementsv2Input = {
  componentId: Scalars['String']['input'];
  categoryId?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
};

export type AdPlacementsv2 = {
  __typename?: 'AdPlacementsv2';
  experimentId?: Maybe<Scalars['ID']['output']>;
  modulePlacements?: Maybe<Array<AdModulePlacement>>;
};

/** Where a module of ads goes, and which ads it wants. */
export type AdModulePlacement = {
  __typename?: 'AdModulePlacement';
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  renderLocation?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  query?: Maybe<Scalars['String']['output']>;
  adPlacementConfigs?: Maybe<Array<AdPlacementConfig>>;
};

export type AdPlacementConfig = {
  __typename?: 'AdPlacementConfig';
  adQuery?: Maybe<Scalars['String']['output']>;
  adType?: Maybe<Scalars['String']['output']>;
  positions?: Maybe<Array<Scalars['Int']['output']>>;
  quantity?: Maybe<Scalars['Int']['output']>;
  priority?: Maybe<Scalars['Int']['output']>;
  adTileConfigs?: Maybe<Array<AdTileConfig>>;
};

export type AdTileConfig = {
  __typename?: 'AdTileConfig';
  adSize?: Maybe<AdSize>;
  displayType?: Maybe<Scalars['String']['output']>;
  renderLocation?: Maybe<Scalars['String']['output']>;
};

export type AdSize = {
  __typename?: 'AdSize';
  width?: Maybe<Scalars['Int']['output']>;
  height?: Maybe<Scalars['Int']['output']>;
  additionalSizes?: Maybe<Array<Scalars['String']['output']>>;
};

export type AdModulesInput = {
  componentId: AdModuleComponentId;
  originScreenName?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
  categoryId?: InputMaybe<Scalars['String']['input']>;
  query?: InputMaybe<Scalars['String']['input']>;
  premiumUser?: InputMaybe<Scalars['Boolean']['input']>;
  metadata?: InputMaybe<Array<SearchParam>>;
};

export type AdModules = {
  __typename?: 'AdModules';
  ads?: Maybe<Array<AdModule>>;
  placements?: Maybe<Array<AdModulePlacement>>;
  experimentId?: Maybe<Scalars['ID']['output']>;
};

export type AdModule = {
  __typename?: 'AdModule';
  moduleType?: Maybe<AdModuleType>;
  renderLocation?: Maybe<Scalars['String']['output']>;
  /** OFFERWALL: a list of offers in place of one ad. */
  format?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  ads?: Maybe<Array<AdModuleEntry>>;
};

export type AdModuleEntry = {
  __typename?: 'AdModuleEntry';
  adType?: Maybe<AdType>;
  ad?: Maybe<ModuleAd>;
};

export type ModuleAd = GoogleDisplayAd | BingAd | CustomNativeAd;

export type AdsByQuantityv2Input = {
  componentId: AdModuleComponentId;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  categoryId?: InputMaybe<Scalars['String']['input']>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
  query?: InputMaybe<Scalars['String']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
  metadata?: InputMaybe<Array<SearchParam>>;
  /** As they came with the first ads. */
  modulePlacements?: InputMaybe<Array<AdModulePlacementInput>>;
  experimentId?: InputMaybe<Scalars['ID']['input']>;
};

export type AdModulePlacementInput = {
  moduleId?: InputMaybe<Scalars['ID']['input']>;
  moduleType?: InputMaybe<Scalars['String']['input']>;
  renderLocation?: InputMaybe<Scalars['String']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  query?: InputMaybe<Scalars['String']['input']>;
  adPlacementConfigs?: InputMaybe<Array<AdPlacementConfigInput>>;
};

export type AdPlacementConfigInput = {
  adQuery?: InputMaybe<Scalars['String']['input']>;
  adType?: InputMaybe<Scalars['String']['input']>;
  positions?: InputMaybe<Array<Scalars['Int']['input']>>;
  quantity?: InputMaybe<Scalars['Int']['input']>;
  priority?: InputMaybe<Scalars['Int']['input']>;
  adTileConfigs?: InputMaybe<Array<AdTileConfigInput>>;
};

export type AdTileConfigInput = {
  adSize?: InputMaybe<AdSizeInput>;
  displayType?: InputMaybe<Scalars['String']['input']>;
  renderLocation?: InputMaybe<Scalars['String']['input']>;
};

export type AdSizeInput = {
  width?: InputMaybe<Scalars['Int']['input']>;
  height?: InputMaybe<Scalars['Int']['input']>;
  additionalSizes?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type AdsByQuantityv2 = {
  __typename?: 'AdsByQuantityv2';
  modules?: Maybe<Array<AdModule>>;
};

export type OfferWallSettings = {
  __typename?: 'OfferWallSettings';
  webviewUrl?: Maybe<Scalars['String']['output']>;
};

export type PrivacyStateDetails = {
  __typename?: 'PrivacyStateDetails';
  privacyStates?: Maybe<Array<PrivacyState>>;
};

/** The privacy rules of one state, whose code is the key. */
export type PrivacyState = {
  __typename?: 'PrivacyState';
  key?: Maybe<Scalars['String']['output']>;
  values?: Maybe<PrivacyStateRules>;
};

export type PrivacyStateRules = {
  __typename?: 'PrivacyStateRules';
  stateCode?: Maybe<Scalars['String']['output']>;
  rightToOptOutOfSales?: Maybe<PrivacyRule>;
  universalOptOut?: Maybe<PrivacyRule>;
  modified?: Maybe<Scalars['String']['output']>;
  modifiedBy?: Maybe<Scalars['String']['output']>;
};

export type PrivacyRule = {
  __typename?: 'PrivacyRule';
  effectiveDate?: Maybe<Scalars['String']['output']>;
};

export type UserFlagInput = {
  active: Scalars['Boolean']['input'];
};

export type UserFlagResponse = {
  __typename?: 'UserFlagResponse';
  active?: Maybe<Scalars['Boolean']['output']>;
};

export type ConfigList = {
  __typename?: 'ConfigList';
  analytics?: Maybe<AnalyticsConfig>;
  /** Names of experiments by key. */
  experiments?: Maybe<Array<KeyValue>>;
  featureFlags?: Maybe<Array<FeatureFlag>>;
};

/** The rates are numbers in text. */
export type AnalyticsConfig = {
  __typename?: 'AnalyticsConfig';
  nrtVesskinSampleRate?: Maybe<Scalars['String']['output']>;
  sampleRate?: Maybe<Scalars['String']['output']>;
  shouldLogSampledEvents?: Maybe<Scalars['Boolean']['output']>;
};

export type FeatureFlag = {
  __typename?: 'FeatureFlag';
  key: Scalars['String']['output'];
  value: Scalars['Boolean']['output'];
};

export type FeatureFlags = {
  __typename?: 'FeatureFlags';
  enableGoogleAdPrefetch?: Maybe<Scalars['Boolean']['output']>;
};

/** What the user has seen already, and which prompts are held back. */
export type FeatureSettings = {
  __typename?: 'FeatureSettings';
  isFirstTimePoster?: Maybe<Scalars['Boolean']['output']>;
  isFirstTimeUser?: Maybe<Scalars['Boolean']['output']>;
  jobsBannersOff?: Maybe<Scalars['Boolean']['output']>;
  jobsTakeOversOff?: Maybe<Scalars['Boolean']['output']>;
  premiumBannersOff?: Maybe<Scalars['Boolean']['output']>;
  premiumTakeOversOff?: Maybe<Scalars['Boolean']['output']>;
  promotedTakeOversOff?: Maybe<Scalars['Boolean']['output']>;
};

export type GetTaxonomyInput = {
  version?: InputMaybe<Scalars['String']['input']>;
};

/** The root of the category tree, which is three levels deep. */
export type CategoryTaxonomy = {
  __typename?: 'CategoryTaxonomy';
  children?: Maybe<Array<CategoryTaxonomyNode>>;
};

export type CategoryTaxonomyNode = {
  __typename?: 'CategoryTaxonomyNode';
  /** The ids of all levels down to this one, joined by points. */
  id: Scalars['String']['output'];
  currentLevelId?: Maybe<Scalars['String']['output']>;
  level?: Maybe<Scalars['Int']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  order?: Maybe<Scalars['Int']['output']>;
  path?: Maybe<Scalars['String']['output']>;
  children?: Maybe<Array<CategoryTaxonomyNode>>;
};

export type SystemMessageResponse = {
  __typename?: 'SystemMessageResponse';
  takeover?: Maybe<SystemMessageTakeover>;
};

/** A message that opens a screen at launch. */
export type SystemMessageTakeover = {
  __typename?: 'SystemMessageTakeover';
  uuid: Scalars['ID']['output'];
  takeoverActionPath?: Maybe<Scalars['String']['output']>;
  takeoverType?: Maybe<Scalars['String']['output']>;
  dismissible?: Maybe<Scalars['Boolean']['output']>;
};

export type UserContextInput = {
  viewportSize?: InputMaybe<ViewportSizeInput>;
  searchLocation?: InputMaybe<SearchLocationInput>;
};

export type ViewportSizeInput = {
  width?: InputMaybe<Scalars['Float']['input']>;
  height?: InputMaybe<Scalars['Float']['input']>;
};

export type SearchLocationInput = {
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

export type UserContextResponse = {
  __typename?: 'UserContextResponse';
  userContext?: Maybe<Array<KeyValue>>;
};

export type TermsOfService = {
  __typename?: 'TermsOfService';
  activationDateGlobal?: Maybe<Scalars['String']['output']>;
  privacyPolicy?: Maybe<Scalars['String']['output']>;
  terms?: Maybe<Scalars['String']['output']>;
};

export type AppUpdate = {
  __typename?: 'AppUpdate';
  /** "Optional" offers the new version, "Forced" demands it. */
  updateType?: Maybe<Scalars['String']['output']>;
  appStoreUrl?: Maybe<Scalars['String']['output']>;
  playStoreUrl?: Maybe<Scalars['String']['output']>;
};

export type PhotoUploadSlot = {
  __typename?: 'PhotoUploadSlot';
  uuid: Scalars['ID']['output'];
  /** A signed address that takes one photo. */
  location: Scalars['String']['output'];
};

export type Image = {
  __typename?: 'Image';
  uuid?: Maybe<Scalars['ID']['output']>;
  url?: Maybe<Scalars['String']['output']>;
  width?: Maybe<Scalars['Int']['output']>;
  height?: Maybe<Scalars['Int']['output']>;
};

export type KeyValue = {
  __typename?: 'KeyValue';
  key?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
};

export type KeyValues = {
  __typename?: 'KeyValues';
  key?: Maybe<Scalars['String']['output']>;
  values?: Maybe<Array<Scalars['String']['output']>>;
};

/** A choice of a form or filter. */
export type Option = {
  __typename?: 'Option';
  label?: Maybe<Scalars['String']['output']>;
  subLabel?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
  isDefault?: Maybe<Scalars['Boolean']['output']>;
};

export type Money = {
  __typename?: 'Money';
  currency?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['Float']['output']>;
};

/** A line of a price summary. */
export type PriceLine = {
  __typename?: 'PriceLine';
  name?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
  currency?: Maybe<Scalars['String']['output']>;
};

export type Address = {
  __typename?: 'Address';
  name?: Maybe<Scalars['String']['output']>;
  street1?: Maybe<Scalars['String']['output']>;
  street2?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zip?: Maybe<Scalars['String']['output']>;
  country?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

/** `success` false is a refusal: nothing was changed. */
export type SuccessResponse = {
  __typename?: 'SuccessResponse';
  success: Scalars['Boolean']['output'];
};

/** One parameter of a search or feed. */
export type SearchParam = {
  key: Scalars['String']['input'];
  value?: InputMaybe<Scalars['String']['input']>;
};

export type CoordinatesInput = {
  lat?: InputMaybe<Scalars['String']['input']>;
  lon?: InputMaybe<Scalars['String']['input']>;
};

export type RealtimeTokenRequest = {
  __typename?: 'RealtimeTokenRequest';
  keyName?: Maybe<Scalars['String']['output']>;
  ttl?: Maybe<Scalars['Int']['output']>;
  timestamp?: Maybe<Scalars['Float']['output']>;
  /** The channel names with what the caller may do there, as JSON. */
  capability?: Maybe<Scalars['String']['output']>;
  clientId?: Maybe<Scalars['String']['output']>;
  nonce?: Maybe<Scalars['String']['output']>;
  mac?: Maybe<Scalars['String']['output']>;
};

export type ChatDiscussionInput = {
  discussionId?: InputMaybe<Scalars['ID']['input']>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
  otherUserIds?: InputMaybe<Array<Scalars['ID']['input']>>;
  /** The id of the oldest message that the client has. */
  before?: InputMaybe<Scalars['ID']['input']>;
};

export type ChatDiscussion = {
  __typename?: 'ChatDiscussion';
  /** Null before the first message. */
  discussion?: Maybe<Discussion>;
  listing?: Maybe<Listing>;
  /** Whom the caller writes to, also before the first message. */
  otherUserProfile?: Maybe<UserProfile>;
  seller?: Maybe<UserProfile>;
  /** What the buyer of a car has told the dealer. */
  buyerProfile?: Maybe<AutoBuyerProfile>;
  suggestedMessages?: Maybe<Array<SuggestedMessage>>;
  /** Null until one of the two has started it. */
  autosVerifiedCheckoutTransaction?: Maybe<AutosVerifiedCheckoutTransaction>;
};

export type Discussion = {
  __typename?: 'Discussion';
  id: Scalars['ID']['output'];
  /** The inbox alert that stands for the discussion. */
  alertId?: Maybe<Scalars['ID']['output']>;
  pinned?: Maybe<Scalars['Boolean']['output']>;
  buyerId?: Maybe<Scalars['Int']['output']>;
  sellerId?: Maybe<Scalars['Int']['output']>;
  otherUserProfile?: Maybe<UserProfile>;
  lastPostDate?: Maybe<Scalars['String']['output']>;
  /** Newest first. */
  messages?: Maybe<Array<Message>>;
  readStatus?: Maybe<Array<DiscussionReadStatus>>;
  /** Null unless the discussion began without a listing. */
  request?: Maybe<DiscussionRequest>;
  availableReactions?: Maybe<Array<Scalars['String']['output']>>;
  suggestedMessages?: Maybe<Array<SuggestedMessage>>;
  /** Notes for the seller. */
  visualTags?: Maybe<Array<VisualTag>>;
  /** What the seller can answer with one tap. */
  quickReplies?: Maybe<Array<QuickReply>>;
  /** The promotions that the seller can buy. */
  availablePromos?: Maybe<DiscussionPromos>;
  shippingSummary?: Maybe<ShippingSummary>;
};

/** Times in a discussion are seconds since 1970, as text. */
export type DiscussionReadStatus = {
  __typename?: 'DiscussionReadStatus';
  userId?: Maybe<Scalars['Int']['output']>;
  lastReadDate?: Maybe<Scalars['String']['output']>;
};

export type DiscussionRequest = {
  __typename?: 'DiscussionRequest';
  status?: Maybe<DiscussionRequestStatus>;
  recipientId?: Maybe<Scalars['Int']['output']>;
};

export type DiscussionPromos = {
  __typename?: 'DiscussionPromos';
  itemActions?: Maybe<ItemActions>;
  purchasedItemPromos?: Maybe<PurchasedPromos>;
};

export type AutosVerifiedCheckoutTransaction = {
  __typename?: 'AutosVerifiedCheckoutTransaction';
  landingUrl?: Maybe<Scalars['String']['output']>;
  buyerTransactionStep?: Maybe<Scalars['Int']['output']>;
  buyerTransactionSteps?: Maybe<Scalars['Int']['output']>;
  sellerTransactionStep?: Maybe<Scalars['Int']['output']>;
  sellerTransactionSteps?: Maybe<Scalars['Int']['output']>;
};

export type Message = {
  __typename?: 'Message';
  id: Scalars['ID']['output'];
  /** The writer's own id for it, from before it was sent. */
  sendId?: Maybe<Scalars['ID']['output']>;
  senderId?: Maybe<Scalars['Int']['output']>;
  recipientId?: Maybe<Scalars['Int']['output']>;
  text?: Maybe<Scalars['String']['output']>;
  sendDateString?: Maybe<Scalars['String']['output']>;
  /** 1 is a plain message, 2 a notice of the marketplace, 3 and 4 a place to meet, 7 a photo. */
  metadataType?: Maybe<Scalars['Int']['output']>;
  metadata?: Maybe<MessageMetadata>;
  reaction?: Maybe<Scalars['String']['output']>;
  linkPreviews?: Maybe<Array<LinkPreview>>;
};

export type MessageMetadata = {
  __typename?: 'MessageMetadata';
  photos?: Maybe<Array<MessagePhoto>>;
  place?: Maybe<MessagePlace>;
  systemMessageContext?: Maybe<SystemMessageContext>;
};

export type MessagePhoto = {
  __typename?: 'MessagePhoto';
  small?: Maybe<Image>;
  large?: Maybe<Image>;
};

export type MessagePlace = {
  __typename?: 'MessagePlace';
  name?: Maybe<Scalars['String']['output']>;
  formattedAddress?: Maybe<Scalars['String']['output']>;
  latitude?: Maybe<Scalars['String']['output']>;
  longitude?: Maybe<Scalars['String']['output']>;
};

export type SystemMessageContext = {
  __typename?: 'SystemMessageContext';
  iconUrl?: Maybe<Scalars['String']['output']>;
  titleText?: Maybe<Scalars['String']['output']>;
  bodyText?: Maybe<Scalars['String']['output']>;
  actions?: Maybe<Array<SystemMessageAction>>;
};

export type SystemMessageAction = {
  __typename?: 'SystemMessageAction';
  actionText?: Maybe<Scalars['String']['output']>;
  actionPath?: Maybe<Scalars['String']['output']>;
  externalURL?: Maybe<Scalars['String']['output']>;
};

export type SuggestedContactsInput = {
  contactType: ContactType;
  pageCursor?: InputMaybe<Scalars['String']['input']>;
};

export type SuggestedContacts = {
  __typename?: 'SuggestedContacts';
  suggestedContacts?: Maybe<Array<SuggestedContact>>;
  pageCursor?: Maybe<Scalars['String']['output']>;
};

export type SuggestedContact = {
  __typename?: 'SuggestedContact';
  userProfile?: Maybe<UserProfile>;
};

export type InboxAlertsInput = {
  type: AlertType;
  groupOptionKey?: InputMaybe<Scalars['String']['input']>;
  sortOptionKey?: InputMaybe<Scalars['String']['input']>;
  filters?: InputMaybe<Array<SearchParam>>;
};

export type InboxAlerts = {
  __typename?: 'InboxAlerts';
  /** Without the pinned ones. */
  alerts?: Maybe<Array<Alert>>;
  pinnedAlerts?: Maybe<Array<Alert>>;
  /** They stand between the rows. */
  ads?: Maybe<Array<InboxAd>>;
  groupOptions?: Maybe<Array<InboxOption>>;
  sortOptions?: Maybe<Array<InboxOption>>;
};

export type InboxAd = BingAd | GoogleDisplayAd;

export type InboxOption = {
  __typename?: 'InboxOption';
  optionKey: Scalars['String']['output'];
  label?: Maybe<Scalars['String']['output']>;
  isSelected?: Maybe<Scalars['Boolean']['output']>;
};

/** A row of the inbox: a discussion, a notification, or all discussions about one listing. */
export type Alert = {
  __typename?: 'Alert';
  id: Scalars['ID']['output'];
  type: Scalars['String']['output'];
  /** What the row is about: a discussion, an item or a listing, depending on the type. */
  objectId?: Maybe<Scalars['ID']['output']>;
  listingId?: Maybe<Scalars['ID']['output']>;
  /** The reader sells the listing. */
  isOwnListing?: Maybe<Scalars['Boolean']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  notificationText?: Maybe<Scalars['String']['output']>;
  dateAdded?: Maybe<Scalars['String']['output']>;
  read?: Maybe<Scalars['Boolean']['output']>;
  /** The reader has looked at the list since the row came, though perhaps not at the row. */
  seen?: Maybe<Scalars['Boolean']['output']>;
  pinned?: Maybe<Scalars['Boolean']['output']>;
  contentThumbnails: Array<Scalars['String']['output']>;
  displayAvatar?: Maybe<Scalars['String']['output']>;
  sender?: Maybe<User>;
  notificationSource?: Maybe<NotificationSender>;
  actionPath?: Maybe<Scalars['String']['output']>;
  visualTags?: Maybe<Array<VisualTag>>;
  eventMetadata?: Maybe<Scalars['JSON']['output']>;
  /** The discussions that a grouped row stands for. */
  alertRows?: Maybe<Array<Alert>>;
};

export type MarkNotificationReadInput = {
  alertId: Scalars['ID']['input'];
  eventMetadata?: InputMaybe<Scalars['JSON']['input']>;
};

export type UnreadNotificationCount = {
  __typename?: 'UnreadNotificationCount';
  total: Scalars['Int']['output'];
  notifications: Scalars['Int']['output'];
};

export type NotificationPreferenceGroup = {
  __typename?: 'NotificationPreferenceGroup';
  id: Scalars['ID']['output'];
  title?: Maybe<Scalars['String']['output']>;
  preferences?: Maybe<Array<NotificationPreference>>;
};

export type NotificationPreference = {
  __typename?: 'NotificationPreference';
  id: Scalars['ID']['output'];
  title?: Maybe<Scalars['String']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
  channels?: Maybe<Array<NotificationChannel>>;
};

export type NotificationChannel = {
  __typename?: 'NotificationChannel';
  /** "email" or "push". */
  type: Scalars['String']['output'];
  title?: Maybe<Scalars['String']['output']>;
  enabled?: Maybe<Scalars['Boolean']['output']>;
  enabledSubtitle?: Maybe<Scalars['String']['output']>;
  disabledSubtitle?: Maybe<Scalars['String']['output']>;
};

/** A note that the server puts beside a discussion, such as "Offer made". */
export type VisualTag = {
  __typename?: 'VisualTag';
  tag?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  displayText?: Maybe<Scalars['String']['output']>;
};

export type PostFirstMessageInput = {
  listingId?: InputMaybe<Scalars['ID']['input']>;
  otherUserIds?: InputMaybe<Array<Scalars['ID']['input']>>;
  text?: InputMaybe<Scalars['String']['input']>;
  suggestedMessageUuid?: InputMaybe<Scalars['ID']['input']>;
  associatedId?: InputMaybe<Scalars['ID']['input']>;
  associatedIdType?: InputMaybe<Scalars['String']['input']>;
  /** As in a later message. */
  sendId?: InputMaybe<Scalars['ID']['input']>;
};

export type PostFirstMessageResponse = {
  __typename?: 'PostFirstMessageResponse';
  discussionId?: Maybe<Scalars['ID']['output']>;
};

export type PostMessageInput = {
  discussionId: Scalars['String']['input'];
  text?: InputMaybe<Scalars['String']['input']>;
  suggestedMessageId?: InputMaybe<Scalars['String']['input']>;
  /** Sent with the same id again, it is the same message. */
  sendId?: InputMaybe<Scalars['ID']['input']>;
};

export type UpdateAlertPinningInput = {
  alertId: Scalars['ID']['input'];
  action: UpdateAlertPinningAction;
};

/** `userId` names the other member of the discussion; the reader is the caller. */
export type UpdateReadDateInput = {
  discussionId: Scalars['ID']['input'];
  userId: Scalars['ID']['input'];
  lastPostDate: Scalars['String']['input'];
};

/** `userList` holds the other user first and the caller second. */
export type UpdateP2PRequestStatusInput = {
  userList: Array<Scalars['ID']['input']>;
  accept: Scalars['Boolean']['input'];
};

export type QuickReply = {
  __typename?: 'QuickReply';
  replyId: Scalars['ID']['output'];
  title?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
};

export type CreateQuickReplyInput = {
  title: Scalars['String']['input'];
  message: Scalars['String']['input'];
};

export type EditQuickReplyInput = {
  replyId: Scalars['ID']['input'];
  title: Scalars['String']['input'];
  message: Scalars['String']['input'];
};

export type DeleteQuickReplyInput = {
  replyId: Scalars['ID']['input'];
};

export type SellerDiscussionsInput = {
  itemId?: InputMaybe<Scalars['String']['input']>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
  before?: InputMaybe<Scalars['String']['input']>;
  after?: InputMaybe<Scalars['String']['input']>;
  earliest?: InputMaybe<Scalars['String']['input']>;
  latest?: InputMaybe<Scalars['String']['input']>;
};

export type SellerDiscussionsPage = {
  __typename?: 'SellerDiscussionsPage';
  discussions?: Maybe<Array<SellerDiscussion>>;
  next?: Maybe<SellerDiscussionsCursor>;
};

export type SellerDiscussionsCursor = {
  __typename?: 'SellerDiscussionsCursor';
  before?: Maybe<Scalars['String']['output']>;
  after?: Maybe<Scalars['String']['output']>;
  earliest?: Maybe<Scalars['String']['output']>;
  latest?: Maybe<Scalars['String']['output']>;
};

/** A discussion as the list of a listing's buyers shows it. */
export type SellerDiscussion = {
  __typename?: 'SellerDiscussion';
  id: Scalars['ID']['output'];
  buyer?: Maybe<UserProfile>;
  itemId?: Maybe<Scalars['ID']['output']>;
  lastMessageText?: Maybe<Scalars['String']['output']>;
  lastPostDate?: Maybe<Scalars['String']['output']>;
  readStatus?: Maybe<DiscussionReadStatus>;
  visualTags?: Maybe<Array<VisualTag>>;
};

export type MeetupSpot = {
  __typename?: 'MeetupSpot';
  spotId: Scalars['ID']['output'];
  spotType?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  address?: Maybe<Scalars['String']['output']>;
  placeId?: Maybe<Scalars['ID']['output']>;
  placeType?: Maybe<Scalars['String']['output']>;
  distanceMiles?: Maybe<Scalars['Float']['output']>;
  latitude?: Maybe<Scalars['String']['output']>;
  longitude?: Maybe<Scalars['String']['output']>;
};

export type MeetupStatus = {
  __typename?: 'MeetupStatus';
  id?: Maybe<Scalars['ID']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  /** Sent back with a suggestion, so that an overtaken one is refused. */
  stateHash?: Maybe<Scalars['String']['output']>;
};

export type SuggestMeetupSpotInput = {
  id: Scalars['String']['input'];
  spotId: Scalars['String']['input'];
  status: Scalars['String']['input'];
  stateHash: Scalars['String']['input'];
};

export type MeetupSuggestion = {
  __typename?: 'MeetupSuggestion';
  buyerId?: Maybe<Scalars['ID']['output']>;
  itemId?: Maybe<Scalars['ID']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  stateHash?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedTileCommunityPost = ModularFeedTile & {
  __typename?: 'ModularFeedTileCommunityPost';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  post?: Maybe<CommunityPost>;
};

/** A question, or a reply to the question that `parentId` names. */
export type CommunityPost = {
  __typename?: 'CommunityPost';
  id: Scalars['ID']['output'];
  parentId?: Maybe<Scalars['ID']['output']>;
  postDate?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  upVoteCount?: Maybe<Scalars['Int']['output']>;
  replyCount?: Maybe<Scalars['Int']['output']>;
  hasUpVoted?: Maybe<Scalars['Boolean']['output']>;
  hasSaved?: Maybe<Scalars['Boolean']['output']>;
  poster?: Maybe<UserProfile>;
  linkPreviews?: Maybe<CommunityPostLinkPreviews>;
};

export type CommunityPostLinkPreviews = {
  __typename?: 'CommunityPostLinkPreviews';
  titleLinkPreviews?: Maybe<Array<LinkPreview>>;
  descriptionLinkPreviews?: Maybe<Array<LinkPreview>>;
};

export type LinkPreview = {
  __typename?: 'LinkPreview';
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  subtext?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  imageOverlayText?: Maybe<Scalars['String']['output']>;
  actionPath?: Maybe<Scalars['String']['output']>;
  /** The link as it stands in the text. */
  originUrl?: Maybe<Scalars['String']['output']>;
  postDate?: Maybe<Scalars['String']['output']>;
};

export type CommunityPostDetailsInput = {
  communityPostId: Scalars['ID']['input'];
  pageCursor?: InputMaybe<Scalars['String']['input']>;
};

export type CommunityPostDetails = {
  __typename?: 'CommunityPostDetails';
  post?: Maybe<CommunityPost>;
  replies?: Maybe<Array<CommunityPost>>;
  pageCursor?: Maybe<Scalars['String']['output']>;
};

export type CommunityPostReference = {
  __typename?: 'CommunityPostReference';
  communityPostId?: Maybe<Scalars['ID']['output']>;
};

export type CreateCommunityPostInput = {
  title: Scalars['String']['input'];
  description?: InputMaybe<Scalars['String']['input']>;
};

export type ReplyToCommunityPostInput = {
  /** The question. */
  parentId: Scalars['ID']['input'];
  description: Scalars['String']['input'];
};

export type VoteOnCommunityPostInput = {
  communityPostId: Scalars['ID']['input'];
  parentId?: InputMaybe<Scalars['ID']['input']>;
  action: CommunityPostVoteAction;
};

export type SaveCommunityPostInput = {
  communityPostId: Scalars['ID']['input'];
  action: CommunityPostSaveAction;
  /** The kind of list or page that it was saved on. */
  source?: InputMaybe<Scalars['String']['input']>;
};

export type RemoveCommunityPostInput = {
  communityPostId: Scalars['ID']['input'];
  parentId?: InputMaybe<Scalars['ID']['input']>;
  action: CommunityPostRemoveAction;
};

export type ReportCommunityPostInput = {
  communityPostId: Scalars['ID']['input'];
  parentId?: InputMaybe<Scalars['ID']['input']>;
};

export type ReportCommunityUserInput = {
  communityPostId: Scalars['ID']['input'];
  parentId?: InputMaybe<Scalars['ID']['input']>;
  userId: Scalars['ID']['input'];
};

export type ModularFeedTileCoupon = ModularFeedTile & {
  __typename?: 'ModularFeedTileCoupon';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  coupon?: Maybe<Coupon>;
};

export type Coupon = {
  __typename?: 'Coupon';
  id: Scalars['ID']['output'];
  businessId?: Maybe<Scalars['ID']['output']>;
  businessName?: Maybe<Scalars['String']['output']>;
  categoryId?: Maybe<Scalars['ID']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
  logoImg?: Maybe<Scalars['String']['output']>;
  locations?: Maybe<Array<CouponLocation>>;
  offers?: Maybe<Array<CouponOffer>>;
};

export type CouponLocation = {
  __typename?: 'CouponLocation';
  id: Scalars['ID']['output'];
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
  formattedAddress?: Maybe<Scalars['String']['output']>;
  street?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zipCode?: Maybe<Scalars['String']['output']>;
  phone?: Maybe<Scalars['String']['output']>;
};

export type CouponOffer = {
  __typename?: 'CouponOffer';
  id: Scalars['ID']['output'];
  detail?: Maybe<Scalars['String']['output']>;
  disclaimer?: Maybe<Scalars['String']['output']>;
  /** A day without a time. */
  expDate?: Maybe<Scalars['String']['output']>;
};

export type StatsigExperimentationList = {
  __typename?: 'StatsigExperimentationList';
  /** Those in which this device or person has been put into a group. */
  forcedExperiments?: Maybe<Array<Maybe<StatsigExperiment>>>;
  experiments?: Maybe<Array<Maybe<StatsigExperiment>>>;
};

export type StatsigExperiment = {
  __typename?: 'StatsigExperiment';
  experimentId: Scalars['String']['output'];
  layerId?: Maybe<Scalars['String']['output']>;
  /** What is put into groups: "userID" or "deviceID". */
  idType: Scalars['String']['output'];
  /** "active", "setup" or "decision_made". */
  status: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  groups?: Maybe<Array<StatsigExperimentGroup>>;
};

export type StatsigExperimentGroup = {
  __typename?: 'StatsigExperimentGroup';
  name: Scalars['String']['output'];
  selected: Scalars['Boolean']['output'];
};

export type ForcedBucketInput = {
  experimentId: Scalars['String']['input'];
  /** The group's name. */
  groupId: Scalars['String']['input'];
  /** The device or person, as the experiment service knows them. */
  hashedId: Scalars['String']['input'];
};

/** What the feed is ranked by: what a person has looked at, and what they have chosen. */
export type PreferencesAndAffinities = {
  __typename?: 'PreferencesAndAffinities';
  affinities?: Maybe<Array<UserAffinity>>;
  userSelectedPreferences?: Maybe<Array<UserAffinity>>;
};

export type UserAffinity = {
  __typename?: 'UserAffinity';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /** "user" where the person caused it themselves. */
  affinityOwner?: Maybe<Scalars['String']['output']>;
};

export type ResetClassifiersInput = {
  firstTimePoster?: InputMaybe<Scalars['Boolean']['input']>;
};

export const AdCallToActionType = {
  CallNow: 'CALL_NOW',
  ViewSite: 'VIEW_SITE',
  LearnMore: 'LEARN_MORE'
} as const;

export type AdCallToActionType = typeof AdCallToActionType[keyof typeof AdCallToActionType];
export const AdLoadStrategySetting = {
  Mount: 'MOUNT',
  Scroll: 'SCROLL',
  Visibility: 'VISIBILITY'
} as const;

export type AdLoadStrategySetting = typeof AdLoadStrategySetting[keyof typeof AdLoadStrategySetting];
export const AdModuleComponentId = {
  ItemDetail: 'ITEM_DETAIL'
} as const;

export type AdModuleComponentId = typeof AdModuleComponentId[keyof typeof AdModuleComponentId];
export const AdModuleType = {
  Interstitial: 'INTERSTITIAL',
  AdCarousel: 'AD_CAROUSEL',
  AdShelf: 'AD_SHELF',
  AdBanner: 'AD_BANNER'
} as const;

export type AdModuleType = typeof AdModuleType[keyof typeof AdModuleType];
export const AdSettingsCtaType = {
  Modal: 'MODAL',
  Lpc: 'LPC'
} as const;

export type AdSettingsCtaType = typeof AdSettingsCtaType[keyof typeof AdSettingsCtaType];
export const AdTileType = {
  NativeAd: 'NATIVE_AD',
  GoogleDisplayTileAd: 'GOOGLE_DISPLAY_TILE_AD',
  CustomNativeTileAd: 'CUSTOM_NATIVE_TILE_AD',
  LocalDisplayAd: 'LOCAL_DISPLAY_AD',
  BingTileAd: 'BING_TILE_AD',
  SellerTileAd: 'SELLER_TILE_AD',
  AdsPostXAd: 'ADS_POST_X_AD'
} as const;

export type AdTileType = typeof AdTileType[keyof typeof AdTileType];
export const AdType = {
  Display_3PGoogle: 'DISPLAY_3P_GOOGLE',
  ProductListing: 'PRODUCT_LISTING',
  Native: 'NATIVE'
} as const;

export type AdType = typeof AdType[keyof typeof AdType];
export const AlertType = {
  Inbox: 'INBOX',
  Notifications: 'NOTIFICATIONS'
} as const;

export type AlertType = typeof AlertType[keyof typeof AlertType];
export const AutoCategorizationAction = {
  Enforce: 'ENFORCE',
  Suggest: 'SUGGEST',
  SuggestAndSelect: 'SUGGEST_AND_SELECT'
} as const;

export type AutoCategorizationAction = typeof AutoCategorizationAction[keyof typeof AutoCategorizationAction];
export const BlockUserSource = {
  ListingChat: 'LISTING_CHAT',
  P2PChat: 'P2P_CHAT',
  ReportFlow: 'REPORT_FLOW',
  BlockedUsersPage: 'BLOCKED_USERS_PAGE'
} as const;

export type BlockUserSource = typeof BlockUserSource[keyof typeof BlockUserSource];
export const ClaimEligibilityState = {
  CanSubmitSelfRes: 'CAN_SUBMIT_SELF_RES',
  InProgress: 'IN_PROGRESS',
  WindowExpired: 'WINDOW_EXPIRED',
  CanSubmitBpc: 'CAN_SUBMIT_BPC',
  BpcInProgress: 'BPC_IN_PROGRESS',
  BpcDenied: 'BPC_DENIED'
} as const;

export type ClaimEligibilityState = typeof ClaimEligibilityState[keyof typeof ClaimEligibilityState];
export const CommunityPostRemoveAction = {
  RemovePost: 'REMOVE_POST',
  HidePost: 'HIDE_POST'
} as const;

export type CommunityPostRemoveAction = typeof CommunityPostRemoveAction[keyof typeof CommunityPostRemoveAction];
export const CommunityPostSaveAction = {
  SavePost: 'SAVE_POST',
  UnsavePost: 'UNSAVE_POST'
} as const;

export type CommunityPostSaveAction = typeof CommunityPostSaveAction[keyof typeof CommunityPostSaveAction];
export const CommunityPostVoteAction = {
  AddUpVote: 'ADD_UP_VOTE',
  RemoveUpVote: 'REMOVE_UP_VOTE'
} as const;

export type CommunityPostVoteAction = typeof CommunityPostVoteAction[keyof typeof CommunityPostVoteAction];
export const ContactType = {
  Recent: 'RECENT',
  Follower: 'FOLLOWER',
  Following: 'FOLLOWING'
} as const;

export type ContactType = typeof ContactType[keyof typeof ContactType];
export const DiscussionRequestStatus = {
  Pending: 'PENDING',
  Accepted: 'ACCEPTED',
  Declined: 'DECLINED'
} as const;

export type DiscussionRequestStatus = typeof DiscussionRequestStatus[keyof typeof DiscussionRequestStatus];
export const EventUrlType = {
  ItemClick: 'ITEM_CLICK',
  Impression: 'IMPRESSION',
  ViewableImpression: 'VIEWABLE_IMPRESSION',
  ClickReturn: 'CLICK_RETURN'
} as const;

export type EventUrlType = typeof EventUrlType[keyof typeof EventUrlType];
export const FeedAdditions = {
  VehicleDetails: 'VEHICLE_DETAILS',
  DealsFeed: 'DEALS_FEED'
} as const;

export type FeedAdditions = typeof FeedAdditions[keyof typeof FeedAdditions];
/** Whose results a feed shows when the server would correct the keyword. */
export const FeedQueryDecisionType = {
  OriginalQuery: 'ORIGINAL_QUERY',
  SuggestedQuery: 'SUGGESTED_QUERY',
  MixedFeed: 'MIXED_FEED'
} as const;

export type FeedQueryDecisionType = typeof FeedQueryDecisionType[keyof typeof FeedQueryDecisionType];
export const JobApplyMethod = {
  Website: 'WEBSITE',
  Email: 'EMAIL',
  Phone: 'PHONE'
} as const;

export type JobApplyMethod = typeof JobApplyMethod[keyof typeof JobApplyMethod];
export const LdCertaloStatus = {
  CertaloVerified: 'CERTALO_VERIFIED',
  CertaloPending: 'CERTALO_PENDING',
  CertaloUnknown: 'CERTALO_UNKNOWN',
  JoinCertalo: 'JOIN_CERTALO'
} as const;

export type LdCertaloStatus = typeof LdCertaloStatus[keyof typeof LdCertaloStatus];
/** Forms offer the conditions in this order. */
export const ListingCondition = {
  New: 'NEW',
  Refurbished: 'REFURBISHED',
  OpenBox: 'OPEN_BOX',
  Used: 'USED',
  Broken: 'BROKEN',
  Other: 'OTHER'
} as const;

export type ListingCondition = typeof ListingCondition[keyof typeof ListingCondition];
export const ListingState = {
  Listed: 'LISTED',
  Unlisted: 'UNLISTED',
  Pending: 'PENDING',
  Sold: 'SOLD',
  Removed: 'REMOVED',
  Deleted: 'DELETED',
  Incomplete: 'INCOMPLETE',
  Unknown: 'UNKNOWN'
} as const;

export type ListingState = typeof ListingState[keyof typeof ListingState];
/** How a profile got its location. */
export const LocationSource = {
  ZipCode: 'ZIP_CODE',
  Default: 'DEFAULT',
  LatLong: 'LAT_LONG'
} as const;

export type LocationSource = typeof LocationSource[keyof typeof LocationSource];
export const MerchantFeature = {
  ECommerceSeller: 'E_COMMERCE_SELLER',
  LocalDisplayAds: 'LOCAL_DISPLAY_ADS'
} as const;

export type MerchantFeature = typeof MerchantFeature[keyof typeof MerchantFeature];
/** The channel of a one-time code. */
export const MfaType = {
  Phone: 'PHONE',
  Email: 'EMAIL'
} as const;

export type MfaType = typeof MfaType[keyof typeof MfaType];
export const ModularFeedEmptyStateIconType = {
  Jobs: 'JOBS',
  SoftBlockedCommunity: 'SOFT_BLOCKED_COMMUNITY',
  SearchDisabledCommunity: 'SEARCH_DISABLED_COMMUNITY',
  SearchDisabledLocalEvent: 'SEARCH_DISABLED_LOCAL_EVENT'
} as const;

export type ModularFeedEmptyStateIconType = typeof ModularFeedEmptyStateIconType[keyof typeof ModularFeedEmptyStateIconType];
/** Values of the feed parameter `explicit_route`. */
export const ModularFeedExplicitRoutes = {
  Similar: 'SIMILAR',
  SimilarExcludeSeller: 'SIMILAR_EXCLUDE_SELLER',
  SimilarItemsAlert: 'SIMILAR_ITEMS_ALERT',
  LocalEvents: 'LOCAL_EVENTS',
  PriceDrop: 'PRICE_DROP',
  Free: 'FREE',
  BestValue: 'BEST_VALUE'
} as const;

export type ModularFeedExplicitRoutes = typeof ModularFeedExplicitRoutes[keyof typeof ModularFeedExplicitRoutes];
export const ModularFeedListingFlags = {
  ShowShippingIcon: 'SHOW_SHIPPING_ICON',
  SoldOut: 'SOLD_OUT',
  IsMerchantListing: 'IS_MERCHANT_LISTING',
  CallForPrice: 'CALL_FOR_PRICE',
  FreeShipping: 'FREE_SHIPPING',
  /** Well below what such things cost. */
  GoodDeal: 'GOOD_DEAL',
  /** Shown to premium members before all others. */
  EarlyAccess: 'EARLY_ACCESS'
} as const;

export type ModularFeedListingFlags = typeof ModularFeedListingFlags[keyof typeof ModularFeedListingFlags];
export const ModularFeedModuleFormFactor = {
  Carousel: 'CAROUSEL',
  OneRow: 'ONE_ROW'
} as const;

export type ModularFeedModuleFormFactor = typeof ModularFeedModuleFormFactor[keyof typeof ModularFeedModuleFormFactor];
export const ModularFeedPillType = {
  Attention: 'ATTENTION'
} as const;

export type ModularFeedPillType = typeof ModularFeedPillType[keyof typeof ModularFeedPillType];
/** A feed drops tiles of any other kind. */
export const ModularFeedTileType = {
  Listing: 'LISTING',
  Job: 'JOB',
  Banner: 'BANNER',
  EmptyState: 'EMPTY_STATE',
  SearchAlert: 'SEARCH_ALERT',
  Ad_1P: 'AD_1P',
  Ad_1PLocalDisplay: 'AD_1P_LOCAL_DISPLAY',
  Ad_3PBing: 'AD_3P_BING',
  Ad_3PGoogleDisplay: 'AD_3P_GOOGLE_DISPLAY',
  AdCustomNative: 'AD_CUSTOM_NATIVE',
  AdsPostXAd: 'ADS_POST_X_AD',
  Rental: 'RENTAL',
  LocalEvent: 'LOCAL_EVENT',
  LocalNews: 'LOCAL_NEWS',
  CommunityPost: 'COMMUNITY_POST',
  Coupon: 'COUPON',
  ThumbtackService: 'THUMBTACK_SERVICE',
  InHouseService: 'IN_HOUSE_SERVICE'
} as const;

export type ModularFeedTileType = typeof ModularFeedTileType[keyof typeof ModularFeedTileType];
export const MyLocalEventStatus = {
  Active: 'ACTIVE',
  Inactive: 'INACTIVE',
  Unknown: 'UNKNOWN'
} as const;

export type MyLocalEventStatus = typeof MyLocalEventStatus[keyof typeof MyLocalEventStatus];
export const NotificationSender = {
  Self: 'SELF',
  Other: 'OTHER'
} as const;

export type NotificationSender = typeof NotificationSender[keyof typeof NotificationSender];
export const PremiumIcons = {
  EarlyAccessPurple: 'EARLY_ACCESS_PURPLE',
  PremiumDiamond: 'PREMIUM_DIAMOND',
  InboxOutlined: 'INBOX_OUTLINED',
  UnblockOutlined: 'UNBLOCK_OUTLINED',
  PriorityInboxRanking: 'PRIORITY_INBOX_RANKING'
} as const;

export type PremiumIcons = typeof PremiumIcons[keyof typeof PremiumIcons];
export const PremiumLandingPagePlacementKey = {
  Browse: 'BROWSE',
  BrowseRotatingBanner: 'BROWSE_ROTATING_BANNER',
  ItemDetail: 'ITEM_DETAIL',
  Inbox: 'INBOX',
  Account: 'ACCOUNT',
  AccountSettings: 'ACCOUNT_SETTINGS'
} as const;

export type PremiumLandingPagePlacementKey = typeof PremiumLandingPagePlacementKey[keyof typeof PremiumLandingPagePlacementKey];
export const PurchaseOperationTagType = {
  Info: 'INFO',
  Warning: 'WARNING',
  Error: 'ERROR'
} as const;

export type PurchaseOperationTagType = typeof PurchaseOperationTagType[keyof typeof PurchaseOperationTagType];
export const PurchaseProductType = {
  ListingFeeSingle: 'LISTING_FEE_SINGLE',
  ListingSubscription: 'LISTING_SUBSCRIPTION',
  Contact: 'CONTACT'
} as const;

export type PurchaseProductType = typeof PurchaseProductType[keyof typeof PurchaseProductType];
export const PurchaseState = {
  /** To be paid. */
  Open: 'OPEN',
  /** The store has taken the payment, but not approved it yet. */
  Pending: 'PENDING',
  /** Nothing is left to pay. */
  Paid: 'PAID',
  /** What was ordered couldn't be had any more when the payment came, so the money went back. */
  Refunded: 'REFUNDED'
} as const;

export type PurchaseState = typeof PurchaseState[keyof typeof PurchaseState];
export const ReceiptMilestoneState = {
  Purchased: 'PURCHASED',
  Shipped: 'SHIPPED',
  Delivered: 'DELIVERED',
  Canceled: 'CANCELED'
} as const;

export type ReceiptMilestoneState = typeof ReceiptMilestoneState[keyof typeof ReceiptMilestoneState];
export const ReportReasonType = {
  User: 'USER',
  Item: 'ITEM',
  Job: 'JOB',
  Ads: 'ADS'
} as const;

export type ReportReasonType = typeof ReportReasonType[keyof typeof ReportReasonType];
export const ReturnViewState = {
  BuyerViewWaitingForInspection: 'BUYER_VIEW_WAITING_FOR_INSPECTION',
  BuyerViewBuyerRequestedReturn: 'BUYER_VIEW_BUYER_REQUESTED_RETURN',
  BuyerViewInspectionExpired: 'BUYER_VIEW_INSPECTION_EXPIRED',
  BuyerViewInspectionClosed: 'BUYER_VIEW_INSPECTION_CLOSED',
  BuyerViewBuyerProtectionClaimSubmitted: 'BUYER_VIEW_BUYER_PROTECTION_CLAIM_SUBMITTED',
  SellerViewBuyerRequestedReturn: 'SELLER_VIEW_BUYER_REQUESTED_RETURN',
  SellerViewSellerAcceptedReturn: 'SELLER_VIEW_SELLER_ACCEPTED_RETURN',
  SellerViewSellerDeclinedReturn: 'SELLER_VIEW_SELLER_DECLINED_RETURN',
  SellerViewBuyerRequestedReturnExpired: 'SELLER_VIEW_BUYER_REQUESTED_RETURN_EXPIRED',
  SellerViewSellerAcceptedReturnExpired: 'SELLER_VIEW_SELLER_ACCEPTED_RETURN_EXPIRED',
  Unknown: 'UNKNOWN'
} as const;

export type ReturnViewState = typeof ReturnViewState[keyof typeof ReturnViewState];
/** An import of reviews writes the same text. */
export const ReviewsSource = {
  Google: 'google'
} as const;

export type ReviewsSource = typeof ReviewsSource[keyof typeof ReviewsSource];
export const SelectionMode = {
  SimpleList: 'SIMPLE_LIST',
  Tree: 'TREE'
} as const;

export type SelectionMode = typeof SelectionMode[keyof typeof SelectionMode];
export const SellerType = {
  Dealer: 'DEALER',
  PrivateParty: 'PRIVATE_PARTY'
} as const;

export type SellerType = typeof SellerType[keyof typeof SellerType];
export const ServiceAction = {
  Edit: 'EDIT',
  Repost: 'REPOST'
} as const;

export type ServiceAction = typeof ServiceAction[keyof typeof ServiceAction];
export const ServicePostPurchaseReviewVariant = {
  Post: 'POST',
  Repost: 'REPOST'
} as const;

export type ServicePostPurchaseReviewVariant = typeof ServicePostPurchaseReviewVariant[keyof typeof ServicePostPurchaseReviewVariant];
export const ServicePostSecurityFlag = {
  CertaloPending: 'CERTALO_PENDING',
  CertaloRequired: 'CERTALO_REQUIRED',
  /** For newer versions of the app. */
  VideoCallRequired: 'VIDEO_CALL_REQUIRED'
} as const;

export type ServicePostSecurityFlag = typeof ServicePostSecurityFlag[keyof typeof ServicePostSecurityFlag];
export const ServiceStatus = {
  Active: 'ACTIVE',
  Expired: 'EXPIRED',
  Pending: 'PENDING',
  Rejected: 'REJECTED'
} as const;

export type ServiceStatus = typeof ServiceStatus[keyof typeof ServiceStatus];
export const TransactionState = {
  BuyerMadeOffer: 'BUYER_MADE_OFFER',
  BuyerCanceledOffer: 'BUYER_CANCELED_OFFER',
  SellerAcceptedOffer: 'SELLER_ACCEPTED_OFFER',
  SellerRejectedOffer: 'SELLER_REJECTED_OFFER',
  SellerCanceledSale: 'SELLER_CANCELED_SALE'
} as const;

export type TransactionState = typeof TransactionState[keyof typeof TransactionState];
export const UpdateAlertPinningAction = {
  Pin: 'PIN',
  Unpin: 'UNPIN'
} as const;

export type UpdateAlertPinningAction = typeof UpdateAlertPinningAction[keyof typeof UpdateAlertPinningAction];
export const UserSellerType = {
  Consumer: 'Consumer',
  AutoDealer: 'AutoDealer',
  BhphDealer: 'BhphDealer',
  Premium: 'Premium',
  ProSeller: 'ProSeller'
} as const;

export type UserSellerType = typeof UserSellerType[keyof typeof UserSellerType];
export const UserVerificationStatus = {
  NotStarted: 'NOT_STARTED',
  Pending: 'PENDING',
  Complete: 'COMPLETE'
} as const;

export type UserVerificationStatus = typeof UserVerificationStatus[keyof typeof UserVerificationStatus];
export const VanityLinkType = {
  User: 'USER',
  SmallBusiness: 'SMALL_BUSINESS'
} as const;

export type VanityLinkType = typeof VanityLinkType[keyof typeof VanityLinkType];
export const WageRate = {
  Hourly: 'HOURLY',
  Daily: 'DAILY',
  Weekly: 'WEEKLY',
  Annually: 'ANNUALLY',
  Monthly: 'MONTHLY'
} as const;

export type WageRate = typeof WageRate[keyof typeof WageRate];
export const WageType = {
  FixedAmount: 'FIXED_AMOUNT',
  Range: 'RANGE'
} as const;

export type WageType = typeof WageType[keyof typeof WageType];
export const WorkplaceType = {
  OnSite: 'ON_SITE',
  Remote: 'REMOTE',
  Hybrid: 'HYBRID'
} as const;

export type WorkplaceType = typeof WorkplaceType[keyof typeof WorkplaceType];
export type ModularFeedTileLocalEvent = ModularFeedTile & {
  __typename?: 'ModularFeedTileLocalEvent';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  localEvent?: Maybe<LocalEvent>;
};

export type LocalEvent = {
  __typename?: 'LocalEvent';
  id: Scalars['ID']['output'];
  ownerId?: Maybe<Scalars['Int']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
  timeZone?: Maybe<Scalars['String']['output']>;
  neighborhood?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<Scalars['String']['output']>>;
  category?: Maybe<Scalars['String']['output']>;
  categories?: Maybe<Array<Scalars['String']['output']>>;
  feedImageUrl?: Maybe<Scalars['String']['output']>;
  formattedDate?: Maybe<FormattedEventDate>;
};

export type FormattedEventDate = {
  __typename?: 'FormattedEventDate';
  date?: Maybe<Scalars['String']['output']>;
  dayOfMonth?: Maybe<Scalars['String']['output']>;
  dayOfWeek?: Maybe<Scalars['String']['output']>;
  isToday?: Maybe<Scalars['Boolean']['output']>;
  month?: Maybe<Scalars['String']['output']>;
  time?: Maybe<Scalars['String']['output']>;
};

export type LocalEventDetails = {
  __typename?: 'LocalEventDetails';
  id: Scalars['ID']['output'];
  ownerId?: Maybe<Scalars['Int']['output']>;
  ownerProfile?: Maybe<UserProfile>;
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
  postedDate?: Maybe<Scalars['String']['output']>;
  timeZone?: Maybe<Scalars['String']['output']>;
  formattedDate?: Maybe<FormattedEventDate>;
  hasEnded?: Maybe<Scalars['Boolean']['output']>;
  neighborhood?: Maybe<Scalars['String']['output']>;
  address?: Maybe<Scalars['String']['output']>;
  ticketLink?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<Scalars['String']['output']>>;
  category?: Maybe<Scalars['String']['output']>;
  categories?: Maybe<Array<Scalars['String']['output']>>;
  minimumAge?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Scalars['String']['output']>;
  isEventFree?: Maybe<Scalars['Boolean']['output']>;
  detailImageUrl?: Maybe<Scalars['String']['output']>;
};

/** An event as its poster edits it. */
export type MyLocalEvent = {
  __typename?: 'MyLocalEvent';
  id: Scalars['ID']['output'];
  ownerId?: Maybe<Scalars['Int']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
  createdDate?: Maybe<Scalars['String']['output']>;
  timeZone?: Maybe<Scalars['String']['output']>;
  formattedDate?: Maybe<FormattedEventDate>;
  hasEnded?: Maybe<Scalars['Boolean']['output']>;
  status?: Maybe<MyLocalEventStatus>;
  neighborhood?: Maybe<Scalars['String']['output']>;
  address?: Maybe<Scalars['String']['output']>;
  location?: Maybe<EventLocation>;
  ticketLink?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<Scalars['String']['output']>>;
  category?: Maybe<Scalars['String']['output']>;
  categories?: Maybe<Array<Scalars['String']['output']>>;
  categoryIds?: Maybe<Array<Scalars['ID']['output']>>;
  /** The value of one of the offered audiences. */
  audiences?: Maybe<Scalars['String']['output']>;
  /** "0" for a free event. */
  price?: Maybe<Scalars['String']['output']>;
  feedImageUrl?: Maybe<Scalars['String']['output']>;
  fullResImage?: Maybe<Image>;
  croppedImage?: Maybe<Image>;
};

export type EventLocation = {
  __typename?: 'EventLocation';
  streetAddress1?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zipcode?: Maybe<Scalars['String']['output']>;
  latitude?: Maybe<Scalars['String']['output']>;
  longitude?: Maybe<Scalars['String']['output']>;
};

export type LocalEventDetailsInput = {
  localEventId: Scalars['ID']['input'];
};

export type LocalEventFormDataInput = {
  eventId: Scalars['ID']['input'];
};

export type LocalEventFormData = {
  __typename?: 'LocalEventFormData';
  event?: Maybe<MyLocalEvent>;
};

export type LocalEventPostOptions = {
  __typename?: 'LocalEventPostOptions';
  audienceOptions?: Maybe<OptionGroup>;
  categoryOptions?: Maybe<OptionGroup>;
  startTimeOptions?: Maybe<OptionGroup>;
  endTimeOptions?: Maybe<OptionGroup>;
};

export type OptionGroup = {
  __typename?: 'OptionGroup';
  title?: Maybe<Scalars['String']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
  options?: Maybe<Array<Option>>;
};

export type LocalEventPostInput = {
  /** Null for a new event. */
  id?: InputMaybe<Scalars['ID']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  audiences?: InputMaybe<Array<Scalars['String']['input']>>;
  categoryIds?: InputMaybe<Array<Scalars['ID']['input']>>;
  croppedUUID?: InputMaybe<Scalars['ID']['input']>;
  fullResUUID?: InputMaybe<Scalars['ID']['input']>;
  startDate?: InputMaybe<Scalars['String']['input']>;
  eventStartTime?: InputMaybe<Scalars['String']['input']>;
  endDate?: InputMaybe<Scalars['String']['input']>;
  eventEndTime?: InputMaybe<Scalars['String']['input']>;
  location?: InputMaybe<EventLocationInput>;
  ticketLink?: InputMaybe<Scalars['String']['input']>;
  minPrice?: InputMaybe<Scalars['String']['input']>;
  maxPrice?: InputMaybe<Scalars['String']['input']>;
};

export type EventLocationInput = {
  streetAddress1?: InputMaybe<Scalars['String']['input']>;
  streetAddress2?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['String']['input']>;
  longitude?: InputMaybe<Scalars['String']['input']>;
};

export type LocalEventPostResponse = {
  __typename?: 'LocalEventPostResponse';
  eventPosted?: Maybe<LocalEvent>;
};

export type DeleteLocalEventPostInput = {
  localEventId: Scalars['ID']['input'];
};

export type MyLocalEventFeed = {
  __typename?: 'MyLocalEventFeed';
  events?: Maybe<Array<MyLocalEvent>>;
  filters?: Maybe<Array<ModularFeedBaseFilter>>;
  pageCursor?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedInput = {
  searchParams?: InputMaybe<Array<SearchParam>>;
  pageCursor?: InputMaybe<Scalars['String']['input']>;
};

export type ModularFeed = {
  __typename?: 'ModularFeed';
  looseTiles?: Maybe<Array<ModularFeedTile>>;
  modules?: Maybe<Array<ModularFeedModule>>;
  filters?: Maybe<Array<ModularFeedBaseFilter>>;
  feedAdditions?: Maybe<Array<FeedAdditions>>;
  categoryInfo?: Maybe<FeedCategoryInfo>;
  query?: Maybe<FeedQuery>;
  /** An object for everybody who is signed in. */
  searchAlert?: Maybe<FeedSearchAlert>;
  analyticsData?: Maybe<FeedAnalyticsData>;
  /** Null at the end of the feed. */
  pageCursor?: Maybe<Scalars['String']['output']>;
  legacyFeedOptions?: Maybe<Array<KeyValue>>;
  requestTimeMetadata?: Maybe<Scalars['JSON']['output']>;
  debugInformation?: Maybe<FeedDebugInformation>;
};

export type FeedCategoryInfo = {
  __typename?: 'FeedCategoryInfo';
  categoryId?: Maybe<Scalars['String']['output']>;
  /** The server has narrowed a keyword search to this category. */
  isForcedCategory?: Maybe<Scalars['Boolean']['output']>;
};

export type FeedQuery = {
  __typename?: 'FeedQuery';
  originalQuery?: Maybe<Scalars['String']['output']>;
  suggestedQuery?: Maybe<Scalars['String']['output']>;
  appliedQuery?: Maybe<Scalars['String']['output']>;
  decisionType?: Maybe<FeedQueryDecisionType>;
};

export type FeedSearchAlert = {
  __typename?: 'FeedSearchAlert';
  /** The caller's alert for this very search. */
  alertId?: Maybe<Scalars['ID']['output']>;
  /** How many alerts the caller has in all. */
  alertCount?: Maybe<Scalars['Int']['output']>;
};

export type FeedAnalyticsData = {
  __typename?: 'FeedAnalyticsData';
  /** The same on all pages of a search. */
  searchSessionId?: Maybe<Scalars['ID']['output']>;
  searchPerformedEventUniqueId?: Maybe<Scalars['ID']['output']>;
};

/** How the feed was ranked. Only development builds ask for it. */
export type FeedDebugInformation = {
  __typename?: 'FeedDebugInformation';
  rankingStats?: Maybe<Array<KeyValue>>;
  modules?: Maybe<Array<ModularFeedModule>>;
  categoryAffinities?: Maybe<Array<CategoryAffinity>>;
  lastViewedItems?: Maybe<Array<LastViewedItem>>;
  rankedListings?: Maybe<Array<RankedListing>>;
};

export type CategoryAffinity = {
  __typename?: 'CategoryAffinity';
  affinity?: Maybe<Scalars['String']['output']>;
  affinityOwner?: Maybe<Scalars['String']['output']>;
  decay?: Maybe<Scalars['String']['output']>;
  count?: Maybe<Scalars['Float']['output']>;
};

export type LastViewedItem = {
  __typename?: 'LastViewedItem';
  listingId: Scalars['ID']['output'];
};

export type RankedListing = {
  __typename?: 'RankedListing';
  listingId: Scalars['ID']['output'];
  attributes?: Maybe<Array<KeyValue>>;
};

/** The older form of a feed: one flat list. */
export type SearchFeed = {
  __typename?: 'SearchFeed';
  query?: Maybe<Scalars['String']['output']>;
  feedItems?: Maybe<Array<ModularFeedTile>>;
  feedOptions?: Maybe<Array<KeyValue>>;
  feedPresentation?: Maybe<FeedPresentation>;
  forcedCategory?: Maybe<ForcedCategory>;
  searchSuggestion?: Maybe<FeedSearchSuggestion>;
  searchData?: Maybe<FeedAnalyticsData>;
  searchAlert?: Maybe<FeedSearchAlert>;
  nextPageCursor?: Maybe<Scalars['String']['output']>;
  requestTimeMetadata?: Maybe<Scalars['JSON']['output']>;
};

export type FeedPresentation = {
  __typename?: 'FeedPresentation';
  columnCount?: Maybe<Scalars['Int']['output']>;
  showDetailsOnTiles?: Maybe<Scalars['Boolean']['output']>;
};

export type ForcedCategory = {
  __typename?: 'ForcedCategory';
  id?: Maybe<Scalars['String']['output']>;
};

export type FeedSearchSuggestion = {
  __typename?: 'FeedSearchSuggestion';
  itemSource?: Maybe<FeedQueryDecisionType>;
  originalQuery?: Maybe<Scalars['String']['output']>;
  suggestedQuery?: Maybe<Scalars['String']['output']>;
};

/** One cell of a feed. `tileType` decides how it is drawn. */
export type ModularFeedTile = {
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedTileListing = ModularFeedTile & {
  __typename?: 'ModularFeedTileListing';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  listing?: Maybe<ModularFeedListing>;
};

/** A listing that its seller pays to show. */
export type ModularFeedTileSellerAd = ModularFeedTile & {
  __typename?: 'ModularFeedTileSellerAd';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  listing?: Maybe<ModularFeedListing>;
  sellerAd?: Maybe<SellerAd>;
};

/** What a tile shows of a listing. */
export type ModularFeedListing = {
  __typename?: 'ModularFeedListing';
  listingId: Scalars['ID']['output'];
  title?: Maybe<Scalars['String']['output']>;
  conditionText?: Maybe<Scalars['String']['output']>;
  flags?: Maybe<Array<ModularFeedListingFlags>>;
  image?: Maybe<Image>;
  isFirmPrice?: Maybe<Scalars['Boolean']['output']>;
  locationName?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Scalars['String']['output']>;
  formattedPrice?: Maybe<Scalars['String']['output']>;
  formattedOriginalPrice?: Maybe<Scalars['String']['output']>;
  priceDropPercentage?: Maybe<Scalars['Int']['output']>;
  vehicleMiles?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedTileBanner = ModularFeedTile & {
  __typename?: 'ModularFeedTileBanner';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedTileEmptyState = ModularFeedTile & {
  __typename?: 'ModularFeedTileEmptyState';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  iconType?: Maybe<ModularFeedEmptyStateIconType>;
};

/** The place in a feed where the search can be saved as an alert. */
export type ModularFeedTileSearchAlert = ModularFeedTile & {
  __typename?: 'ModularFeedTileSearchAlert';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
};

/** A group of tiles with a heading of its own. */
export type ModularFeedModule = {
  __typename?: 'ModularFeedModule';
  moduleId: Scalars['ID']['output'];
  moduleType?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subTitle?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  infoActionPath?: Maybe<Scalars['String']['output']>;
  collection?: Maybe<Scalars['String']['output']>;
  formFactor?: Maybe<ModularFeedModuleFormFactor>;
  rank?: Maybe<Scalars['Int']['output']>;
  rowIndex?: Maybe<Scalars['Int']['output']>;
  feedIndex?: Maybe<Scalars['Int']['output']>;
  searchId?: Maybe<Scalars['ID']['output']>;
  grid?: Maybe<ModularFeedModuleGrid>;
};

export type ModularFeedModuleGrid = {
  __typename?: 'ModularFeedModuleGrid';
  tiles?: Maybe<Array<ModularFeedTile>>;
  /** Opens all that the module shows a part of. */
  actionPath?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedBaseFilter = {
  /** The search parameter that the filter sets. */
  targetName?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subTitle?: Maybe<Scalars['String']['output']>;
  shortcutLabel?: Maybe<Scalars['String']['output']>;
  shortcutRank?: Maybe<Scalars['Int']['output']>;
  isExpandedHighlight?: Maybe<Scalars['Boolean']['output']>;
};

export type ModularFeedNumericRangeFilter = ModularFeedBaseFilter & {
  __typename?: 'ModularFeedNumericRangeFilter';
  targetName?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subTitle?: Maybe<Scalars['String']['output']>;
  shortcutLabel?: Maybe<Scalars['String']['output']>;
  shortcutRank?: Maybe<Scalars['Int']['output']>;
  isExpandedHighlight?: Maybe<Scalars['Boolean']['output']>;
  lowerBound?: Maybe<ModularFeedNumericRangeFilterNumericRangeBound>;
  upperBound?: Maybe<ModularFeedNumericRangeFilterNumericRangeBound>;
};

export type ModularFeedNumericRangeFilterNumericRangeBound = {
  __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound';
  targetName?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  placeholderText?: Maybe<Scalars['String']['output']>;
  limit?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedSelectionListFilter = ModularFeedBaseFilter & {
  __typename?: 'ModularFeedSelectionListFilter';
  targetName?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subTitle?: Maybe<Scalars['String']['output']>;
  shortcutLabel?: Maybe<Scalars['String']['output']>;
  shortcutRank?: Maybe<Scalars['Int']['output']>;
  isExpandedHighlight?: Maybe<Scalars['Boolean']['output']>;
  selectedValue?: Maybe<Scalars['String']['output']>;
  showSelectAll?: Maybe<Scalars['Boolean']['output']>;
  options?: Maybe<Array<ModularFeedSelectionListFilterOption>>;
};

export type ModularFeedSelectionListFilterOption = {
  __typename?: 'ModularFeedSelectionListFilterOption';
  label?: Maybe<Scalars['String']['output']>;
  subLabel?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
  isDefault?: Maybe<Scalars['Boolean']['output']>;
  isSelected?: Maybe<Scalars['Boolean']['output']>;
};

export type ModularFeedTileJob = ModularFeedTile & {
  __typename?: 'ModularFeedTileJob';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  job?: Maybe<Job>;
};

export type GetJobInput = {
  jobId: Scalars['ID']['input'];
};

export type Job = {
  __typename?: 'Job';
  jobId: Scalars['ID']['output'];
  jobOwnerId?: Maybe<Scalars['Int']['output']>;
  jobOwner?: Maybe<User>;
  title?: Maybe<Scalars['String']['output']>;
  companyName?: Maybe<Scalars['String']['output']>;
  address?: Maybe<JobAddress>;
  datePosted?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  image?: Maybe<Image>;
  industry?: Maybe<Scalars['String']['output']>;
  jobListingUrl?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<JobPill>>;
  apply?: Maybe<JobApply>;
  provider?: Maybe<Scalars['String']['output']>;
  source?: Maybe<Scalars['String']['output']>;
  relatedJobs?: Maybe<Array<Job>>;
  wage?: Maybe<JobWage>;
  wageDisplayValue?: Maybe<Scalars['String']['output']>;
};

export type JobAddress = {
  __typename?: 'JobAddress';
  city?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zipcode?: Maybe<Scalars['String']['output']>;
};

export type JobPill = {
  __typename?: 'JobPill';
  text?: Maybe<Scalars['String']['output']>;
  type?: Maybe<ModularFeedPillType>;
};

export type JobApply = {
  __typename?: 'JobApply';
  method?: Maybe<JobApplyMethod>;
  value?: Maybe<Scalars['String']['output']>;
};

export type JobWage = {
  __typename?: 'JobWage';
  wageDisplayValue?: Maybe<Scalars['String']['output']>;
};

export type JobProperties = {
  __typename?: 'JobProperties';
  jobTypes?: Maybe<Array<Option>>;
};

export type EmployerImageUrl = {
  __typename?: 'EmployerImageUrl';
  id: Scalars['ID']['output'];
  /** The logo is put here, once. */
  url: Scalars['String']['output'];
};

export type SelectUserJobInterestsInput = {
  selections: Array<Scalars['String']['input']>;
};

export type ProcessJobPostSectionInput = {
  jobId: Scalars['ID']['input'];
  analyticsId: Scalars['ID']['input'];
  formValues: JobPostFormValues;
};

export type JobPostFormValues = {
  overviewSection: JobPostOverviewSection;
  detailsSection: JobPostDetailsSection;
};

export type JobPostOverviewSection = {
  applyMethod?: InputMaybe<JobApplyMethod>;
  applyValue?: InputMaybe<Scalars['String']['input']>;
  companyLogo?: InputMaybe<CompanyLogoInput>;
  companyName?: InputMaybe<Scalars['String']['input']>;
  employmentType?: InputMaybe<Scalars['String']['input']>;
  jobCategory?: InputMaybe<Scalars['String']['input']>;
  jobDescription?: InputMaybe<Scalars['String']['input']>;
  jobTitle?: InputMaybe<Scalars['String']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

export type CompanyLogoInput = {
  id: Scalars['ID']['input'];
  url?: InputMaybe<Scalars['String']['input']>;
};

export type JobPostDetailsSection = {
  shiftType?: InputMaybe<Scalars['String']['input']>;
  wageRate?: InputMaybe<WageRate>;
  wageType?: InputMaybe<WageType>;
  workplaceType?: InputMaybe<WorkplaceType>;
  /** Amounts as they were typed. */
  wageMinAmountDollars?: InputMaybe<Scalars['String']['input']>;
  wageMaxAmountDollars?: InputMaybe<Scalars['String']['input']>;
};

/** Both lists are empty for a post that can be bought. */
export type JobPostErrors = {
  __typename?: 'JobPostErrors';
  errorsOverviewSection?: Maybe<Array<JobPostError>>;
  errorsDetailsSection?: Maybe<Array<JobPostError>>;
};

export type JobPostError = {
  __typename?: 'JobPostError';
  fieldName?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
};

export type JobPostEvaluation = {
  __typename?: 'JobPostEvaluation';
  /** A day without a time. */
  expirationDate?: Maybe<Scalars['String']['output']>;
  /** $0.00 for a free post. */
  priceToDisplay?: Maybe<Scalars['String']['output']>;
  /** The store's name of the product; null for a free post. */
  sku?: Maybe<Scalars['String']['output']>;
};

export type Listing = {
  __typename?: 'Listing';
  /** The numeric item id, as text. */
  id?: Maybe<Scalars['ID']['output']>;
  listingId: Scalars['ID']['output'];
  ownerId?: Maybe<Scalars['Int']['output']>;
  owner?: Maybe<User>;
  title?: Maybe<Scalars['String']['output']>;
  originalTitle?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /** A plain decimal number. */
  price?: Maybe<Scalars['String']['output']>;
  originalPrice?: Maybe<Scalars['String']['output']>;
  formattedPrice?: Maybe<Scalars['String']['output']>;
  formattedOriginalPrice?: Maybe<Scalars['String']['output']>;
  showOriginalPrice?: Maybe<Scalars['Boolean']['output']>;
  isFirmOnPrice?: Maybe<Scalars['Boolean']['output']>;
  isGoodDeal?: Maybe<Scalars['Boolean']['output']>;
  /** A dealer who names the price on the phone only. */
  showCallForPrice?: Maybe<Scalars['Boolean']['output']>;
  condition?: Maybe<ListingCondition>;
  conditionText?: Maybe<Scalars['String']['output']>;
  conditionDisplayText?: Maybe<Scalars['String']['output']>;
  state?: Maybe<ListingState>;
  isOwnItem?: Maybe<Scalars['Boolean']['output']>;
  isSold?: Maybe<Scalars['Boolean']['output']>;
  isUnlisted?: Maybe<Scalars['Boolean']['output']>;
  isRemoved?: Maybe<Scalars['Boolean']['output']>;
  /** In one of the caller's lists. */
  saved?: Maybe<Scalars['Boolean']['output']>;
  listingType?: Maybe<Scalars['String']['output']>;
  quantity?: Maybe<Scalars['Int']['output']>;
  badges?: Maybe<Array<Scalars['String']['output']>>;
  postDate?: Maybe<Scalars['String']['output']>;
  lastEdited?: Maybe<Scalars['String']['output']>;
  /** When the seller last said that the item is still there. */
  availabilityConfirmedAt?: Maybe<Scalars['String']['output']>;
  /** The address of the main photo, in list size. */
  photo?: Maybe<Scalars['String']['output']>;
  /** The main photo comes first. */
  photos?: Maybe<Array<ListingPhoto>>;
  listingCategory?: Maybe<ListingCategory>;
  extractedAttributes?: Maybe<Array<ExtractedAttribute>>;
  isAutosPost?: Maybe<Scalars['Boolean']['output']>;
  vehicleAttributes?: Maybe<VehicleAttributes>;
  locationDetails?: Maybe<ListingLocation>;
  distance?: Maybe<Distance>;
  isBuyNowEnabled?: Maybe<Scalars['Boolean']['output']>;
  fulfillmentDetails?: Maybe<FulfillmentDetails>;
  isLocal?: Maybe<Scalars['Boolean']['output']>;
  isMerchantItem?: Maybe<Scalars['Boolean']['output']>;
  discussionCount?: Maybe<Scalars['Int']['output']>;
  viewCount?: Maybe<Scalars['Int']['output']>;
  dma?: Maybe<MarketArea>;
  postPaymentType?: Maybe<Scalars['String']['output']>;
  showVantaroUpsell?: Maybe<Scalars['Boolean']['output']>;
  soldWithPromotion?: Maybe<Scalars['Boolean']['output']>;
  itemActions?: Maybe<ItemActions>;
  purchasedItemPromos?: Maybe<PurchasedPromos>;
  /** What the marketplace wants the seller to know; null for everybody else. */
  popdown?: Maybe<ListingPopdown>;
};

/** One photo in the sizes in which it is stored. The names with "square" are cropped. */
export type ListingPhoto = {
  __typename?: 'ListingPhoto';
  uuid?: Maybe<Scalars['ID']['output']>;
  mainImage?: Maybe<Scalars['Boolean']['output']>;
  detail?: Maybe<Image>;
  detailFull?: Maybe<Image>;
  detailSquare?: Maybe<Image>;
  list?: Maybe<Image>;
  medium?: Maybe<Image>;
  small?: Maybe<Image>;
  square?: Maybe<Image>;
  squareMedium?: Maybe<Image>;
  squareSmall?: Maybe<Image>;
};

export type ListingCategory = {
  __typename?: 'ListingCategory';
  id?: Maybe<Scalars['ID']['output']>;
  categoryV2?: Maybe<CategoryV2>;
  categoryAttributeMap?: Maybe<Array<CategoryAttributeValue>>;
};

export type CategoryV2 = {
  __typename?: 'CategoryV2';
  id?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  l1Id?: Maybe<Scalars['ID']['output']>;
  l1Name?: Maybe<Scalars['String']['output']>;
  l2Id?: Maybe<Scalars['ID']['output']>;
  l2Name?: Maybe<Scalars['String']['output']>;
  l3Id?: Maybe<Scalars['ID']['output']>;
  l3Name?: Maybe<Scalars['String']['output']>;
};

export type CategoryAttributeValue = {
  __typename?: 'CategoryAttributeValue';
  attributeName?: Maybe<Scalars['String']['output']>;
  /** What buyers read. Null where the item's page tells it in another way. */
  attributeUILabel?: Maybe<Scalars['String']['output']>;
  attributeValue?: Maybe<Array<Scalars['String']['output']>>;
  attributePriority?: Maybe<Scalars['Int']['output']>;
};

/** An attribute that the server found in the listing's text or photos. */
export type ExtractedAttribute = {
  __typename?: 'ExtractedAttribute';
  attributeName?: Maybe<Scalars['String']['output']>;
  attributeValue?: Maybe<Array<Scalars['String']['output']>>;
  attributeValueSource?: Maybe<Scalars['String']['output']>;
};

export type VehicleAttributes = {
  __typename?: 'VehicleAttributes';
  vehicleId?: Maybe<Scalars['ID']['output']>;
  vehicleYear?: Maybe<Scalars['String']['output']>;
  vehicleMake?: Maybe<Scalars['String']['output']>;
  vehicleModel?: Maybe<Scalars['String']['output']>;
  vehicleMiles?: Maybe<Scalars['String']['output']>;
  vehicleColor?: Maybe<Scalars['String']['output']>;
  vehicleTitleStatus?: Maybe<Scalars['String']['output']>;
  vehicleVin?: Maybe<Scalars['String']['output']>;
  /** Miles per gallon. */
  vehicleCityMpg?: Maybe<Scalars['String']['output']>;
  vehicleHighwayMpg?: Maybe<Scalars['String']['output']>;
  /** Ready texts, such as "22 miles/gallon". */
  vehicleEpaCity?: Maybe<Scalars['String']['output']>;
  vehicleEpaHighway?: Maybe<Scalars['String']['output']>;
  vehicleFundamentals?: Maybe<Array<Scalars['String']['output']>>;
  /** Joined by commas. */
  vehicleOptions?: Maybe<Scalars['String']['output']>;
  vehicleExternalHistoryReport?: Maybe<VehicleHistoryReport>;
};

export type VehicleHistoryReport = {
  __typename?: 'VehicleHistoryReport';
  providerName?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  issues?: Maybe<Array<Scalars['String']['output']>>;
  price?: Maybe<MicroPrice>;
  /** Seconds since 1970. */
  epochDate?: Maybe<Scalars['Int']['output']>;
  reportUrl?: Maybe<Scalars['String']['output']>;
};

/** An amount in millionths. */
export type MicroPrice = {
  __typename?: 'MicroPrice';
  microUnits?: Maybe<Scalars['Float']['output']>;
};

export type ListingLocation = {
  __typename?: 'ListingLocation';
  latitude?: Maybe<Scalars['String']['output']>;
  longitude?: Maybe<Scalars['String']['output']>;
  locationName?: Maybe<Scalars['String']['output']>;
  zipcode?: Maybe<Scalars['String']['output']>;
  distance?: Maybe<Scalars['Float']['output']>;
};

export type Distance = {
  __typename?: 'Distance';
  unit?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['Float']['output']>;
};

export type FulfillmentDetails = {
  __typename?: 'FulfillmentDetails';
  buyItNowEnabled?: Maybe<Scalars['Boolean']['output']>;
  canShipToBuyer?: Maybe<Scalars['Boolean']['output']>;
  isFreeShipping?: Maybe<Scalars['Boolean']['output']>;
  isHazardousMaterial?: Maybe<Scalars['Boolean']['output']>;
  isQrCodeRequested?: Maybe<Scalars['Boolean']['output']>;
  shippingType?: Maybe<Scalars['String']['output']>;
  showBuyNow?: Maybe<Scalars['Boolean']['output']>;
  estimatedDeliveryDateEnd?: Maybe<Scalars['String']['output']>;
  estimatedDeliveryDateStart?: Maybe<Scalars['String']['output']>;
  localPickupEnabled?: Maybe<Scalars['Boolean']['output']>;
  sellerPaysShipping?: Maybe<Scalars['Boolean']['output']>;
  shippingEnabled?: Maybe<Scalars['Boolean']['output']>;
  shippingParcelId?: Maybe<Scalars['String']['output']>;
  shippingPrice?: Maybe<Scalars['String']['output']>;
  showAsShipped?: Maybe<Scalars['Boolean']['output']>;
};

/** The television market in which the item lies. */
export type MarketArea = {
  __typename?: 'MarketArea';
  id?: Maybe<Scalars['ID']['output']>;
};

export type ItemDetailMoreItemsInput = {
  listingId: Scalars['ID']['input'];
  ownerId: Scalars['ID']['input'];
  pageSize?: InputMaybe<Scalars['Int']['input']>;
  pageCursor?: InputMaybe<Scalars['String']['input']>;
};

export type ItemDetailMoreItemsResponse = {
  __typename?: 'ItemDetailMoreItemsResponse';
  looseTiles?: Maybe<Array<ModularFeedTile>>;
  pageCursor?: Maybe<Scalars['String']['output']>;
};

export type RecentlySoldNearYouInput = {
  zipcode: Scalars['String']['input'];
};

export type RecentlySavedNearYouInput = {
  zipcode: Scalars['String']['input'];
};

export type RecentlySearchedNearYouInput = {
  zipcode: Scalars['String']['input'];
};

export type ListingTilesResponse = {
  __typename?: 'ListingTilesResponse';
  listings?: Maybe<Array<ModularFeedTileListing>>;
};

export type SearchTermsResponse = {
  __typename?: 'SearchTermsResponse';
  terms?: Maybe<Array<Scalars['String']['output']>>;
};

export type RelatedSearches = {
  __typename?: 'RelatedSearches';
  topics?: Maybe<Array<Scalars['String']['output']>>;
};

export type SearchSuggestions = {
  __typename?: 'SearchSuggestions';
  prefix?: Maybe<Scalars['String']['output']>;
  suggestions?: Maybe<Array<SearchSuggestion>>;
};

export type SearchSuggestion = {
  __typename?: 'SearchSuggestion';
  type?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
  subLabel?: Maybe<Scalars['String']['output']>;
  actionPath?: Maybe<Scalars['String']['output']>;
  /** The word between label and sub-label, such as "in". */
  preposition?: Maybe<Scalars['String']['output']>;
};

export type SearchAlerts = {
  __typename?: 'SearchAlerts';
  alerts?: Maybe<Array<SearchAlert>>;
};

export type SearchAlert = {
  __typename?: 'SearchAlert';
  alertId: Scalars['ID']['output'];
  /** Null for an alert about items like one of the listings. */
  query?: Maybe<Scalars['String']['output']>;
  /** Ready texts, joined by commas. */
  filters?: Maybe<Scalars['String']['output']>;
  vertical?: Maybe<Scalars['String']['output']>;
};

export type SuggestedMessages = {
  __typename?: 'SuggestedMessages';
  /** The caller's discussion about this listing, if there is one. */
  threadInfo?: Maybe<ThreadInfo>;
  suggestions?: Maybe<Array<SuggestedMessage>>;
};

export type ThreadInfo = {
  __typename?: 'ThreadInfo';
  id: Scalars['ID']['output'];
};

export type SuggestedMessage = {
  __typename?: 'SuggestedMessage';
  id: Scalars['ID']['output'];
  text?: Maybe<Scalars['String']['output']>;
};

export type ProxyNumberInput = {
  buyerId: Scalars['ID']['input'];
  sellerId: Scalars['ID']['input'];
  listingId: Scalars['ID']['input'];
};

/** A number that forwards to the dealer for a while. */
export type ProxyNumber = {
  __typename?: 'ProxyNumber';
  proxyNumber?: Maybe<Scalars['String']['output']>;
  expirationTime?: Maybe<Scalars['String']['output']>;
};

export type MakeOfferInput = {
  itemId: Scalars['String']['input'];
  offerPrice: Scalars['Float']['input'];
};

export type StartAutosVerifiedCheckoutInput = {
  listingId: Scalars['ID']['input'];
  buyerId: Scalars['ID']['input'];
  sellerId: Scalars['ID']['input'];
  discussionId?: InputMaybe<Scalars['ID']['input']>;
};

export type AutosInstantOffer = {
  __typename?: 'AutosInstantOffer';
  showModal?: Maybe<Scalars['Boolean']['output']>;
  modalData?: Maybe<AutosInstantOfferModal>;
};

export type AutosInstantOfferModal = {
  __typename?: 'AutosInstantOfferModal';
  buttons?: Maybe<Array<AutosInstantOfferButton>>;
};

export type AutosInstantOfferButton = {
  __typename?: 'AutosInstantOfferButton';
  /** "Actionable" opens the address. */
  type?: Maybe<Scalars['String']['output']>;
  actionUrl?: Maybe<Scalars['String']['output']>;
};

export type AutosVerifiedCheckout = {
  __typename?: 'AutosVerifiedCheckout';
  landingUrl?: Maybe<Scalars['String']['output']>;
};

export type ItemViewedInput = {
  itemId: Scalars['ID']['input'];
  listingId: Scalars['ID']['input'];
  sellerId: Scalars['ID']['input'];
  userId?: InputMaybe<Scalars['String']['input']>;
  header: ItemViewedEventHeader;
  mobileHeader: ItemViewedEventMobileHeader;
  origin?: InputMaybe<Scalars['String']['input']>;
  source?: InputMaybe<Scalars['String']['input']>;
  tileType?: InputMaybe<Scalars['String']['input']>;
  tileLocation?: InputMaybe<Scalars['Int']['input']>;
  moduleId?: InputMaybe<Scalars['ID']['input']>;
  moduleType?: InputMaybe<Scalars['String']['input']>;
  categoryId?: InputMaybe<Scalars['String']['input']>;
  sellerType?: InputMaybe<SellerType>;
  shipping?: InputMaybe<ShippingInput>;
  vehicle?: InputMaybe<VehicleInput>;
  posting?: InputMaybe<PostingInput>;
};

export type ItemViewedEventHeader = {
  appVersion?: InputMaybe<Scalars['String']['input']>;
  deviceId?: InputMaybe<Scalars['String']['input']>;
  deviceLocation?: InputMaybe<DeviceLocationInput>;
  origin?: InputMaybe<Scalars['String']['input']>;
  timestamp?: InputMaybe<Scalars['String']['input']>;
  uniqueId?: InputMaybe<Scalars['ID']['input']>;
  userId?: InputMaybe<Scalars['String']['input']>;
};

export type ItemViewedEventMobileHeader = {
  localTimestamp?: InputMaybe<Scalars['String']['input']>;
};

/** Both may be null, as a phone may keep its place to itself. */
export type DeviceLocationInput = {
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
};

export type ShippingInput = {
  available?: InputMaybe<Scalars['Boolean']['input']>;
  cost?: InputMaybe<Scalars['String']['input']>;
};

export type VehicleInput = {
  make?: InputMaybe<Scalars['String']['input']>;
  model?: InputMaybe<Scalars['String']['input']>;
  year?: InputMaybe<Scalars['Int']['input']>;
  mileage?: InputMaybe<Scalars['Int']['input']>;
};

export type PostingInput = {
  itemTitle?: InputMaybe<Scalars['String']['input']>;
  itemPrice?: InputMaybe<Scalars['Float']['input']>;
  itemCondition?: InputMaybe<ListingCondition>;
  itemLocation?: InputMaybe<DeviceLocationInput>;
  postingTimestamp?: InputMaybe<Scalars['String']['input']>;
};

export type ListingInputV2 = {
  /** Null for a new listing. */
  listingId?: InputMaybe<Scalars['ID']['input']>;
  postSessionId?: InputMaybe<Scalars['String']['input']>;
  title?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  price?: InputMaybe<Scalars['String']['input']>;
  isFirmPrice?: InputMaybe<Scalars['Boolean']['input']>;
  condition?: InputMaybe<ListingCondition>;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  categoryAttributes?: InputMaybe<Array<CategoryAttributeInput>>;
  coverImageSquare?: InputMaybe<ImageInput>;
  coverImageFullSize?: InputMaybe<ImageInput>;
  additionalImages?: InputMaybe<Array<ImageInput>>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
  shippingEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  buyItNowEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  localPickupEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  shippingParcelId?: InputMaybe<Scalars['String']['input']>;
  isHazardousMaterial?: InputMaybe<Scalars['Boolean']['input']>;
  isQrCodeRequested?: InputMaybe<Scalars['Boolean']['input']>;
  purchaseOptionType?: InputMaybe<Scalars['String']['input']>;
  potentiallyProhibited?: InputMaybe<Scalars['Boolean']['input']>;
  source?: InputMaybe<Scalars['String']['input']>;
};

export type CategoryAttributeInput = {
  attributeName: Scalars['String']['input'];
  attributeValue: Array<Scalars['String']['input']>;
};

/** An uploaded photo. */
export type ImageInput = {
  uuid: Scalars['ID']['input'];
  width?: InputMaybe<Scalars['Int']['input']>;
  height?: InputMaybe<Scalars['Int']['input']>;
};

export type UpdateListingAvailableInput = {
  listingId: Scalars['ID']['input'];
};

export type MyListingsData = {
  __typename?: 'MyListingsData';
  listings?: Maybe<Array<Listing>>;
  hasPromotedListings?: Maybe<Scalars['Boolean']['output']>;
  /** Null on the last page. */
  nextPageCursor?: Maybe<Scalars['String']['output']>;
};

export type ListingPopdown = {
  __typename?: 'ListingPopdown';
  listingId?: Maybe<Scalars['ID']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  actionTitle?: Maybe<Scalars['String']['output']>;
  actionPath?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedTileLocalNews = ModularFeedTile & {
  __typename?: 'ModularFeedTileLocalNews';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  localNews?: Maybe<LocalNews>;
};

export type LocalNews = {
  __typename?: 'LocalNews';
  id: Scalars['ID']['output'];
  URL?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  summary?: Maybe<Scalars['String']['output']>;
  source?: Maybe<Scalars['String']['output']>;
  sourceCity?: Maybe<Scalars['String']['output']>;
  formattedDate?: Maybe<Scalars['String']['output']>;
  imageURL?: Maybe<Scalars['String']['output']>;
  topics?: Maybe<Array<Scalars['String']['output']>>;
  categories?: Maybe<Array<Scalars['String']['output']>>;
  score?: Maybe<Scalars['Float']['output']>;
  sentimentNegative?: Maybe<Scalars['Float']['output']>;
  sentimentNeutral?: Maybe<Scalars['Float']['output']>;
  sentimentPositive?: Maybe<Scalars['Float']['output']>;
};

export type PaymentMethod = {
  __typename?: 'PaymentMethod';
  uuid?: Maybe<Scalars['ID']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  default?: Maybe<Scalars['Boolean']['output']>;
  creditCard?: Maybe<CreditCard>;
};

export type CreditCard = {
  __typename?: 'CreditCard';
  cardType?: Maybe<Scalars['String']['output']>;
  displayName?: Maybe<Scalars['String']['output']>;
  lastFour?: Maybe<Scalars['String']['output']>;
  expirationYear?: Maybe<Scalars['Int']['output']>;
  expirationMonth?: Maybe<Scalars['Int']['output']>;
};

export type DepositMethod = {
  __typename?: 'DepositMethod';
  uuid?: Maybe<Scalars['ID']['output']>;
  type?: Maybe<Scalars['String']['output']>;
  lastFour?: Maybe<Scalars['String']['output']>;
  default?: Maybe<Scalars['Boolean']['output']>;
  supportsInstantPayouts?: Maybe<Scalars['Boolean']['output']>;
};

export type AddDepositMethodInput = {
  token: Scalars['String']['input'];
  instantPayout?: InputMaybe<Scalars['Boolean']['input']>;
  multifactorHeaderInfo?: InputMaybe<MultifactorHeaderInfo>;
};

export type AddDepositMethodResponse = {
  __typename?: 'AddDepositMethodResponse';
  depositMethod?: Maybe<DepositMethod>;
};

export type InfoNeeded = {
  __typename?: 'InfoNeeded';
  actionPath?: Maybe<Scalars['String']['output']>;
};

export type PaymentAccount = {
  __typename?: 'PaymentAccount';
  balance?: Maybe<Scalars['String']['output']>;
  infoNeeded?: Maybe<Array<InfoNeeded>>;
  paymentAccountDetails?: Maybe<PaymentAccountDetails>;
  depositMethods?: Maybe<Array<DepositMethod>>;
  paymentMethods?: Maybe<Array<PaymentMethod>>;
};

export type PaymentAccountDetails = {
  __typename?: 'PaymentAccountDetails';
  instantPayoutEnabled?: Maybe<Scalars['Boolean']['output']>;
};

export type InstantPayout = {
  __typename?: 'InstantPayout';
  optInToInstantPayouts?: Maybe<Scalars['Boolean']['output']>;
};

export type PaymentHistoryEntry = {
  __typename?: 'PaymentHistoryEntry';
  orderId?: Maybe<Scalars['ID']['output']>;
  paymentUUID?: Maybe<Scalars['ID']['output']>;
  itemImageUrl?: Maybe<Scalars['String']['output']>;
  itemTitle?: Maybe<Scalars['String']['output']>;
  sellerId?: Maybe<Scalars['Int']['output']>;
  purchaseDate?: Maybe<Scalars['String']['output']>;
  /** Null in the rows of a seller. */
  purchaseAmount?: Maybe<Scalars['String']['output']>;
  /** Null in the rows of a buyer. */
  payoutAmount?: Maybe<Scalars['String']['output']>;
  isShippingTransaction?: Maybe<Scalars['Boolean']['output']>;
  isPaymentPending?: Maybe<Scalars['Boolean']['output']>;
};

/** What a seller hears about one shipped sale. */
export type PaymentDetail = {
  __typename?: 'PaymentDetail';
  viewInfo?: Maybe<PaymentDetailView>;
  paymentInfo?: Maybe<PaymentInfo>;
  shippingInfo?: Maybe<PaymentShippingInfo>;
  listing?: Maybe<Listing>;
};

export type PaymentDetailView = {
  __typename?: 'PaymentDetailView';
  statusTitle?: Maybe<Scalars['String']['output']>;
};

export type PaymentInfo = {
  __typename?: 'PaymentInfo';
  uuid?: Maybe<Scalars['ID']['output']>;
  itemPrice?: Maybe<Scalars['String']['output']>;
  fees?: Maybe<Scalars['String']['output']>;
  payoutAmount?: Maybe<Scalars['String']['output']>;
};

export type PaymentShippingInfo = {
  __typename?: 'PaymentShippingInfo';
  buyerId?: Maybe<Scalars['Int']['output']>;
  buyerName?: Maybe<Scalars['String']['output']>;
  buyerImageUrl?: Maybe<Scalars['String']['output']>;
  trackingUrl?: Maybe<Scalars['String']['output']>;
};

export type CreateOrderInput = {
  buyerId: Scalars['String']['input'];
  listingId: Scalars['String']['input'];
  shippingPriority: Scalars['String']['input'];
  analyticsDetails?: InputMaybe<OrderAnalyticsDetails>;
};

/** Which advertisement led to the order, as far as the marketing services tell. */
export type OrderAnalyticsDetails = {
  gbraid?: InputMaybe<Scalars['String']['input']>;
  appsflyerId?: InputMaybe<Scalars['String']['input']>;
  appsflyerAppId?: InputMaybe<Scalars['String']['input']>;
  firebaseInstanceId?: InputMaybe<Scalars['String']['input']>;
};

/** A purchase from a merchant. */
export type Order = {
  __typename?: 'Order';
  orderId: Scalars['ID']['output'];
  sellerId?: Maybe<Scalars['ID']['output']>;
  listingId?: Maybe<Scalars['ID']['output']>;
  lineItemId?: Maybe<Scalars['ID']['output']>;
  orderState?: Maybe<Scalars['String']['output']>;
  createdTimeStamp?: Maybe<Scalars['String']['output']>;
  buyerDetails?: Maybe<OrderBuyer>;
  paymentDetail?: Maybe<OrderPayment>;
  buyerOrderDetails?: Maybe<OrderSummary>;
  estimatedDelivery?: Maybe<EstimatedDelivery>;
  fulfillment?: Maybe<OrderFulfillment>;
};

export type OrderBuyer = {
  __typename?: 'OrderBuyer';
  userId?: Maybe<Scalars['Int']['output']>;
  address?: Maybe<Address>;
};

export type OrderPayment = {
  __typename?: 'OrderPayment';
  paymentMethod?: Maybe<PaymentMethod>;
};

export type OrderSummary = {
  __typename?: 'OrderSummary';
  orderSubTotal?: Maybe<PriceLine>;
  orderTotal?: Maybe<PriceLine>;
  fees?: Maybe<Array<PriceLine>>;
};

export type EstimatedDelivery = {
  __typename?: 'EstimatedDelivery';
  minDeliveryTimestamp?: Maybe<Scalars['String']['output']>;
  maxDeliveryTimestamp?: Maybe<Scalars['String']['output']>;
};

export type OrderFulfillment = {
  __typename?: 'OrderFulfillment';
  trackingDetails?: Maybe<TrackingDetails>;
};

export type TrackingDetails = {
  __typename?: 'TrackingDetails';
  trackingUrl?: Maybe<Scalars['String']['output']>;
};

export type OrderReceiptInput = {
  orderId: Scalars['String']['input'];
};

export type OrderReceipt = {
  __typename?: 'OrderReceipt';
  order?: Maybe<Order>;
  receiptStatus?: Maybe<ReceiptStatus>;
  listing?: Maybe<Listing>;
  sellerProfile?: Maybe<MerchantProfile>;
};

export type ReceiptStatus = {
  __typename?: 'ReceiptStatus';
  canContactSeller?: Maybe<Scalars['Boolean']['output']>;
  canRequestRefund?: Maybe<Scalars['Boolean']['output']>;
  previousStatuses?: Maybe<Array<ReceiptMilestone>>;
  nextStatuses?: Maybe<Array<ReceiptMilestone>>;
};

export type ReceiptMilestone = {
  __typename?: 'ReceiptMilestone';
  state?: Maybe<ReceiptMilestoneState>;
  title?: Maybe<Scalars['String']['output']>;
  subTitle?: Maybe<Scalars['String']['output']>;
  alertLevel?: Maybe<Scalars['String']['output']>;
};

export type BestShippingOptionInput = {
  listingId: Scalars['String']['input'];
  shippingOptions?: InputMaybe<Array<InputMaybe<ShippingOptionInput>>>;
};

export type ShippingOptionInput = {
  priority: Scalars['String']['input'];
  price?: InputMaybe<Scalars['String']['input']>;
  minDeliveryDays?: InputMaybe<Scalars['Int']['input']>;
  maxDeliveryDays?: InputMaybe<Scalars['Int']['input']>;
};

export type ShippingOption = {
  __typename?: 'ShippingOption';
  priority?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Scalars['String']['output']>;
  minDeliveryDays?: Maybe<Scalars['Int']['output']>;
  maxDeliveryDays?: Maybe<Scalars['Int']['output']>;
  minEstimatedDeliveryDate?: Maybe<Scalars['String']['output']>;
  maxEstimatedDeliveryDate?: Maybe<Scalars['String']['output']>;
};

export type AddressInput = {
  name: Scalars['String']['input'];
  street1: Scalars['String']['input'];
  street2?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  state: Scalars['String']['input'];
  zip: Scalars['String']['input'];
  country?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateOrderAddressInput = {
  orderId: Scalars['String']['input'];
  address: AddressInput;
};

export type UpdateOrderPaymentMethodInput = {
  orderId: Scalars['String']['input'];
  paymentMethodId: Scalars['String']['input'];
};

export type ConfirmOrderInput = {
  orderId: Scalars['String']['input'];
  /** The authorisation of a wallet. */
  nonce?: InputMaybe<Scalars['String']['input']>;
};

/** A return as one of its two sides sees it. */
export type ReturnView = {
  __typename?: 'ReturnView';
  returnView?: Maybe<ReturnViewState>;
  returnData?: Maybe<ReturnData>;
};

export type ReturnData = {
  __typename?: 'ReturnData';
  returnId: Scalars['ID']['output'];
  paymentId?: Maybe<Scalars['ID']['output']>;
  itemId?: Maybe<Scalars['ID']['output']>;
  listingId?: Maybe<Scalars['ID']['output']>;
  itemTitle?: Maybe<Scalars['String']['output']>;
  itemPrice?: Maybe<Scalars['Float']['output']>;
  itemImageUrl?: Maybe<Scalars['String']['output']>;
  sellerPayout?: Maybe<Scalars['Float']['output']>;
  returnAmount?: Maybe<Scalars['Float']['output']>;
  buyerDebitAmount?: Maybe<Scalars['Float']['output']>;
  buyerName?: Maybe<Scalars['String']['output']>;
  buyerEmail?: Maybe<Scalars['String']['output']>;
  buyerImageUrl?: Maybe<Scalars['String']['output']>;
  sellerImageUrl?: Maybe<Scalars['String']['output']>;
  inspectionExpirationTime?: Maybe<Scalars['String']['output']>;
  inspectionWindowDays?: Maybe<Scalars['Int']['output']>;
  buyerRequestReturnTime?: Maybe<Scalars['String']['output']>;
  buyerRequestReturnWindowDays?: Maybe<Scalars['Int']['output']>;
  buyerRequestReturnExpirationTime?: Maybe<Scalars['String']['output']>;
  sellerAcceptReturnWindowDays?: Maybe<Scalars['Int']['output']>;
  sellerAcceptReturnExpirationTime?: Maybe<Scalars['String']['output']>;
  buyerProtectionClaimWindowDays?: Maybe<Scalars['Int']['output']>;
  buyerProtectionClaimExpirationTime?: Maybe<Scalars['String']['output']>;
  returnReason?: Maybe<Scalars['String']['output']>;
  returnReasonDescription?: Maybe<Scalars['String']['output']>;
  returnReasonOptions?: Maybe<Array<ReturnReasonOption>>;
  showCanSendPhotosLabel?: Maybe<Scalars['Boolean']['output']>;
};

export type ReturnReasonOption = {
  __typename?: 'ReturnReasonOption';
  title?: Maybe<Scalars['String']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
  returnFlow?: Maybe<Scalars['String']['output']>;
  bpClaimReason?: Maybe<Scalars['String']['output']>;
};

export type ReturnRequestInput = {
  returnId: Scalars['String']['input'];
  reasonDescription: Scalars['String']['input'];
};

export type ReturnDeclineInput = {
  returnId: Scalars['String']['input'];
  declineReturnReason?: InputMaybe<Scalars['String']['input']>;
};

export type ClaimEligibilityInput = {
  orderId: Scalars['String']['input'];
  lineItemId: Scalars['String']['input'];
};

export type ClaimEligibilityResponse = {
  __typename?: 'ClaimEligibilityResponse';
  claimReasons?: Maybe<Array<ClaimReason>>;
  buyerDetails?: Maybe<ClaimBuyer>;
  claimEligibility?: Maybe<ClaimEligibility>;
  activeClaim?: Maybe<Claim>;
};

export type ClaimReason = {
  __typename?: 'ClaimReason';
  key?: Maybe<Scalars['String']['output']>;
  displayText?: Maybe<Scalars['String']['output']>;
};

export type ClaimBuyer = {
  __typename?: 'ClaimBuyer';
  userId?: Maybe<Scalars['Int']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  profileImageUrl?: Maybe<Scalars['String']['output']>;
};

export type ClaimEligibility = {
  __typename?: 'ClaimEligibility';
  state?: Maybe<ClaimEligibilityState>;
  nextEligibleClaimType?: Maybe<Scalars['String']['output']>;
  timeTillNextClaimEligibility?: Maybe<Deadline>;
  claimSubmissionDeadline?: Maybe<Deadline>;
};

export type Deadline = {
  __typename?: 'Deadline';
  date?: Maybe<Scalars['String']['output']>;
  businessDays?: Maybe<Scalars['Int']['output']>;
};

export type CreateClaimInput = {
  orderId: Scalars['String']['input'];
  lineItemId: Scalars['String']['input'];
  claimReasonKey: Scalars['String']['input'];
  claimType: Scalars['String']['input'];
  description: Scalars['String']['input'];
};

export type ClaimResponse = {
  __typename?: 'ClaimResponse';
  activeClaim?: Maybe<Claim>;
};

export type Claim = {
  __typename?: 'Claim';
  claimId: Scalars['ID']['output'];
  orderId?: Maybe<Scalars['ID']['output']>;
  lineItemId?: Maybe<Scalars['ID']['output']>;
  claimType?: Maybe<Scalars['String']['output']>;
  claimState?: Maybe<Scalars['String']['output']>;
  claimReason?: Maybe<ClaimReason>;
  description?: Maybe<Scalars['String']['output']>;
  submittedTimestamp?: Maybe<Scalars['String']['output']>;
  deniedTimestamp?: Maybe<Scalars['String']['output']>;
  responseDeadline?: Maybe<Deadline>;
};

/** A shipped sale between two people is known by its buyer and its listing. */
export type ShippingTransactionInput = {
  buyerId: Scalars['Int']['input'];
  itemId?: InputMaybe<Scalars['Int']['input']>;
  listingId?: InputMaybe<Scalars['String']['input']>;
  offerPrice?: InputMaybe<Scalars['String']['input']>;
};

export type ShippingTransactionAddressInput = {
  transactionId: Scalars['String']['input'];
  name: Scalars['String']['input'];
  street1: Scalars['String']['input'];
  street2?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  state: Scalars['String']['input'];
  zip: Scalars['String']['input'];
};

export type MakeShippingOfferInput = {
  transactionId: Scalars['String']['input'];
  /** The authorisation of a wallet. */
  nonce?: InputMaybe<Scalars['String']['input']>;
};

export type AcceptShippingOfferInput = {
  transactionId: Scalars['String']['input'];
  /** Ten digits, for the parcel service. */
  sellerPhoneNumber: Scalars['String']['input'];
};

export type ShippingTransaction = {
  __typename?: 'ShippingTransaction';
  transactionId: Scalars['ID']['output'];
  transactionState?: Maybe<TransactionState>;
  buyerAddress?: Maybe<Address>;
  sellerAddress?: Maybe<Address>;
  buyerOfferPrice?: Maybe<Scalars['String']['output']>;
  offerSummary?: Maybe<OfferSummary>;
  availableBuyerDiscounts?: Maybe<Array<BuyerDiscount>>;
  buyerPaymentMethod?: Maybe<PaymentMethod>;
  chatThreadId?: Maybe<Scalars['ID']['output']>;
  canSendPhotos?: Maybe<Scalars['Boolean']['output']>;
};

export type OfferSummary = {
  __typename?: 'OfferSummary';
  offerPrice?: Maybe<PriceLine>;
  adjustments?: Maybe<Array<PriceLine>>;
  totalAmount?: Maybe<PriceLine>;
};

export type BuyerDiscount = {
  __typename?: 'BuyerDiscount';
  buyerDiscountTypeName?: Maybe<Scalars['String']['output']>;
  buyerDiscountAmount?: Maybe<Scalars['String']['output']>;
};

export type ShippingSummary = {
  __typename?: 'ShippingSummary';
  itemId?: Maybe<Scalars['ID']['output']>;
  listingId?: Maybe<Scalars['ID']['output']>;
  buyerId?: Maybe<Scalars['Int']['output']>;
  sellerId?: Maybe<Scalars['Int']['output']>;
  paymentUUID?: Maybe<Scalars['ID']['output']>;
  canSendPhotos?: Maybe<Scalars['Boolean']['output']>;
  shippingContext?: Maybe<ShippingContext>;
};

export type ShippingContext = {
  __typename?: 'ShippingContext';
  canShipToBuyer?: Maybe<Scalars['Boolean']['output']>;
  buyNowEnabled?: Maybe<Scalars['Boolean']['output']>;
  shippingCost?: Maybe<Scalars['String']['output']>;
  shippingDeadline?: Maybe<Scalars['String']['output']>;
};

export type Shippability = {
  __typename?: 'Shippability';
  allowShipping?: Maybe<Scalars['Boolean']['output']>;
  shippingDisabledReason?: Maybe<ShippingDisabledReason>;
  shippingEnabledByDefault?: Maybe<Scalars['Boolean']['output']>;
  allowBuyNow?: Maybe<Scalars['Boolean']['output']>;
};

export type ShippingDisabledReason = {
  __typename?: 'ShippingDisabledReason';
  title?: Maybe<Scalars['String']['output']>;
  body?: Maybe<Scalars['String']['output']>;
};

export type ShippingPostingInfo = {
  __typename?: 'ShippingPostingInfo';
  /** In per cent. */
  shippingSellerCommissionRate?: Maybe<Scalars['Float']['output']>;
  shippingSellerMinItemPrice?: Maybe<Scalars['String']['output']>;
  shippingSellerMaxItemPrice?: Maybe<Scalars['String']['output']>;
  instantPayoutsFreeTrialEndTime?: Maybe<Scalars['String']['output']>;
  shopNationwideDisabledItemLists?: Maybe<Array<Scalars['String']['output']>>;
  parcels?: Maybe<Array<ShippingParcel>>;
};

export type ShippingParcel = {
  __typename?: 'ShippingParcel';
  id: Scalars['ID']['output'];
  imageUrl?: Maybe<Scalars['String']['output']>;
  imageTitle?: Maybe<Scalars['String']['output']>;
  imageSubTitle?: Maybe<Scalars['String']['output']>;
  imageDescription?: Maybe<Scalars['String']['output']>;
  hazardousAllowed?: Maybe<Scalars['Boolean']['output']>;
};

export type CategoryAttributes = {
  __typename?: 'CategoryAttributes';
  attributes?: Maybe<Array<CategoryAttribute>>;
};

export type CategoryAttribute = {
  __typename?: 'CategoryAttribute';
  attributeName: Scalars['String']['output'];
  /** The label. */
  uiAttributeName?: Maybe<Scalars['String']['output']>;
  merchantRequirement?: Maybe<Scalars['String']['output']>;
  consumerRequirement?: Maybe<Scalars['String']['output']>;
  priority?: Maybe<Scalars['Int']['output']>;
  values?: Maybe<Array<Scalars['String']['output']>>;
  allowMultipleValues?: Maybe<Scalars['Boolean']['output']>;
  allowOther?: Maybe<Scalars['Boolean']['output']>;
  selectionMode?: Maybe<SelectionMode>;
};

export type AutoCategorization = {
  __typename?: 'AutoCategorization';
  action?: Maybe<AutoCategorizationAction>;
  categoryId?: Maybe<Scalars['ID']['output']>;
  categoryAttributeMap?: Maybe<Array<CategoryAttributeValue>>;
};

export type VehicleStyles = {
  __typename?: 'VehicleStyles';
  trims?: Maybe<Array<VehicleTrim>>;
};

export type VehicleTrim = {
  __typename?: 'VehicleTrim';
  name?: Maybe<Scalars['String']['output']>;
  vehicles?: Maybe<Array<VehicleVariant>>;
};

export type VehicleVariant = {
  __typename?: 'VehicleVariant';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
};

export type VehicleFeatures = {
  __typename?: 'VehicleFeatures';
  optionCategories?: Maybe<Array<VehicleOptionCategory>>;
};

export type VehicleOptionCategory = {
  __typename?: 'VehicleOptionCategory';
  label?: Maybe<Scalars['String']['output']>;
  options?: Maybe<Array<VehicleOption>>;
};

export type VehicleOption = {
  __typename?: 'VehicleOption';
  key: Scalars['String']['output'];
  label?: Maybe<Scalars['String']['output']>;
  /** Usual for this vehicle. */
  selected?: Maybe<Scalars['Boolean']['output']>;
};

export type VehicleCatalogue = {
  __typename?: 'VehicleCatalogue';
  syncToken?: Maybe<Scalars['String']['output']>;
  noChange?: Maybe<Scalars['Boolean']['output']>;
  vehicleYears?: Maybe<Array<VehicleYear>>;
};

export type VehicleYear = {
  __typename?: 'VehicleYear';
  name?: Maybe<Scalars['String']['output']>;
  vehicleMakes?: Maybe<Array<VehicleMake>>;
};

export type VehicleMake = {
  __typename?: 'VehicleMake';
  name?: Maybe<Scalars['String']['output']>;
  vehicleModels?: Maybe<Array<VehicleModel>>;
};

export type VehicleModel = {
  __typename?: 'VehicleModel';
  name?: Maybe<Scalars['String']['output']>;
};

export type ProductListingTitleAndDescriptionRecommendationInput = {
  imageBase64: Scalars['String']['input'];
  postSessionId: Scalars['String']['input'];
};

export type ProductListingPriceRecommendationInput = {
  title?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  condition?: InputMaybe<ListingCondition>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
  imageBase64?: InputMaybe<Scalars['String']['input']>;
  postSessionId: Scalars['String']['input'];
};

export type TitleAndDescriptionRecommendation = {
  __typename?: 'TitleAndDescriptionRecommendation';
  recommendedTitle?: Maybe<Scalars['String']['output']>;
  recommendedTitleCR?: Maybe<ContentRecommendation>;
  recommendedDescription?: Maybe<Scalars['String']['output']>;
  recommendedDescriptionCR?: Maybe<ContentRecommendation>;
  recommendedCategory?: Maybe<RecommendedCategory>;
  recommendedCategoryCR?: Maybe<ContentRecommendation>;
  prohibited?: Maybe<ProhibitedNotice>;
};

export type PriceRecommendation = {
  __typename?: 'PriceRecommendation';
  priceInsights?: Maybe<PriceInsights>;
  recommendedCategory?: Maybe<RecommendedCategory>;
  recommendedCategoryCR?: Maybe<ContentRecommendation>;
  /** Plain decimal text, as sellers type a price. */
  recommendedPrice?: Maybe<Scalars['String']['output']>;
  recommendedPriceMin?: Maybe<Scalars['String']['output']>;
  recommendedPriceMax?: Maybe<Scalars['String']['output']>;
  recommendedPriceCR?: Maybe<ContentRecommendation>;
};

/** The server's trace of one recommendation, sent back with what the seller made of it. */
export type ContentRecommendation = {
  __typename?: 'ContentRecommendation';
  recommendationId?: Maybe<Scalars['ID']['output']>;
  recommendationRequestId?: Maybe<Scalars['ID']['output']>;
  recommendationType?: Maybe<Scalars['String']['output']>;
  recommendationTimestamp?: Maybe<Scalars['String']['output']>;
  recommendationMetadata?: Maybe<Scalars['String']['output']>;
  recommendedContent?: Maybe<Scalars['String']['output']>;
  recommendationServerRenderTimeMS?: Maybe<Scalars['Float']['output']>;
  recommendationSignature?: Maybe<Scalars['String']['output']>;
};

export type RecommendedCategory = {
  __typename?: 'RecommendedCategory';
  action?: Maybe<AutoCategorizationAction>;
  categoryId?: Maybe<Scalars['ID']['output']>;
};

/** Why the pictured item may not be sold. */
export type ProhibitedNotice = {
  __typename?: 'ProhibitedNotice';
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  link?: Maybe<Scalars['String']['output']>;
  linkText?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Scalars['String']['output']>;
};

export type PriceInsights = {
  __typename?: 'PriceInsights';
  min?: Maybe<Scalars['Float']['output']>;
  max?: Maybe<Scalars['Float']['output']>;
  mean?: Maybe<Scalars['Float']['output']>;
  median?: Maybe<Scalars['Float']['output']>;
  standardDeviation?: Maybe<Scalars['Float']['output']>;
  similarProductListingPriceCount?: Maybe<Scalars['Int']['output']>;
  p25?: Maybe<Scalars['Float']['output']>;
  p75?: Maybe<Scalars['Float']['output']>;
  outlierFloor?: Maybe<Scalars['Float']['output']>;
  outlierCeiling?: Maybe<Scalars['Float']['output']>;
};

export type RestoredPurchases = {
  __typename?: 'RestoredPurchases';
  /** The caller's subscriptions, as the store names them. */
  titles: Array<Scalars['String']['output']>;
  /** Another account has bought something of what the phone holds. */
  isForOtherAccount: Scalars['Boolean']['output'];
};

/** What is bought, and for what. The store and the server know the price. */
export type StartPurchaseInput = {
  /** The store's own name of the product, where the offer tells it. */
  sku?: InputMaybe<Scalars['String']['input']>;
  /** The kind of promotion or membership, where it doesn't. */
  promoType?: InputMaybe<Scalars['String']['input']>;
  subscriptionTerm?: InputMaybe<Scalars['String']['input']>;
  listingId?: InputMaybe<Scalars['ID']['input']>;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  /** The post that the fee is for: the id of a job, or the `postSessionId` of a listing. */
  postId?: InputMaybe<Scalars['ID']['input']>;
};

export type PurchaseOrder = {
  __typename?: 'PurchaseOrder';
  orderId: Scalars['ID']['output'];
  /** The store's name of the product. */
  sku: Scalars['String']['output'];
  /** The store's name of the special price that this buyer gets. */
  offerId?: Maybe<Scalars['String']['output']>;
  state: PurchaseState;
};

export type RateTransaction = {
  __typename?: 'RateTransaction';
  alreadyRated?: Maybe<Scalars['Boolean']['output']>;
  /** The buyer, if the marketplace knows who it was. */
  confirmedBuyer?: Maybe<User>;
  listing?: Maybe<Listing>;
  starAttributes?: Maybe<Array<StarAttributes>>;
  /** Who may have been the buyer. */
  users?: Maybe<Array<User>>;
};

/** What people can praise or complain about who give so many stars. */
export type StarAttributes = {
  __typename?: 'StarAttributes';
  stars: Scalars['Int']['output'];
  attributes?: Maybe<Array<Scalars['String']['output']>>;
};

export type RateTransactionInput = {
  listingId: Scalars['ID']['input'];
  /** Who is rated. Without it the sale took place elsewhere, or not at all. */
  userId?: InputMaybe<Scalars['ID']['input']>;
  stars?: InputMaybe<Scalars['Int']['input']>;
  attributes?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type ModularFeedTileRental = ModularFeedTile & {
  __typename?: 'ModularFeedTileRental';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  rental?: Maybe<RentalUnit>;
};

export type RentalUnit = {
  __typename?: 'RentalUnit';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  rent?: Maybe<Scalars['Float']['output']>;
  /** "0" for a studio. */
  bedrooms?: Maybe<Scalars['String']['output']>;
  bathrooms?: Maybe<Scalars['String']['output']>;
  amenities?: Maybe<Array<Scalars['String']['output']>>;
  available?: Maybe<Scalars['Boolean']['output']>;
  availabilityDate?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<Scalars['String']['output']>>;
  image?: Maybe<RentalImage>;
  property?: Maybe<RentalProperty>;
  floorPlan?: Maybe<RentalFloorPlan>;
  additionalUnits?: Maybe<Array<RentalUnit>>;
  partner?: Maybe<Scalars['String']['output']>;
  saved?: Maybe<Scalars['Boolean']['output']>;
  /** Stands for a unit that has been taken meanwhile. */
  isFanout?: Maybe<Scalars['Boolean']['output']>;
};

export type RentalImage = {
  __typename?: 'RentalImage';
  id?: Maybe<Scalars['ID']['output']>;
  thumbnail?: Maybe<Scalars['String']['output']>;
  detail?: Maybe<Scalars['String']['output']>;
};

export type RentalProperty = {
  __typename?: 'RentalProperty';
  id?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  location?: Maybe<RentalLocation>;
  address?: Maybe<RentalAddress>;
  images: Array<RentalImage>;
  amenities: Array<Scalars['String']['output']>;
  fees: Array<RentalFee>;
  petPolicy?: Maybe<RentalPetPolicy>;
  parking?: Maybe<RentalParking>;
  yearBuilt?: Maybe<Scalars['Int']['output']>;
  unitCount?: Maybe<Scalars['Int']['output']>;
};

export type RentalFee = {
  __typename?: 'RentalFee';
  label: Scalars['String']['output'];
  value: Scalars['String']['output'];
};

export type RentalPetPolicy = {
  __typename?: 'RentalPetPolicy';
  allowed?: Maybe<Scalars['Boolean']['output']>;
};

export type RentalParking = {
  __typename?: 'RentalParking';
  details: Array<Scalars['String']['output']>;
  comment?: Maybe<Scalars['String']['output']>;
};

export type RentalLocation = {
  __typename?: 'RentalLocation';
  latitude?: Maybe<Scalars['String']['output']>;
  longitude?: Maybe<Scalars['String']['output']>;
};

export type RentalAddress = {
  __typename?: 'RentalAddress';
  street?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zipCode?: Maybe<Scalars['String']['output']>;
};

export type RentalFloorPlan = {
  __typename?: 'RentalFloorPlan';
  id?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  squareFeet?: Maybe<Scalars['Int']['output']>;
  bedrooms?: Maybe<Scalars['String']['output']>;
  bathrooms?: Maybe<Scalars['String']['output']>;
  availableUnits?: Maybe<Scalars['Int']['output']>;
  image?: Maybe<RentalImage>;
};

export type RentalInput = {
  unitId: Scalars['ID']['input'];
  propertyId: Scalars['ID']['input'];
  /** The building's other units that are wanted too, in this order. Without any it answers all. */
  additionalUnits: Array<Scalars['ID']['input']>;
  analytics?: InputMaybe<RentalAnalyticsInput>;
};

export type SavedRentalsInput = {
  pageCursor?: InputMaybe<Scalars['String']['input']>;
};

export type SavedRentals = {
  __typename?: 'SavedRentals';
  rentals?: Maybe<Array<RentalUnit>>;
  pageCursor?: Maybe<Scalars['String']['output']>;
};

export type SaveRentalInput = {
  propertyId?: InputMaybe<Scalars['ID']['input']>;
  unitId: Scalars['ID']['input'];
};

export type RemoveSavedRentalInput = {
  propertyId?: InputMaybe<Scalars['ID']['input']>;
  unitId: Scalars['ID']['input'];
};

export type RequestRentalAvailabilityInput = {
  firstName: Scalars['String']['input'];
  lastName: Scalars['String']['input'];
  email: Scalars['String']['input'];
  message?: InputMaybe<Scalars['String']['input']>;
  unitId: Scalars['ID']['input'];
  propertyId?: InputMaybe<Scalars['ID']['input']>;
  analytics?: InputMaybe<RentalAnalyticsInput>;
};

export type RentalAnalyticsInput = {
  platform?: InputMaybe<Scalars['String']['input']>;
  querySource?: InputMaybe<Scalars['String']['input']>;
  viewOrigin?: InputMaybe<Scalars['String']['input']>;
};

export type ReportReason = {
  __typename?: 'ReportReason';
  id: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /** More precise ones. */
  children?: Maybe<Array<ReportReason>>;
};

export type ReportUserInput = {
  reportedUserId: Scalars['String']['input'];
  reasonId: Scalars['ID']['input'];
  additionalText?: InputMaybe<Scalars['String']['input']>;
};

export type ReportJobInput = {
  reportedJobId: Scalars['ID']['input'];
  /** Empty where the app doesn't know it. */
  reportedJobOwnerId?: InputMaybe<Scalars['ID']['input']>;
  reasonId: Scalars['ID']['input'];
  additionalText?: InputMaybe<Scalars['String']['input']>;
};

export type SavedList = {
  __typename?: 'SavedList';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  /** The list that a tap on the heart fills. */
  isQuickSave?: Maybe<Scalars['Boolean']['output']>;
  itemCount?: Maybe<Scalars['Int']['output']>;
  photo?: Maybe<Scalars['String']['output']>;
};

export type SavedListStatus = {
  __typename?: 'SavedListStatus';
  savedList?: Maybe<SavedList>;
  itemSaved?: Maybe<Scalars['Boolean']['output']>;
};

export type SavedListItems = {
  __typename?: 'SavedListItems';
  items?: Maybe<Array<Listing>>;
  currentPage?: Maybe<Scalars['Int']['output']>;
  totalItemCount?: Maybe<Scalars['Int']['output']>;
};

export type CreateSavedListInput = {
  name: Scalars['String']['input'];
};

export type SimilarListingAlert = {
  __typename?: 'SimilarListingAlert';
  id: Scalars['ID']['output'];
  /** Null while the caller has no alert for this listing. */
  alertId?: Maybe<Scalars['ID']['output']>;
};

export type UseInventoryItemPromoInput = {
  promotionId: Scalars['String']['input'];
  updatedItemId: Scalars['Int']['input'];
  previousItemId?: InputMaybe<Scalars['Int']['input']>;
};

export type PremiumSubscriptionInput = {
  source?: InputMaybe<Scalars['String']['input']>;
};

export type PremiumSubscriptionOffer = {
  __typename?: 'PremiumSubscriptionOffer';
  enabled?: Maybe<Scalars['Boolean']['output']>;
  alreadyPurchased?: Maybe<Scalars['Boolean']['output']>;
  freeTrialAvailable?: Maybe<Scalars['Boolean']['output']>;
  subscription?: Maybe<IapSubscription>;
};

/** The days looked back on. */
export type SellerPerformanceDashboardInput = {
  startDate?: InputMaybe<Scalars['String']['input']>;
  endDate?: InputMaybe<Scalars['String']['input']>;
};

export type SellerPerformanceSummaryInput = {
  startDate?: InputMaybe<Scalars['String']['input']>;
  endDate?: InputMaybe<Scalars['String']['input']>;
};

export type SellerPerformanceDashboard = {
  __typename?: 'SellerPerformanceDashboard';
  listingViews?: Maybe<SellerPerformanceDashboardData>;
  listingsPosted?: Maybe<SellerPerformanceDashboardData>;
  engagements?: Maybe<SellerPerformanceDashboardData>;
  listingsSold?: Maybe<SellerPerformanceDashboardData>;
};

export type SellerPerformanceDashboardData = {
  __typename?: 'SellerPerformanceDashboardData';
  categories?: Maybe<Array<CategoryPerformance>>;
};

export type CategoryPerformance = {
  __typename?: 'CategoryPerformance';
  categoryId?: Maybe<Scalars['ID']['output']>;
  metrics?: Maybe<Array<DayPerformance>>;
};

export type DayPerformance = {
  __typename?: 'DayPerformance';
  day?: Maybe<Scalars['String']['output']>;
  total?: Maybe<Scalars['Int']['output']>;
  organic?: Maybe<Scalars['Int']['output']>;
  promoted?: Maybe<Scalars['Int']['output']>;
};

export type SellerPerformanceSummary = {
  __typename?: 'SellerPerformanceSummary';
  listingViews?: Maybe<SellerPerformanceSummaryMetric>;
  listingsPosted?: Maybe<SellerPerformanceSummaryMetric>;
  engagements?: Maybe<SellerPerformanceSummaryMetric>;
  listingsSold?: Maybe<SellerPerformanceSummaryMetric>;
  insights?: Maybe<SellerPerformanceSummaryInsightsResponse>;
};

export type SellerPerformanceSummaryMetric = {
  __typename?: 'SellerPerformanceSummaryMetric';
  total?: Maybe<Scalars['Int']['output']>;
  /** Milliseconds since 1970. */
  lastUpdatedTimestamp?: Maybe<Scalars['String']['output']>;
};

export type SellerPerformanceSummaryInsightsResponse = {
  __typename?: 'SellerPerformanceSummaryInsightsResponse';
  totalCount?: Maybe<Scalars['Int']['output']>;
  lastProcessingTimestamp?: Maybe<Scalars['String']['output']>;
};

/** By what there is to do. Each names the listings that would profit from it. */
export type SellerInsightsResponse = {
  __typename?: 'SellerInsightsResponse';
  addBrand?: Maybe<SellerInsight>;
  addImages?: Maybe<SellerImagesInsight>;
  promote?: Maybe<SellerInsight>;
};

export type SellerInsight = {
  __typename?: 'SellerInsight';
  totalCount?: Maybe<Scalars['Int']['output']>;
  listings?: Maybe<Array<Listing>>;
};

export type SellerImagesInsight = {
  __typename?: 'SellerImagesInsight';
  minimumImagesPerListing?: Maybe<Scalars['Int']['output']>;
  totalCount?: Maybe<Scalars['Int']['output']>;
  listings?: Maybe<Array<Listing>>;
};

export type MyOfferSellingData = {
  __typename?: 'MyOfferSellingData';
  listings?: Maybe<Array<Listing>>;
  userContext?: Maybe<PromotionUserContext>;
};

export type ListingDashboardData = {
  __typename?: 'ListingDashboardData';
  listing?: Maybe<Listing>;
};

export type ItemPerformance = {
  __typename?: 'ItemPerformance';
  chartData?: Maybe<Array<PerformanceChart>>;
  performanceMetaData?: Maybe<ItemPerformanceMetaData>;
  purchasedPromos?: Maybe<PurchasedPromos>;
};

export type PerformanceChart = {
  __typename?: 'PerformanceChart';
  totalCountInRange?: Maybe<Scalars['Int']['output']>;
  legendName?: Maybe<Scalars['String']['output']>;
  color?: Maybe<Scalars['String']['output']>;
  /** A gap in the data starts a new segment. */
  segments?: Maybe<Array<Array<PerformancePoint>>>;
};

export type PerformancePoint = {
  __typename?: 'PerformancePoint';
  timestamp?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['Float']['output']>;
};

export type ItemPerformanceMetaData = {
  __typename?: 'ItemPerformanceMetaData';
  itemId?: Maybe<Scalars['ID']['output']>;
  itemState?: Maybe<Scalars['Int']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
  chartSummary?: Maybe<Scalars['String']['output']>;
  image?: Maybe<Image>;
  callToActionText?: Maybe<Scalars['String']['output']>;
};

export type PromotionResults = {
  __typename?: 'PromotionResults';
  results?: Maybe<Array<ItemPerformance>>;
  pageCursor?: Maybe<Scalars['String']['output']>;
};

/** The promotions that a seller has bought for a listing. */
export type PurchasedPromos = {
  __typename?: 'PurchasedPromos';
  isPromoted?: Maybe<Scalars['Boolean']['output']>;
  /** Promoted by a subscription. */
  isVantaro?: Maybe<Scalars['Boolean']['output']>;
  expireDate?: Maybe<Scalars['String']['output']>;
  hasActiveSubscription?: Maybe<Scalars['Boolean']['output']>;
  hasExpiredPromos?: Maybe<Scalars['Boolean']['output']>;
  stackedDate?: Maybe<Scalars['String']['output']>;
  /** Absent without a running promotion. */
  activePromos?: Maybe<ActivePromo>;
};

export type ActivePromo = {
  __typename?: 'ActivePromo';
  labelName?: Maybe<Scalars['String']['output']>;
  noEndDate?: Maybe<Scalars['Boolean']['output']>;
  promotions?: Maybe<Array<ActivePromotion>>;
};

export type ActivePromotion = {
  __typename?: 'ActivePromotion';
  promoType?: Maybe<Scalars['String']['output']>;
};

/** The promotions that a seller can buy for a listing. */
export type ItemActions = {
  __typename?: 'ItemActions';
  /** The other side of the sale hasn't been rated yet. */
  allowRating?: Maybe<Scalars['Boolean']['output']>;
  itemId?: Maybe<Scalars['ID']['output']>;
  listingId?: Maybe<Scalars['ID']['output']>;
  /** The places of a subscription, which can move from one listing to another. */
  inventoryPromos?: Maybe<Array<InventoryPromo>>;
  promos?: Maybe<Array<PromotionOffer>>;
  promoHierarchy?: Maybe<Array<PromotionOffer>>;
};

export type InventoryPromo = {
  __typename?: 'InventoryPromo';
  inventoryPromoId: Scalars['ID']['output'];
  currentItemId?: Maybe<Scalars['ID']['output']>;
  currentItemTitle?: Maybe<Scalars['String']['output']>;
  promoType?: Maybe<Scalars['String']['output']>;
};

export type PromotionOffer = {
  __typename?: 'PromotionOffer';
  promoType?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subtitleToDisplay?: Maybe<Scalars['String']['output']>;
  decoratorToDisplay?: Maybe<Scalars['String']['output']>;
  buttonTextToDisplay?: Maybe<Scalars['String']['output']>;
  purchasedDescriptionToDisplay?: Maybe<Scalars['String']['output']>;
  preselected?: Maybe<Scalars['Boolean']['output']>;
  freeTrialAvailable?: Maybe<Scalars['Boolean']['output']>;
  featureList?: Maybe<Array<PromotionFeature>>;
  headerSubscriptionFaster?: Maybe<PromoHeaderSellFaster>;
  paymentDataAndroid?: Maybe<PromotionPaymentData>;
  paymentDataIos?: Maybe<PromotionPaymentData>;
};

export type PromotionFeature = {
  __typename?: 'PromotionFeature';
  description?: Maybe<Scalars['String']['output']>;
  available?: Maybe<Scalars['Boolean']['output']>;
};

export type PromoHeaderSellFaster = {
  __typename?: 'PromoHeaderSellFaster';
  headerTitle?: Maybe<Scalars['String']['output']>;
  headerSubtitle?: Maybe<Scalars['String']['output']>;
  headerDescription?: Maybe<Scalars['String']['output']>;
  headerIconVariant?: Maybe<Scalars['String']['output']>;
};

export type PurchaseEvaluation = {
  __typename?: 'PurchaseEvaluation';
  purchaseState?: Maybe<Scalars['String']['output']>;
  paywallUIVersions?: Maybe<Array<Scalars['String']['output']>>;
  overview?: Maybe<PurchaseOverview>;
  purchaseOptions?: Maybe<Array<PurchaseOption>>;
};

export type EvaluatePaywallCategoryInput = {
  categoryId: Scalars['ID']['input'];
};

export type PaywallEvaluation = {
  __typename?: 'PaywallEvaluation';
  hasInfoToDisplay?: Maybe<Scalars['Boolean']['output']>;
  overview?: Maybe<PurchaseOverview>;
  purchaseOptions?: Maybe<Array<PurchaseOption>>;
};

export type PurchaseOverview = {
  __typename?: 'PurchaseOverview';
  icon?: Maybe<Scalars['String']['output']>;
  tag?: Maybe<PurchaseTag>;
  description?: Maybe<PurchaseDescription>;
  upsell?: Maybe<PurchaseUpsell>;
  forceUpsell?: Maybe<ForceUpsell>;
};

export type PurchaseTag = {
  __typename?: 'PurchaseTag';
  tagType?: Maybe<PurchaseOperationTagType>;
  text?: Maybe<Scalars['String']['output']>;
  altText?: Maybe<Scalars['String']['output']>;
};

export type PurchaseDescription = {
  __typename?: 'PurchaseDescription';
  text?: Maybe<Scalars['String']['output']>;
  altText?: Maybe<Scalars['String']['output']>;
  link?: Maybe<Link>;
};

export type Link = {
  __typename?: 'Link';
  text?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
};

export type PurchaseUpsell = {
  __typename?: 'PurchaseUpsell';
  text?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  link?: Maybe<Link>;
  iconName?: Maybe<Scalars['String']['output']>;
  iconUrl?: Maybe<Scalars['String']['output']>;
};

/** An offer that takes the place of the choice. */
export type ForceUpsell = {
  __typename?: 'ForceUpsell';
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  link?: Maybe<Link>;
  valueProps?: Maybe<Array<ValueProp>>;
};

export type ValueProp = {
  __typename?: 'ValueProp';
  title?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
};

export type PurchaseOption = {
  __typename?: 'PurchaseOption';
  title?: Maybe<PurchaseOptionTitle>;
  subtitle?: Maybe<Scalars['String']['output']>;
  /** With its currency. */
  priceToDisplay?: Maybe<Scalars['String']['output']>;
  decorator?: Maybe<Scalars['String']['output']>;
  preferred?: Maybe<Scalars['Boolean']['output']>;
  selected?: Maybe<Scalars['Boolean']['output']>;
  productInfo?: Maybe<PurchaseProductInfo>;
};

export type PurchaseOptionTitle = {
  __typename?: 'PurchaseOptionTitle';
  primary?: Maybe<Scalars['String']['output']>;
  secondary?: Maybe<Scalars['String']['output']>;
};

export type PurchaseProductInfo = {
  __typename?: 'PurchaseProductInfo';
  type?: Maybe<PurchaseProductType>;
  buttonText?: Maybe<Scalars['String']['output']>;
  link?: Maybe<Link>;
  paymentDataAndroid?: Maybe<StoreProduct>;
  paymentDataIos?: Maybe<StoreProduct>;
};

export type StoreProduct = {
  __typename?: 'StoreProduct';
  sku?: Maybe<Scalars['String']['output']>;
};

export type AvailablePromosInput = {
  source?: InputMaybe<Scalars['String']['input']>;
  listingId: Scalars['String']['input'];
};

export type AvailablePromos = {
  __typename?: 'AvailablePromos';
  itemActions?: Maybe<ItemActions>;
  userContext?: Maybe<PromotionUserContext>;
};

export type PromotionUserContext = {
  __typename?: 'PromotionUserContext';
  subscriptionsToAcquire?: Maybe<Array<IapSubscription>>;
};

/** A subscription that the platform's store sells. */
export type IapSubscription = {
  __typename?: 'IAPSubscription';
  promoType?: Maybe<Scalars['String']['output']>;
  subscriptionTerm?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subtitleToDisplay?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  buttonText?: Maybe<Scalars['String']['output']>;
  decoratorToDisplay?: Maybe<Scalars['String']['output']>;
  help?: Maybe<Scalars['String']['output']>;
  iconUrl?: Maybe<Scalars['String']['output']>;
  isPurchased?: Maybe<Scalars['Boolean']['output']>;
  freeTrialAvailable?: Maybe<Scalars['Boolean']['output']>;
  freeTrialPriceToDisplay?: Maybe<Scalars['String']['output']>;
  confirmationMessage?: Maybe<Scalars['String']['output']>;
  confirmationInterstitial?: Maybe<ConfirmationInterstitial>;
  subscriptionDescription?: Maybe<SubscriptionDescription>;
  headerSellFaster?: Maybe<PromoHeaderSellFaster>;
  headerSubscriptionFaster?: Maybe<PromoHeaderSellFaster>;
  paymentDataAndroid?: Maybe<PromotionPaymentData>;
  paymentDataIos?: Maybe<PromotionPaymentData>;
  paymentDataWeb?: Maybe<PromotionPaymentData>;
};

export type ConfirmationInterstitial = {
  __typename?: 'ConfirmationInterstitial';
  title?: Maybe<Scalars['String']['output']>;
  buttonText?: Maybe<Scalars['String']['output']>;
  decorator?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Array<Scalars['String']['output']>>;
};

export type SubscriptionDescription = {
  __typename?: 'SubscriptionDescription';
  details?: Maybe<Array<ValueProposition>>;
  price?: Maybe<Scalars['String']['output']>;
  interval?: Maybe<Scalars['String']['output']>;
};

export type ValueProposition = {
  __typename?: 'ValueProposition';
  iconVariant?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  subtitle?: Maybe<Scalars['String']['output']>;
};

/** The price of an offer in one platform's store. */
export type PromotionPaymentData = {
  __typename?: 'PromotionPaymentData';
  priceToDisplay?: Maybe<Scalars['String']['output']>;
  monthlyPrice?: Maybe<Scalars['String']['output']>;
  subscriptionOriginalPrice?: Maybe<Scalars['String']['output']>;
  altDecoratorToDisplay?: Maybe<Scalars['String']['output']>;
  isFreeTrial?: Maybe<Scalars['Boolean']['output']>;
  promotionalOffer?: Maybe<PromotionalOffer>;
};

export type PromotionalOffer = {
  __typename?: 'PromotionalOffer';
  percentageOff?: Maybe<Scalars['Int']['output']>;
  priceToDisplay?: Maybe<Scalars['String']['output']>;
};

export type PremiumLandingPageLabels = {
  __typename?: 'PremiumLandingPageLabels';
  labels?: Maybe<Array<PremiumLabelEntry>>;
  placements?: Maybe<Array<PremiumPlacement>>;
};

export type PremiumLabelEntry = {
  __typename?: 'PremiumLabelEntry';
  key?: Maybe<Scalars['String']['output']>;
  value?: Maybe<PremiumLabel>;
};

export type PremiumLabel = {
  __typename?: 'PremiumLabel';
  icon?: Maybe<PremiumIcons>;
  entryPoint?: Maybe<Scalars['String']['output']>;
  landingPageTitle?: Maybe<Scalars['String']['output']>;
  /** The `source` of the offer that the landing page asks for. */
  sortKey?: Maybe<Scalars['String']['output']>;
  subLabels?: Maybe<PremiumSubLabels>;
};

export type PremiumSubLabels = {
  __typename?: 'PremiumSubLabels';
  freeTrial?: Maybe<Scalars['String']['output']>;
};

/** A place in the app with the keys of the labels that it shows. */
export type PremiumPlacement = {
  __typename?: 'PremiumPlacement';
  key?: Maybe<PremiumLandingPagePlacementKey>;
  value?: Maybe<Scalars['String']['output']>;
  valueArray?: Maybe<Array<Scalars['String']['output']>>;
};

export type PromotionCategoriesForBusinessAccountInput = {
  businessAccountId: Scalars['ID']['input'];
};

export type PromotionCategories = {
  __typename?: 'PromotionCategories';
  categories?: Maybe<Array<PromotionCategory>>;
};

export type PromotionCategory = {
  __typename?: 'PromotionCategory';
  /** A category of the second level, or "ALL". */
  categoryId?: Maybe<Scalars['String']['output']>;
  criteria?: Maybe<Scalars['String']['output']>;
  placements?: Maybe<PromotionPlacements>;
};

export type PromotionPlacements = {
  __typename?: 'PromotionPlacements';
  available?: Maybe<Scalars['Int']['output']>;
  total?: Maybe<Scalars['Int']['output']>;
  used?: Maybe<Scalars['Int']['output']>;
};

/** What a provider offers, whether posted here or by the partner. */
export type ServiceListing = {
  id: Scalars['ID']['output'];
  businessName?: Maybe<Scalars['String']['output']>;
  businessLocation?: Maybe<Scalars['String']['output']>;
  categoryName?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  location?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  backgroundImageUrl?: Maybe<Scalars['String']['output']>;
  yearsInBusiness?: Maybe<Scalars['Int']['output']>;
  numberOfHires?: Maybe<Scalars['Int']['output']>;
  numberOfEmployees?: Maybe<Scalars['Int']['output']>;
  hasBackgroundCheck?: Maybe<Scalars['Boolean']['output']>;
  licenseVerified?: Maybe<Scalars['Boolean']['output']>;
  isTopPro?: Maybe<Scalars['Boolean']['output']>;
  rating?: Maybe<ServiceRating>;
  numReviews?: Maybe<Scalars['Int']['output']>;
  reviews?: Maybe<Array<Scalars['String']['output']>>;
  serviceReviews?: Maybe<Array<ServiceReview>>;
  reviewsSource?: Maybe<ReviewsSource>;
  featuredReview?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<KeyLabel>>;
  responseTimeHours?: Maybe<Scalars['Float']['output']>;
  quote?: Maybe<ServiceQuote>;
  additionalDetails?: Maybe<Array<KeyLabel>>;
};

export type ModularFeedThumbtackService = ServiceListing & {
  __typename?: 'ModularFeedThumbtackService';
  id: Scalars['ID']['output'];
  businessName?: Maybe<Scalars['String']['output']>;
  businessLocation?: Maybe<Scalars['String']['output']>;
  categoryName?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  location?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  backgroundImageUrl?: Maybe<Scalars['String']['output']>;
  yearsInBusiness?: Maybe<Scalars['Int']['output']>;
  numberOfHires?: Maybe<Scalars['Int']['output']>;
  numberOfEmployees?: Maybe<Scalars['Int']['output']>;
  hasBackgroundCheck?: Maybe<Scalars['Boolean']['output']>;
  licenseVerified?: Maybe<Scalars['Boolean']['output']>;
  isTopPro?: Maybe<Scalars['Boolean']['output']>;
  rating?: Maybe<ServiceRating>;
  numReviews?: Maybe<Scalars['Int']['output']>;
  reviews?: Maybe<Array<Scalars['String']['output']>>;
  serviceReviews?: Maybe<Array<ServiceReview>>;
  reviewsSource?: Maybe<ReviewsSource>;
  featuredReview?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<KeyLabel>>;
  responseTimeHours?: Maybe<Scalars['Float']['output']>;
  quote?: Maybe<ServiceQuote>;
  additionalDetails?: Maybe<Array<KeyLabel>>;
  /** The partner's page. */
  iframeUrl?: Maybe<Scalars['String']['output']>;
};

export type ModularFeedInHouseService = ServiceListing & {
  __typename?: 'ModularFeedInHouseService';
  id: Scalars['ID']['output'];
  businessName?: Maybe<Scalars['String']['output']>;
  businessLocation?: Maybe<Scalars['String']['output']>;
  categoryName?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  location?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  backgroundImageUrl?: Maybe<Scalars['String']['output']>;
  yearsInBusiness?: Maybe<Scalars['Int']['output']>;
  numberOfHires?: Maybe<Scalars['Int']['output']>;
  numberOfEmployees?: Maybe<Scalars['Int']['output']>;
  hasBackgroundCheck?: Maybe<Scalars['Boolean']['output']>;
  licenseVerified?: Maybe<Scalars['Boolean']['output']>;
  isTopPro?: Maybe<Scalars['Boolean']['output']>;
  rating?: Maybe<ServiceRating>;
  numReviews?: Maybe<Scalars['Int']['output']>;
  reviews?: Maybe<Array<Scalars['String']['output']>>;
  serviceReviews?: Maybe<Array<ServiceReview>>;
  reviewsSource?: Maybe<ReviewsSource>;
  featuredReview?: Maybe<Scalars['String']['output']>;
  pills?: Maybe<Array<KeyLabel>>;
  responseTimeHours?: Maybe<Scalars['Float']['output']>;
  quote?: Maybe<ServiceQuote>;
  additionalDetails?: Maybe<Array<KeyLabel>>;
  /** Whom to write to. */
  ownerId?: Maybe<Scalars['Int']['output']>;
  projectImages?: Maybe<Array<Image>>;
};

export type ModularFeedTileThumbtackService = ModularFeedTile & {
  __typename?: 'ModularFeedTileThumbtackService';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  thumbtackService?: Maybe<ModularFeedThumbtackService>;
};

export type ModularFeedTileInHouseService = ModularFeedTile & {
  __typename?: 'ModularFeedTileInHouseService';
  tileId: Scalars['ID']['output'];
  tileType: ModularFeedTileType;
  moduleId?: Maybe<Scalars['ID']['output']>;
  moduleRank?: Maybe<Scalars['Int']['output']>;
  moduleType?: Maybe<Scalars['String']['output']>;
  inHouseService?: Maybe<ModularFeedInHouseService>;
};

export type KeyLabel = {
  __typename?: 'KeyLabel';
  key?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
};

export type ServiceRating = {
  __typename?: 'ServiceRating';
  key?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['Float']['output']>;
  formatted?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
};

export type ServiceReview = {
  __typename?: 'ServiceReview';
  author?: Maybe<Scalars['String']['output']>;
  profileImage?: Maybe<Scalars['String']['output']>;
  rating?: Maybe<Scalars['Float']['output']>;
  text?: Maybe<Scalars['String']['output']>;
  createdDate?: Maybe<Scalars['String']['output']>;
};

export type ServiceQuote = {
  __typename?: 'ServiceQuote';
  startingCost?: Maybe<Scalars['Float']['output']>;
  endingCost?: Maybe<Scalars['Float']['output']>;
  rate?: Maybe<Scalars['String']['output']>;
  costUnit?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
};

/** A service as its poster manages it. */
export type ServicePost = {
  __typename?: 'ServicePost';
  id: Scalars['ID']['output'];
  userId?: Maybe<Scalars['Int']['output']>;
  businessName?: Maybe<Scalars['String']['output']>;
  businessLocation?: Maybe<Scalars['String']['output']>;
  categoryId?: Maybe<Scalars['ID']['output']>;
  categoryName?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  location?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  projectImages?: Maybe<Array<Image>>;
  yearsInBusiness?: Maybe<Scalars['Int']['output']>;
  yearFounded?: Maybe<Scalars['Int']['output']>;
  rating?: Maybe<ServiceRating>;
  numReviews?: Maybe<Scalars['Int']['output']>;
  serviceReviews?: Maybe<Array<ServiceReview>>;
  reviewsSource?: Maybe<ReviewsSource>;
  pills?: Maybe<Array<KeyLabel>>;
  quote?: Maybe<ServiceQuote>;
  additionalDetails?: Maybe<Array<KeyLabel>>;
  status?: Maybe<ServiceStatusLabel>;
  actions?: Maybe<Array<ServiceAction>>;
  createdDate?: Maybe<Scalars['String']['output']>;
  updatedDate?: Maybe<Scalars['String']['output']>;
  expirationDate?: Maybe<Scalars['String']['output']>;
  lastRepostedDate?: Maybe<Scalars['String']['output']>;
  daysLeft?: Maybe<Scalars['Int']['output']>;
};

export type ServiceStatusLabel = {
  __typename?: 'ServiceStatusLabel';
  value?: Maybe<ServiceStatus>;
  label?: Maybe<Scalars['String']['output']>;
};

export type MyServices = {
  __typename?: 'MyServices';
  services?: Maybe<Array<ServicePost>>;
};

/** Refused input comes back in `errors`, not as an error of the request. */
export type ServicePostResponse = {
  __typename?: 'ServicePostResponse';
  service?: Maybe<ServicePost>;
  errors?: Maybe<Array<ServiceListingError>>;
};

export type ServiceListingError = {
  __typename?: 'ServiceListingError';
  code?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  detail?: Maybe<Scalars['String']['output']>;
  source?: Maybe<ServiceListingErrorSource>;
};

export type ServiceListingErrorSource = {
  __typename?: 'ServiceListingErrorSource';
  pointer?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
};

export type ValidateServiceListingInput = {
  analyticsId?: InputMaybe<Scalars['String']['input']>;
  formValues: ServiceFormValuesInput;
};

export type CreateServiceListingInput = {
  analyticsId?: InputMaybe<Scalars['String']['input']>;
  formValues: ServiceFormValuesInput;
  paymentDetails?: InputMaybe<ServicePaymentDetailsInput>;
};

export type UpdateServiceListingInput = {
  servicePostId: Scalars['ID']['input'];
  analyticsId?: InputMaybe<Scalars['String']['input']>;
  formValues: ServiceFormValuesInput;
  version?: InputMaybe<Scalars['Int']['input']>;
};

export type RepostServiceListingInput = {
  servicePostId: Scalars['ID']['input'];
  analyticsId?: InputMaybe<Scalars['String']['input']>;
  paymentDetails?: InputMaybe<ServicePaymentDetailsInput>;
};

/** On an update, what is left out is removed; only the photo stays. */
export type ServiceFormValuesInput = {
  businessName?: InputMaybe<Scalars['String']['input']>;
  introduction?: InputMaybe<Scalars['String']['input']>;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  /** A ZIP code. */
  location?: InputMaybe<Scalars['String']['input']>;
  yearFounded?: InputMaybe<Scalars['Int']['input']>;
  quoteMinCents?: InputMaybe<Scalars['Int']['input']>;
  quoteMaxCents?: InputMaybe<Scalars['Int']['input']>;
  quoteRate?: InputMaybe<Scalars['ID']['input']>;
  servicePhotoId?: InputMaybe<Scalars['ID']['input']>;
  numReviews?: InputMaybe<Scalars['Int']['input']>;
  rating?: InputMaybe<Scalars['Float']['input']>;
  reviews?: InputMaybe<Array<ServiceReviewInput>>;
  reviewsSource?: InputMaybe<ReviewsSource>;
};

export type ServiceReviewInput = {
  author?: InputMaybe<Scalars['String']['input']>;
  profileImage?: InputMaybe<Scalars['String']['input']>;
  rating?: InputMaybe<Scalars['Float']['input']>;
  text?: InputMaybe<Scalars['String']['input']>;
  createdDate?: InputMaybe<Scalars['String']['input']>;
};

export type ServicePaymentDetailsInput = {
  paymentAmount?: InputMaybe<MoneyInput>;
  paymentMethodId?: InputMaybe<Scalars['String']['input']>;
};

export type MoneyInput = {
  currency?: InputMaybe<Scalars['String']['input']>;
  value?: InputMaybe<Scalars['Float']['input']>;
};

export type ServicePostPurchaseReviewInput = {
  variant: ServicePostPurchaseReviewVariant;
  categoryId?: InputMaybe<Scalars['ID']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

export type ServicePostPurchaseReview = {
  __typename?: 'ServicePostPurchaseReview';
  securityFlag?: Maybe<ServicePostSecurityFlag>;
  displayOrderDetails?: Maybe<DisplayOrderDetails>;
  evaluatePurchase?: Maybe<ServicePurchaseEvaluation>;
  purchaseConfirmation?: Maybe<ServicePurchaseConfirmation>;
  valueProps?: Maybe<Array<Scalars['String']['output']>>;
};

export type DisplayOrderDetails = {
  __typename?: 'DisplayOrderDetails';
  isFreePost?: Maybe<Scalars['Boolean']['output']>;
  details?: Maybe<Array<OrderDetail>>;
};

export type OrderDetail = {
  __typename?: 'OrderDetail';
  label?: Maybe<Scalars['String']['output']>;
  displayValue?: Maybe<Scalars['String']['output']>;
  strikeThroughValue?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['Float']['output']>;
};

export type ServicePurchaseEvaluation = {
  __typename?: 'ServicePurchaseEvaluation';
  expirationDate?: Maybe<Scalars['String']['output']>;
  hasInfoToDisplay?: Maybe<Scalars['Boolean']['output']>;
  purchaseOptions?: Maybe<Array<ServicePurchaseOption>>;
};

export type ServicePurchaseOption = {
  __typename?: 'ServicePurchaseOption';
  paymentDataAndroid?: Maybe<PromotionPaymentData>;
  paymentDataIos?: Maybe<PromotionPaymentData>;
};

export type ServicePurchaseConfirmation = {
  __typename?: 'ServicePurchaseConfirmation';
  postDuration?: Maybe<Scalars['String']['output']>;
  expirationDate?: Maybe<Scalars['String']['output']>;
  paymentBreakdown?: Maybe<PaymentBreakdown>;
};

export type PaymentBreakdown = {
  __typename?: 'PaymentBreakdown';
  subtotal?: Maybe<Money>;
  salesTax?: Maybe<Money>;
  total?: Maybe<Money>;
};

export type ServicesFormData = {
  __typename?: 'ServicesFormData';
  categories?: Maybe<Array<ServiceCategory>>;
  quoteRates?: Maybe<Array<ServiceQuoteRate>>;
};

export type ServiceCategory = {
  __typename?: 'ServiceCategory';
  id: Scalars['ID']['output'];
  displayName?: Maybe<Scalars['String']['output']>;
};

export type ServiceQuoteRate = {
  __typename?: 'ServiceQuoteRate';
  id: Scalars['ID']['output'];
  displayName?: Maybe<Scalars['String']['output']>;
  unitCost?: Maybe<Scalars['String']['output']>;
};

export type SuggestedServiceSearchTermsInput = {
  zipcode: Scalars['String']['input'];
};

export type SuggestedServiceSearchTerms = {
  __typename?: 'SuggestedServiceSearchTerms';
  suggestions?: Maybe<Array<SuggestedServiceSearchTerm>>;
};

export type SuggestedServiceSearchTerm = {
  __typename?: 'SuggestedServiceSearchTerm';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  displayName?: Maybe<Scalars['String']['output']>;
  imageUrl?: Maybe<Scalars['String']['output']>;
  activeServices?: Maybe<Scalars['Int']['output']>;
};

export type ServicesAutocompleteSuggestionsInput = {
  params: Array<SearchParam>;
};

/** A sign-in, or the channels for the code that it still needs. */
export type LoginResult = LoginSession | MfaOptions;

export type LoginSession = {
  __typename?: 'LoginSession';
  /** The user's id. */
  id: Scalars['Int']['output'];
  jwtToken: Scalars['String']['output'];
  refreshToken: Scalars['String']['output'];
  djangoToken: Scalars['String']['output'];
  /** The account is new. */
  isSignUp?: Maybe<Scalars['Boolean']['output']>;
};

export type MfaOptions = {
  __typename?: 'MfaOptions';
  challengeId?: Maybe<Scalars['String']['output']>;
  emailOption?: Maybe<MfaOption>;
  phoneOption?: Maybe<MfaOption>;
};

export type MfaOption = {
  __typename?: 'MfaOption';
  type?: Maybe<MfaType>;
  /** The address or number, masked. */
  redactedDisplayText?: Maybe<Scalars['String']['output']>;
};

export type RefreshedTokens = {
  __typename?: 'RefreshedTokens';
  jwtToken: Scalars['String']['output'];
  refreshToken: Scalars['String']['output'];
};

/** Which code was sent, and how. */
export type OneTimeCode = {
  __typename?: 'OneTimeCode';
  mfaReferenceId: Scalars['String']['output'];
  mfaType: MfaType;
};

export type MultifactorChallenge = {
  __typename?: 'MultifactorChallenge';
  userId?: Maybe<Scalars['ID']['output']>;
  mfaType?: Maybe<MfaType>;
  mfaReferenceId?: Maybe<Scalars['String']['output']>;
};

/** The answer to a one-time code that the server has demanded. */
export type MultifactorHeaderInfo = {
  otp?: InputMaybe<Scalars['String']['input']>;
  mfaType?: InputMaybe<MfaType>;
  mfaReferenceId?: InputMaybe<Scalars['String']['input']>;
  userId?: InputMaybe<Scalars['String']['input']>;
};

export type MultifactorCode = {
  __typename?: 'MultifactorCode';
  mfaReferenceId: Scalars['String']['output'];
  mfaType: Scalars['String']['output'];
  /** A sentence that says where the code went. */
  description?: Maybe<Scalars['String']['output']>;
};

export type CaptchaValidation = {
  __typename?: 'CaptchaValidation';
  valid: Scalars['Boolean']['output'];
};

export type PhoneNumberChange = {
  __typename?: 'PhoneNumberChange';
  referenceId: Scalars['String']['output'];
};

export type FederatedLoginInfoInput = {
  clientType: Scalars['String']['input'];
  provider: Scalars['String']['input'];
};

/** What an outside provider needs to sign the user in. */
export type FederatedLoginInfo = {
  __typename?: 'FederatedLoginInfo';
  scope?: Maybe<Array<Maybe<Scalars['String']['output']>>>;
  clientId?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  redirectUri?: Maybe<Scalars['String']['output']>;
};

/** One of the two tokens is given, depending on the platform. */
export type ConnectFacebookAccountInput = {
  accessToken?: InputMaybe<Scalars['String']['input']>;
  oidcToken?: InputMaybe<Scalars['String']['input']>;
};

export type User = {
  __typename?: 'User';
  id: Scalars['Int']['output'];
  profile?: Maybe<UserProfile>;
  account?: Maybe<UserAccount>;
  userCapabilities?: Maybe<UserCapabilities>;
};

export type CertaloApplication = {
  __typename?: 'CertaloApplication';
  applicantId?: Maybe<Scalars['ID']['output']>;
  /** Opens the capture flow of the outside service for a few minutes. */
  sdkToken?: Maybe<Scalars['String']['output']>;
};

export type UserAccount = {
  __typename?: 'UserAccount';
  email?: Maybe<Scalars['String']['output']>;
  facebookId?: Maybe<Scalars['String']['output']>;
  isTermsAccepted?: Maybe<Scalars['Boolean']['output']>;
  isPremium?: Maybe<Scalars['Boolean']['output']>;
  isPremiumFreeTrialAvailable?: Maybe<Scalars['Boolean']['output']>;
};

export type UserCapabilities = {
  __typename?: 'UserCapabilities';
  canAccessBusinessPortal?: Maybe<Scalars['Boolean']['output']>;
  canAccessBusinessTools?: Maybe<Scalars['Boolean']['output']>;
  canAccessPromotionResultOrItemPerformance?: Maybe<Scalars['Boolean']['output']>;
  canSellAnotherListing?: Maybe<Scalars['Boolean']['output']>;
  canSendPhotosInChat?: Maybe<Scalars['Boolean']['output']>;
  canSendQuickReplies?: Maybe<Scalars['Boolean']['output']>;
  hasAfterHoursAutoResponder?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * How others see a person. Private fields, such as the e-mail address and the whole phone number, are
 * null unless the caller asks for the own profile.
 */
export type UserProfile = {
  __typename?: 'UserProfile';
  userId?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  firstName?: Maybe<Scalars['String']['output']>;
  bio?: Maybe<Scalars['String']['output']>;
  avatars?: Maybe<UserAvatars>;
  avatarBadges?: Maybe<AvatarBadges>;
  badges?: Maybe<Array<ProfileBadge>>;
  dateJoined?: Maybe<Scalars['String']['output']>;
  /** A ready text, such as "Active today". */
  lastActive?: Maybe<Scalars['String']['output']>;
  responseTime?: Maybe<Scalars['String']['output']>;
  notActive?: Maybe<Scalars['Boolean']['output']>;
  sellerType?: Maybe<UserSellerType>;
  isAutosDealer?: Maybe<Scalars['Boolean']['output']>;
  isBusinessAccount?: Maybe<Scalars['Boolean']['output']>;
  isCertaloVerified?: Maybe<Scalars['Boolean']['output']>;
  isEmailVerified?: Maybe<Scalars['Boolean']['output']>;
  isPhoneNumberVerified?: Maybe<Scalars['Boolean']['output']>;
  isPremium?: Maybe<Scalars['Boolean']['output']>;
  isSubPrimeDealer?: Maybe<Scalars['Boolean']['output']>;
  businessAccountId?: Maybe<Scalars['String']['output']>;
  certaloVerificationStatus?: Maybe<LdCertaloStatus>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  c2cPhoneNumber?: Maybe<PhoneNumber>;
  clickToCallEnabled?: Maybe<Scalars['Boolean']['output']>;
  location?: Maybe<ProfileLocation>;
  publicLocation?: Maybe<PublicLocation>;
  publicLocationName?: Maybe<Scalars['String']['output']>;
  websiteLink?: Maybe<Scalars['String']['output']>;
  openingHours?: Maybe<Array<OpeningHours>>;
  businessInfo?: Maybe<BusinessInfo>;
  reviews?: Maybe<Array<ProfileReviews>>;
  ratingSummary?: Maybe<RatingSummary>;
  ratingAttributes?: Maybe<Array<RatingAttribute>>;
  itemsSold?: Maybe<Scalars['Int']['output']>;
  itemsPurchased?: Maybe<Scalars['Int']['output']>;
  followers?: Maybe<Scalars['Int']['output']>;
  following?: Maybe<Scalars['Int']['output']>;
  isFollowedByMe?: Maybe<Scalars['Boolean']['output']>;
  dailyStreak?: Maybe<Scalars['Int']['output']>;
  chatFeatures?: Maybe<ChatFeatures>;
  featureAttributes?: Maybe<ProfileFeatureAttributes>;
  profileFeatures?: Maybe<ProfileFeatures>;
};

export type UserAvatars = {
  __typename?: 'UserAvatars';
  normalImage?: Maybe<Scalars['String']['output']>;
  xlImage?: Maybe<Scalars['String']['output']>;
  squareImage?: Maybe<Scalars['String']['output']>;
  useDefaultAvatar?: Maybe<Scalars['Boolean']['output']>;
};

export type AvatarBadges = {
  __typename?: 'AvatarBadges';
  primaryBadge?: Maybe<Scalars['String']['output']>;
  secondaryBadge?: Maybe<Scalars['String']['output']>;
};

export type ProfileBadge = {
  __typename?: 'ProfileBadge';
  label?: Maybe<Scalars['String']['output']>;
  icon?: Maybe<Scalars['String']['output']>;
};

export type PhoneNumber = {
  __typename?: 'PhoneNumber';
  countryCode?: Maybe<Scalars['Int']['output']>;
  nationalNumber?: Maybe<Scalars['String']['output']>;
};

export type ProfileLocation = {
  __typename?: 'ProfileLocation';
  name?: Maybe<Scalars['String']['output']>;
  publicName?: Maybe<Scalars['String']['output']>;
  verified?: Maybe<Scalars['Boolean']['output']>;
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
};

export type PublicLocation = {
  __typename?: 'PublicLocation';
  name?: Maybe<Scalars['String']['output']>;
  formattedAddress?: Maybe<Scalars['String']['output']>;
  formattedLocationName?: Maybe<Scalars['String']['output']>;
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
};

export type OpeningHours = {
  __typename?: 'OpeningHours';
  day?: Maybe<Scalars['String']['output']>;
  hours?: Maybe<Array<Scalars['String']['output']>>;
};

export type BusinessInfo = {
  __typename?: 'BusinessInfo';
  publicLocation?: Maybe<PublicLocation>;
  openingHours?: Maybe<Array<OpeningHours>>;
  reviews?: Maybe<Array<ProfileReviews>>;
};

export type ProfileReviews = {
  __typename?: 'ProfileReviews';
  average?: Maybe<Scalars['Float']['output']>;
  attributionIcon?: Maybe<Scalars['String']['output']>;
  googleReviewsReadMoreUrl?: Maybe<Scalars['String']['output']>;
  title?: Maybe<Scalars['String']['output']>;
  userReviews?: Maybe<Array<UserReview>>;
};

export type UserReview = {
  __typename?: 'UserReview';
  text?: Maybe<Scalars['String']['output']>;
  profilePhotoUrl?: Maybe<Scalars['String']['output']>;
};

export type RatingSummary = {
  __typename?: 'RatingSummary';
  average?: Maybe<Scalars['Float']['output']>;
  count?: Maybe<Scalars['Int']['output']>;
  transactions?: Maybe<TransactionCounts>;
};

export type TransactionCounts = {
  __typename?: 'TransactionCounts';
  sold?: Maybe<Scalars['Int']['output']>;
};

/** A compliment, and how many people have given it. */
export type RatingAttribute = {
  __typename?: 'RatingAttribute';
  value?: Maybe<Scalars['String']['output']>;
  count?: Maybe<Scalars['Int']['output']>;
};

export type ChatFeatures = {
  __typename?: 'ChatFeatures';
  /** May be written to without a listing. */
  canUseP2P?: Maybe<Scalars['Boolean']['output']>;
};

export type ProfileFeatureAttributes = {
  __typename?: 'ProfileFeatureAttributes';
  clickToCallEnabled?: Maybe<Scalars['Boolean']['output']>;
};

export type ProfileFeatures = {
  __typename?: 'ProfileFeatures';
  canClickToCall?: Maybe<Scalars['Boolean']['output']>;
  canViewBusinessInfoInProfilePage?: Maybe<Scalars['Boolean']['output']>;
  canViewItemsFromThisSeller?: Maybe<Scalars['Boolean']['output']>;
  canViewProfileBio?: Maybe<Scalars['Boolean']['output']>;
  canViewStoreInventory?: Maybe<Scalars['Boolean']['output']>;
};

export type FetchBlockedUsersInput = {
  nextPageCursor?: InputMaybe<Scalars['String']['input']>;
};

export type BlockedUsersResponse = {
  __typename?: 'BlockedUsersResponse';
  blockedUsers?: Maybe<Array<UserProfile>>;
  nextPageCursor?: Maybe<Scalars['String']['output']>;
};

export type PossibleUserInterests = {
  __typename?: 'PossibleUserInterests';
  interests?: Maybe<Array<UserInterest>>;
};

export type SelectUserInterestsInput = {
  /** In the order of preference. */
  selections: Array<SelectedInterestInput>;
};

export type SelectedInterestInput = {
  id: Scalars['ID']['input'];
};

export type CloseAccountInput = {
  notes?: InputMaybe<Scalars['String']['input']>;
};

export type UserInterest = {
  __typename?: 'UserInterest';
  id: Scalars['ID']['output'];
  name?: Maybe<Scalars['String']['output']>;
  isSelected?: Maybe<Scalars['Boolean']['output']>;
  order?: Maybe<Scalars['Int']['output']>;
  categoryIds?: Maybe<Array<Scalars['ID']['output']>>;
};

export type VanityUrl = {
  __typename?: 'VanityUrl';
  url?: Maybe<Scalars['String']['output']>;
};

export type VanityUrlCheck = {
  __typename?: 'VanityUrlCheck';
  available?: Maybe<Scalars['Boolean']['output']>;
};

export type UserRelationship = {
  __typename?: 'UserRelationship';
  following?: Maybe<Scalars['Boolean']['output']>;
  blocked?: Maybe<Scalars['Boolean']['output']>;
};

export type PagedFollowingResponse = {
  __typename?: 'PagedFollowingResponse';
  userId?: Maybe<Scalars['Int']['output']>;
  relationships?: Maybe<Array<FollowRelationship>>;
  nextPageCursor?: Maybe<Scalars['String']['output']>;
};

export type FollowRelationship = {
  __typename?: 'FollowRelationship';
  followingUser?: Maybe<FollowingUser>;
  followsUser?: Maybe<FollowingUser>;
};

export type FollowingUser = {
  __typename?: 'FollowingUser';
  userId: Scalars['Int']['output'];
  name?: Maybe<Scalars['String']['output']>;
  publicLocationName?: Maybe<Scalars['String']['output']>;
  squareAvatarURL?: Maybe<Scalars['String']['output']>;
  isFollowedByMe?: Maybe<Scalars['Boolean']['output']>;
};

export type UserListingsResponse = {
  __typename?: 'UserListingsResponse';
  listings?: Maybe<Array<Listing>>;
  pageCursor?: Maybe<Scalars['String']['output']>;
};

export type ReportUserForm = {
  __typename?: 'ReportUserForm';
  reportUrl?: Maybe<Scalars['String']['output']>;
};

export type AutoBuyerProfile = {
  __typename?: 'AutoBuyerProfile';
  name?: Maybe<Scalars['String']['output']>;
  email?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
};

export type BuyerProfileInput = {
  name?: InputMaybe<Scalars['String']['input']>;
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
};

export type ItemIdInput = {
  itemId: Scalars['ID']['input'];
};

export type MerchantProfile = {
  __typename?: 'MerchantProfile';
  id: Scalars['ID']['output'];
  storeName?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  emailAddress?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  /** The user behind the store. */
  legacyUserOwner?: Maybe<Scalars['Int']['output']>;
  publicLocationName?: Maybe<Scalars['String']['output']>;
  ratingSummary?: Maybe<RatingSummary>;
  avatar?: Maybe<MerchantAvatar>;
  notActive?: Maybe<Scalars['Boolean']['output']>;
  websites?: Maybe<Array<Website>>;
  features?: Maybe<Array<MerchantFeature>>;
  businessInfo?: Maybe<BusinessInfo>;
};

export type MerchantAvatar = {
  __typename?: 'MerchantAvatar';
  small?: Maybe<Image>;
  medium?: Maybe<Image>;
  large?: Maybe<Image>;
};

export type Website = {
  __typename?: 'Website';
  url?: Maybe<Scalars['String']['output']>;
};

export type MerchantItemsResponse = {
  __typename?: 'MerchantItemsResponse';
  items?: Maybe<Array<Listing>>;
  continuationToken?: Maybe<Scalars['String']['output']>;
};

export type MerchantVanityUrl = {
  __typename?: 'MerchantVanityUrl';
  vanityName?: Maybe<Scalars['String']['output']>;
  merchantUuid?: Maybe<Scalars['ID']['output']>;
  typeId?: Maybe<Scalars['Int']['output']>;
  branchUrl?: Maybe<Scalars['String']['output']>;
  created?: Maybe<Scalars['String']['output']>;
  modified?: Maybe<Scalars['String']['output']>;
};

export type UserLocationWithIdInput = {
  userId: Scalars['String']['input'];
};

export type ApproximateLocation = {
  __typename?: 'ApproximateLocation';
  state?: Maybe<Scalars['String']['output']>;
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
};
