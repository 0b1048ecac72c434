import { logEvent } from '../logEvent';
import { ownNames, type ValueOf } from '../ownNames';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '../uiEvent';
import { AccountEventName } from './accountNames';

const ProfileBottomSheetScreenName = ownNames('AddProfileLocationScreen');

const ProfileBottomSheetElementNames = ownNames(
  'ProfileBottomSheet',
  'AddLocation',
  'UseAnotherLocation',
  'CloseIcon',
);

/** What the user did before the sheet opened. */
export const ProfileBottomSheetOrigin = ownNames('AppLaunch', 'AuthFlow');
export type ProfileBottomSheetOrigin = ValueOf<typeof ProfileBottomSheetOrigin>;

export const ProfileBottomSheetError = { NoLocationFound: 'no_location_found' } as const;
export type ProfileBottomSheetError = ValueOf<typeof ProfileBottomSheetError>;

const { Click, LoadError, Show } = AnalyticsActionType;
const { Button, Modal } = AnalyticsElementType;
const { AddLocation, CloseIcon, ProfileBottomSheet, UseAnotherLocation } = ProfileBottomSheetElementNames;

const log = (
  element: ValueOf<typeof ProfileBottomSheetElementNames>,
  type: AnalyticsElementType,
  action: AnalyticsActionType,
  params?: { origin?: string; reason?: string },
) =>
  logEvent(AccountEventName.MyAccount, {
    ...buildUIEventParams(ProfileBottomSheetScreenName.AddProfileLocationScreen, element, type, action),
    ...params,
  });

const analytics = {
  trackLocationBottomSheetShow: (origin: ProfileBottomSheetOrigin) =>
    log(ProfileBottomSheet, Modal, Show, { origin }),
  trackAddProfileLocationClick: () => log(AddLocation, Button, Click),
  trackUseAnotherLocationClick: () => log(UseAnotherLocation, Button, Click),
  trackLocationBottomSheetDismiss: () => log(CloseIcon, Button, Click),
  trackBottomSheetLoadError: (reason: ProfileBottomSheetError) =>
    log(ProfileBottomSheet, Modal, LoadError, { reason }),
};

/** What the sheet reports that asks people for the place of their profile. */
export const useAddProfileLocationAnalytics = () => analytics;
