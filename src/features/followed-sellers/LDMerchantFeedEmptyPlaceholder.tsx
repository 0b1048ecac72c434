import { useIntl } from 'react-intl';
import { LDSearch } from '@/kit/native/icons/LDSearch';
import { LDEmptyState } from '@/kit/native/LDEmptyState';
import { LDNavigation } from '@/navigation/LDNavigation';
import { followedSellersMessages as messages } from './followedSellers.messages';

const ICON = { width: 48, height: 48 };

export function LDMerchantFeedEmptyPlaceholder({ baseTestID }: { baseTestID?: string }) {
  const { formatMessage } = useIntl();
  return (
    <LDEmptyState
      icon={LDSearch}
      iconSize={ICON}
      title={formatMessage(messages.emptyTitle)}
      subtitle={formatMessage(messages.emptySubtitle)}
      buttonTitle={formatMessage(messages.emptyButton)}
      buttonHandler={() => LDNavigation.performWhenAvailable(() => LDNavigation.goBack())}
      baseTestID={baseTestID}
    />
  );
}
