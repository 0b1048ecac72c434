import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { EditText } from '@/kit/core/icons/EditText';
import { EventDetailCalendarOutlined } from '@/kit/core/icons/EventDetailCalendarOutlined';
import { Pin } from '@/kit/core/icons/Pin';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { SaveToCalendarOutlined } from '@/kit/core/icons/SaveToCalendarOutlined';
import { Text } from '@/kit/core/Text';
import { useLocalEventPostingNavigation } from '../../useLocalEventPostingNavigation';
import {
  LocalEventPostingAnalyticsElementName as Element,
  type LocalEventPostingAnalyticsElementName,
} from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { LocalEventPostKeys as Keys, type LocalEventPostFormValues } from '../form/eventPost';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { formatEventDates } from './formatEventDates';
import { OverviewRow } from './OverviewRow';
import { overviewMessages as messages } from './overview.messages';

/** Errors show once somebody has tried to post. */
function useOverviewRow() {
  const { values, errors, submitCount } = useFormikContext<LocalEventPostFormValues>();
  const { assignRef } = useLocalEventPostFlow();
  const { trackButtonClick } = useLocalEventPostingAnalytics();
  return {
    values,
    assignRef,
    errorOf: (...fields: (keyof LocalEventPostFormValues)[]) => {
      const field = submitCount > 0 ? fields.find((name) => errors[name]) : undefined;
      return field && String(errors[field]);
    },
    openWith: (element: LocalEventPostingAnalyticsElementName, open: () => void) => () => {
      trackButtonClick(element);
      open();
    },
  };
}

export function EventTitleDescriptionOverview() {
  const { formatMessage } = useIntl();
  const { navigateToAddTitleDescription } = useLocalEventPostingNavigation();
  const { values, assignRef, errorOf, openWith } = useOverviewRow();
  const [title, description] = [values.title.trim(), values.description.trim()];
  return (
    <OverviewRow
      ref={(element) => {
        for (const field of [Keys.Title, Keys.Description]) assignRef(field)(element);
      }}
      icon={EditText}
      callToAction={formatMessage(messages.addTitleAndDescription)}
      errorMessage={errorOf(Keys.Title, Keys.Description)}
      onClick={openWith(Element.TitleAndDescription, navigateToAddTitleDescription)}
      testId="EventTitleDescriptionOverview"
    >
      {title && description && (
        <>
          <Text variant="h6" noWrap>
            {title}
          </Text>
          <Text variant="tertiaryBody2" numberOfLines={2}>
            {description}
          </Text>
        </>
      )}
    </OverviewRow>
  );
}

const dateFields = [Keys.StartDate, Keys.EndDate, Keys.EventStartTime, Keys.EventEndTime];

export function EventDateTimeOverview() {
  const intl = useIntl();
  const { navigateToPostLocalEventDateTimeSelectionScreen } = useLocalEventPostingNavigation();
  const { values, assignRef, errorOf, openWith } = useOverviewRow();
  const shown = formatEventDates(values, intl);
  return (
    <OverviewRow
      ref={(element) => {
        for (const field of dateFields) assignRef(field)(element);
      }}
      icon={shown ? EventDetailCalendarOutlined : SaveToCalendarOutlined}
      callToAction={intl.formatMessage(messages.addDateAndTime)}
      errorMessage={errorOf(...dateFields)}
      onClick={openWith(Element.DateAndTime, navigateToPostLocalEventDateTimeSelectionScreen)}
      testId="EventDateTimeOverview"
    >
      {shown && (
        <>
          <Text variant="primaryBody1">{shown.date}</Text>
          <Text variant="secondaryBody2">{shown.time}</Text>
        </>
      )}
    </OverviewRow>
  );
}

export function EventAddressOverview() {
  const { formatMessage } = useIntl();
  const { navigateToAddAddressScreen } = useLocalEventPostingNavigation();
  const { values, assignRef, errorOf, openWith } = useOverviewRow();
  const { streetAddress1, city, state, zipcode } = values.location;
  return (
    <OverviewRow
      ref={assignRef(Keys.Location)}
      icon={streetAddress1 ? Pin : PinOutlined}
      callToAction={formatMessage(messages.addLocation)}
      errorMessage={errorOf(Keys.Location)}
      onClick={openWith(Element.Location, navigateToAddAddressScreen)}
      testId="EventAddressOverview"
    >
      {streetAddress1 && (
        <>
          <Text variant="primaryBody1" noWrap>
            {streetAddress1}
          </Text>
          <Text variant="secondaryBody2" numberOfLines={2}>{`${city}, ${state} ${zipcode}`}</Text>
        </>
      )}
    </OverviewRow>
  );
}
