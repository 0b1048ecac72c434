import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { EventDetailCalendarOutlined } from '@/kit/core/icons/EventDetailCalendarOutlined';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { Pill } from '@/kit/core/Pill';
import { SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { clipboard } from '@/platform/other-apps/clipboard';
import { LocalEventsAddToCalendarButton } from './calendar/LocalEventsAddToCalendarButton';
import { useLocalEventDetailData } from './LocalEventDetailContext';

/** Title, date and place of an event. */
export function LocalEventDetailInfo({ testId = 'LocalEventDetailInfo' }: { testId?: string }) {
  const styles = useStyles();
  const { localEventDetails } = useLocalEventDetailData();
  if (!localEventDetails) return <LocalEventDetailInfoLoader />;
  const { title, formattedDate, neighborhood, address, categories, pills, ticketLink } = localEventDetails;
  const labels = [...(categories ?? []), ...(pills ?? [])];
  const copyAddress = () => void clipboard.setText(address ?? '').catch(() => undefined);
  return (
    <Box cx={styles.root} testId={testId}>
      <Text component="h1" variant="h4" numberOfLines={2}>
        {title}
      </Text>
      <Fact icon={EventDetailCalendarOutlined}>
        <Text variant="primaryBody1">{formattedDate?.date}</Text>
        <Text>{formattedDate?.time}</Text>
      </Fact>
      <Fact icon={PinOutlined}>
        <Text variant="primaryBody1">{neighborhood}</Text>
        {address ? (
          <Text selectable onPress={copyAddress}>
            {address}
          </Text>
        ) : null}
      </Fact>
      <Box cx={styles.labels}>
        {labels.map((label) => (
          <Pill key={label} size="small" variant="tertiary" label={label} />
        ))}
      </Box>
      {ticketLink ? (
        <LocalEventsAddToCalendarButton
          eventDetails={localEventDetails}
          screenName={LocalEventsRoute.LocalEvents}
          buttonVariant="secondary"
        />
      ) : null}
      <Divider />
    </Box>
  );
}

function Fact({ icon: Icon, children }: { icon: SvgIconComponent; children: ReactNode }) {
  const styles = useStyles();
  return (
    <Box cx={styles.fact}>
      <Icon />
      <Box cx={styles.lines}>{children}</Box>
    </Box>
  );
}

function LocalEventDetailInfoLoader() {
  const styles = useStyles();
  return (
    <>
      <SkeletonContainer gap={8} testId="LocalEventDetailInfoLoader">
        <SkeletonText variant="h4" width={330} />
        <SkeletonText variant="h4" width={125} />
        {[130, 215].map((width) => (
          <Box key={width} cx={styles.fact}>
            <SkeletonText width={24} />
            <SkeletonText width={width} />
          </Box>
        ))}
      </SkeletonContainer>
      <Divider />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  fact: { flexDirection: 'row', gap: spacing(1.5) },
  lines: { flex: 1 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
}));
