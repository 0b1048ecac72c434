import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { appUpgradeMessages as messages } from './appUpgrade.messages';
import { openStore } from './openStore';

interface OptionalAppUpgradeModalContentProps {
  appStoreUrl: string;
  playStoreUrl: string;
}

export function OptionalAppUpgradeModalContent({
  appStoreUrl,
  playStoreUrl,
}: OptionalAppUpgradeModalContentProps) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      title={formatMessage(messages.modalTitle)}
      description={formatMessage(messages.modalSubtitle)}
      actions={
        <Button
          variant="primary"
          onClick={() => openStore({ iosAppStoreUrl: appStoreUrl, androidPlayStoreUrl: playStoreUrl })}
          testId="optional-update-app-button"
        >
          {formatMessage(messages.updateApp)}
        </Button>
      }
    />
  );
}
