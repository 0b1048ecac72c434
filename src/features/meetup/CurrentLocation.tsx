import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useMeetupSpotsQuery } from '@/graphql/generated/meetup';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDMap } from '@/kit/native/LDMap';
import { LDText } from '@/kit/native/LDText';
import { LDSelectableContextProvider } from '@/kit/native/row/LDSelectableContextProvider';
import { type MeetupSpot, MeetupSpotList } from './MeetupSpotList';
import { meetupMessages as messages } from './meetup.messages';
import { NoSpots } from './NoSpots';
import type { MeetupLocation } from './useDevicePlace';

interface CurrentLocationProps {
  location: MeetupLocation;
  onSend: (spotId: string) => unknown;
  meetupSuggestionLoading: boolean;
}

/** The spots around a place, on a map and as a list. What was chosen around another place is forgotten. */
export const CurrentLocation = (props: CurrentLocationProps) => (
  <Spots key={`${props.location.latitude},${props.location.longitude}`} {...props} />
);

function Spots({ location, ...props }: CurrentLocationProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [selected, setSelected] = useState<MeetupSpot>();
  const { data, error, refetch } = useMeetupSpotsQuery({ variables: { ...location } });
  if (error && !data) {
    return (
      <LDCommonErrorState
        error={error}
        buttonHandler={() => refetch()}
        baseTestID="meetup-spot.empty-state"
      />
    );
  }
  const spots = data?.meetupSpots ?? [];
  const chosenPlace =
    selected?.latitude && selected.longitude
      ? { latitude: selected.latitude, longitude: selected.longitude }
      : undefined;
  return (
    <LDSelectableContextProvider>
      <Box cx={styles.map} testId="meetup-screen.map">
        <LDMap
          center={chosenPlace ?? location}
          itemCircleCenter={location}
          pin={chosenPlace}
          interactive
          accessibilityLabel={formatMessage(messages.map)}
        />
      </Box>
      <Box cx={styles.heading}>
        <LDText textType="headline3" color="primary">
          {formatMessage(messages.heading)}
        </LDText>
      </Box>
      {!data && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
      {data && spots.length === 0 && <NoSpots />}
      {spots.length > 0 && (
        <MeetupSpotList spots={spots} selected={selected} onSelect={setSelected} {...props} />
      )}
    </LDSelectableContextProvider>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  map: { height: '35%', flexGrow: 0, flexShrink: 0 },
  heading: { padding: spacing(2) },
}));
