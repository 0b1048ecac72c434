import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useLocalEventsNavigation } from '../useLocalEventsNavigation';
import { LocalEventCalendar } from './LocalEventCalendar';
import { type LocalEventTileProps, NewPill } from './LocalEventFeedTileV2';

/** An event without a picture, beside a leaf of the calendar. */
export function LocalEventFeedTileV1({
  tile: { localEvent },
  onClick,
  testId = 'LocalEventFeedTile',
}: LocalEventTileProps) {
  const styles = useStyles();
  const { navigateToLocalEventDetail } = useLocalEventsNavigation();
  if (!localEvent) return null;
  const { id, title, neighborhood, categories, pills, formattedDate } = localEvent;

  function open() {
    onClick?.();
    navigateToLocalEventDetail({ id });
  }

  return (
    <ButtonBase feedback={false} onClick={open} cx={styles.root} testId={testId}>
      <LocalEventCalendar localEvent={localEvent} />
      <Box cx={styles.texts}>
        <Box cx={styles.row}>
          {pills?.includes('New') && <NewPill />}
          {categories?.[0] && <Pill size="small" variant="tertiary" label={categories[0]} />}
        </Box>
        <Text component="h2" variant="h6" numberOfLines={2}>
          {title}
        </Text>
        <Box cx={styles.row}>
          <PinOutlined fontSize="small" color="secondary" />
          <Text variant="secondaryBody2" color="secondary" noWrap cx={styles.place}>
            {[neighborhood, formattedDate?.time].filter(Boolean).join('  ·  ')}
          </Text>
        </Box>
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(1, 2) },
  texts: { flex: 1, gap: spacing(0.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  place: { flexShrink: 1 },
}));
