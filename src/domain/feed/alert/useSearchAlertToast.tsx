import type { ReactElement } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { LDSavedSearchElementName } from '@/analytics/search/searchNames';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import {
  SEARCH_ALERT_CONFLICT_ERROR_MESSAGE,
  SEARCH_ALERT_LIMIT_REACHED_ERROR_MESSAGE,
} from '@/domain/alerts/searchAlertConstants';
import { usePresentError } from '@/frame/usePresentError';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { FavoritesRoute } from '@/navigation/routes/search';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useSearchAnalytics } from '../analytics/useSearchAnalytics';
import { useProvideFeed } from '../FeedContext';
import { searchAlertMessages as messages } from './searchAlert.messages';
import { useSearchAlert } from './useSearchAlert';
import { useUpdateSearchAlertInCachedFeed } from './useUpdateSearchAlertInCachedFeed';

interface ToastCallbacks {
  /** Each callback runs once its toast has left. */
  searchSavedCallback?: () => void;
  searchRemovedCallback?: () => void;
}

/** Search alert toasts: what has become of the surrounding feed's alert, and what can be done about it. */
export function useSearchAlertToast() {
  const { formatMessage } = useIntl();
  const { white } = useTheme().palette.common;
  const { showToast } = useProvideToast();
  const { screenName } = useScreen();
  const navigation = useStackNavigation();
  const { trackSearchAlertToastManageClick, trackSearchAlertToastUndoClick } = useSearchAnalytics(screenName);
  const { searchAlertCount = 0 } = useProvideFeed();
  const { loading, saveSearchAlert, removeSearchAlert } = useSearchAlert();
  const { cacheUpdater, readAlertId } = useUpdateSearchAlertInCachedFeed();
  const presentError = usePresentError();
  const tell = (error: unknown) => presentError({ error });

  const show = (
    title: MessageDescriptor,
    icon: ReactElement,
    button: MessageDescriptor,
    onButtonPress: () => void,
    callback?: () => void,
  ) =>
    showToast({
      title: formatMessage(title),
      icon,
      buttonText: formatMessage(button),
      onButtonPress,
      callback,
    });

  const manage = useStableCallback(() => {
    trackSearchAlertToastManageClick();
    navigation.navigate(FavoritesRoute.SavedSearches, {
      createExternalCacheUpdater: (alertId) =>
        alertId === readAlertId() ? cacheUpdater(true, Math.max(0, searchAlertCount - 1)) : undefined,
    });
  });
  const undo = useStableCallback(async () => {
    if (loading) return;
    trackSearchAlertToastUndoClick();
    await saveSearchAlert(LDSavedSearchElementName.SaveSearchToast).then(() => showSet(), tell);
  });
  const remove = useStableCallback(async () => {
    if (loading) return;
    trackSearchAlertToastUndoClick();
    await removeSearchAlert(LDSavedSearchElementName.RemoveSearchToast).then(() => showRemoved(), tell);
  });

  const showSet = (callback?: () => void) =>
    show(messages.set, <CheckOutlined htmlColor={white} />, messages.manage, manage, callback);
  const showRemoved = (callback?: () => void) =>
    show(messages.removed, <UnblockOutlined htmlColor={white} />, messages.undo, undo, callback);
  const warning = <WarningOutlined htmlColor={white} />;

  return {
    /** Toast for an alert that was set or removed. */
    showSearchAlertToast: ({ searchSavedCallback, searchRemovedCallback }: ToastCallbacks = {}) =>
      readAlertId() ? showSet(searchSavedCallback) : showRemoved(searchRemovedCallback),

    /** Toast for an alert that could not be set. */
    showSearchAlertError(error: unknown) {
      const { title } = GraphGQLErrorParser(error);
      if (title === SEARCH_ALERT_CONFLICT_ERROR_MESSAGE) {
        show(messages.conflictError, warning, messages.remove, remove);
      } else if (title === SEARCH_ALERT_LIMIT_REACHED_ERROR_MESSAGE) {
        show(messages.limitError, warning, messages.manage, manage);
      } else {
        tell(error);
      }
    },
  };
}
