import { MyLocalEventStatus } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useLocalEventsNavigation } from '../useLocalEventsNavigation';
import { MyLocalEventActionStack } from './MyLocalEventActionStack';
import { MyLocalEventStatusLabel } from './MyLocalEventStatusLabel';
import type { MyLocalEvent } from './useGetMyLocalEventData';

/** One of somebody's own events, with what can be done about it. */
export function MyLocalEventTile({ eventData }: { eventData: MyLocalEvent }) {
  const styles = useStyles();
  const { navigateToLocalEventDetail } = useLocalEventsNavigation();
  const { id, title, status, createdDate, formattedDate, feedImageUrl } = eventData;
  return (
    <Box cx={styles.root} testId="MyLocalEventTile">
      <ButtonBase onClick={() => navigateToLocalEventDetail({ id })} cx={styles.content}>
        <MyLocalEventStatusLabel status={status} createdDate={createdDate} />
        <Box cx={styles.row}>
          <Box cx={styles.texts}>
            <Text component="h2" variant="h6" numberOfLines={2}>
              {title}
            </Text>
            <Text variant="secondaryBody2">{formattedDate?.date}</Text>
          </Box>
          {feedImageUrl && (
            <Image src={feedImageUrl} resizeMode="contain" variant="rounded" cx={styles.picture} />
          )}
        </Box>
      </ButtonBase>
      {status === MyLocalEventStatus.Active && <MyLocalEventActionStack id={id} />}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), padding: spacing(2) },
  content: { gap: spacing(1) },
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
  picture: { width: 114, height: 64 },
}));
