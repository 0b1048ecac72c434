import { useIntl } from 'react-intl';
import { useMyListingsUI } from '@/config/experiments/features';
import { IconButton } from '@/kit/core/IconButton';
import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { ActionText } from '@/kit/core/screen/ActionText';
import { useMyListingsAnalytics } from '../useMyListingsAnalytics';
import { editMessages as messages } from './edit.messages';
import { useMyListingsEdit } from './MyListingsEditProvider';

/** Begins and ends the choice among the seller's listings. */
export function MyListingsListEditButton({ testId = '' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { isEditing, toggleEditMode } = useMyListingsEdit();
  const { isNewListingsUIEnabled } = useMyListingsUI();
  const { logEditButtonClicked, logEditCancelButtonClicked } = useMyListingsAnalytics();
  const label = formatMessage(isEditing ? messages.cancel : messages.edit);

  function press() {
    if (isEditing) logEditCancelButtonClicked();
    else logEditButtonClicked();
    toggleEditMode();
  }

  return isNewListingsUIEnabled && !isEditing ? (
    <IconButton aria-label={label} onClick={press} testId={`${testId}.Icon`}>
      <EditOutlined />
    </IconButton>
  ) : (
    <ActionText onClick={press} testId={testId}>
      {label}
    </ActionText>
  );
}
