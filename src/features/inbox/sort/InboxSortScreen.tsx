import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { AlertTabType } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Radio } from '@/kit/core/form/Choice';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Text } from '@/kit/core/Text';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { inboxMessages as messages } from '../inbox.messages';
import type { InboxOption } from '../state/InboxStateContext';
import { TestIds } from '../testIds';
import { useInboxAnalytics } from '../useInboxAnalytics';

/** Milliseconds for which the chosen order is seen before the sheet closes. */
const PAUSE = 300;

interface InboxSortParams {
  inboxSortOptions: readonly InboxOption[];
  selectedSortOption?: InboxOption;
  updateInboxSortOption: (optionKey: string) => void;
}

/** A sheet with the orders in which the inbox can stand. */
export function InboxSortScreen() {
  const { formatMessage } = useIntl();
  const params = useRequiredRouteParams<InboxSortParams>('inboxSortOptions', 'updateInboxSortOption');
  const closeScreen = useCloseScreen();
  const sheet = useRef<BottomSheetHandle>(null);
  useScreenEvents(TestIds.INBOX_SORT_SCREEN);
  if (!params) return null;
  return (
    <BottomSheetModal
      ref={sheet}
      name={TestIds.INBOX_SORT_SCREEN}
      portal={false}
      ScreenHeaderProps={{ title: formatMessage(messages.sortTitle) }}
      BottomSheetProps={{ onClose: () => closeScreen() }}
    >
      <SortOptions
        {...params}
        updateInboxSortOption={(optionKey) => {
          params.updateInboxSortOption(optionKey);
          sheet.current?.close();
        }}
      />
    </BottomSheetModal>
  );
}

function SortOptions({ inboxSortOptions, selectedSortOption, updateInboxSortOption }: InboxSortParams) {
  const { logUIEvent } = useInboxAnalytics();
  const [chosenKey, setChosenKey] = useState(selectedSortOption?.optionKey);

  function choose(optionKey: string) {
    logUIEvent({
      alertType: AlertTabType.MESSAGE,
      screenName: TestIds.INBOX_SORT_SCREEN,
      elementName: optionKey,
      elementType: AnalyticsElementType.Button,
      actionType: AnalyticsActionType.Click,
    });
    setChosenKey(optionKey);
    setTimeout(() => updateInboxSortOption(optionKey), PAUSE);
  }

  return inboxSortOptions.map(({ optionKey, label }) => (
    <Radio
      key={optionKey}
      value={optionKey}
      checked={optionKey === chosenKey}
      onChange={() => choose(optionKey)}
      testId={TestIds.SORT_OPTION_RADIO_BUTTON}
    >
      <Text variant="primaryBody1">{label}</Text>
    </Radio>
  ));
}
