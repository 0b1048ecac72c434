import type { PropsWithChildren } from 'react';
import { useDevicePermissionAnalytics } from '@/analytics/useDevicePermissionAnalytics';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useCrashReporting } from '@/data/errors/useCrashReporting';
import { AdsProvider } from '@/domain/ads/AdsProvider';
import { FilterViewProvider } from '@/domain/filters/FilterViewProvider';
import { InboxAlertCountProvider } from '@/domain/inbox/InboxAlertCountProvider';
import { AddProfileLocationProvider } from '@/domain/location/profile/AddProfileLocationProvider';
import { UpdateLocationModalProvider } from '@/domain/location/profile/UpdateLocationModalProvider';
import { LDLivePermissionProvider } from '@/domain/permissions/push/LDLivePermissionProvider';
import { PushNotificationPermissionProvider } from '@/domain/permissions/push/PushNotificationPermissionProvider';
import { LDPhotoUploadProvider } from '@/domain/photos/LDPhotoUploadProvider';
import { LDSinglePhotoUploader } from '@/domain/photos/LDSinglePhotoUploader';
import { useListingDraftPreferencesFetchOnce } from '@/domain/selling/draft/listingPreferences';
import { LDLoadingContextProvider } from '@/kit/native/status/LDLoadingContextProvider';
import { LDTooltipProvider } from '@/kit/native/tooltip/LDTooltipProvider';
import { useGoogleAdExperimentBucketFetchOnce } from '@/state/googleAdExperimentBucket';
import type { InitialProps } from './App';
import { Nested } from './Nested';
import { AcceptTermsController } from './providers/AcceptTermsController';
import { E2EProvider } from './providers/E2EProvider';
import { LDAnalyticsProvider } from './providers/LDAnalyticsProvider';
import { LDAppUpgrade } from './providers/LDAppUpgrade';
import { PremiumProvider } from './providers/PremiumProvider';
import { PushNotificationsProvider } from './providers/PushNotificationsProvider';
import { RealtimeConnectionProvider } from './providers/RealtimeConnectionProvider';
import { SocialProvider } from './providers/SocialProvider';
import { useContentCards } from './providers/useContentCards';
import { useHandInPurchases } from './providers/useHandInPurchases';
import { useLogDeviceReconciliationEvent } from './useLogDeviceReconciliationEvent';

type LDAppProviderProps = PropsWithChildren<{ initialProps: InitialProps }>;

const PhotoUploads = ({ children }: PropsWithChildren) => (
  <LDPhotoUploadProvider uploader={LDSinglePhotoUploader}>{children}</LDPhotoUploadProvider>
);

const services = [
  RealtimeConnectionProvider,
  PhotoUploads,
  InboxAlertCountProvider,
  PushNotificationsProvider,
  LDLoadingContextProvider,
  LDTooltipProvider,
  FilterViewProvider,
  LDLivePermissionProvider,
  PushNotificationPermissionProvider,
  SocialProvider,
  PremiumProvider,
  AdsProvider,
  AcceptTermsController,
  LDAppUpgrade,
  AddProfileLocationProvider,
  UpdateLocationModalProvider,
];

/** The services that start with the app and that its screens share. */
export const LDAppProvider = ({ initialProps, children }: LDAppProviderProps) => {
  useCrashReporting();
  useLogDeviceReconciliationEvent();
  useListingDraftPreferencesFetchOnce();
  useGoogleAdExperimentBucketFetchOnce();
  useHandInPurchases();
  useContentCards();
  const { logDevicePermissionEvent } = useDevicePermissionAnalytics();
  useLogOnce(logDevicePermissionEvent);
  return (
    <LDAnalyticsProvider>
      <E2EProvider initialProps={initialProps}>
        <Nested providers={services}>{children}</Nested>
      </E2EProvider>
    </LDAnalyticsProvider>
  );
};
