import { type QuickReply, BusinessAccountRoute as Route } from '@/navigation/routes/account';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAutoResponderEnabled, useQuickRepliesEnabled } from './useBusinessTools';

/** The ways to the tools of a business. Where its account lacks one, they lead to what it is good for. */
export function useBusinessAccountNavigation() {
  const navigation = useStackNavigation();
  const { canSendQuickReplies } = useQuickRepliesEnabled();
  const { hasAfterHoursAutoResponder } = useAutoResponderEnabled();
  return {
    navigateToBusinessTools: () => navigation.navigate(Route.BusinessTools, {}),
    navigateToQuickReplies: () =>
      navigation.navigate(canSendQuickReplies ? Route.QuickReplies : Route.UpsellQuickReplies, {}),
    navigateToCreateQuickReply: ({ quickReply }: { quickReply?: QuickReply } = {}) =>
      navigation.navigate(Route.CreateEditQuickReply, { quickReply }),
    navigateToAutoResponder: () =>
      navigation.navigate(hasAfterHoursAutoResponder ? Route.AutoResponder : Route.UpsellAutoResponder, {}),
  };
}
