import { ChatScreenElement, LDChatAnalyticsController } from '@/analytics/LDChatAnalyticsController';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

type Element = [name: ChatScreenElement, type: AnalyticsElementType];

const { Button, Banner, Header, Image, InAppMessage } = AnalyticsElementType;

const back: Element = [ChatScreenElement.Back, Button];
const help: Element = [ChatScreenElement.ReportHelp, Button];
const profile: Element = [ChatScreenElement.UserProfile, Header];
const item: Element = [ChatScreenElement.ItemDetail, Image];
const buyNow: Element = [ChatScreenElement.BuyNow, Button];
const makeOffer: Element = [ChatScreenElement.MakeOffer, Button];
const sellFaster: Element = [ChatScreenElement.SellFaster, Banner];

/** Logs what is shown and pressed in a conversation. */
export function useChatAnalytics() {
  const { userId, discussion, seller } = useDiscussionData();
  const role = LDChatAnalyticsController.getUserRole(userId, discussion?.sellerId ?? seller?.id);

  const log = (action: AnalyticsActionType, element: Element) => () =>
    LDChatAnalyticsController.trackChatScreenUIEvent(...element, action, role);
  const logSystemMessage = (action: AnalyticsActionType) => (text: string, actionPath?: string) =>
    LDChatAnalyticsController.trackChatUIEvent(
      'Chat',
      ChatScreenElement.SystemMessage,
      InAppMessage,
      action,
      role,
      actionPath,
      { text },
    );

  const { Show, Click } = AnalyticsActionType;
  return {
    logShowBack: log(Show, back),
    logClickBack: log(Click, back),
    logShowHelp: log(Show, help),
    logClickReportHelp: log(Click, help),
    logClickPin: log(Click, [ChatScreenElement.Pin, Button]),
    logClickUnpin: log(Click, [ChatScreenElement.Unpin, Button]),
    logShowUserProfile: log(Show, profile),
    logClickUserProfile: log(Click, profile),
    logShowItemDetail: log(Show, item),
    logClickItemDetail: log(Click, item),
    logShowBuyNow: log(Show, buyNow),
    logClickBuyNow: log(Click, buyNow),
    logShowMakeOffer: log(Show, makeOffer),
    logClickMakeOffer: log(Click, makeOffer),
    logShowSellFaster: log(Show, sellFaster),
    logClickSellFaster: log(Click, sellFaster),
    logShowSystemMessage: logSystemMessage(Show),
    logClickSystemMessage: logSystemMessage(Click),
    logClickCallForQuickAnswerCallOnFirstMessageToAutosDealer: log(Click, [
      ChatScreenElement.CallForQuickAnswer,
      Button,
    ]),
    logClickSuggestMeetup: log(Click, [ChatScreenElement.SuggestMeetup, Button]),
    logClickTapViewMap: log(Click, [ChatScreenElement.TapViewMap, Button]),
  };
}
