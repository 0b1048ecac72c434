export const ServicesEventTypes = { ServicesUIEvent: 'services_ui_event' } as const;

export const ServicesBrazeEventNames = {
  ServicesLandingScreenImpression: 'services_landing_screen_impression',
  ServicesOpenClick: 'services_open_click',
  ServicesTileClick: 'services_tile_click',
  ServicesCategoryClick: 'services_category_click',
} as const;

export const ServicesElementNames = {
  ServiceTile: 'ServiceTile',
  ContactProButton: 'ContactAPro',
  GetAQuoteButton: 'GetAQuote',
  EditButton: 'Edit',
  ServiceCategory: 'ServicesCategory',
  ServicesLandingScreen: 'ServicesLandingScreen',
  ServicesMyListingsScreen: 'ServicesMyListingsScreen',
} as const;

export const ServicesScreenNames = {
  ServicesBrowse: 'services_browse',
  ServicesSearch: 'services_search',
  ServicesCategories: 'popular_services',
  ServicesMyListingsScreen: 'MyServices',
} as const;

/** Tags that set a provider apart. */
export const ServiceBottomTags = { TopPro: 'Top Pro', LicenseVerified: 'License Verified' } as const;
