import { useIntl } from 'react-intl';
import { useAction } from '@/frame/useAction';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { platformStore } from '@/platform/services/platformStore';
import { commonPromoMessages as messages } from './promotions.messages';

/** Subscriptions are changed and ended in the store that sold them, and this leads there. */
export function ChangedInStore() {
  const { formatMessage } = useIntl();
  const { run: openSubscriptions, loading } = useAction(() => platformStore.manageSubscriptions());
  return (
    <>
      <Text align="center">{formatMessage(messages.changedInStore)}</Text>
      {platformStore.isAvailable && (
        <Button variant="secondary" loading={loading} onClick={() => openSubscriptions()}>
          {formatMessage(messages.openSubscriptions)}
        </Button>
      )}
    </>
  );
}
