import { useIntl } from 'react-intl';
import type { MeetupSpotsQuery } from '@/graphql/generated/meetup';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDButton } from '@/kit/native/LDButton';
import { LDList } from '@/kit/native/LDList';
import { LDSelectableRow } from '@/kit/native/row/LDSelectableRow';
import { distanceAndAddress, meetupMessages as messages } from './meetup.messages';

export type MeetupSpot = NonNullable<MeetupSpotsQuery['meetupSpots']>[number];

interface MeetupSpotListProps {
  spots: readonly MeetupSpot[];
  selected: MeetupSpot | undefined;
  onSelect: (spot: MeetupSpot) => void;
  onSend: (spotId: string) => unknown;
  meetupSuggestionLoading: boolean;
}

export function MeetupSpotList({
  spots,
  selected,
  onSelect,
  onSend,
  meetupSuggestionLoading,
}: MeetupSpotListProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <>
      <Box cx={styles.list}>
        <LDList
          data={spots}
          keyExtractor={({ spotId }) => spotId}
          showSeparator
          showsVerticalScrollIndicator
          renderItem={(spot, index) => (
            <LDSelectableRow
              selectId={spot.spotId}
              mainContent={spot.name ?? ''}
              subContent={formatMessage(distanceAndAddress, {
                miles: (spot.distanceMiles ?? 0).toFixed(1),
                address: spot.address ?? '',
              })}
              onDidSelect={() => onSelect(spot)}
              baseTestID={`meetup-screen.spots.row.${index}`}
            />
          )}
        />
      </Box>
      <Box cx={styles.send}>
        <LDButton
          title={formatMessage(messages.send)}
          disabled={!selected}
          loading={meetupSuggestionLoading}
          onClick={() => selected && onSend(selected.spotId)}
          baseTestID="meetup-screen.spots.send-button"
        />
      </Box>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { flex: 1 },
  send: { padding: spacing(2) },
}));
