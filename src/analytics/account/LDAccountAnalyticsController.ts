import { logBrazeEvent } from '../braze';
import { type EventParams, logEvent } from '../logEvent';
import {
  AnalyticsActionType,
  AnalyticsElementType,
  type AnalyticsToggleValues,
  buildClickEventParams,
  buildScreenViewEventParams,
  buildUIEventParams,
} from '../uiEvent';
import {
  AccountEventName,
  type AccountScreenElement,
  AccountScreenNames,
  type AccountSettingsScreenElement,
  type AdvertisingPreferencesScreenElement,
  PublicProfileScreenElement,
} from './accountNames';

const { Click, Show } = AnalyticsActionType;
const { Button, Dialogue, Toggle } = AnalyticsElementType;
const {
  AdvertisingPreferences,
  CertaloVerified,
  ChangeProfilePhoto,
  InviteFriendsPromo,
  MyAccount,
  MyAccountSettings,
  MyAccountSettings_Name,
  MyAccountSettingsCustomProfile,
  PublicProfileUser,
} = AccountScreenNames;

type OwnElement = AccountScreenElement | AccountSettingsScreenElement | AdvertisingPreferencesScreenElement;

/** For the elements of one screen of the person's own account. */
const onScreen =
  (screen: AccountScreenNames, actionType: AnalyticsActionType) =>
  (element: OwnElement): void =>
    logEvent(AccountEventName.MyAccount, buildUIEventParams(screen, element, Button, actionType));

const logProfileClick = (screen: AccountScreenNames, element: string, params?: EventParams): void =>
  logEvent(AccountEventName.PublicProfile, { ...buildClickEventParams(screen, element, Button), ...params });

const logShare = (params: EventParams): void => {
  logEvent(AccountEventName.Share, params);
  logBrazeEvent(AccountEventName.Share, params);
};

/** What the person's own account and the public profiles report. */
export const LDAccountAnalyticsController = {
  trackMyAccountUIEventShow: onScreen(MyAccount, Show),
  trackMyAccountUIEventClick: onScreen(MyAccount, Click),
  trackMyAccountSettingsUIEventShow: onScreen(MyAccountSettings, Show),
  trackMyAccountSettingsUIEventClick: onScreen(MyAccountSettings, Click),
  trackUserSetVanityUrlElementShow: onScreen(MyAccountSettingsCustomProfile, Show),
  trackUserSetVanityUrlElementClick: onScreen(MyAccountSettingsCustomProfile, Click),
  trackUserChangeNameElementShow: onScreen(MyAccountSettings_Name, Show),
  trackUserChangeNameElementClick: onScreen(MyAccountSettings_Name, Click),
  trackUserPhotoChangeElementShow: onScreen(ChangeProfilePhoto, Show),
  trackUserPhotoChangeElementClick: onScreen(ChangeProfilePhoto, Click),
  trackUserCertaloVerifiedElementClick: onScreen(CertaloVerified, Click),
  trackAdvertisingSettingsShowEvent: onScreen(AdvertisingPreferences, Show),

  trackAdvertisingSettingsToggleEvent: (
    element: AdvertisingPreferencesScreenElement,
    value: AnalyticsToggleValues,
  ): void =>
    logEvent(AccountEventName.MyAccount, {
      ...buildClickEventParams(AdvertisingPreferences, element, Toggle),
      toggle_value: value,
    }),

  trackEmailVerificationUIEventShow: (screen: AccountScreenNames, element: OwnElement): void =>
    onScreen(screen, Show)(element),
  trackUserVerifiedEmailElementClick: (screen: AccountScreenNames, element: OwnElement): void =>
    onScreen(screen, Click)(element),

  trackInviteFriendsModalClickEvent: (element: string): void =>
    logShare(buildClickEventParams(InviteFriendsPromo, element, Button)),

  trackPublicProfileShareDialogueShow: (screen: AccountScreenNames): void =>
    logShare({
      ...buildScreenViewEventParams(screen),
      element_name: PublicProfileScreenElement.ShareReportDialogue,
      element_type: Dialogue,
    }),
  trackPublicProfileShareDialogueActionClick: (
    element: PublicProfileScreenElement,
    screen: AccountScreenNames,
  ): void => logEvent(AccountEventName.Share, buildClickEventParams(screen, element, Button)),

  trackPublicProfileElementClick: (screen: AccountScreenNames, element: PublicProfileScreenElement): void =>
    logProfileClick(screen, element),
  trackBusinessCallDialogueShareShow: (screen: AccountScreenNames): void =>
    logEvent(
      AccountEventName.PublicProfile,
      buildUIEventParams(screen, PublicProfileScreenElement.Call, Dialogue, Show),
    ),
  trackBusinessCallDialogueActionClick: (
    element: PublicProfileScreenElement,
    screen: AccountScreenNames,
  ): void => logProfileClick(screen, element),
  trackBusinessWebsiteClick: (screen: AccountScreenNames): void => logProfileClick(screen, 'Website'),
  trackBusinessAddressClick: (screen: AccountScreenNames): void => logProfileClick(screen, 'Address'),
  trackBusinessShowHoursClick: (element: string, screen: AccountScreenNames): void =>
    logProfileClick(screen, element),
  trackBusinessShowMoreClick: (element: PublicProfileScreenElement, screen: AccountScreenNames): void =>
    logProfileClick(screen, element),
  trackUserClickedItemFromUserProfile: (listingId: string): void =>
    logProfileClick(PublicProfileUser, 'Item', { listing_id: listingId }),
};
