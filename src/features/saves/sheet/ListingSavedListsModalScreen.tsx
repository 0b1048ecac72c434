import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { SavedItemsScreenElement, SavedItemsScreenNames } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useScreenParams } from '@/navigation/useScreenParams';
import { SaveToLists } from './SaveToLists';
import { sheetMessages as messages } from './sheet.messages';
import { useListMembership } from './useListMembership';

const { logSavedToListButtonEvent } = LDAnalyticsSavedItems;

/** A sheet with all lists of saved items, in which a listing is put into them and taken out. */
export function ListingSavedListsModalScreen() {
  const params = useScreenParams(LDNavigableRoute.ListingSavedListsModel, 'listingId');
  return params ? <SaveSheet {...params} /> : null;
}

function SaveSheet({ listingId, onClosed }: ParamsOf<typeof LDNavigableRoute.ListingSavedListsModel>) {
  const { formatMessage } = useIntl();
  const sheet = useRef<BottomSheetHandle>(null);
  const closeScreen = useCloseScreen();
  const membership = useListMembership(listingId);
  useScreenEvents(SavedItemsScreenNames.SavedToList);

  async function leave() {
    closeScreen();
    const { hasChanged, isSaved, count } = await membership.finish();
    if (hasChanged) onClosed?.(isSaved, count);
  }

  function close() {
    logSavedToListButtonEvent(AnalyticsActionType.Click, SavedItemsScreenElement.Close);
    sheet.current?.close();
  }

  return (
    <BottomSheetModal
      ref={sheet}
      name={SavedItemsScreenNames.SavedToList}
      portal={false}
      ScreenHeaderProps={{
        title: formatMessage(messages.title),
        rightAction: <CloseButton onClick={close} />,
      }}
      ScreenContentProps={{ gutter: false }}
      BottomSheetProps={{ onClose: leave }}
    >
      <SaveToLists {...membership} />
    </BottomSheetModal>
  );
}
