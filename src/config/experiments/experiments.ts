/** A question that the jobs feed asks between its tiles. */
export type JobPrompt = {
  id: string;
  /** Its place among the tiles. */
  index: number;
  title: string;
  type: 'MultiSelect' | 'Search';
  options?: string[];
  submitButtonCTA?: string;
  placeholder?: string;
};

export type JobInterest = { value: string; displayValue: string };

export type JobCategoryShortcut = { id: string; title: string };

const none = <Item>(): Item[] => [];

/** Places in the row of home tabs; those of equal rank keep their usual order. */
const homeTabRanks = {
  Jobs: 2,
  Services: 2,
  'Local Events': 2,
  Community: 2,
  Rentals: 2,
  Coupons: 2,
  'Local News': 2,
};

/**
 * Everything that the app reads of its experiments, under the service's own names and with the values for a
 * person outside of them. The local backend imports this file too, so it may import nothing of React Native.
 */
export const experiments = {
  // Shell, sign-in and account
  core_skeleton_loader_splash_screen: { enabled: false },
  'core_-_feed_transition_polish': { new_transition: false },
  'core_-_global_nav_bar_icon_ranking_test': { enabled: false, ...homeTabRanks },
  'core_-_global_nav_bar_icon_ranking_test_-_dma': { enabled: false, ...homeTabRanks },
  core_location_update: {
    showBottomSheetProfileLocation: false,
    showModalProfileLocation: false,
    showInPostFlow: false,
    valueProp: '',
  },
  'tns_-_new_signup-login_dialog_for_tos_and_design': { new_signup_login: false, legal_only: false },
  'tns_-_privacy_settings_screen': { privacy_settings_screen: false },
  tns_deactivation_deletion_account_row: { enabled: false },

  // Feed, search and item
  disc_fully_modular_home_feed: { seeMoreCta: true, moduleTitleSpaceStepForNoTitle: 0 },
  disc_good_deal_badge: { browse: true, search: true },
  disc_save_item_animation: { enabled: false },
  disc_promoted_item_posting_date: { daysLimit: 0 },
  disc_active_search_vertical_experience: { new_active_search_exp: false },
  disc_item_detail_single_cta_v2_national: {
    single_cta: false,
    single_cta_name: '',
    make_offer: false,
    new_make_offer: false,
  },
  explore_image_search_v1: { 'Image Search': false, 'Price on Feed': false, 'Image Resolution': 256 },
  explore_shopping_comp_image_upload: {
    'Image Search': false,
    'Price on Feed': false,
    Image_upload: false,
    'Highlight Image Search on Home': false,
    'Highlight Image Search in Active Search': false,
  },
  'explore_-_tabs_on_search_results_v2': { 'Tabs on Search results': false },
  'explore_-_similar_items_to_sold_items_in_chat': {
    'Similar alert ON': true,
    similar_items_to_request: 10,
    hours_w_no_response: 24,
  },
  explore_deal_feed_notification: { Notification: false },

  // Posting and selling
  'core_-_phoenix': { enabled: false },
  'core_-_phoenix_rollout': { enabled: false, camera_roll_enabled: false, max_photos: 5 },
  sell_my_listings_ui: { enabled: false },
  sell_promote_selling_dashboard_ctas: { isPrimaryBtnAndFlatBtn: false, isSingleBtnAndEllipsis: false },
  sell_gbb_tier_config: { enabled: false },
  sell_auto_responder: { enabled: false },
  sell_promoted_switching_purchase_flow: { enabled: false },
  sell_paywall_upsell: { showBottomSheet: false },
  sell_vantaro_my_listings_banner: { showSellMoreSellFasterBanner: false, newVantaroLandingPage: false },

  // Premium
  premium_chat_experience: { enabled: false, newChatBannerText: '', existingChatBannerText: '' },
  premium_early_access: {
    homeAndSearch: false,
    listingsMessage: 'Early access',
    postedMessage: 'Early access',
  },
  premium_weekly_takeover_lp: {
    isInsideChat: false,
    landingPageTitle: 'Be the first to see new items with Early Access',
    sortKey: 'browse',
  },

  // Chat and inbox
  comms_p2p_chat: { public_profile_entry: false, inbox_entry: false },
  loop_chat_unfurler: { enabled: false, chat_draft_delay: 500 },
  comms_inbox_notification_content_card: { showContentCard: false },

  // Cars
  autos_verified_checkout: { enabled: false },
  autos_verified_checkout_initial_system_message_seller_copy: { titleText: '', bodyText: '', actionText: '' },
  autos_start_verified_checkout_copy_buyer: { title: '', cta: '' },

  // Jobs
  'gext-jobs-apply-feed-improvement': { enabled: false },
  'gext-jobs-apply-feed-improvement-v2': { noLogo: false },
  'gext-jobs-apply-feed-improvement-v3': { enabled: false },
  'gext-jobs-apply-feed-improvement-v4': { noPostedDate: false, noEmployerRow: false },
  'gext-jobs-apply-feed-improvement-v5': { enabled: false },
  'gext-jobs-micro-profiles-v2': { microProfileTiles: none<JobPrompt>() },
  'gext-jobs-category-interest-picker': {
    enabled: false,
    categoriesList: none<JobInterest>(),
    maximumNumberOfSelections: 3,
  },
  'jobs_-_first_time_apply_cta': { tooltipEnabled: false, firstTimeCTAEnabled: false },
  'gext-similar-jobs-screen': { enabled: false },
  'gext-jobs-scroll-away-navigation': { HIBPinned: false, HIBUnpinned: false },
  gext_new_jobs_filter_flag: { enable_new_filters: false },
  'gext-jobs-high-intent-bar': { categoryOptions: none<JobCategoryShortcut>() },
  gext_post_flow_ftux_variant: { enabled: false },
  'vert-jobs-fab-color': { isNewColorEnabled: false },
  'vert-jobs-simplify-post-flow': { job_post_simplify_flow_enabled: false },

  // Services, rentals and coupons
  'gext-services-autocomplete': { enabled: false },
  'gext-services-direct-post': { isServicesPostingEnabled: true, isMyServicesEnabled: true },
  'gext-services-repost': { enabled: true },
  'gext-services-more-reviews': { enabled: true },
  'gext-services-tile-improvement': { isCategoryVisible: true },
  'gext-services-tile-improvement-v2': { isHiresAndTimeVisible: true },
  'gext-services-tile-improvement-v3': { isReviewVisible: true },
  'gext-services-cta': { ctaLabel: 'Get a quote' },
  'gext-rentals-map-view': { isDefaultMapViewEnabled: false },
  'gext-coupons-cta': { couponCtaCopy: 'Use coupon' },

  // Local events, news and community
  'services_-_local_events_phase_2_sea': { has_local_events_phase2_Sea: false },
  'local_-_events_filters_images_sea': { Images: false, event_filters: false },
  'services_-_local_news_mvp': { is_enabled: false },
  loop_community: { isEnabled: false, isSaveEnabled: false },
  loop_community_exposure_increase: { enabled: false },
};

export type Experiments = typeof experiments;
export type ExperimentName = keyof Experiments;

/** Switches without parameters. */
export const gates = {
  'gext-jobs-quick-apply': false,
  comms_embedded_ably_badge_count: false,
  autos_verified_checkout_initial_system_message: false,
  autos_verified_checkout_in_app_browser: false,
  /** Shipping isn't offered to people who post for the first time: they meet their buyers. */
  sell_no_shipping_for_first_time_posters: false,
  local_event_post_flow: false,
  local_event_edit_flow: false,
  local_event_management: false,
  /** Ad networks get the e-mail address in a form that only LiveRamp can read. */
  ads_liveramp: false,
  tns_public_profile: false,
};

export type GateName = keyof typeof gates;
