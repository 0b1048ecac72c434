import { DrawnLater } from './DrawnLater';

const loadServices = () =>
  import('@/features/ads/services/AdvertisingServices').then((module) => module.AdvertisingServices);

/** Ads load after the first screen: nobody opens the app for them. */
export const Advertising = () => <DrawnLater load={loadServices} />;
