import { useIntl } from 'react-intl';
import { reportMessages } from './report.messages';
import { NONE_OF_THE_ABOVE_ID, type ReportReason } from './reportReason';

/** "None of the above" as the last reason of a report, where it is wanted. */
export function useNoneOfTheAbove(isWanted: boolean): ReportReason[] {
  const { formatMessage } = useIntl();
  return isWanted
    ? [{ label: formatMessage(reportMessages.noneOfTheAbove), value: NONE_OF_THE_ABOVE_ID }]
    : [];
}
