/*
 * Fixes the names under which the steps of posting and editing an item report their screens and
 * controls. Each list goes through ownNames, which gives an object whose keys are also its values,
 * so the name at a call site is the text that is sent. An element name does not always identify a
 * control by itself, because several recur between steps; the screen name has to go with it.
 */
import { ownNames, type ValueOf } from '../ownNames';

/**
 * Every PostItem screen has an EditItem twin, which keeps creating and editing apart.
 * EditItem4_FinishPPPSubsUpsellLearnMore is the one name without a twin.
 */
export const PostFlowScreenName = ownNames(
  'PostItem1_Photo',
  'PostItem2_Details',
  'PostItem3_Price',
  'PostItem4_Delivery',
  'PostItem4_FinishPPPSubs',
  'PostItem4_FinishPPPSubsSeeMore',
  'PostItem5_AfterPost',
  'EditItem1_Photo',
  'EditItem2_Details',
  'EditItem3_Price',
  'EditItem4_Delivery',
  'EditItem4_FinishPPPSubs',
  'EditItem4_FinishPPPSubsSeeMore',
  'EditItem4_FinishPPPSubsUpsellLearnMore',
  'EditItem5_AfterPost',
);
export type PostFlowScreenName = ValueOf<typeof PostFlowScreenName>;

export const PostFlowShippingFtueScreenName = 'PostFlowShippingFtue';

/**
 * Cancel and TermsOfService recur in PostFlowStepFourElement, and Edit in PostFlowStepOneElement.
 * Renaming one here leaves those copies as they were.
 */
export const PostFlowElement = ownNames(
  'Back',
  'Cancel',
  'CheckOutLindoraMotors',
  'Close',
  'ConfirmAndPost',
  'Discard',
  'DiscardEditsDialog',
  'Done',
  'Edit',
  'LearnMoreUpsell',
  'Next',
  'PackageOption',
  'Post',
  'PostsRemainingBanner',
  'PrivacyPolicy',
  'RestorePurchases',
  'SeeMore',
  'Subscribe',
  'SubscribeSignUp',
  'TermsOfService',
  'X',
);

export const PostFlowStepOneElement = ownNames(
  'AddPhoto',
  'Albums',
  'CameraRoll',
  'CoverPhoto',
  'CoverPhotoDelete',
  'Delete',
  'Edit',
  'FlashOff',
  'FlashOn',
  'Photo',
  'Reset',
  'Rotate',
  'SelectPhoto',
  'TakePhoto',
  'TitleName',
);

export const PostFlowStepTwoElement = ownNames('SelectCategory');

export const PostFlowStepThreeElement = ownNames('Firm', 'FirmOnPrice', 'NotFirm', 'Price', 'SellFaster');

/**
 * The toggles here say which control was used and PostFlowStepFourSubElement says what it became:
 * ShipToggle pairs with Ship or NoShip.
 */
export const PostFlowStepFourElement = ownNames(
  'BuyNowHelp',
  'BuyNowToggle',
  'Cancel',
  'EditLocation',
  'Enable',
  'EnterZipcode',
  'GetMyLocation',
  'HazardousMaterialHelp',
  'HazardousMaterialPolicy',
  'HazardousMaterialToggle',
  'HelpMeDecide',
  'NotNow',
  'PackageSizeListItem',
  'QrCodeHelp',
  'QrCodePolicy',
  'QrCodeToggle',
  'Save',
  'ShipToggle',
  'Shipping',
  'ShippingHelp',
  'ShippingPolicy',
  'TermsOfService',
  'TurnOnLocationDialogue',
);

/** The state that a toggle of the delivery step has taken. */
export const PostFlowStepFourSubElement = ownNames(
  'Ship',
  'NoShip',
  'BuyNow',
  'NoBuyNow',
  'Hazardous',
  'NotHazardous',
  'QrCodeRequested',
  'QrCodeNotRequested',
);

export const PostFlowStepFiveElement = ownNames('ItemDetail', 'PostAnother', 'SellFaster', 'Share');

export const PostFlowShippingFtueElement = ownNames('GotIt', 'LearnHowShipping');

/** Where photos were picked. */
export const PhotoAlbumType = ownNames('CameraRoll', 'OtherAlbum');
export type PhotoAlbumType = ValueOf<typeof PhotoAlbumType>;
