import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { SavedItemsScreenElement } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { TitledHeader } from '@/frame/TitledHeader';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { LDActionEllipsisFill } from '@/kit/native/icons/LDActionEllipsisFill';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { SavedListItem } from '@/navigation/routes/search';
import { dashboardMessages as messages } from './dashboard.messages';
import { useSavedListingListActions } from './useSavedListingListActions';

const { Click, Show } = AnalyticsActionType;
const { Back, More } = SavedItemsScreenElement;
const { logSavedItemsListButtonEvent: log } = LDAnalyticsSavedItems;

/** Names the open list. What can be done with it is behind three dots, except for the list that everybody has. */
export function SavedListingsHeader({ list }: { list: SavedListItem }) {
  const { formatMessage } = useIntl();
  const [title, setTitle] = useState(list.name);
  const { onThreeDotMenuPressed } = useSavedListingListActions(list.id, title, setTitle);
  useLogOnce(() => {
    log(Show, Back);
    log(Show, More);
  });
  function goBack() {
    log(Click, Back);
    LDNavigation.goBack();
  }
  return (
    <TitledHeader
      title={title}
      goBack={goBack}
      rightAction={
        !list.isQuickSave && (
          <ActionIcon align="right" aria-label={formatMessage(messages.more)} onClick={onThreeDotMenuPressed}>
            <LDSVG localSVG={LDActionEllipsisFill} />
          </ActionIcon>
        )
      }
    />
  );
}
