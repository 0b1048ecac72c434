import { type EventParams, logEvent } from './logEvent';
import { MessageAnalyticsEventName } from './messageNames';
import { ownNames, type ValueOf } from './ownNames';
import { type AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from './uiEvent';

export const ChatScreenName = {
  ...ownNames('SuggestMeetUp', 'Chat', 'ChatCameraRoll', 'ChatSelectAlbum', 'ChatTakePhoto', 'ChatEditPhoto'),
  ChatCameraRollOtherAlbum: 'ChatCameraRoll_OtherAlbum',
} as const;
export type ChatScreenName = ValueOf<typeof ChatScreenName>;

export const ChatScreenElement = {
  ...ownNames(
    'Back',
    'BuyNow',
    'CallForQuickAnswer',
    'CameraRoll',
    'Cancel',
    'Done',
    'FlashAuto',
    'FlashOff',
    'FlashOn',
    'ItemDetail',
    'LearnMore',
    'MakeOffer',
    'MeetupMapReceived',
    'MeetupMapSent',
    'MessageUserProfile',
    'UserProfile',
    'Receipt',
    'ReportHelp',
    'Rotate',
    'Send',
    'SendMessage',
    'SendPic',
    'SuggestMeetup',
    'TakePhoto',
    'TapViewMap',
    'SystemMessage',
    'SellFaster',
  ),
  Pin: 'PinConversation',
  Unpin: 'UnpinConversation',
} as const;
export type ChatScreenElement = ValueOf<typeof ChatScreenElement>;

export const ChatUserRole = { Buyer: 'buyer', Seller: 'seller' } as const;
export type ChatUserRole = ValueOf<typeof ChatUserRole>;

/** The two places around which a spot to meet is suggested. */
export const SuggestMeetUpTab = ownNames('CurrentLocation', 'ItemLocation');
export type SuggestMeetUpTab = ValueOf<typeof SuggestMeetUpTab>;

type Id = string | number | null | undefined;

type ElementEvent = [
  elementName: ChatScreenElement,
  elementType: AnalyticsElementType,
  actionType: AnalyticsActionType,
];

type ChatEvent = [
  screenName: ChatScreenName,
  ...ElementEvent,
  userRole: ChatUserRole,
  actionPath?: string | null,
  systemMessageContext?: object | null,
];

const buildBaseChatUIEventParams = (...event: ChatEvent) => {
  const [screenName, elementName, elementType, actionType, userRole, actionPath, context] = event;
  return {
    ...buildUIEventParams(screenName, elementName, elementType, actionType),
    user_role: userRole,
    action_path: actionPath,
    system_message_context: context && JSON.stringify(context),
  };
};

const logChatUIEvent = (params: EventParams): void => logEvent(MessageAnalyticsEventName.Chat, params);

const trackPhotoEvent =
  (screenName: ChatScreenName) =>
  (...[elementName, elementType, actionType, numPhotos]: [...ElementEvent, numPhotos?: number]): void =>
    logChatUIEvent({
      ...buildBaseChatUIEventParams(screenName, elementName, elementType, actionType, ChatUserRole.Seller),
      num_photos: numPhotos,
    });

export const LDChatAnalyticsController = {
  buildBaseChatUIEventParams,
  logChatUIEvent,

  getUserRole: (userId: Id, sellerId: Id): ChatUserRole =>
    String(userId) === String(sellerId) ? ChatUserRole.Seller : ChatUserRole.Buyer,

  trackChatUIEvent: (...event: ChatEvent): void => logChatUIEvent(buildBaseChatUIEventParams(...event)),

  trackChatScreenUIEvent: (...event: [...ElementEvent, userRole: ChatUserRole]): void =>
    logChatUIEvent(buildBaseChatUIEventParams(ChatScreenName.Chat, ...event)),

  trackSuggestMeetUpUIEvent: (
    ...[elementName, elementType, actionType, userRole, tab]: [
      ...ElementEvent,
      userRole: ChatUserRole,
      tab?: SuggestMeetUpTab,
    ]
  ): void =>
    logChatUIEvent({
      ...buildBaseChatUIEventParams(
        ChatScreenName.SuggestMeetUp,
        elementName,
        elementType,
        actionType,
        userRole,
      ),
      tab_name: tab,
    }),

  /** Photo events count sellers' photos only. */
  trackChatTakePhotoUIEvent: trackPhotoEvent(ChatScreenName.ChatTakePhoto),
  trackChatCameraRollUIEvent: trackPhotoEvent(ChatScreenName.ChatCameraRoll),

  trackChatSellerShortcutResponsesEvent: (
    elementName: ChatScreenElement,
    actionType: AnalyticsActionType,
  ): void =>
    logChatUIEvent(
      buildBaseChatUIEventParams(
        ChatScreenName.Chat,
        elementName,
        AnalyticsElementType.Button,
        actionType,
        ChatUserRole.Seller,
      ),
    ),
};
