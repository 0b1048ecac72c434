import { useIntl } from 'react-intl';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { mapMessages as messages } from './map.messages';

export function useShowNoResultsInTheAreaToast() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { common } = useTheme().palette;
  return {
    showNoResultsToast: () =>
      showToast({
        icon: <SearchOutlined htmlColor={common.alwaysLight} />,
        title: formatMessage(messages.noResults),
      }),
  };
}
