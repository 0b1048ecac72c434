import { distanceInMiles } from '../location/geocoder';

export interface MeetupSpot {
  spotId: string;
  name: string;
  address: string;
  spotType: 'POLICE' | 'PUBLIC';
  latitude: number;
  longitude: number;
}

/** Miles that somebody would go to meet. */
const REACH = 25;

/** Lit places with people around, in the town that the seeds live in and the ones beside it. */
export const meetupSpots: readonly MeetupSpot[] = [
  {
    spotId: 'police-lobby',
    name: 'Police station lobby',
    address: '800 E Monroe St, Springfield, IL 62701',
    spotType: 'POLICE',
    latitude: 39.7997,
    longitude: -89.6442,
  },
  {
    spotId: 'city-library',
    name: 'Lincoln Library',
    address: '326 S 7th St, Springfield, IL 62701',
    spotType: 'PUBLIC',
    latitude: 39.7989,
    longitude: -89.6479,
  },
  {
    spotId: 'park-pavilion',
    name: 'Washington Park pavilion',
    address: '1400 Williams Blvd, Springfield, IL 62704',
    spotType: 'PUBLIC',
    latitude: 39.7872,
    longitude: -89.6768,
  },
  {
    spotId: 'train-station',
    name: 'Train station, waiting room',
    address: '100 N 3rd St, Springfield, IL 62701',
    spotType: 'PUBLIC',
    latitude: 39.8023,
    longitude: -89.6517,
  },
  {
    spotId: 'west-fire-station',
    name: 'West side fire station',
    address: '2950 Chatham Rd, Springfield, IL 62704',
    spotType: 'PUBLIC',
    latitude: 39.7551,
    longitude: -89.6873,
  },
  {
    spotId: 'chatham-village-hall',
    name: 'Chatham village hall',
    address: '116 E Mulberry St, Chatham, IL 62629',
    spotType: 'PUBLIC',
    latitude: 39.6754,
    longitude: -89.7021,
  },
  {
    spotId: 'decatur-police',
    name: 'Decatur police station lobby',
    address: '707 S Southside Dr, Decatur, IL 62521',
    spotType: 'POLICE',
    latitude: 39.8331,
    longitude: -88.9542,
  },
];

/** Meetup spots, the nearest first. */
export const findMeetupSpots = (from: { latitude: number; longitude: number }) =>
  meetupSpots
    .map((spot) => ({ ...spot, distanceMiles: distanceInMiles(from, spot) }))
    .filter(({ distanceMiles }) => distanceMiles <= REACH)
    .sort((a, b) => a.distanceMiles - b.distanceMiles);
