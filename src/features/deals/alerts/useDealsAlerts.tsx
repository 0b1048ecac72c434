import { useIntl } from 'react-intl';
import { logBrazeEvent } from '@/analytics/braze';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useHasAuthTokens } from '@/state/session/session';
import { selectDealsAlertsEnabled, setDealsAlertsEnabled } from '@/state/slices/deals';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { alertMessages as messages } from '../deals.messages';
import { DealsBrazeEventNames } from './dealsAnalytics';

/** Milliseconds until the sign-in has left: it would cover the toast. */
const AFTER_SIGN_IN = 1000;

/** Daily notifications of new deals. The switch lies on the phone; marketing sends them by its events. */
export function useDealsAlerts() {
  const { formatMessage } = useIntl();
  const { white } = useTheme().palette.common;
  const dispatch = useAppDispatch();
  const { showToast } = useProvideToast();
  const { navigateToAuth } = useAuthNavigation();
  const isAuthed = useHasAuthTokens();
  const dealsAlertsEnabled = useAppSelector(selectDealsAlertsEnabled);

  function save() {
    dispatch(setDealsAlertsEnabled(true));
    logBrazeEvent(DealsBrazeEventNames.DealsAlertCreated);
    showToast({ title: formatMessage(messages.set), icon: <CheckOutlined htmlColor={white} /> });
  }

  return {
    dealsAlertsEnabled,
    /** Switches the notifications on, after a sign-in if need be. */
    saveDealsAlertsEnabled() {
      if (isAuthed) save();
      else navigateToAuth({ onSuccessfulAuth: () => void setTimeout(save, AFTER_SIGN_IN) });
    },
    removeDealsAlertsEnabled() {
      dispatch(setDealsAlertsEnabled(false));
      logBrazeEvent(DealsBrazeEventNames.DealsAlertDeleted);
      showToast({ title: formatMessage(messages.removed), icon: <UnblockOutlined htmlColor={white} /> });
    },
  };
}
