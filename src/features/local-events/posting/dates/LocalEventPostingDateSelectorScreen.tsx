import { min } from 'date-fns';
import { useFormikContext } from 'formik';
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { DateRangePicker } from '@/kit/core/calendar/DateRangePicker';
import { useConfirmationDialogIfNeeded } from '@/kit/core/dialog/useConfirmationDialogIfNeeded';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { Spinner } from '@/kit/core/Spinner';
import { BackButton } from '@/kit/core/screen/BackButton';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { type EventDates, type LocalEventPostFormValues, writeDay } from '../form/eventPost';
import { findDateProblem } from '../form/findDateProblem';
import { postLocalEventValidationMessages } from '../form/validation.messages';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { findDefault, toSelectionOptions } from '../overview/eventOptions';
import { datesMessages as messages } from './dates.messages';
import { TimeRangeSelector } from './TimeRangeSelector';

const NAME = LocalEventPostingRoute.LocalEventPostingDateTimeSelector;

/** A sheet that asks first for the days of an event and then for its times. */
export function LocalEventPostingDateSelectorScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  const sheet = useRef<BottomSheetHandle>(null);
  const { values, setValues } = useFormikContext<LocalEventPostFormValues>();
  const { options, optionsError, reloadOptions } = useLocalEventPostFlow();
  const { trackButtonClick } = useLocalEventPostingAnalytics();
  const { openConfirmationDialogIfNeeded } = useConfirmationDialogIfNeeded();
  const [changes, setChanges] = useState<Partial<EventDates>>({});
  // The times offered first come from the server, perhaps while somebody already chooses the days.
  const initial: EventDates = {
    startDate: values.startDate,
    endDate: values.endDate,
    eventStartTime: values.eventStartTime || findDefault(options?.startTimeOptions) || '',
    eventEndTime: values.eventEndTime || findDefault(options?.endTimeOptions) || '',
  };
  const dates = { ...initial, ...changes };
  const [isTimeStep, setIsTimeStep] = useState(false);
  const [isChecked, setIsChecked] = useState(false);
  const isEditing = Boolean(values.startDate);
  useScreenEvents(NAME);

  const change = (latest: Partial<EventDates>) => setChanges({ ...changes, ...latest });
  const missingDay = dates.startDate ? undefined : postLocalEventValidationMessages.dateTimeRequired;
  const problem = isTimeStep ? findDateProblem(dates) : missingDay;

  function goOn() {
    setIsChecked(Boolean(problem));
    if (isTimeStep) trackButtonClick(isEditing ? Element.Update : Element.Add, dates);
    if (problem) return;
    if (isTimeStep) {
      setValues({ ...values, ...dates });
      sheet.current?.close();
    } else {
      trackButtonClick(Element.Next, dates);
      setIsTimeStep(true);
    }
  }

  const hasChanged = JSON.stringify(dates) !== JSON.stringify(initial);
  const dismiss = () =>
    openConfirmationDialogIfNeeded({
      description: formatMessage(messages.discard),
      hasChanged,
      onConfirm: () => sheet.current?.close(),
    });

  const applyMessage = isEditing ? messages.update : messages.apply;
  return (
    <BottomSheetModal
      ref={sheet}
      name={NAME}
      portal={false}
      ScreenHeaderProps={{
        title: formatMessage(isTimeStep ? messages.time : messages.dates),
        leftAction: isTimeStep && <BackButton onClick={() => setIsTimeStep(false)} />,
        rightAction: <CloseButton onClick={dismiss} />,
      }}
      BottomSheetProps={{
        enableContentPanningGesture: false,
        onLeave: dismiss,
        // Pulling down the sheet closes it without asking: that is off once there are changes.
        enablePanDownToClose: !hasChanged,
        onClose: () => closeScreen(),
      }}
      ScreenContentProps={{ cx: styles.content }}
      testId={NAME}
    >
      {isTimeStep ? (
        <WhenLoaded
          data={options}
          error={optionsError}
          onRetry={reloadOptions}
          loadingState={<Spinner size={36} cx={styles.loading} />}
        >
          {({ startTimeOptions, endTimeOptions }) => (
            <TimeRangeSelector
              startTime={dates.eventStartTime}
              endTime={dates.eventEndTime}
              setStartTime={(eventStartTime) => change({ eventStartTime })}
              setEndTime={(eventEndTime) => change({ eventEndTime })}
              startTimeOptions={toSelectionOptions(startTimeOptions)}
              endTimeOptions={toSelectionOptions(endTimeOptions)}
            />
          )}
        </WhenLoaded>
      ) : (
        <DateRangePicker
          dates={{
            startDate: dates.startDate ? new Date(dates.startDate) : undefined,
            endDate: dates.endDate ? new Date(dates.endDate) : undefined,
          }}
          // An event that has begun keeps its first day.
          minDate={min([new Date(), initial.startDate || new Date()])}
          onChange={({ startDate, endDate }) =>
            change({ startDate: writeDay(startDate), endDate: writeDay(endDate) })
          }
        />
      )}
      <ErrorText align="center">{isChecked && problem && formatMessage(problem)}</ErrorText>
      <Button variant="primary" size="large" disabled={isTimeStep && !options} onClick={goOn}>
        {formatMessage(isTimeStep ? applyMessage : messages.next)}
      </Button>
    </BottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(2) },
  /** As high as the lists of times. */
  loading: { height: 320 },
}));
