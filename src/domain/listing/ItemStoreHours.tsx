import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Collapse } from '@/kit/core/content/Collapse';
import { useClock } from '@/kit/core/hooks/useClock';
import { useCursorTarget } from '@/kit/core/hooks/useCursorTarget';
import { CalendarOutlined } from '@/kit/core/icons/CalendarOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { StoreLink, StoreRow } from './ItemStoreInfoRow';
import { dayMessages, itemStoreInfoMessages as messages } from './itemStoreInfo.messages';
import { ListingExpandedHours } from './ListingExpandedHours';
import { formatStoreDayHours, getStoreNextOpenDay, type StoreHours, weekdays } from './storeHours';

export interface ItemStoreHoursProps {
  hours: StoreHours;
  /** Opening hours: begins with those of the whole week in sight. */
  initialOpen?: boolean;
  /** Opening hours of the whole week have been shown or hidden. */
  onToggle?: (isOpen: boolean) => void;
}

/** Opening hours of a shop: when it is next open, and on request its whole week. */
export function ItemStoreHours({ hours, initialOpen = false, onToggle }: ItemStoreHoursProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(initialOpen);
  const week = useCursorTarget(isOpen && !initialOpen);
  // The page may stay open until the shop has closed.
  const nextDay = useClock(() => getStoreNextOpenDay(hours)?.day);
  const nextHours = useClock(() => getStoreNextOpenDay(hours)?.hours);
  const closed = formatMessage(messages.closed);
  const toggle = () => {
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  };
  return (
    <StoreRow Icon={CalendarOutlined} aria-live="polite">
      {nextDay && <Text>{`${formatMessage(messages.open)} ${formatMessage(dayMessages[nextDay])}`}</Text>}
      <Text variant="secondaryBody2" color="secondary">
        {`${formatMessage(messages.hours)} ${nextHours ?? closed}`}
      </Text>
      <Collapse in={isOpen}>
        <Box ref={week} tabIndex={-1} cx={styles.week}>
          <ListingExpandedHours
            hours={weekdays.map((day) => ({
              day: formatMessage(dayMessages[day]),
              hours: [formatStoreDayHours(hours[day]) || closed],
            }))}
          />
        </Box>
      </Collapse>
      <StoreLink isExpanded={isOpen} onClick={toggle}>
        {formatMessage(isOpen ? messages.hideHours : messages.showHours)}
      </StoreLink>
    </StoreRow>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  week: { gap: spacing(0.5), marginVertical: spacing(0.5) },
}));
