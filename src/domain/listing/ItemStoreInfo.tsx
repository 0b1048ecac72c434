import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { CalendarOutlined } from '@/kit/core/icons/CalendarOutlined';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { WebsiteOutlined } from '@/kit/core/icons/WebsiteOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { dayMessages, itemStoreInfoMessages as messages } from './itemStoreInfo.messages';
import { getStoreNextOpenDay, type StoreHours, weekdays } from './storeHours';

export interface ItemStoreInfoProps {
  /** Street first, then a comma and the rest. */
  address?: string | null;
  website?: string | null;
  hours?: StoreHours;
  onAddressClick?: (address: string) => void;
  onWebsiteClick?: (website: string) => void;
  /** The hours of the whole week have been shown or hidden. */
  onToggle?: (isOpen: boolean) => void;
  testId?: string;
}

/** How to reach a business, and when. */
export function ItemStoreInfo({
  address,
  website,
  hours,
  onAddressClick,
  onWebsiteClick,
  onToggle,
  testId,
}: ItemStoreInfoProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [street, ...town] = address?.split(',') ?? [];
  return (
    <Box
      role="list"
      aria-label={formatMessage(messages.businessInformation)}
      cx={styles.root}
      testId={testId}
    >
      {address && (
        <Row Icon={PinOutlined} iconTitle={formatMessage(messages.address)}>
          <RowLink onClick={() => onAddressClick?.(address)}>{street}</RowLink>
          <Text variant="secondaryBody2" color="secondary">
            {town.join(',').trim()}
          </Text>
        </Row>
      )}
      {website && (
        <Row Icon={WebsiteOutlined} iconTitle={formatMessage(messages.website)}>
          <RowLink onClick={() => onWebsiteClick?.(website)}>{website.split('?')[0]}</RowLink>
        </Row>
      )}
      {hours && <ItemStoreHours hours={hours} onToggle={onToggle} />}
    </Box>
  );
}

function ItemStoreHours({ hours, onToggle }: { hours: StoreHours; onToggle?: (isOpen: boolean) => void }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const next = getStoreNextOpenDay(hours);
  const closed = formatMessage(messages.closed);
  const toggle = () => {
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  };
  return (
    <Row Icon={CalendarOutlined}>
      {next && <Text>{`${formatMessage(messages.open)} ${formatMessage(dayMessages[next.day])}`}</Text>}
      <Text variant="secondaryBody2" color="secondary">
        {`${formatMessage(messages.hours)} ${next?.hours ?? closed}`}
      </Text>
      {isOpen && (
        <Box cx={styles.week}>
          {weekdays.map((day) => (
            <Box key={day} cx={styles.day}>
              <Text variant="secondaryBody2" cx={styles.dayName}>
                {formatMessage(dayMessages[day])}
              </Text>
              <Text variant="secondaryBody2">{hours[day] || closed}</Text>
            </Box>
          ))}
        </Box>
      )}
      <RowLink isExpanded={isOpen} onClick={toggle}>
        {formatMessage(isOpen ? messages.hideHours : messages.showHours)}
      </RowLink>
    </Row>
  );
}

interface RowProps {
  Icon: SvgIconComponent;
  iconTitle?: string;
  children: ReactNode;
}

function Row({ Icon, iconTitle, children }: RowProps) {
  const styles = useStyles();
  return (
    <Box role="listitem" cx={styles.row}>
      <Icon titleAccess={iconTitle} />
      <Box cx={styles.text}>{children}</Box>
    </Box>
  );
}

interface RowLinkProps {
  onClick: () => void;
  /** For links that unfold something. */
  isExpanded?: boolean;
  children: ReactNode;
}

const RowLink = ({ onClick, isExpanded, children }: RowLinkProps) => (
  <ButtonBase
    role={isExpanded === undefined ? 'link' : 'button'}
    aria-expanded={isExpanded}
    hitSlop={8}
    onClick={onClick}
  >
    <Text color="link">{children}</Text>
  </ButtonBase>
);

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  row: { flexDirection: 'row', gap: spacing(1.5) },
  text: { flex: 1, alignItems: 'flex-start', gap: spacing(0.5) },
  week: { gap: spacing(0.5), marginVertical: spacing(0.5) },
  day: { flexDirection: 'row' },
  dayName: { width: 100 },
}));
