import { useIntl } from 'react-intl';
import { useUnblockUser } from '@/domain/people/useUnblockUser';
import { useAction } from '@/frame/useAction';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { followMessages as messages, unblockStoreText } from './follow.messages';

interface UnblockButtonProps {
  userId: number;
  /** Name of the store, if the person is known by it. */
  storeName?: string | null;
  /** Loads anew how the two stand to each other. Never rejects. */
  onUnblocked: () => Promise<unknown>;
}

export function UnblockButton({ userId, storeName, onUnblocked }: UnblockButtonProps) {
  const { formatMessage } = useIntl();
  const { unblockUser } = useUnblockUser({ userId: String(userId) });
  const { run, loading } = useAction(async () => {
    await unblockUser();
    await onUnblocked();
  });

  const onUnblockUserClicked = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: formatMessage(storeName ? messages.unblockStoreTitle : messages.unblockTitle),
      body: storeName
        ? formatMessage(unblockStoreText, { username: storeName })
        : formatMessage(messages.unblockText),
      affirmText: formatMessage(messages.unblock),
      rejectText: formatMessage(commonActions.cancel),
      onAffirm: () => run(),
    });

  return (
    <Button variant="secondary" loading={loading} onClick={onUnblockUserClicked} cx={{ flex: 1 }}>
      {formatMessage(messages.unblock)}
    </Button>
  );
}
