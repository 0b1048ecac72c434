import { Url } from './Url';

/** Paths of the website's pages. */
export const Urls = {
  home: '/',
  search: '/search',
  profile: (id: string | number) => Url.reverse('/p/:id/', { id }),
  discussion: (id: string | number) => Url.reverse('/discussions/:id/', { id }),
  account: '/account',
  searchAlerts: '/accounts/search-alerts',
  settings: '/accounts/settings',
  savedItems: '/saved/saved-lists',
  vanityUrl: '/account/vanity-url',
  inviteFriend: '/account/invite-friends',
  rateTransaction: (itemId: string | number) => Url.reverse('/item/:itemId/rate-transaction', { itemId }),
  login: '/login',
  loginWithEmail: '/login-with-email',
  resetPassword: '/reset-password',
  register: '/register',
  item: (id: string | number) => Url.reverse('/item/detail/:id', { id }),
  savedListings: (savedListId: string | number) =>
    Url.reverse('/saved/listings/:savedListId', { savedListId }),
  selling: '/selling',
  archivedOffers: '/selling/archived',
  promote: (itemId: string | number) => Url.reverse('/item/:itemId/promote', { itemId }),
  itemDashboard: (itemId: string | number) => Url.reverse('/item/:itemId/discussions', { itemId }),
  transactions: '/accounts/transactions',
  paymentAccounts: '/payments/accounts',
  receiptByItemId: (itemId: string | number) => Url.reverse('/payments/receipt/:itemId/', { itemId }),
  receiptByPaymentId: (paymentId: string | number) =>
    Url.reverse('/payments/:paymentId/receipt/', { paymentId }),
  inbox: '/inbox',
  contactUs: (topic = '') => `/support/contact-us/${topic}`,
};
