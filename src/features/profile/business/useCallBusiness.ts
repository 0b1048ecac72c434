import { useIntl } from 'react-intl';
import { AccountScreenNames, PublicProfileScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { formatPhoneNumber } from '@/config/format/phone';
import { useActionSheet } from '@/frame/useActionSheet';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { OpenURL } from '@/navigation/OpenURL';
import { callNumberMessage } from './business.messages';

/** Asks before it dials. */
export function useCallBusiness(screen: AccountScreenNames = AccountScreenNames.PublicProfileDealer) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  return (phoneNumber: string) => {
    LDAccountAnalyticsController.trackBusinessCallDialogueShareShow(screen);
    const number = formatPhoneNumber(phoneNumber) || phoneNumber;
    const options = [formatMessage(callNumberMessage, { number }), formatMessage(commonActions.cancel)];
    show({ options }, (index) => {
      const isCall = index === 0;
      const element = isCall ? PublicProfileScreenElement.Call : PublicProfileScreenElement.Cancel;
      LDAccountAnalyticsController.trackBusinessCallDialogueActionClick(element, screen);
      if (isCall) OpenURL.openDialerForNumer(phoneNumber);
    });
  };
}
