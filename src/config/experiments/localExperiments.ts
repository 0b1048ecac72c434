import type { ExperimentName, Experiments, GateName } from './experiments';

/**
 * The groups of everybody on a local backend: features that are out of sight for people outside of their
 * experiment, but ready to be used.
 */
export const localExperiments: { [Name in ExperimentName]?: Partial<Experiments[Name]> } = {
  comms_p2p_chat: { public_profile_entry: true, inbox_entry: true },
  // The camera roll is offered too, as not every browser has a camera.
  'core_-_phoenix_rollout': { camera_roll_enabled: true },
  // The new list of own listings has a pill that leads to events and services.
  sell_my_listings_ui: { enabled: true },
  sell_vantaro_my_listings_banner: { showSellMoreSellFasterBanner: true, newVantaroLandingPage: true },
  explore_deal_feed_notification: { Notification: true },
  explore_image_search_v1: { 'Image Search': true },
  explore_shopping_comp_image_upload: { Image_upload: true },

  'gext-jobs-micro-profiles-v2': {
    microProfileTiles: [
      {
        id: 'working-hours',
        index: 2,
        title: 'When do you want to work?',
        type: 'MultiSelect',
        options: ['Full time', 'Part time', 'Evenings', 'Weekends'],
        submitButtonCTA: 'Show matching jobs',
      },
      {
        id: 'dream-job',
        index: 6,
        title: 'What job are you looking for?',
        type: 'Search',
        placeholder: 'Job title or company',
      },
    ],
  },
  'gext-jobs-category-interest-picker': {
    enabled: true,
    categoriesList: [
      { value: '10', displayValue: 'Retail' },
      { value: '25', displayValue: 'Catering' },
      { value: '7', displayValue: 'Construction' },
      { value: '20', displayValue: 'Health' },
      { value: '12', displayValue: 'Education' },
      { value: '29', displayValue: 'Logistics' },
      { value: '39', displayValue: 'Customer service' },
      { value: '6', displayValue: 'Administration' },
    ],
  },
  'gext-similar-jobs-screen': { enabled: true },
  'gext-services-autocomplete': { enabled: true },

  'services_-_local_events_phase_2_sea': { has_local_events_phase2_Sea: true },
  'local_-_events_filters_images_sea': { Images: true, event_filters: true },
  'services_-_local_news_mvp': { is_enabled: true },
  loop_community: { isEnabled: true, isSaveEnabled: true },
};

export const localGates: { [Name in GateName]?: boolean } = {
  comms_embedded_ably_badge_count: true,
  local_event_post_flow: true,
  local_event_edit_flow: true,
  local_event_management: true,
};
