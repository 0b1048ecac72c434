import { useApolloClient } from '@apollo/client/react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { refetchOpen } from '@/data/cache/refetchOpen';
import { useAction } from '@/frame/useAction';
import { EvaluatePaywallCategoryDocument } from '@/graphql/generated/paid-posting';
import {
  FetchPromotionUserContextDocument,
  FetchStandalonePromotionDocument,
} from '@/graphql/generated/promotions';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { platformStore } from '@/platform/services/platformStore';
import { useAuthUserContext } from '../session/AuthUserProvider';
import { purchaseMessages } from './purchase.messages';
import { restoreMessages as messages } from './restore.messages';
import { restorePurchases } from './restorePurchases';
import { useNotice } from './useNotice';

/** What sells subscriptions, and mustn't go on doing so to those who have them. */
const OFFERS = [
  FetchPromotionUserContextDocument,
  FetchStandalonePromotionDocument,
  EvaluatePaywallCategoryDocument,
];

/** Finds what was bought on another phone or before a new installation, and says what that is. */
export function useRestorePurchases() {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();
  const { showToast } = useProvideToast();
  const { refetch: refetchUser } = useAuthUserContext();
  const tellNotice = useNotice();

  const tell = (title: MessageDescriptor, message: MessageDescriptor) =>
    LDCommonNavs.presentError({
      ldException: { title: formatMessage(title), message: formatMessage(message) },
    });

  function tellFound(found: Awaited<ReturnType<typeof restorePurchases>>) {
    if (found === 'cancelled') return;
    if (!found) return tell(messages.unreachable, messages.tryAgain);
    if (found.titles.length > 0) {
      refetchUser(AccountRefreshSource.PREMIUM_LANDING);
      refetchOpen(client, ...OFFERS);
      return showToast({ title: formatMessage(messages.restored, { titles: found.titles.join(' · ') }) });
    }
    if (found.isAwaited) return tellNotice(purchaseMessages.unknownTitle, purchaseMessages.pending);
    tellNotice(messages.nothing, found.isForOtherAccount ? purchaseMessages.owned : messages.nothingFound);
  }

  return useAction(async () => {
    if (!platformStore.isAvailable) return tell(purchaseMessages.absentTitle, purchaseMessages.absent);
    startLoading();
    tellFound(await restorePurchases(client).finally(stopLoading));
  }).run;
}
