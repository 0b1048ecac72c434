import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { ServicePostingRoute } from '@/navigation/routes/services';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useWebViewNavigation } from '@/navigation/useWebViewNavigation';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import type { PostServicePurchaseScreenVariant, PostServiceSuccessScreenVariant } from '../ServicePostKeys';
import { entryMessages } from './entry.messages';

/** The moves into the posting of a service, and within it. */
export function useServicePostingNavigation() {
  const { formatMessage } = useIntl();
  const { navigate } = useStackNavigation();
  const { navigateToWebView } = useWebViewNavigation();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const links = useSettingsWebViewLinks();
  const open = (screen: string, params?: object) =>
    navigate(ServicePostingRoute.ServicePostingStack, { screen, params });
  return {
    /** With a service the form changes that one. */
    navigateToPostServiceOverview: (params?: { service: ServicePostFormValues }) =>
      open(ServicePostingRoute.PostServiceOverview, params),
    navigateToPostServicePurchase: (params: {
      variant: PostServicePurchaseScreenVariant;
      service?: ServicePostFormValues;
    }) => open(ServicePostingRoute.PostServicePurchase, params),
    navigateToPostServiceSuccess: (params: {
      variant: PostServiceSuccessScreenVariant;
      service?: ServicePostFormValues;
    }) => open(ServicePostingRoute.PostServiceSuccess, params),
    navigateToServicePostingRequest: () =>
      navigateToWebView({ url: links.PostAService, title: formatMessage(entryMessages.postAServicePage) }),
    navigateToServicesPostingPolicy: () => navigateToHelpArticle(HelpArticleId.ServicesPostingPolicy),
  };
}
