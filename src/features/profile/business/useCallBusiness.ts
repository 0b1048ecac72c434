import { AccountScreenNames, PublicProfileScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { useCallPhoneNumber } from '@/frame/useCallPhoneNumber';

/** Calls a business, and reports what people say when they are asked first. */
export function useCallBusiness(screen: AccountScreenNames = AccountScreenNames.PublicProfileDealer) {
  const { showCallDialog } = useCallPhoneNumber({
    onAsk: () => LDAccountAnalyticsController.trackBusinessCallDialogueShareShow(screen),
    onAnswer: (isCall) => {
      const element = isCall ? PublicProfileScreenElement.Call : PublicProfileScreenElement.Cancel;
      LDAccountAnalyticsController.trackBusinessCallDialogueActionClick(element, screen);
    },
  });
  return showCallDialog;
}
