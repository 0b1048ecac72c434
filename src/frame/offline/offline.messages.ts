import { defineMessages } from 'react-intl';

export const offlineMessages = defineMessages({
  degraded: {
    id: 'NoNetworkConnectionBanner.degradedNetwork',
    defaultMessage: 'Network Connection Issues',
    description: 'Shown over the app while some requests fail to reach the server',
  },
  unstable: {
    id: 'NoNetworkConnectionBanner.unstableNetwork',
    defaultMessage: 'Unstable Internet Connection',
    description: 'Shown over the app while most requests fail to reach the server',
  },
  recovering: {
    id: 'NoNetworkConnectionBanner.recoveringNetwork',
    defaultMessage: 'Internet Connection Recovering',
    description: 'Shown over the app when requests reach the server again',
  },
  down: {
    id: 'NoNetworkConnectionBanner.downNetwork',
    defaultMessage: 'No Internet Connection',
    description: 'Shown over the app while the server can’t be reached',
  },
});
