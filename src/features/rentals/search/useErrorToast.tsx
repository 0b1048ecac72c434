import { type MessageDescriptor, useIntl } from 'react-intl';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';

export function useErrorToast() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  return (title: MessageDescriptor) =>
    showToast({ icon: <WarningOutlined color="error" />, title: formatMessage(title) });
}
