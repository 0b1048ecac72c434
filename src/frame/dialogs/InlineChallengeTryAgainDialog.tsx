import { useIntl } from 'react-intl';
import { useHideSpinners } from '@/kit/native/status/useHideSpinners';
import { useRouteParams } from '@/navigation/useRouteParams';
import { tryAgainMessages as messages } from './dialogs.messages';
import { RoutedDialog } from './RoutedDialog';

interface TryAgainParams {
  /** Opens the verification again. */
  onAffirm: () => void;
  /** Fails the request that waits for the verification. */
  onReject: () => void;
}

export function InlineChallengeTryAgainDialog() {
  const { formatMessage } = useIntl();
  const { onAffirm, onReject } = useRouteParams<TryAgainParams>();
  useHideSpinners();
  return (
    <RoutedDialog
      title={formatMessage(messages.title)}
      body={formatMessage(messages.body)}
      affirmText={formatMessage(messages.affirmText)}
      rejectText={formatMessage(messages.rejectText)}
      onAffirm={onAffirm}
      onReject={onReject}
    />
  );
}
