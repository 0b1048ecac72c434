import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { accountSettingsMessages as messages } from './accountSettings.messages';

interface ProfileLocationRowState {
  /** The place, if the profile has one. */
  label?: string | null;
  pendingVerification: boolean;
}

export function useGetProfileLocationRowLabels({ label, pendingVerification }: ProfileLocationRowState) {
  const { formatMessage } = useIntl();
  const change = label ? commonActions.edit : commonActions.add;
  return {
    label: label || formatMessage(messages.profileLocation),
    actionLabel: formatMessage(pendingVerification ? messages.verifyAction : change),
  };
}
