import { useState } from 'react';
import { useIntl } from 'react-intl';
import { TitledHeader } from '@/frame/TitledHeader';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { SavedListItem } from '@/navigation/routes/search';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useOnFocus } from '@/navigation/useOnFocus';
import { SavedListFormModal } from '../lists/SavedListFormModal';
import { useDeleteSavedList } from '../lists/useDeleteSavedList';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { itemsMessages as messages } from './items.messages';
import { useEditSavedList } from './useEditSavedList';

/** Names the open list, and leads to another name or to its end. The list that everybody has keeps its name. */
export function SavedItemScreenHeader({ list }: { list: SavedListItem }) {
  const { formatMessage } = useIntl();
  const analytics = useFavoritesAnalytics();
  const closeScreen = useCloseScreen();
  const [title, setTitle] = useState(list.name);
  const [isFormShown, setIsFormShown] = useState(false);
  const editList = useEditSavedList(list);
  const deleteList = useDeleteSavedList(list, {
    onSuccess: () => {
      analytics.logBackButtonClickEvent();
      closeScreen();
    },
  });
  useOnFocus(() => {
    analytics.logBackButtonShowEvent();
    if (!list.isQuickSave) analytics.logRenameButtonShowEvent();
  });

  function goBack() {
    analytics.logBackButtonClickEvent();
    LDNavigation.goBack();
  }
  function edit() {
    analytics.logRenameButtonClickEvent();
    setIsFormShown(true);
  }

  return (
    <>
      <TitledHeader
        title={title}
        rightAction={
          !list.isQuickSave && (
            <ActionIcon
              align="right"
              aria-label={formatMessage(commonActions.edit)}
              onClick={edit}
              testId="SavedItemScreenHeader.EditIcon"
            >
              <EditOutlined />
            </ActionIcon>
          )
        }
        goBack={goBack}
        BackButtonProps={{ testId: 'SavedItemScreenHeader.BackIcon' }}
      />
      {isFormShown && (
        <SavedListFormModal
          title={formatMessage(messages.editTitle)}
          initialValue={title}
          onSubmit={async (name) => {
            if (await editList(name)) setTitle(name);
          }}
          onDelete={async () => deleteList()}
          onClose={() => setIsFormShown(false)}
        />
      )}
    </>
  );
}
